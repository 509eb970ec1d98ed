/*
 * Shows the family's share of an exploration: works still waiting, the picture handed in, and one
 * next step to take. What the cloud has and what was only just sent come in as props, and taps go
 * back through callbacks, so nothing is kept here. The shape of the window decides between a
 * narrow column and a band of limited height, and also how large things are.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { SubmissionRecord } from '../../api/submissions';
import type { App } from '../../app/App';
import type { Work } from '../../capture/work';
import { WorkPreview } from '../../courses/files/WorkPreview';
import { Button } from '../../ui/Button';
import { CardButton } from '../../ui/Card';
import { Gesture } from '../../ui/Gesture';
import { grown } from '../../ui/letters';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { Spinner } from '../../ui/Spinner';
import { Stars } from '../../ui/Stars';
import { shapeOf, useLowPhone, useShortPhone } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, size, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { SHORT } from '../exercise/TalkPage';
import type { SharingText } from './texts';

interface Props {
  app: App;
  say: (key: SharingText) => string;
  /** What the family has handed in, as the cloud has it. */
  own?: SubmissionRecord;
  /** Only just, and to be glad about: it stands there before the cloud shows it. */
  fresh?: Work;
  /** What there is to say of it. */
  caption?: string;
  /** Whether the cloud has said if there is an answer: until then none can be given. Nothing while it is asked. */
  isKnown?: boolean;
  onAskAgain: () => void;
  /**
   * Serves the first answer and a later one alike: both the invitation and the button for an
   * update call it.
   */
  onHandIn: () => void;
  onOpen: () => void;
  /**
   * Offered once there are marks. Its button then takes the place of the one for an update, so a
   * work with a comment cannot be replaced from here.
   */
  onSeeMarks: () => void;
  /** What is still waiting on this device. */
  children?: ReactNode;
}
/** Its part of the window's width, beside the activities. */
const BESIDE = 0.36;
/** So wide is a button with an icon beside its word. */
const WITH_ICON = 150;

/** The family's own part of an exploration: a camera that invites, and then the picture that it has taken. */
export function OwnPart(props: Props) {
  // The next step is settled in a fixed order: a spinner while isKnown is undefined, a retry when
  // it is false, then the teacher's comment, then the update of a file, and last the invitation.
  // Were isKnown not tested first, an answer that could not be fetched would look like none, and
  // the family would be invited again. The children wait for isKnown too, while the picture shows
  // without it.
  const { app, say, own, fresh, caption, isKnown, onAskAgain, onHandIn, onOpen, onSeeMarks, children } =
    props;
  // Only the first comment counts. Without a record or a comment this is undefined, and the file
  // decides the next step.
  const [marks] = own?.comment ?? [];
  // The fresh work goes before the cloud's file, so that after an update the new picture shows at
  // once and not the old one.
  const shown = fresh?.path ?? own?.file;
  // The width also decides whether the comment button in the column keeps its icon: a window 600
  // wide leaves the column 216, and the icon stays unless WITH_ICON, as grown returns it, is more
  // than that.
  const { width, height } = useWindow();
  const shape = shapeOf(width, height);
  const isBeside = shape.endsWith('Across');
  const isLarge = shape.startsWith('tablet');
  const isLow = useLowPhone();
  // A low phone counts as short too. On its own, isLow only cuts the photo's share of the height.
  const isShort = useShortPhone() || isLow;
  // Outside the column the photo takes the smaller of 74% of the width and 34% of the height, so
  // that it leaves room for the step below: 400 by 800 gives the smaller of 296 and 272, thus 272,
  // and with the 24% of a low phone 192. The path serves as key, so each fresh work mounts a new
  // Gesture and its pop starts afresh.
  return (
    <ScrollView
      style={isBeside ? styles.beside : styles.below}
      contentContainerStyle={[styles.part, isBeside && styles.narrow]}
    >
      {isKnown && children}
      {shown && (
        <Gesture
          key={fresh?.path}
          does={fresh && 'pop'}
          style={[
            styles.photo,
            caption && styles.captioned,
            !isBeside && { width: Math.min(width * 0.74, height * (isLow ? 0.24 : 0.34)) },
          ]}
        >
          <WorkPreview
            app={app}
            address={shown}
            type={fresh?.type}
            label={say('openAnswer')}
            onPress={onOpen}
          />
          {caption && (
            <Txt bold center kind="small" color={colors.inkSoft}>
              {caption}
            </Txt>
          )}
          {marks?.icon ? (
            <View style={[styles.award, isShort && styles.least]}>
              <Picture source={marks.icon} fit="contain" style={styles.fill} />
            </View>
          ) : null}
          <View style={styles.tape} />
          {fresh && <Stars reach={160} />}
        </Gesture>
      )}
      {isKnown === undefined ? (
        <Spinner />
      ) : !isKnown ? (
        <>
          <Txt center>{say('unknown')}</Txt>
          <Button icon="retry" title={say('retry')} onPress={onAskAgain} />
        </>
      ) : marks ? (
        <Button
          large={!isShort}
          small={isShort}
          icon={isBeside && width * BESIDE < grown(WITH_ICON, size.small) ? undefined : 'message'}
          title={say('teacherComment')}
          onPress={onSeeMarks}
        />
      ) : own?.file ? (
        <Button kind="plain" icon="camera" title={say('pleaseUpdate')} onPress={onHandIn} />
      ) : (
        <CardButton
          label={say('pleaseUpload')}
          onPress={onHandIn}
          style={[styles.invitation, isBeside && styles.column]}
        >
          <View
            style={[
              styles.camera,
              isLarge && styles.large,
              height < SHORT && styles.small,
              isShort && styles.least,
            ]}
          >
            <Picture source={pictures.toolPhotoCamera} fit="contain" style={styles.lens} />
          </View>
          <View style={[styles.words, isBeside && styles.centred]}>
            <Txt bold kind={isLarge ? 'title' : 'large'} color={colors.greenDark}>
              {say('pleaseUpload')}
            </Txt>
            {!isShort && (
              <Txt kind={isLarge ? 'large' : 'small'} center={isBeside}>
                {say('thinkingCaption')}
              </Txt>
            )}
          </View>
        </CardButton>
      )}
    </ScrollView>
  );
}

/**
 * Later entries of a style array win, so the order at the camera matters: large, small, least, and
 * a short phone ends at 56 whatever else applies. Tape and award lie over the picture but take no
 * touches, so a tap on them still reaches it.
 */
const styles = StyleSheet.create({
  below: { flexGrow: 0, flexShrink: 0, maxHeight: '58%' },
  part: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', gap: space.m, padding: space.m },
  beside: { flexGrow: 0, width: `${100 * BESIDE}%` },
  narrow: { paddingLeft: space.s },
  photo: {
    width: '100%',
    padding: space.s,
    paddingBottom: space.l,
    gap: space.xs,
    borderRadius: 6,
    backgroundColor: colors.white,
    ...shadow.soft,
  },
  captioned: { paddingBottom: space.s },
  tape: {
    pointerEvents: 'none',
    position: 'absolute',
    top: -12,
    alignSelf: 'center',
    width: 84,
    height: 24,
    backgroundColor: 'rgba(242, 183, 5, 0.7)',
    transform: [{ rotate: '-3deg' }],
  },
  award: {
    pointerEvents: 'none',
    position: 'absolute',
    right: -space.s,
    bottom: -space.s,
    width: 84,
    height: 84,
  },
  fill: { flex: 1 },
  invitation: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.l,
    padding: space.m,
  },
  column: { flexDirection: 'column' },
  camera: {
    width: 104,
    height: 104,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: colors.green,
    ...shadow.lip,
  },
  large: { width: 150, height: 150 },
  small: { width: 76, height: 76 },
  // What it asks for needs the height more.
  least: { width: 56, height: 56 },
  lens: { width: '70%', height: '70%' },
  words: { flexShrink: 1, gap: space.xs },
  centred: { alignItems: 'center' },
});
