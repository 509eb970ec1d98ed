import type { App } from '../../app/App';
import { isLow } from '../../app/layout';
import type { NavigationHandle } from '../../app/navigation';
import { BannerWay, BannerWays } from '../../courses/BannerWays';
import { CourseBanner } from '../../courses/CourseBanner';
import { SchoolChoices } from '../../courses/SchoolChoices';
import { pictures } from '../../ui/pictures';
import { accentOf } from '../../ui/theme';
import { homeText } from '../texts';
import type { HomeState } from './homeState';

const { bearHappy, catHappy, dogHappy, dragonHappy } = pictures;
const FRIENDS = [bearHappy, catHappy, dogHappy, dragonHappy] as number[];

/** Held across, a small phone has room for the words alone. */
const SMALL = 640;

interface Props {
  app: App;
  home: HomeState;
  onOpen: NavigationHandle['navigate'];
}
/** What the category on show is about; for a school's courses also the ways to its class. */
export function HomeBanner({ app, home, onOpen }: Props) {
  const { menuData, menuId, isSchoolBaseCourse, highlightRawData } = home;
  const place = menuData.findIndex(({ id }) => `${id}` === menuId);
  if (place < 0) return null;
  const color = accentOf(app.state);
  return (
    <CourseBanner
      // Its name is known before the rest.
      course={home.bannerData ?? { name: menuData[place].name }}
      picture={home.menuImage}
      isSchoolBased={isSchoolBaseCourse}
      screen={app.state}
      language={app.state.language}
      color={color}
      friend={isLow(app.state) && app.state.screenWidth < SMALL ? undefined : FRIENDS[place % FRIENDS.length]}
      onInfo={(introduction) => onOpen('CourseIntroduction', introduction)}
    >
      {isSchoolBaseCourse && (
        <BannerWays app={app}>
          {highlightRawData.length > 0 && (
            <BannerWay
              {...{ app, color }}
              icon="showcase"
              text={homeText(app, 'showcase')}
              onPress={() => onOpen('Showcase')}
            />
          )}
          <BannerWay
            {...{ app, color }}
            icon="message"
            text={homeText(app, 'messageCenter')}
            count={app.state.messageBadge}
            onPress={() => onOpen('MessageCenter')}
          />
        </BannerWays>
      )}
    </CourseBanner>
  );
}

interface ChoicesProps {
  app: App;
  home: HomeState;
  /** Another choice of courses. */
  onChoose: (fields: Partial<HomeState>) => void;
}
/** Which of a school's courses to see. */
export const HomeChoices = ({ app, home, onChoose }: ChoicesProps) =>
  home.isSchoolBaseCourse ? (
    <SchoolChoices
      app={app}
      status={home.courseFilter}
      counts={home.statusStatistic}
      onStatus={(courseFilter) => onChoose({ courseFilter, courseRawData: [] })}
      teaches={home.isTeacher ? { classes: home.classList, filter: home, onFilter: onChoose } : undefined}
    />
  ) : null;
