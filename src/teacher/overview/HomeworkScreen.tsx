/*
 * Adds the teacher's counts to a course screen: the list is narrowed to homework and courses, and
 * each row is drawn as a HomeworkCard. The cards get the places their works come from and the
 * number in `since`. A pull or a return to the screen takes a higher number, so counts asked for
 * earlier are fetched again while their old values stay in view. Tapping homework launches it;
 * tapping a course pushes another page with the same classes.
 */
import { merchantIdOf } from '../../api/ask';
import type { CourseItemRecord, SchoolClassRecord } from '../../api/records';
import { onComingBack } from '../../app/inView';
import { initOpenResource } from '../../app/launcher/initOpenResource';
import { restartRouting } from '../../app/routing';
import type { CourseCardProps } from '../../courses/CourseCard';
import { type CoursePageParams, CourseScreen } from '../../courses/CourseScreen';
import { colors } from '../../ui/theme';
import { firstUnmarked, nextQuestion } from '../marking/unmarked';
import { forTeachers } from './forTeachers';
import { HomeworkCard } from './HomeworkCard';
import { isListed, placesOf } from './places';
import { overviewTexts } from './texts';

export interface HomeworkPageParams extends CoursePageParams {
  /** Those that the teacher has chosen. */
  classes: SchoolClassRecord[];
}
declare module '../../app/navigation' {
  interface RouteParams {
    StudentRecord2: HomeworkPageParams;
  }
}

/** A school's course as its teachers see it: the homework, and how much of it waits for them. */
export abstract class HomeworkScreen<Params extends object> extends CourseScreen<Params> {
  /** Whose works count. */
  protected abstract get classes(): SchoolClassRecord[];
  protected readonly texts = overviewTexts;

  protected onMount(): void {
    // What the school hides from families shows here.
    if (!merchantIdOf(this.app.state.asyncStorage)) return restartRouting(this.app);
    super.onMount();
    this.atClose(onComingBack(this, this.countAnew));
  }
  private refresh = (): void => {
    this.countAnew();
    void this.load();
  };

  /**
   * For homework, the grade and classes are read from this screen's own course, with an empty one
   * until it has loaded. A row that is a course brings its own.
   */
  private placesOf = (row: CourseItemRecord) => placesOf(row, this.state.bannerData ?? {}, this.classes);
  protected open = (row: CourseItemRecord): void => {
    if (row.type === 'RESOURCE') {
      // Reads only counts already fetched. If the first class has 0 waiting and the second 3, the
      // work opens at the second; where none is known to wait, at the first class.
      const manner = forTeachers(
        firstUnmarked(this.app, this.placesOf(row))?.class_id ?? this.classes[0]?.class_id,
      );
      return void initOpenResource(this.app, row, manner);
    }
    const { ref_id: courseId, name: courseName = '', file: courseImage } = row;
    const { isSchoolBaseCourse } = this.about;
    const { classes } = this;
    this.navigation.push('StudentRecord2', {
      courseId,
      courseName,
      courseImage,
      isSchoolBaseCourse,
      classes,
    });
  };

  protected get color(): string {
    return colors.plum;
  }
  protected get part() {
    return { admits: isListed };
  }
  /** Works counted before that are counted anew. */
  protected since = nextQuestion();
  private cardsOfNow = () => (card: CourseCardProps) => (
    <HomeworkCard {...card} app={this.app} places={this.placesOf(card.entry.rawData)} since={this.since} />
  );
  /**
   * Has to stand below cardsOfNow, since class fields are set in the order they are written.
   */
  private drawCard = this.cardsOfNow();
  private countAnew = (): void => {
    this.since = nextQuestion();
    // A new function for each count, so that a list comparing drawCard by identity sees a change;
    // forceUpdate alone would hand on the same one.
    this.drawCard = this.cardsOfNow();
    this.forceUpdate();
  };
  protected get cards() {
    return { drawCard: this.drawCard, onPull: this.refresh };
  }
}
