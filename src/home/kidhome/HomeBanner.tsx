import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import type { Route } from '../../app/routes';
import { CourseBanner } from '../../courses/CourseBanner';
import { StatusTabs } from '../../courses/StatusTabs';
import { Icon, type IconName } from '../../ui/Icon';
import { Badge } from '../../ui/RoundButton';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { homeText } from '../texts';
import { Filters } from './Filters';
import type { HomeState } from './homeState';

interface Props {
  app: App;
  home: HomeState;
  onOpen: (route: Route, params?: object) => void;
  /** Another choice of courses. */
  onChoose: (fields: Partial<HomeState>) => void;
}
/** What the category on show is about; for a school's courses also the ways to its class, and which of them to see. */
export function HomeBanner({ app, home, onOpen, onChoose }: Props) {
  const { menuData, menuId, isSchoolBaseCourse, highlightRawData } = home;
  const category = menuData.find(({ id }) => `${id}` === menuId);
  if (!category) return null;
  const { language, isParent } = app.state;
  const color = isParent ? colors.blue : colors.green;
  return (
    <>
      <CourseBanner
        // Its name is known before the rest.
        course={home.bannerData ?? { name: category.name }}
        picture={home.menuImage}
        isSchoolBased={isSchoolBaseCourse}
        screen={app.state}
        language={language}
        color={color}
        onInfo={(introduction) => onOpen('CourseIntroduction', introduction)}
      >
        {isSchoolBaseCourse && (
          <View style={styles.ways}>
            {highlightRawData.length > 0 && (
              <Way
                icon="showcase"
                text={homeText(app, 'showcase')}
                color={color}
                onPress={() => onOpen('Showcase')}
              />
            )}
            <Way
              icon="message"
              text={homeText(app, 'messageCenter')}
              color={color}
              count={app.state.messageBadge}
              onPress={() => onOpen('MessageCenter')}
            />
          </View>
        )}
      </CourseBanner>
      {isSchoolBaseCourse && home.isTeacher && (
        <Filters
          app={app}
          classes={home.classList}
          gradeFilterValue={home.gradeFilterValue}
          classFilterValue={home.classFilterValue}
          onChoose={onChoose}
        />
      )}
      {isSchoolBaseCourse && (
        <StatusTabs
          chosen={home.courseFilter}
          counts={home.statusStatistic}
          language={language}
          onChoose={(courseFilter) => onChoose({ courseFilter, courseRawData: [] })}
        />
      )}
    </>
  );
}

interface WayProps {
  icon: IconName;
  text: string;
  color: string;
  count?: number;
  onPress: () => void;
}
const Way = ({ icon, text, color, count = 0, onPress }: WayProps) => (
  <Tap label={text} onPress={onPress} hitSlop={{ top: 4, bottom: 4 }} style={styles.way}>
    <Icon name={icon} size={20} color={color} />
    <Txt bold kind="small" lines={1} color={color} style={styles.text}>
      {text}
    </Txt>
    {count > 0 && <Badge count={count} style={styles.badge} />}
  </Tap>
);

const styles = StyleSheet.create({
  ways: { flexDirection: 'row', gap: space.m, marginTop: space.xs },
  way: {
    height: 36,
    flexShrink: 1,
    paddingHorizontal: space.m,
    borderRadius: radius.round,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    backgroundColor: colors.white,
  },
  text: { flexShrink: 1 },
  badge: { position: 'absolute', top: -8, right: -6 },
});
