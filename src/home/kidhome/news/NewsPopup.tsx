import { StyleSheet, View } from 'react-native';
import type { NewsRecord } from '../../../api/records';
import { CloseButton } from '../../../ui/CloseButton';
import { Layer } from '../../../ui/Layer';
import { EmptyList } from '../../../ui/list/EmptyList';
import { Segments } from '../../../ui/Segments';
import { colors, radius, shadow, space } from '../../../ui/theme';
import { homeText } from '../../texts';
import type { Home } from '../homeState';
import { type NewsActions, NewsPage } from './NewsPage';
import { newsKey } from './newsList';
import { Pager } from './Pager';

interface Props extends NewsActions {
  home: Home;
  visible: boolean;
}
/** The notices over the home, a page each; the unread ones and those that have been read. */
export function NewsPopup({ home, visible, ...actions }: Props) {
  const { newsData, readNewsData, newsMode, currentNewsIndex } = home.state;
  const { rootViewWidth, rootViewHeight, orientation } = home.app.state;
  const width = Math.min(640, Math.round(rootViewWidth * (orientation === 'portrait' ? 0.9 : 0.6)));
  const news = newsMode === 0 ? newsData : readNewsData;
  const close = () => void home.change({ displayNews: false });
  return (
    <Layer visible={visible} onBack={close}>
      <View accessibilityViewIsModal style={[styles.frame, { height: Math.min(760, rootViewHeight * 0.9) }]}>
        <View style={styles.top}>
          <View style={styles.tabs}>
            <Segments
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
            width={width}
            page={currentNewsIndex}
            onPage={(place) => void home.change({ currentNewsIndex: place })}
          >
            {news.map((notice: NewsRecord, place) => (
              <NewsPage
                key={newsKey(notice)}
                {...{ home, notice, place, width, count: news.length }}
                {...actions}
              />
            ))}
          </Pager>
        ) : (
          <View style={[styles.empty, { width }]}>
            <EmptyList text={homeText(home.app, 'noNews')} />
          </View>
        )}
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  frame: {
    borderRadius: radius.l + 8,
    backgroundColor: colors.white,
    overflow: 'hidden',
    ...shadow.lifted,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: space.s, padding: space.m },
  tabs: { flex: 1 },
  empty: { flex: 1, justifyContent: 'center' },
});
