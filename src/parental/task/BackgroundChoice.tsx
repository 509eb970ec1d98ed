/*
 * Shows a dialog over a dark veil with a row of pictures to draw on. A tap on a picture hands its
 * address to onChoose, the button below calls it with nothing, and closing the frame or going back
 * calls onClose instead. No state is kept here and a choice doesn't close the dialog, so the
 * parent has to take it away.
 */
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Button } from '../../ui/Button';
import { DialogFrame } from '../../ui/DialogFrame';
import { Layer } from '../../ui/Layer';
import { Picture } from '../../ui/Picture';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { taskTexts } from './texts';

interface Props {
  app: App;
  /**
   * They must differ from one another, as each is also the React key of its picture.
   */
  addresses: string[];
  /** With nothing for a blank sheet. */
  onChoose: (address?: string) => void;
  onClose: () => void;
}
/** On which of the task's pictures shall the child draw? */
export function BackgroundChoice({ app, addresses, onChoose, onClose }: Props) {
  const { width, height } = useWindowDimensions();
  // The smallest limit wins: a window of 400 by 800 gives min(200, 320, 260) = 200, so a picture
  // measures 200 by 150.
  const side = Math.min(width * 0.5, height * 0.4, 260);
  return (
    <Layer veil="rgba(0,0,0,0.65)" onBack={onClose}>
      <DialogFrame
        title={say(app, taskTexts, 'sketchBoard')}
        closeLabel={say(app, taskTexts, 'close')}
        onClose={onClose}
        style={{ width: Math.min(width * 0.92, 640) }}
      >
        <Txt center color={colors.inkSoft}>
          {say(app, taskTexts, 'selectStuff')}
        </Txt>
        <ScrollView horizontal contentContainerStyle={styles.row}>
          {addresses.map((address, place) => (
            <Tap key={address} label={`${place + 1}/${addresses.length}`} onPress={() => onChoose(address)}>
              <Picture
                source={address}
                fit="contain"
                style={[styles.picture, { width: side, height: side * 0.75 }]}
              />
            </Tap>
          ))}
        </ScrollView>
        <Button large kind="plain" title={say(app, taskTexts, 'no')} onPress={() => onChoose()} />
      </DialogFrame>
    </Layer>
  );
}
const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'center', gap: space.m },
  picture: { borderRadius: radius.m, backgroundColor: colors.ground },
});
