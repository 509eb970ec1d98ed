/*
 * Offers two ways out to someone who can't recall the passcode: emptying it or seeing a hint. The
 * hint is worked out and told here, while emptying is left to the owner through `onEmpty`, so
 * nothing stored changes in this component.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { tell } from '../../app/talk';
import { wordsOf } from '../../app/texts/dialogWords';
import { Button } from '../../ui/Button';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { passcodeHint } from '../gate';

interface ForgottenProps {
  app: App;
  passcode: string;
  onEmpty: () => void;
}
/** For parents who don't know their own passcode any more. */
export function ForgottenPasscode({ app, passcode, onEmpty }: ForgottenProps) {
  const say = wordsOf(app);
  // Only the masked form goes into the message: for 1234 it holds *2*4.
  const showHint = () => tell(app, say('yourPasscodeIs', { passcode: passcodeHint(passcode) }));
  return (
    <View style={styles.forgotten}>
      <Txt kind="small" center color={colors.inkSoft} style={styles.whole}>
        {say('forgotPasscode')}
      </Txt>
      <Button small kind="plain" title={say('emptyPasscode')} onPress={onEmpty} />
      <Txt kind="small" center color={colors.inkSoft}>
        {say('yourPasscodeOr').trim()}
      </Txt>
      <Button small kind="plain" title={say('passcodeHints')} onPress={showHint} />
    </View>
  );
}

/**
 * `whole` fills the first line of the wrapping row, which pushes the two buttons and the word
 * between them onto the next.
 */
const styles = StyleSheet.create({
  whole: { width: '100%' },
  forgotten: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
  },
});
