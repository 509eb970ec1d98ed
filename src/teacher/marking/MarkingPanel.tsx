/*
 * Lays one child's work before the teacher, with the stars, words and additions she gives for it.
 * The marks live in useMarks: the fields show them and report through change, save and discard end
 * them. Reach scrolls the fields and tells them how much height can be seen, Onward offers the way
 * to the next child, and Arriving carries it all in over the class. The shape of the window
 * decides whether work and marks stand side by side or one above the other.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import type { PupilReportRecord } from '../../api/marking';
import type { ScreenContext, ScreenProps } from '../../app/Screen';
import { askPerson, say } from '../../app/talk';
import { useWriting } from '../../app/useWriting';
import { showField } from '../../platform/fieldInView';
import { KeyboardRoom } from '../../platform/KeyboardRoom';
import { Button } from '../../ui/Button';
import { Cover } from '../../ui/Cover';
import { FirstMoment, useGoing } from '../../ui/FirstMoment';
import { glide } from '../../ui/motion';
import { onSize } from '../../ui/onSize';
import { useShape } from '../../ui/shape';
import { colors, shadow, space } from '../../ui/theme';
import { useBothSides, useWindow } from '../../ui/window';
import { Additions } from './Additions';
import { drawOn } from './attachments';
import { PanelTitle } from './PanelTitle';
import { PupilWork } from './PupilWork';
import { Rating } from './Rating';
import { type MarkingText, markingTexts } from './texts';
import { useMarks } from './useMarks';
import { Words } from './Words';

/** Of a window across: so much wider than the marks beside it. */
const WORK = 1.25;
/** A comment has room for so much on a large screen. */
const LONGEST = 320;
/**
 * The most a round of stars may measure in each shape. A narrow window gives less, see `widest`.
 */
const STARS = { phone: 72, phoneAcross: 60, tablet: 88, tabletAcross: 104 };

interface Props extends ScreenProps {
  work: PupilReportRecord;
  /** How many are not marked, this one among them. */
  notMarked: number;
  /** How many others wait. */
  waiting: number;
  /**
   * Called after save() has succeeded, with the work as it was opened.
   */
  onSaved: (work: PupilReportRecord) => void;
  onGoOn: () => void;
  onClose: () => void;
}
/** One child's work before the teacher, and what she gives and says for it. */
export function MarkingPanel(props: Props) {
  const { app, navigation, work, notMarked, waiting, onSaved, onGoOn, onClose } = props;
  const { marks, isChanged, isMeant, change, save, discard } = useMarks(app, work);
  const writing = useWriting(app);
  const shape = useShape();
  const isAcross = shape.endsWith('Across');
  const isTablet = shape.startsWith('tablet');
  // A phone needs its height for the words while they are written.
  const isNarrowed = writing.isWriting && !isTablet;
  // Hidden parts stay mounted, so what they hold outlives the writing. Taking them out of the tree
  // would start them anew when the keyboard goes.
  const hidden = isNarrowed && styles.hidden;
  const hasMore = isChanged || waiting > 0;
  const { width, insets } = useWindow();
  const isBeside = isAcross || isNarrowed;
  const { right } = insets;
  // Four rounds share the width, less the padding on both sides and the three gaps between them,
  // which makes five times space.m. Across, the marks have one part of 1 + 1.25, so a window of
  // 900 leaves them 400.
  const widest = ((isAcross ? width / (1 + WORK) : width) - 5 * space.m) / 4;
  // Arriving keeps its content off the right inset. The negative margin takes the white ground of
  // the marks out to the edge of the window, and the padding holds their content back by the same
  // amount and a little more.
  const reach = isAcross && right > 0 && { marginRight: -right, paddingRight: right + space.s };

  // When save() says no, the panel stays open and onSaved isn't called.
  const finish = async () => {
    if (await save()) onSaved(work);
  };
  const close = async () => {
    // Any answer but yes leaves the panel and the marks as they are. After a yes, discard has to
    // end before onClose runs.
    if (isChanged && !isMeant) {
      if ((await askPerson(app, markingTexts, 'confirmExit', ['yes', 'no'])) !== 'yes') return;
      await discard();
    }
    onClose();
  };

  // One title for two places: above everything in an upright window, and at the head of the marks
  // across.
  const title = (
    <PanelTitle
      {...{ app, notMarked }}
      name={work.name}
      isWriting={isNarrowed}
      onClose={() => void close()}
    />
  );
  // Across, the work stays in view even while words are written. Upright, a phone hides it for
  // that time, and a tablet merely gives up its least height of a third.
  return (
    <Arriving isAcross={isAcross} onClose={() => void close()}>
      {!isAcross && <View style={styles.top}>{title}</View>}
      <View style={[styles.work, !isAcross && (hidden || (!writing.isWriting && styles.seen))]}>
        <PupilWork
          {...{ app, navigation }}
          name={work.name}
          address={work.project_file ?? ''}
          onDraw={() => void drawOn(app, work)}
        />
      </View>
      <View style={[styles.marks, isBeside && styles.beside, shape === 'phoneAcross' && styles.low, reach]}>
        {isAcross && title}
        <Reach isLast={!hasMore} isBeside={isBeside} gap={shape === 'phoneAcross' ? space.s : space.m}>
          {(height) => (
            <>
              <View style={hidden}>
                <Rating
                  label={say(app, markingTexts, 'comment')}
                  star={marks.star}
                  size={Math.min(STARS[shape], widest)}
                  onChoose={(star) => change({ star })}
                />
              </View>
              <Words
                {...{ app, writing }}
                text={marks.comment}
                onChange={(comment) => change({ comment })}
                style={[
                  isBeside && styles.fill,
                  { maxHeight: isTablet ? Math.min(height, LONGEST) : height },
                ]}
              />
              <View style={hidden}>
                <Additions {...{ app, work, marks }} onChange={change} />
              </View>
            </>
          )}
        </Reach>
        {hasMore && (
          <Onward
            {...{ app, waiting, isChanged }}
            isLarge={!isAcross || isTablet}
            onSave={() => void finish()}
            onGoOn={onGoOn}
          />
        )}
      </View>
    </Arriving>
  );
}

interface ReachProps {
  /** Nothing stands below it. */
  isLast: boolean;
  isBeside: boolean;
  /**
   * Least room between the children, taken back at the two ends by the empty views below.
   */
  gap: number;
  /** `height`: of a field that can be seen whole. */
  children: (height: number) => ReactNode;
}
/** In a low window it can be pushed, and the way on below it stays in view. Spare room is between all alike. */
function Reach({ isLast, isBeside, gap, children }: ReachProps) {
  const list = useRef<ScrollView>(null);
  // Stands in for the height until the first layout has measured the list, so the field has a
  // bound from the start.
  const { height: most } = useWindow();
  const [height, setHeight] = useState(most);
  // When the keyboard comes; the field has given way by then.
  useEffect(() => showField(list.current, height), [height]);
  // The empty views take part in space-between, and their negative margins cancel the gap they
  // would add. With three children and 80 to spare, 20 goes above, 20 into both spaces between and
  // 20 below. Without the lower one, which isLast leaves out, the last child rests on the bottom
  // edge. Taps on a button in the list work at once while the keyboard is up.
  return (
    <ScrollView
      ref={list}
      onLayout={onSize((size) => setHeight(size.height))}
      keyboardShouldPersistTaps="handled"
      style={isBeside ? styles.fill : styles.own}
      contentContainerStyle={[styles.spread, { gap }]}
    >
      <View style={{ marginBottom: -gap }} />
      {children(height - 2 * space.m)}
      {!isLast && <View style={{ marginTop: -gap }} />}
    </ScrollView>
  );
}

interface OnwardProps extends ScreenContext {
  waiting: number;
  isChanged: boolean;
  /**
   * True for every shape but a phone across, where height is short.
   */
  isLarge: boolean;
  onSave: () => void;
  onGoOn: () => void;
}
/** One button leads to the next child, and saves on the way where there is something to save. */
function Onward({ app, waiting, isChanged, isLarge: large, onSave, onGoOn }: OnwardProps) {
  const word = (key: MarkingText) => say(app, markingTexts, key);
  // A change goes before the way on, so nobody is led past unsaved marks. Both titles call the
  // same onSave, and what follows is up to the caller's onSaved.
  if (isChanged)
    return (
      <Button icon="check" title={word(waiting ? 'saveAndGoOn' : 'save')} onPress={onSave} large={large} />
    );
  // Reached with somebody waiting, since the panel shows no button when nothing has changed and
  // nobody waits.
  return <Button kind="plain" icon="forward" title={word('goOn')} onPress={onGoOn} large={large} />;
}

interface ArrivingProps {
  isAcross: boolean;
  onClose: () => void;
  children: ReactNode;
}
/** Slides in over the class, and makes room for the keyboard. */
function Arriving({ isAcross, onClose, children }: ArrivingProps) {
  // Made once and kept over all renders. A new value on each render would throw the slide back to
  // its start.
  const [place] = useState(() => new Animated.Value(0));
  const sides = useBothSides();
  const { left, right } = useWindow().insets;
  useEffect(() => glide(place, 1).start(), [place]);
  useGoing();
  // Comes from 60 to the right while it fades in, both driven by the one value.
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [60, 0] });
  return (
    <Cover
      onEscape={onClose}
      style={[
        styles.page,
        sides,
        { paddingLeft: left, paddingRight: right },
        left + right > 0 && styles.white,
      ]}
    >
      <KeyboardRoom style={styles.fill}>
        <Animated.View
          style={[styles.fill, isAcross && styles.across, { opacity: place, transform: [{ translateX }] }]}
        >
          {children}
        </Animated.View>
      </KeyboardRoom>
      <FirstMoment />
    </Cover>
  );
}

/**
 * `own` stops a ScrollView from growing as it does by default, so in an upright window the marks
 * are no higher than their content and the work gets the rest.
 */
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: colors.ground },
  white: { backgroundColor: colors.white },
  fill: { flex: 1 },
  own: { flexGrow: 0 },
  spread: { flexGrow: 1, justifyContent: 'space-between' },
  across: { flexDirection: 'row' },
  work: { flex: WORK },
  // A low window pushes the rest.
  seen: { minHeight: '33%' },
  hidden: { display: 'none' },
  marks: { flexShrink: 1, padding: space.m, gap: space.m, backgroundColor: colors.white, ...shadow.lifted },
  beside: { flex: 1 },
  low: { padding: space.s, gap: space.s },
  top: { paddingVertical: space.s, paddingHorizontal: space.m, backgroundColor: colors.white },
});
