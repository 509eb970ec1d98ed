import { Component } from 'react';
import type { NewsRecord } from '../../../api/records';
import type { App } from '../../../app/App';
import { initOpenResource } from '../../../app/launcher/initOpenResource';
import { closeDialog } from '../../../app/openDialogs';
import { type Home, type HomeState, homeState } from '../homeState';
import { openCourse } from '../openCourse';
import { HomeNews } from './HomeNews';
import { NewsPopup } from './NewsPopup';
import { openNewsLink } from './openNewsLink';

interface Props {
  /** What the home shows: a course that a notice leads to opens as one of these. */
  category?: Pick<HomeState, 'menuImage' | 'isSchoolBaseCourse'>;
}
declare module '../../../app/dialogProps' {
  interface DialogProps {
    HomeNews: Props;
  }
}

/** The notices of the home and the ways that lead out of them, over whatever is open; where there are none it says so. */
export class NewsDialog extends Component<Props & { app: App }, HomeState> implements Home {
  state: HomeState = { ...homeState, ...this.props.category };
  private readonly news = new HomeNews(this);
  private readonly orientation = this.app.state.orientation;

  get app(): App {
    return this.props.app;
  }
  get navigation(): Home['navigation'] {
    return this.app.state.navigator as Home['navigation'];
  }
  componentDidMount(): void {
    void this.news.fetch(true);
  }
  componentDidUpdate(): void {
    if (this.app.state.orientation !== this.orientation) this.close();
  }
  private close = () => closeDialog(this.app, 'HomeNews');

  /** Once the notices are closed, or there have been none, the dialog is over. */
  change = async (fields: Partial<HomeState>): Promise<void> => {
    await new Promise<void>((done) => this.setState(fields as HomeState, done));
    if (fields.displayNews === false) this.close();
  };
  private enterCourse = async ({ course_id = '', course_name = '' }: NewsRecord) => {
    await this.change({ displayNews: false });
    openCourse(this, course_id, course_name);
  };
  private enterResource = async ({ res_id = '', res_type, res_name, course_id }: NewsRecord) => {
    await this.change({ displayNews: false });
    await initOpenResource(this.app, { ref_id: res_id, res_type, course_id, name: res_name });
  };
  render() {
    return (
      <NewsPopup
        home={this}
        visible={this.state.displayNews}
        onCourse={this.enterCourse}
        onResource={this.enterResource}
        onLink={(url) => void openNewsLink(this, url)}
        onToggleRead={this.news.toggleRead}
      />
    );
  }
}
