/*
 * Frames the notices in a layer with two tabs, unread and read, and a pager over the chosen list.
 * Tab, page and visibility live in the home state: each tap or swipe asks for a change there, and
 * the new state is drawn from it. It serves the home itself as well as NewsDialog, which both pass
 * themselves in as `home`.
 */
import { StyleSheet, View } from 'react-native';
import { say } from '../../../app/talk';
import { CloseButton } from '../../../ui/CloseButton';
import { Layer } from '../../../ui/Layer';
import { EmptyList } from '../../../ui/list/EmptyList';
import { Pager } from '../../../ui/Pager';
import { Segments } from '../../../ui/Segments';
import { useShape } from '../../../ui/shape';
import { colors, radius, shadow, space } from '../../../ui/theme';
import { useWindow } from '../../../ui/window';
import { homeText } from '../../texts';
import type { Home } from '../homeState';
import { homeBarTexts } from '../texts';
import { type NewsActions, NewsPage } from './NewsPage';

interface Props extends NewsActions {
  home: Home;
  /**
   * Decided by the caller: NewsWindow also hides it while something covers the home, NewsDialog
   * goes by displayNews alone.
   */
  visible: boolean;
}
/** The notices over the home, a page each; the unread ones and those that have been read. */
export function NewsPopup({ home, visible, ...actions }: Props) {
  const { newsData, readNewsData, newsMode, currentNewsIndex } = home.state;
  const { rootViewWidth, rootViewHeight, orientation } = home.app.state;
  const isLow = useShape() === 'phoneAcross';
  // The smallest phones leave it less between the system's bars.
  const height = Math.min(760, rootViewHeight * 0.9, useWindow().height * 0.96);
  // Portrait and low screens give 0.9 of the width, others 0.6. So 400 upright makes 360, while
  // 1200 across on a larger screen would make 720 and is held at 640.
  const share = isLow || orientation === 'portrait' ? 0.9 : 0.6;
  const width = Math.min(640, Math.round(rootViewWidth * share));
  // The index counts within this list only, so choosing a tab sets it back to 0 in the same
  // change; an index left from a longer list could point past the end.
  const news = newsMode === 0 ? newsData : readNewsData;
  // Swipes and arrows both end here, which keeps the pager and the page's loaded content on the
  // same index.
  const turn = (currentNewsIndex: number) => void home.change({ currentNewsIndex });
  // Only displayNews changes; the chosen tab and page stay in the state. In NewsDialog the same
  // change also ends the dialog.
  const close = () => void home.change({ displayNews: false });
  return (
    <Layer name={say(home.app, homeBarTexts, 'news')} visible={visible} onBack={close}>
      <View style={[styles.frame, { width, height }]}>
        <View style={[styles.top, isLow && styles.low]}>
          <View style={styles.tabs}>
            <Segments
              isLow={isLow}
              items={(['unread', 'read'] as const).map((text, mode) => ({
                key: mode,
                text: `${homeText(home.app, text)}(${(mode === 0 ? newsData : readNewsData).length})`,
              }))}
              chosen={newsMode}
              onChoose={(mode) => void home.change({ newsMode: mode, currentNewsIndex: 0 })}
            />
          </View>
          <CloseButton onPress={close} />
        </View>
        {news.length ? (
          // Each list starts at its own first page.
          <Pager
            key={newsMode}
            count={news.length}
            page={currentNewsIndex}
            onTurn={turn}
            draw={(place) => (
              <NewsPage
                {...{ home, notice: news[place], place, count: news.length }}
                {...actions}
                onTurn={turn}
              />
            )}
          />
        ) : (
          <View style={styles.empty}>
            <EmptyList text={homeText(home.app, 'noNews')} />
          </View>
        )}
      </View>
    </Layer>
  );
}

/**
 * The hidden overflow cuts pages and content off at the rounded corners.
 */
const styles = StyleSheet.create({
  frame: {
    borderRadius: radius.l + 8,
    backgroundColor: colors.white,
    overflow: 'hidden',
    ...shadow.lifted,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: space.s, padding: space.m },
  low: { paddingVertical: space.s },
  tabs: { flex: 1 },
  empty: { flex: 1, justifyContent: 'center' },
});
