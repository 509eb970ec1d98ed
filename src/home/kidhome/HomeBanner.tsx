import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { isLow } from '../../app/layout';
import type { Route } from '../../app/routes';
import { CourseBanner } from '../../courses/CourseBanner';
import { SchoolChoices } from '../../courses/SchoolChoices';
import { Icon, type IconName } from '../../ui/Icon';
import { pictures } from '../../ui/pictures';
import { Badge } from '../../ui/RoundButton';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { accentOf, childTouch, colors, darkOf, radius, space, touch } from '../../ui/theme';
import { homeText } from '../texts';
import type { HomeState } from './homeState';

const { bearHappy, catHappy, dogHappy, dragonHappy } = pictures;
const FRIENDS = [bearHappy, catHappy, dogHappy, dragonHappy] as number[];

/** Held across, a small phone has room for the words alone. */
const SMALL = 640;

interface Props {
  app: App;
  home: HomeState;
  onOpen: (route: Route, params?: object) => void;
}
/** What the category on show is about; for a school's courses also the ways to its class. */
export function HomeBanner({ app, home, onOpen }: Props) {
  const { menuData, menuId, isSchoolBaseCourse, highlightRawData } = home;
  const place = menuData.findIndex(({ id }) => `${id}` === menuId);
  if (place < 0) return null;
  return (
    <CourseBanner
      // Its name is known before the rest.
      course={home.bannerData ?? { name: menuData[place].name }}
      picture={home.menuImage}
      isSchoolBased={isSchoolBaseCourse}
      screen={app.state}
      language={app.state.language}
      color={accentOf(app.state)}
      friend={isLow(app.state) && app.state.screenWidth < SMALL ? undefined : FRIENDS[place % FRIENDS.length]}
      onInfo={(introduction) => onOpen('CourseIntroduction', introduction)}
    >
      {isSchoolBaseCourse && (
        <View style={[styles.ways, !isLow(app.state) && styles.sunk]}>
          {highlightRawData.length > 0 && (
            <Way
              app={app}
              icon="showcase"
              text={homeText(app, 'showcase')}
              onPress={() => onOpen('Showcase')}
            />
          )}
          <Way
            app={app}
            icon="message"
            text={homeText(app, 'messageCenter')}
            count={app.state.messageBadge}
            onPress={() => onOpen('MessageCenter')}
          />
        </View>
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

interface WayProps {
  app: App;
  icon: IconName;
  text: string;
  count?: number;
  onPress: () => void;
}
/** More of it can be touched than is seen. */
function Way({ app, icon, text, count = 0, onPress }: WayProps) {
  const color = darkOf(accentOf(app.state));
  return (
    <Tap label={text} onPress={onPress} style={[styles.way, isLow(app.state) && styles.low]}>
      <View style={styles.pill}>
        <Icon name={icon} size={20} color={color} />
        <Txt bold kind="small" color={color} style={styles.text}>
          {text}
        </Txt>
        {count > 0 && <Badge count={count} style={[styles.badge, isLow(app.state) && styles.inside]} />}
      </View>
    </Tap>
  );
}

const styles = StyleSheet.create({
  ways: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  // The part that can't be seen lies over the edge of the banner.
  sunk: { marginBottom: -space.s },
  way: { minHeight: childTouch, flexShrink: 1, justifyContent: 'center' },
  low: { minHeight: touch },
  pill: {
    minHeight: 42,
    paddingHorizontal: space.m,
    borderRadius: radius.round,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    backgroundColor: colors.white,
  },
  text: { flexShrink: 1 },
  badge: { position: 'absolute', top: -6, right: -4 },
  inside: { top: -2 },
});
