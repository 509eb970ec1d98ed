import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { UploadTarget } from '../../api/upload';
import type { App } from '../../app/App';
import { useSource } from '../../media/viewers/useSource';
import { Button } from '../../ui/Button';
import { Picture } from '../../ui/Picture';
import { RoundButton } from '../../ui/RoundButton';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { type Sending, sendAgain } from '../handIn';
import { speaker } from '../manner';
import { pictureOf, type Work } from '../work';
import { drop, isKept, loadParcels, useUnsent } from './parcels';

interface Props extends Sending {
  app: App;
  target: UploadTarget;
  onArrived: () => void;
  style?: StyleProp<ViewStyle>;
}
/** What somebody has handed in here without it having arrived: it can be sent again. Nothing when there is none. */
export function UnsentWork({ app, target, onArrived, style, ...manner }: Props) {
  useEffect(() => void loadParcels(), []);
  const parcel = useUnsent(app, target);
  if (!parcel) return null;
  const { say, ask } = speaker(app, manner);
  const retry = async () => {
    if (await sendAgain(app, parcel, target, manner)) onArrived();
  };
  const throwAway = async () => {
    if ((await ask('doYouThrowAway', ['yes', 'no'])) === 'yes') await drop(parcel);
  };
  return (
    <View style={[styles.card, style]}>
      <Face work={parcel} />
      <Txt bold style={styles.text}>
        {say(isKept(parcel) ? 'notArrived' : 'notKept')}
      </Txt>
      <RoundButton icon="trash" label={say('throwAway')} color={colors.inkSoft} onPress={throwAway} />
      <Button small icon="submission" title={say('sendNow')} color={colors.greenDark} onPress={retry} />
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
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.s,
    padding: space.m,
    borderRadius: radius.l,
    backgroundColor: colors.orangePale,
  },
  picture: { width: 56, height: 56 },
  text: { flexGrow: 1, flexShrink: 1 },
});
