import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { ListState, type Progress } from '../../courses/ListState';
import { Pager } from '../../ui/Pager';
import { Spinner } from '../../ui/Spinner';
import { useShape } from '../../ui/shape';
import { colors } from '../../ui/theme';
import { Wide } from '../../ui/Wide';
import { type PageTab, PageTabs } from './PageTabs';

export interface SectionFrameProps {
  app: App;
  progress: Progress;
  tabs: PageTab[];
  active: number;
  /** A swipe has brought another page. */
  onTurn: (page: number) => void;
  /** A tab has been tapped; by itself it turns the page. */
  onChoose?: (page: number) => void;
  canSwipe?: boolean;
  /**
   * Only the page in view exists, and what stays the same in the next one goes on: a film player takes the next film.
   * Without it pages lie side by side.
   */
  isSingle?: boolean;
  draw: (page: number, isInView: boolean) => ReactNode;
  onRetry: () => void;
  /** What a section without pages says. */
  emptyText: string;
  /** Colour of the tabs, and what lies behind the pages. */
  color?: string;
  ground?: string;
  /** Stays in view while the pages turn: below them or, held across, beside them. */
  stays?: ReactNode;
  /** The page has all the room, as a film in full screen. */
  hidesTabs?: boolean;
}

/** A section of a lesson: its pages, and a tab for each. */
export function SectionFrame(props: SectionFrameProps) {
  const { app, progress, tabs, active, onTurn, onChoose = onTurn, canSwipe, isSingle, draw } = props;
  const { onRetry, emptyText, color = colors.greenDark, ground = colors.ground, stays, hidesTabs } = props;
  const shape = useShape();
  const isThere = progress === 'done' && tabs.length > 0;
  return (
    <Wide style={[styles.frame, shape === 'phoneAcross' && styles.across, { backgroundColor: ground }]}>
      {isThere ? (
        <View style={[styles.frame, shape.endsWith('Across') && styles.across]}>
          <View style={styles.pages}>
            {isSingle ? (
              draw(active, true)
            ) : (
              <Pager count={tabs.length} page={active} onTurn={onTurn} canSwipe={canSwipe} draw={draw} />
            )}
          </View>
          {stays}
        </View>
      ) : (
        <View style={styles.state}>
          {progress === 'busy' && <Spinner size={48} color={color} />}
          <ListState isLesson app={app} progress={progress} text={emptyText} onRetry={onRetry} />
        </View>
      )}
      {isThere && tabs.length > 1 && !hidesTabs && (
        <PageTabs tabs={tabs} active={active} color={color} onChoose={onChoose} />
      )}
    </Wide>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  across: { flexDirection: 'row' },
  pages: { flex: 1, overflow: 'hidden' },
  state: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
