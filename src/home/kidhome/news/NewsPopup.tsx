import { StyleSheet, View } from 'react-native';
import type { NewsRecord } from '../../../api/records';
import { CloseButton } from '../../../ui/CloseButton';
import { Layer } from '../../../ui/Layer';
import { EmptyList } from '../../../ui/list/EmptyList';
import { Tap } from '../../../ui/Tap';
import { Txt } from '../../../ui/Txt';
import { colors, radius, shadow, space, touch } from '../../../ui/theme';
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
  const width = Math.round(rootViewWidth * (orientation === 'portrait' ? 0.9 : 0.5));
  const news = newsMode === 0 ? newsData : readNewsData;
  const close = () => void home.change({ displayNews: false });
  return (
    <Layer visible={visible} veil="rgba(0,0,0,0.65)" onBack={close}>
      <View accessibilityViewIsModal style={[styles.frame, { height: rootViewHeight * 0.9 }]}>
        <View style={styles.tabs}>
          {(['unread', 'read'] as const).map((key, mode) => (
            <Tab
              key={key}
              text={`${homeText(home.app, key)}(${(mode === 0 ? newsData : readNewsData).length})`}
              isChosen={mode === newsMode}
              onPress={() => void home.change({ newsMode: mode, currentNewsIndex: 0 })}
            />
          ))}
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
        <CloseButton onPress={close} style={styles.close} />
      </View>
    </Layer>
  );
}

const Tab = ({ text, isChosen, onPress }: { text: string; isChosen: boolean; onPress: () => void }) => (
  <Tap
    label={text}
    accessibilityRole="tab"
    accessibilityState={{ selected: isChosen }}
    onPress={onPress}
    style={[styles.tab, isChosen && styles.chosen]}
  >
    <Txt bold color={isChosen ? colors.white : colors.greenDark}>
      {text}
    </Txt>
  </Tap>
);

const styles = StyleSheet.create({
  frame: {
    borderWidth: 4,
    borderColor: colors.green,
    borderRadius: radius.l + 4,
    backgroundColor: colors.white,
    overflow: 'hidden',
    ...shadow.lifted,
  },
  tabs: { flexDirection: 'row', gap: space.s, padding: space.xs, paddingRight: 52 },
  tab: {
    flex: 1,
    minHeight: touch,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.greenPale,
  },
  chosen: { backgroundColor: colors.green },
  empty: { flex: 1, justifyContent: 'center' },
  close: { position: 'absolute', top: 6, right: 6 },
});
