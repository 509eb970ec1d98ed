import { useEffect, useRef, useState } from 'react';
import { Animated, Keyboard, KeyboardAvoidingView, StyleSheet, TextInput, View } from 'react-native';
import type { Attachment, PupilReportRecord } from '../../api/marking';
import type { ScreenProps } from '../../app/Screen';
import { askPerson, say } from '../../app/talk';
import { ringless, useWriting } from '../../app/useWriting';
import { useUnsent } from '../../capture/sending/parcels';
import { device } from '../../platform/device';
import { Button } from '../../ui/Button';
import { CloseButton } from '../../ui/CloseButton';
import { glide } from '../../ui/motion';
import { useShape } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { colors, font, radius, shadow, size, space } from '../../ui/theme';
import { AttachmentTile } from './AttachmentTile';
import { drawOn, dropAll, targetOf } from './attachments';
import { keepDraft, useDraft } from './drafts';
import { isSame, type Marks, marksOf } from './marks';
import { PupilWork } from './PupilWork';
import { Rating } from './Rating';
import { ShowcaseSetting } from './ShowcaseSetting';
import { saveMarks } from './saveMarks';
import { ToolTile } from './ToolTile';
import { type MarkingText, markingTexts } from './texts';

interface Props extends ScreenProps {
  work: PupilReportRecord;
  /** How many others wait. */
  waiting: number;
  onSaved: (work: PupilReportRecord, marks: Marks) => void;
  onDeleted: (work: PupilReportRecord, attachment: Attachment) => void;
  onGoOn: () => void;
  onClose: () => void;
}
/** One child's work before the teacher. Whatever she gives and says stays on the device until the cloud has it. */
export function MarkingPanel({ app, navigation, work, waiting, onSaved, onDeleted, onGoOn, onClose }: Props) {
  const { ur_id, name } = work;
  const [opened] = useState(() => new Date());
  const saved = marksOf(work, opened);
  const draft = useDraft(app, ur_id);
  const marks = draft?.marks ?? saved;
  const parcels = [useUnsent(app, targetOf(app, work, 'voice')), useUnsent(app, targetOf(app, work, 'file'))];
  const isChanged = draft !== undefined || parcels.some(Boolean);
  const word = (key: MarkingText) => say(app, markingTexts, key);

  const change = (fields: Partial<Marks>) => {
    const next = { ...marks, ...fields };
    keepDraft(
      app,
      ur_id,
      isSame(next, saved) ? undefined : { marks: next, isMeant: draft?.isMeant ?? false },
    );
  };

  const isSaving = useRef(false);
  const save = async () => {
    if (isSaving.current) return;
    isSaving.current = true;
    const isDone = await saveMarks(app, work, marks).finally(() => {
      isSaving.current = false;
    });
    if (isDone) onSaved(work, marks);
  };
  const close = async () => {
    // What was saved but didn't get through waits for another try.
    if (isChanged && !draft?.isMeant) {
      if ((await askPerson(app, markingTexts, 'confirmExit', ['yes', 'no'])) !== 'yes') return;
      keepDraft(app, ur_id);
      await dropAll(parcels);
    }
    onClose();
  };

  const [isSetting, set] = useState(false);
  const { isWriting, events } = useWriting(app);
  const shape = useShape();
  const isAcross = shape.endsWith('Across');
  const isTablet = shape.startsWith('tablet');
  // A phone needs its height for the words while they are written.
  const hidden = isWriting && !isTablet && styles.hidden;

  // Some phones put the keyboard away and leave the field as it is.
  useEffect(() => {
    const hiding = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss());
    return () => hiding.remove();
  }, []);

  const [place] = useState(() => new Animated.Value(0));
  useEffect(() => glide(place, 1).start(), [place]);
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [60, 0] });

  // Stays where it is while the rest makes room: a touch on the cross never misses.
  const title = (
    <View style={styles.title}>
      <View style={styles.fill}>
        <Txt bold kind="large" lines={1} accessibilityRole="header">
          {name}
        </Txt>
        {waiting > 0 && <Txt kind="small" color={colors.orangeDark}>{`${word('notMarked')} ${waiting}`}</Txt>}
      </View>
      {hidden && <Button small kind="plain" title={word('done')} onPress={() => Keyboard.dismiss()} />}
      <CloseButton label={word('close')} onPress={() => void close()} />
    </View>
  );
  return (
    <KeyboardAvoidingView behavior={device.os === 'ios' ? 'padding' : undefined} style={styles.page}>
      <Animated.View
        style={[styles.panel, isAcross && styles.across, { opacity: place, transform: [{ translateX }] }]}
      >
        {!isAcross && <View style={styles.top}>{title}</View>}
        <View style={[styles.work, !isAcross && hidden]}>
          <PupilWork
            {...{ app, navigation, name }}
            address={work.project_file ?? ''}
            onDraw={() => void drawOn(app, work)}
          />
        </View>
        <View
          style={[styles.marks, (isAcross || hidden) && styles.beside, shape === 'phoneAcross' && styles.low]}
        >
          {isAcross && title}
          <View style={hidden}>
            <Rating
              label={word('comment')}
              star={marks.star}
              size={{ phone: 72, phoneAcross: 60, tablet: 88, tabletAcross: 104 }[shape]}
              onChoose={(star) => change({ star })}
            />
          </View>
          <TextInput
            accessibilityLabel={word('commentHere')}
            placeholder={word('commentHere')}
            placeholderTextColor={colors.inkFaint}
            multiline
            value={marks.comment}
            onChangeText={(comment) => change({ comment })}
            style={[
              styles.words,
              (isAcross || hidden) && (isTablet ? styles.roomy : styles.fill),
              isWriting && styles.active,
              ringless,
            ]}
            {...events}
          />
          <View style={[styles.tools, hidden]}>
            {(['voice', 'file'] as const).map((attachment) => (
              <AttachmentTile
                key={attachment}
                {...{ app, work, attachment }}
                onDeleted={() => onDeleted(work, attachment)}
              />
            ))}
            <ToolTile
              icon="showcase"
              label={word('highlight')}
              presence={marks.isShown ? 'saved' : 'none'}
              onPress={() => set(true)}
            />
          </View>
          {isChanged ? (
            <Button
              icon="check"
              title={word(waiting ? 'saveAndGoOn' : 'save')}
              onPress={() => void save()}
              large={!isAcross || isTablet}
            />
          ) : (
            waiting > 0 && (
              <Button
                kind="plain"
                icon="forward"
                title={word('goOn')}
                onPress={onGoOn}
                large={!isAcross || isTablet}
              />
            )
          )}
        </View>
      </Animated.View>
      {isSetting && (
        <ShowcaseSetting
          app={app}
          marks={{ ...marks, isShown: true }}
          onClose={(next) => {
            set(false);
            if (next) change(next);
          }}
        />
      )}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: colors.ground },
  panel: { flex: 1 },
  across: { flexDirection: 'row' },
  work: { flex: 1.25 },
  hidden: { display: 'none' },
  marks: { padding: space.m, gap: space.m, backgroundColor: colors.white, ...shadow.lifted },
  beside: { flex: 1, justifyContent: 'space-between' },
  low: { padding: space.s, gap: space.s },
  top: { paddingVertical: space.s, paddingHorizontal: space.m, backgroundColor: colors.white },
  title: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  fill: { flex: 1 },
  roomy: { flex: 1, maxHeight: 320 },
  words: {
    minHeight: 76,
    paddingVertical: space.m,
    paddingHorizontal: space.l,
    borderRadius: radius.l,
    borderWidth: 2,
    borderColor: colors.line,
    backgroundColor: colors.white,
    textAlignVertical: 'top',
    fontFamily: font.normal,
    fontSize: size.body,
    color: colors.ink,
  },
  active: { borderColor: colors.plum },
  tools: { flexDirection: 'row', gap: space.s },
});
