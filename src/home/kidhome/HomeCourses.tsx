/*
 * Filters the courses of the home's current category with rowMode and hands what is left to
 * CourseList, along with the header and the element to draw when no course remains. It keeps no
 * state of its own: opening, reloading and pulling go back to the caller through callbacks.
 */
import { type ReactElement, useMemo } from 'react';
import type { CourseItemRecord } from '../../api/records';
import type { App } from '../../app/App';
import { cloudDay } from '../../app/dates';
import { say } from '../../app/talk';
import { CourseList } from '../../courses/CourseList';
import { gridOf, isSeries } from '../../courses/gridOf';
import { ListState } from '../../courses/ListState';
import { rowMode } from '../../courses/rowMode';
import { courseTexts } from '../../courses/texts';
import type { HomeState } from './homeState';
import { PaleCards } from './PaleCards';

interface Props {
  app: App;
  home: HomeState;
  width: number;
  header: ReactElement;
  onOpen: (row: CourseItemRecord) => void;
  onReload: () => void;
  onPull: () => void;
}
/** The courses of the category on show, as far as they are open to who is signed in. */
export function HomeCourses({ app, home, width, header, onOpen, onReload, onPull }: Props) {
  const { courseRawData, bannerData, courseFilter, progress } = home;
  // The filter below doesn't read this value. It stands among the dependencies so that a new day
  // runs the filter again though the rows are the same.
  const today = cloudDay();
  // What is open changes with the day.
  const entries = useMemo(
    () => courseRawData.filter(({ rawData }) => rowMode(app, rawData, bannerData, courseFilter) !== 'hidden'),
    [app, courseRawData, bannerData, courseFilter, today],
  );
  const text = say(app, courseTexts, `noContentJson.${courseFilter}`);
  // Pale cards stand in only while progress is 'busy'; otherwise ListState gets the progress, the
  // text for the chosen filter and the retry. The grid takes the width passed in, the same one
  // CourseList gets, in place of the app's screenWidth.
  const empty =
    progress === 'busy' ? (
      <PaleCards grid={gridOf({ ...app.state, screenWidth: width }, isSeries(home.menuId))} />
    ) : (
      <ListState app={app} progress={progress} text={text} onRetry={onReload} />
    );
  return (
    <CourseList
      app={app}
      width={width}
      entries={entries}
      topic={home.menuId}
      isWide={isSeries(home.menuId)}
      showsGrade={home.isSchoolBaseCourse && home.isTeacher}
      header={header}
      empty={empty}
      hasScrollButtons={app.state.orientation === 'portrait'}
      onOpen={onOpen}
      onPull={onPull}
    />
  );
}
