/*
 * Fits a grid such as coverGrid returns, together with rows of any record that has an id, to
 * GridList. Rows, drawing and header go through untouched, while the texts and the progress become
 * the pull title and what shows when there are no rows. Pulling down and retrying after a failure
 * both run onReload.
 */
import type { ReactElement } from 'react';
import type { Id } from '../../api/records';
import type { App } from '../../app/App';
import type { Pack } from '../../app/pack';
import { say } from '../../app/talk';
import { ListState, type Progress } from '../../courses/ListState';
import { GridList } from '../../ui/list/GridList';

/** Where the cells stand. */
interface Grid<Row> {
  columns: number;
  cell: number;
  edge: number;
  height: (row: Row) => number;
}
interface Props<Row> {
  app: App;
  grid: Grid<Row>;
  rows: Row[];
  draw: (row: Row, place: number) => ReactElement;
  header?: ReactElement;
  progress: Progress;
  texts: Pack<'pullToRefresh' | 'noContent' | 'notArrived'>;
  onReload: () => void;
}
/**
 * Rows are known by their ids, so no two in one list may share one.
 */
const keyOf = ({ id }: { id: Id }) => `${id}`;

/** Covers or articles of the magazine. */
export function MagazineList<Row extends { id: Id }>({
  app,
  grid,
  texts,
  progress,
  onReload,
  ...list
}: Props<Row>) {
  // GridList takes the height under another name, so it is parted from columns, cell and edge,
  // which are spread as they are.
  const { height, ...cells } = grid;
  return (
    <GridList
      {...list}
      {...cells}
      keyOf={keyOf}
      heightOf={height}
      onPull={onReload}
      pullTitle={say(app, texts, 'pullToRefresh')}
      empty={
        <ListState
          app={app}
          progress={progress}
          text={say(app, texts, 'noContent')}
          failure={say(app, texts, 'notArrived')}
          onRetry={onReload}
        />
      }
    />
  );
}
