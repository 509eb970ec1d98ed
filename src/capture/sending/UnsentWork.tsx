import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SubmissionRecord } from '../../api/submissions';
import type { UploadTarget } from '../../api/upload';
import type { App } from '../../app/App';
import { useSource } from '../../media/viewers/useSource';
import { standingOf, underway } from '../../outbox/deliver';
import { drop, isKept, loadParcels, note, taskOf, useUnsent } from '../../outbox/parcels';
import { arrivals } from '../../outbox/send';
import { files } from '../../platform/files';
import { shareFile } from '../../platform/share';
import { Button } from '../../ui/Button';
import { Picture } from '../../ui/Picture';
import { Ring } from '../../ui/Ring';
import { RoundButton } from '../../ui/RoundButton';
import { useStore } from '../../ui/store';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { type Sending, sendAgain } from '../handIn';
import { speaker } from '../manner';
import { pictureOf, type Work } from '../work';

interface Props extends Sending {
  app: App;
  target: UploadTarget;
  /** What the cloud has for the task. */
  answer?: SubmissionRecord;
  onArrived: () => void;
  /** The teacher has marked, which the screen doesn't know yet. */
  onLate?: () => void;
  style?: StyleProp<ViewStyle>;
}
/**
 * What somebody has handed in here without it having arrived. It goes by itself, or at once when it is tapped. Nothing
 * when there is none.
 */
export function UnsentWork({ app, target, answer, onArrived, onLate, style, ...manner }: Props) {
  useEffect(() => void loadParcels(), []);
  const task = taskOf(target);
  useEffect(
    () =>
      arrivals.subscribe(() => {
        const arrived = arrivals.get();
        if (arrived && taskOf(arrived.target) === task) onArrived();
      }),
    [task, onArrived],
  );
  const parcel = useUnsent(app, target);
  const percent = useStore(underway)[parcel?.path ?? ''];
  const standing = parcel && standingOf(parcel, answer);
  useEffect(() => {
    // Only the good news got lost.
    if (parcel && standing === 'arrived') void drop(parcel);
    if (parcel && standing === 'late' && !parcel.isLate) void note(parcel, { isLate: true });
    if (parcel?.isLate && standing !== 'late') onLate?.();
  }, [parcel, standing]);
  if (!parcel || standing === 'arrived') return null;

  const { say, ask } = speaker(app, manner);
  const send = async () => {
    if (await sendAgain(app, parcel, target, manner)) onArrived();
  };
  const throwAway = async () => {
    if ((await ask('doYouThrowAway', ['yes', 'no'])) === 'yes') await drop(parcel);
  };
  const keep = async () => {
    const copy = files.at('temporary', parcel.name);
    await files
      .copy(parcel.path, copy)
      .then(() => shareFile(copy))
      .catch(() => undefined);
  };
  const isLate = standing === 'late' || parcel.isLate;
  const isUnderway = percent !== undefined;
  return (
    <View style={[styles.card, style]}>
      <Face work={parcel} />
      <Txt bold style={styles.text}>
        {say(isLate ? 'tooLate' : isUnderway ? 'onItsWay' : isKept(parcel) ? 'notArrived' : 'notKept')}
      </Txt>
      {isUnderway ? (
        <Ring size={48} line={6} percent={percent} color={colors.greenDark} ground={colors.white} />
      ) : (
        <View style={styles.choice}>
          <RoundButton icon="trash" label={say('throwAway')} color={colors.inkSoft} onPress={throwAway} />
          {isLate ? (
            <Button small icon="save" title={say('keepIt')} color={colors.greenDark} onPress={keep} />
          ) : (
            <Button small icon="submission" title={say('sendNow')} color={colors.greenDark} onPress={send} />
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
  return <Picture source={isPicture ? own : pictureOf(work)} fit="contain" style={styles.picture} />;
}

const styles = StyleSheet.create({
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
  text: { flexGrow: 1, flexShrink: 1, flexBasis: 140 },
  choice: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center', gap: space.s },
});
