import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { UploadTarget } from '../../api/upload';
import type { App } from '../../app/App';
import { Button } from '../../ui/Button';
import { Picture } from '../../ui/Picture';
import { RoundButton } from '../../ui/RoundButton';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { type Sending, sendAgain } from '../handIn';
import { speaker } from '../manner';
import { pictureOf } from '../work';
import { drop, loadParcels, useUnsent } from './parcels';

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
      <Picture source={pictureOf(parcel)} fit="contain" style={styles.picture} />
      <Txt bold style={styles.text}>
        {say('notArrived')}
      </Txt>
      <RoundButton icon="trash" label={say('throwAway')} color={colors.inkSoft} onPress={throwAway} />
      <Button small icon="retry" title={say('sendAgain')} color={colors.greenDark} onPress={retry} />
    </View>
  );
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
  picture: { width: 44, height: 44 },
  text: { flexGrow: 1, flexShrink: 1 },
});
