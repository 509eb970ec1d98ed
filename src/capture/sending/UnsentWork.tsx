import { useEffect } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SubmissionRecord } from '../../api/submissions';
import type { UploadTarget } from '../../api/upload';
import type { App } from '../../app/App';
import { useSource } from '../../media/viewers/useSource';
import { arrivals, countArrival, standingOf, underway } from '../../outbox/deliver';
import { isMine } from '../../outbox/owner';
import {
  drop,
  isKept,
  loadParcels,
  note,
  type Parcel,
  stop,
  taskOf,
  useAllUnsent,
} from '../../outbox/parcels';
import { Button } from '../../ui/Button';
import { Picture } from '../../ui/Picture';
import { Ring } from '../../ui/Ring';
import { RoundButton } from '../../ui/RoundButton';
import { useStore } from '../../ui/store';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { sendAgain } from '../handIn';
import { type Phrasing, phrasing } from '../phrasing';
import { shareCopy } from '../shareCopy';
import { standInPicture, type Work } from '../work';

interface Props extends Phrasing {
  app: App;
  target: UploadTarget;
  /** What the cloud has for the task. */
  answer?: SubmissionRecord;
  /** The screen itself says that it has arrived. */
  isQuiet?: boolean;
  onArrived?: () => void;
  /** The teacher has marked meanwhile, which the screen doesn't know yet. */
  onLate?: () => void;
  style?: StyleProp<ViewStyle>;
}
/**
 * What somebody has handed in here without it having arrived. It goes by itself, or at once when it is tapped. Nothing
 * when there is none.
 */
export function UnsentWork({ target, style, ...props }: Props) {
  const { app, onArrived } = props;
  useEffect(() => void loadParcels(), []);
  const task = taskOf(target);
  useEffect(
    () =>
      arrivals.subscribe(() => {
        const arrived = arrivals.get();
        if (arrived && isMine(app)(arrived) && taskOf(arrived.target) === task) onArrived?.();
      }),
    [app, task, onArrived],
  );
  // What is only ready stands elsewhere, until it can't go any more.
  const parcels = useAllUnsent(app, target).filter(
    (one) => one.isHandedIn || standingOf(one, props.answer) === 'late',
  );
  if (parcels.length < 2)
    return parcels.map((one) => <Unsent key={one.path} parcel={one} {...props} style={style} />);
  const areKept = parcels.every(isKept);
  return (
    <View style={[styles.card, style]}>
      <Txt bold>{phrasing(app, props).say(areKept ? 'notArrived' : 'notKept')}</Txt>
      <ScrollView horizontal style={styles.strip} contentContainerStyle={styles.several}>
        {[...parcels].reverse().map((one) => (
          <Unsent key={one.path} parcel={one} {...props} isSmall />
        ))}
      </ScrollView>
    </View>
  );
}

/** A single one says what has become of it. Among others it is a picture with what can be done. */
function Unsent({
  app,
  parcel,
  answer,
  onArrived,
  onLate,
  style,
  isSmall,
  ...manner
}: Omit<Props, 'target'> & { parcel: Parcel; isSmall?: boolean }) {
  const percent = useStore(underway)[parcel.path];
  const standing = standingOf(parcel, answer);
  const isLate = standing === 'late';
  useEffect(() => {
    // Only the good news got lost.
    if (standing === 'arrived') void countArrival(app, parcel);
    else if (isLate !== Boolean(parcel.isLate)) {
      void note(parcel, { isLate });
      // What the screen knows may be old: it looks again.
      if (!isLate) onLate?.();
    }
  }, [parcel, standing]);
  if (standing === 'arrived') return null;

  const { say, ask } = phrasing(app, manner);
  const send = async () => {
    if (await sendAgain(app, parcel, manner)) onArrived?.();
  };
  const throwAway = async () => {
    if ((await ask('doYouThrowAway', ['yes', 'no'])) === 'yes') await drop(parcel);
  };
  const keep = () => shareCopy(app, parcel.path, parcel.name);
  const isUnderway = percent !== undefined;
  const [icon, title, onPress] = isLate
    ? (['save', say('keepIt'), keep] as const)
    : (['submission', say('sendNow'), send] as const);
  return (
    <View style={isSmall ? styles.small : [styles.card, style]}>
      <Face work={parcel} />
      {!isSmall && (
        <Txt bold style={styles.text}>
          {say(isLate ? 'tooLate' : isUnderway ? 'onItsWay' : isKept(parcel) ? 'notArrived' : 'notKept')}
        </Txt>
      )}
      {isUnderway ? (
        <View style={styles.choice}>
          <Ring size={56} line={6} percent={percent} color={colors.greenDark} ground={colors.white}>
            <Txt bold kind="small">{`${percent}%`}</Txt>
          </Ring>
          <RoundButton
            icon="close"
            label={say('cancel')}
            color={colors.inkSoft}
            onPress={() => void stop(parcel)}
          />
        </View>
      ) : (
        <View style={[styles.choice, isSmall && styles.near]}>
          <RoundButton icon="trash" label={say('throwAway')} color={colors.inkSoft} onPress={throwAway} />
          {isSmall ? (
            <RoundButton
              icon={icon}
              label={title}
              color={colors.white}
              fill={colors.greenDark}
              onPress={onPress}
            />
          ) : (
            <Button
              small
              icon={icon}
              title={title}
              color={colors.greenDark}
              onPress={onPress}
              style={styles.onward}
            />
          )}
        </View>
      )}
    </View>
  );
}

/** A picture shows itself. */
function Face({ work }: { work: Work }) {
  const own = useSource(work.path);
  const isPicture = work.type.startsWith('image/');
  return <Picture source={isPicture ? own : standInPicture(work)} fit="contain" style={styles.picture} />;
}

/** Beside the picture; what can be done goes below where that leaves it no room. */
const WORDS = 140;

const styles = StyleSheet.create({
  strip: { flexGrow: 0, width: '100%' },
  several: { gap: space.m },
  small: { flexDirection: 'row', alignItems: 'center' },
  near: { gap: 0 },
  card: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.s,
    padding: space.m,
    borderRadius: radius.l,
    backgroundColor: colors.orangePale,
  },
  picture: { width: 56, height: 56 },
  text: { flexGrow: 1, flexBasis: WORDS, maxWidth: '100%' },
  choice: { maxWidth: '100%', marginLeft: 'auto', flexDirection: 'row', alignItems: 'center', gap: space.s },
  onward: { flexShrink: 1 },
});
