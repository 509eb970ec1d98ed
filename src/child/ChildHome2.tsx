/*
 * Shows what lies in one opened course, with the courses beside it in a strip above and the way
 * back to the home below. The params say where the screen begins; the state holds the course now
 * shown, which a tap in the strip exchanges without a new screen. A course opened from the shelf
 * becomes another screen of the same kind on top. It receives the trail so far and this screen's
 * own way to close, from which its crumbs are built.
 */
import { StyleSheet, View } from 'react-native';
import { isSameId } from '../api/ids';
import type { CourseItemRecord } from '../api/records';
import type { Route } from '../app/routes';
import { Screen } from '../app/Screen';
import { say } from '../app/talk';
import { ownName } from '../courses/localText';
import { RoundButton } from '../ui/RoundButton';
import { childTouch, colors, shadow, space } from '../ui/theme';
import { type Crumb, Trail } from './folder/Trail';
import { Birds } from './land/Birds';
import { Hill } from './land/Hill';
import type { StripCourse } from './shelf/CourseStrip';
import { Shelf, type ShelfPlace } from './shelf/Shelf';
import { ShelfPage } from './shelf/ShelfPage';
import { childTexts } from './texts';

interface Params {
  parentData: CourseItemRecord;
  /** The courses beside it, itself included. */
  resourceData: CourseItemRecord[];
  /** The category of the home in which it lies. */
  menuName: string;
  menuType: string;
  /** The folders in which it lies, the outermost first. */
  trail?: Step[];
}
interface Step {
  course: CourseItemRecord;
  /** Closes that folder, with all that lies on it. */
  close: () => void;
}
/**
 * Adds the params of this screen to the app's own list of routes, so that a push with missing or
 * wrong ones fails at compile time.
 */
declare module '../app/navigation' {
  interface RouteParams {
    ChildHome2: Params;
  }
}
interface Folder extends StripCourse {
  course: CourseItemRecord;
}

/** A course that a child has opened. Courses in it open further folders on top. */
export class ChildHome2 extends Screen<Params, { course: CourseItemRecord }> implements ShelfPlace {
  state = { course: this.params.parentData };
  readonly formats = ['mov', 'mp4', 'm3u8', 'mp3'];
  readonly triesUnknown = false;
  protected readonly subject = 'lessons';
  private readonly shelf = new Shelf(this);
  /**
   * Has to stand below `shelf`, which must be set before its method can be taken over.
   */
  protected catchUp = this.shelf.catchUp;

  protected onMount() {
    this.show(this.state.course);
  }
  onReturn(from: Route) {
    // Unlike the home, this screen has nothing to enter anew, so every return but the one from the
    // player just wakes the shelf.
    if (from === 'ChildPlayer') this.shelf.welcomeBack();
    else this.shelf.wake();
  }
  protected onClose() {
    this.shelf.close();
  }

  private show(course: CourseItemRecord) {
    this.setState({ course });
    // The shelf asks by `display_id` where there is one, while the strip and `choose` tell courses
    // apart by `ref_id`.
    this.shelf.show(course.display_id ?? course.ref_id);
  }
  private choose = ({ course }: Folder) => {
    // As on the home, the course already shown and taps during play are passed over.
    if (!isSameId(course.ref_id, this.state.course.ref_id) && this.shelf.playing === undefined)
      this.show(course);
  };
  openFolder = (parentData: CourseItemRecord, resourceData: CourseItemRecord[]) => {
    const { menuName, menuType, trail = [] } = this.params;
    // Taken from the state and not from the params, as the child may have moved on to a neighbour
    // since the screen opened.
    const here = { course: this.state.course, close: this.navigation.goBack };
    this.navigation.push('ChildHome2', {
      parentData,
      resourceData,
      menuName,
      menuType,
      trail: [...trail, here],
    });
  };

  /**
   * An empty `bg_file` falls back to `file` too, not only a missing one. The whole record goes
   * along because `choose` needs it back.
   */
  private folder = (course: CourseItemRecord): Folder => ({
    id: course.ref_id,
    name: ownName(course, this.app.state.language),
    picture: course.bg_file || course.file,
    course,
  });
  /** To go back to a folder is to close the one that lies on it. */
  private crumbs(): Crumb[] {
    const { menuName, trail = [] } = this.params;
    // With trail [A, B] and C shown, the steps are A, B, C. A opens by closing B, B by closing C,
    // and C has no step after it, so its crumb leads nowhere. The home stands before them all and
    // is reached by name.
    const steps: Step[] = [...trail, { course: this.state.course, close: this.navigation.goBack }];
    return [
      { name: menuName, open: () => this.navigation.navigate('ChildHome') },
      ...steps.map(({ course }, place) => ({ ...this.folder(course), open: steps[place + 1]?.close })),
    ];
  }

  render() {
    const { app, shelf } = this;
    return (
      <ShelfPage
        {...{ app, shelf }}
        courses={this.params.resourceData.map(this.folder)}
        chosen={this.folder(this.state.course)}
        onChoose={this.choose}
        hasDates={this.params.menuType !== 'ZOA'}
        lead={childTouch + 2 * space.m}
        top={(strip) => (
          <View style={styles.row}>
            {this.isOnTop() && <Birds />}
            <View style={styles.strip}>{strip}</View>
            <RoundButton
              icon="back"
              label={say(app, childTexts, 'back')}
              size={childTouch}
              color={colors.white}
              fill={colors.greenDark}
              onPress={this.navigation.goBack}
              style={styles.back}
            />
          </View>
        )}
        foot={() => (
          <View style={[styles.row, styles.foot]}>
            <Hill />
            <Trail crumbs={this.crumbs()} />
          </View>
        )}
      />
    );
  }
}
/**
 * The strip is laid across the whole row and takes no room in it, so the back button keeps its
 * place on top. That button needs `childTouch` plus `space.m` on either side, which is just what
 * `render` gives the page as `lead`.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  back: { marginHorizontal: space.m, ...shadow.lip },
  strip: { ...StyleSheet.absoluteFill },
  foot: { paddingHorizontal: space.m },
});
