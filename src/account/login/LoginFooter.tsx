/*
 * Draws the links below the sign-in form, with the app's version beside the one for help. It
 * decides nothing itself: each link calls a function from the caller, and the one for the
 * companion app is drawn only if its function was given. Language, version and build are read from
 * the app's state at each render.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { type Replacements, textOf } from '../../app/pack';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { LinkText } from '../form/LinkText';
import { loginTexts } from './texts';

interface LoginFooterProps {
  app: App;
  onSupport: () => void;
  onRegister: () => void;
  /** Left out where the companion parents' app isn't installed. */
  onCompanion?: () => void;
}
/** The other ways in, and help. */
export function LoginFooter({ app, onCompanion, onRegister, onSupport }: LoginFooterProps) {
  const { language, version, build } = app.state;
  // Accepts only keys of loginTexts, so a misspelt one fails the type check. The names fill the
  // gaps in a text, as for the version.
  const text = (key: keyof typeof loginTexts, names?: Replacements) =>
    textOf(loginTexts, language, key, names);
  return (
    <View style={styles.footer}>
      {onCompanion && <LinkText title={text('useZOAFamilyLogin')} onPress={onCompanion} />}
      <View style={styles.words}>
        <Txt kind="small">{text('notYetRegistered')}</Txt>
        <LinkText title={text('registration')} onPress={onRegister} />
      </View>
      <View style={styles.words}>
        <LinkText title={text('support')} onPress={onSupport} />
        <Txt kind="tiny" color={colors.inkSoft}>
          {text('version', { version, build })}
        </Txt>
      </View>
    </View>
  );
}
/**
 * Both levels wrap: whole groups move to a new line first, and the full-width limit makes a group
 * that is still too wide break inside itself.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    paddingHorizontal: space.xs,
  },
  words: {
    maxWidth: '100%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
