/*
 * Lays out the works from the `works` store in a grid whose columns follow the shape and width of
 * the screen. Column count gives cell width, and `sizesOf` turns that into one cover size and one
 * height for the whole wall.
 */
import { type ReactElement, useCallback, useMemo } from 'react';
import type { HighlightRecord } from '../../api/showcase';
import type { App } from '../../app/App';
import { shapeIn } from '../../app/layout';
import { say } from '../../app/talk';
import { GridList } from '../../ui/list/GridList';
import type { Shape } from '../../ui/shape';
import { useStore } from '../../ui/store';
import { CHOICE } from './Reactions';
import { showcaseTexts } from './texts';
import { sizesOf, WORK_CARD_GAP, WorkCard } from './WorkCard';
import { works } from './works';

/**
 * The most columns for each shape; a narrow screen gets fewer.
 */
const COLUMNS: Record<Shape, number> = { phone: 2, phoneAcross: 4, tablet: 4, tabletAcross: 6 };

export const keyOf = ({ ur_id }: HighlightRecord) => `${ur_id}`;

interface Props {
  app: App;
  /** Whose works these are, where that changes. */
  topic: string;
  empty: ReactElement;
  onOpen: (work: HighlightRecord, isWriting: boolean) => void;
  onNearEnd: () => void;
  onPull: () => void;
}
/** The works side by side. Only those that change are drawn anew. */
export function Wall({ app, onOpen, ...list }: Props) {
  const { screenWidth, language } = app.state;
  const shape = shapeIn(app.state);
  const room = screenWidth - 2 * WORK_CARD_GAP;
  // A cell must hold the reaction bar and the gaps beside it. With a screen of 360, a gap of 8 and
  // a `CHOICE` of 136, room is 344, 344 / 152 gives 2 columns, and a cell is 172 wide.
  const columns = Math.min(COLUMNS[shape], Math.floor(room / (CHOICE + 2 * WORK_CARD_GAP)));
  const cell = Math.floor(room / columns);
  const { cover, height } = useMemo(() => sizesOf(cell, shape === 'phoneAcross'), [cell, shape]);
  const heightOf = useCallback(() => height, [height]);
  // `language` isn't read inside, but as a dependency it makes a new function when it changes, so
  // that the cards are drawn in the new words.
  const draw = useCallback(
    (work: HighlightRecord) => <WorkCard app={app} work={work} cover={cover} onOpen={onOpen} />,
    [app, cover, onOpen, language],
  );
  return (
    <GridList
      rows={useStore(works)}
      keyOf={keyOf}
      edge={WORK_CARD_GAP}
      pullTitle={say(app, showcaseTexts, 'pullToRefresh')}
      {...{ columns, cell, heightOf, draw }}
      {...list}
    />
  );
}
