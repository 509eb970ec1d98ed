/*
 * Draws one notice as a page of the pager: title with arrows, content, and below or beside it the
 * buttons and the read checkbox. It holds no state; which list is open and which page is in view
 * come from the home state, and each tap goes out through a callback. Turning only reports the
 * wanted place, and the new index comes back through the home.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { NewsRecord } from '../../../api/records';
import type { Replacements } from '../../../app/pack';
import { device } from '../../../platform/device';
import { Button } from '../../../ui/Button';
import { Icon } from '../../../ui/Icon';
import { grown } from '../../../ui/letters';
import { RoundButton } from '../../../ui/RoundButton';
import { useShape } from '../../../ui/shape';
import { Tap } from '../../../ui/Tap';
import { Txt } from '../../../ui/Txt';
import { colors, darkOf, radius, size, space, touch } from '../../../ui/theme';
import { type HomeText, homeText } from '../../texts';
import type { Home } from '../homeState';
import { NewsContent } from './NewsContent';

/**
 * NewsPopup takes these too and passes them on unopened, so an action added here reaches the page
 * by itself, but both NewsWindow and NewsDialog must then supply it.
 */
export interface NewsActions {
  onCourse: (notice: NewsRecord) => void;
  onResource: (notice: NewsRecord) => void;
  onLink: (url: string) => void;
  onToggleRead: (notice: NewsRecord) => void;
}

interface Props extends NewsActions {
  home: Home;
  notice: NewsRecord;
  /**
   * Counted from 0: with a count of 3 the places are 0, 1 and 2. The arrows are disabled at both
   * ends, so onTurn isn't asked for a place outside the list.
   */
  place: number;
  count: number;
  onTurn: (place: number) => void;
}
/** So wide is what a notice leads to, beside it. */
const SIDE = 194;

/** One notice. Only the one in view loads its text and page. */
export function NewsPage({ home, notice, place, count, ...actions }: Props) {
  const { app, state } = home;
  const isLow = useShape() === 'phoneAcross';
  const say = (key: HomeText, names?: Replacements) => homeText(app, key, names);
  // The notice carries no mark of its own here; the list it was taken from tells whether it is
  // read.
  const isRead = state.newsMode === 1;
  // With both a text and an iframe_url, Android shows the two together. With an iframe_url alone,
  // the page is shown on either system.
  const { content, iframe_url, course_id, course_name, res_id, res_name } = notice;
  // The frame of an iPhone shows the text alone, where there is any.
  const page = device.os === 'android' || !content ? iframe_url : undefined;
  // Made once and put into the one ScrollView below, whichever layout is used. Ticking the box
  // moves the notice to the other list, so it leaves the pages on show; the checked state follows
  // newsMode and needs no state here.
  const ways = (
    <>
      {(course_id || res_id) && (
        <View style={styles.buttons}>
          {course_id ? (
            <Button
              small
              icon="courses"
              title={say('openCourse', { name: course_name ?? '' })}
              onPress={() => actions.onCourse(notice)}
            />
          ) : null}
          {res_id ? (
            <Button
              small
              icon="play"
              color={colors.blue}
              title={say('openResource', { name: res_name ?? '' })}
              onPress={() => actions.onResource(notice)}
            />
          ) : null}
        </View>
      )}
      <Tap
        label={say('noShowThisNews')}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isRead }}
        onPress={() => actions.onToggleRead(notice)}
        style={[styles.bar, styles.answer]}
      >
        <Icon name={isRead ? 'checkbox' : 'checkboxEmpty'} size={28} color={colors.greenDark} />
        <Txt kind="small" style={styles.words}>
          {say('noShowThisNews')}
        </Txt>
      </Tap>
    </>
  );
  // On a phone held across, content and buttons stand side by side, and the dots and the swipe
  // hint are dropped to save height. A single notice has neither arrows nor dots. The content is
  // mounted only at currentNewsIndex, so a page that is turned away from is taken down and loads
  // anew when it comes back.
  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        {count > 1 && (
          <RoundButton
            icon="back"
            label={say('previous')}
            disabled={place === 0}
            onPress={() => actions.onTurn(place - 1)}
          />
        )}
        <Txt accessibilityRole="header" bold kind="large" center style={styles.title}>
          {notice.title}
        </Txt>
        {count > 1 && (
          <RoundButton
            icon="forward"
            label={say('next')}
            disabled={place === count - 1}
            onPress={() => actions.onTurn(place + 1)}
          />
        )}
      </View>
      <View style={isLow ? styles.abreast : styles.stack}>
        <View style={[styles.content, isLow ? styles.beside : styles.above]}>
          {place === state.currentNewsIndex && (
            <NewsContent app={app} text={content} page={page} onLink={actions.onLink} />
          )}
        </View>
        <ScrollView
          bounces={false}
          style={isLow ? [styles.side, { width: grown(SIDE, size.small) }] : styles.foot}
          contentContainerStyle={styles.middle}
        >
          {ways}
        </ScrollView>
      </View>
      {!isLow && count > 1 && (
        <>
          <Dots count={count} place={place} />
          <View style={styles.bar}>
            <Txt bold center kind="small" color={darkOf(app.state.themeColor)}>
              {`‹  ${say('swipe')}  ›`}
            </Txt>
          </View>
        </>
      )}
    </View>
  );
}

/**
 * The present place is a longer bar, 20 wide instead of 8. With count 5 and place 2, that is the
 * third.
 */
const Dots = ({ count, place }: { count: number; place: number }) => (
  <View style={styles.dots}>
    {Array.from({ length: count }, (_, dot) => (
      <View key={dot.toString()} style={[styles.dot, dot === place && styles.here]} />
    ))}
  </View>
);

/**
 * `side` and `foot` need flexGrow 0, because a ScrollView would otherwise grow and take room from
 * the content. Their caps of 50% and 60% keep part of the page for the notice, and longer buttons
 * scroll. In `middle`, flexGrow 1 centres short contents and still lets long ones run on.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: space.s },
  bar: {
    minHeight: touch,
    paddingHorizontal: space.m,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
  },
  answer: { paddingVertical: space.xs },
  stack: { flex: 1 },
  abreast: { flex: 1, flexDirection: 'row' },
  content: { flex: 1, borderColor: colors.line },
  above: { borderBottomWidth: 1 },
  beside: { borderTopWidth: 1, borderRightWidth: 1 },
  side: { flexGrow: 0, maxWidth: '50%' },
  foot: { flexGrow: 0, maxHeight: '60%' },
  middle: { flexGrow: 1, justifyContent: 'center' },
  buttons: { padding: space.s, gap: space.s },
  title: { flex: 1 },
  words: { flexShrink: 1 },
  dots: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: space.m,
  },
  dot: { width: 8, height: 8, borderRadius: radius.round, backgroundColor: colors.line },
  here: { width: 20, backgroundColor: colors.green },
});
