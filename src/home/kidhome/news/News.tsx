/*
 * Decides whether the notices window is there and visible, and supplies the ways out of it. It
 * reads the lists and displayNews from the home state; courses and resources are opened here after
 * the window has closed, links go to openNewsLink, and the read mark goes to HomeNews.
 */
import type { NewsRecord } from '../../../api/records';
import { initOpenResource } from '../../../app/launcher/initOpenResource';
import { later } from '../../../ui/later';
import type { Home } from '../homeState';
import { openCourse } from '../openCourse';
import type { HomeNews } from './HomeNews';
import { openNewsLink } from './openNewsLink';

const NewsPopup = later(() => import('./NewsPopup').then((file) => file.NewsPopup));

interface Props {
  home: Home;
  news: HomeNews;
}
/** The notices and the ways that lead out of them. Their window is fetched as soon as there is something to tell. */
export function News({ home, news }: Props) {
  const { newsData, readNewsData, displayNews } = home.state;
  if (!newsData.length && !readNewsData.length) return null;
  // Being covered hides the window but leaves displayNews as it is, so the notices show again once
  // the dialogs are gone and the home is on top.
  const isCovered = home.app.state.dialogs.length > 0 || !home.navigation.isOnTop();
  return <NewsWindow home={home} news={news} visible={displayNews && !isCovered} />;
}

export function NewsWindow({ home, news, visible }: Props & { visible: boolean }) {
  const enterCourse = async ({ course_id = '', course_name = '' }: NewsRecord) => {
    // The change resolves once it has been drawn, so the course opens after the window is gone. If
    // the home has closed meanwhile, it never resolves and nothing opens.
    await home.change({ displayNews: false });
    openCourse(home, course_id, course_name);
  };
  const enterResource = async ({ res_id = '', res_type, res_name, course_id }: NewsRecord) => {
    await home.change({ displayNews: false });
    await initOpenResource(home.app, { ref_id: res_id, res_type, course_id, name: res_name });
  };
  return (
    <NewsPopup
      home={home}
      visible={visible}
      onCourse={enterCourse}
      onResource={enterResource}
      onLink={(url) => void openNewsLink(home, url)}
      onToggleRead={news.toggleRead}
    />
  );
}
