/*
 * Draws a card with the face, the first name and a word about the accounts. The name comes from
 * the app state on each render, and the tap is left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { OwnFace } from '../../app/members/MemberFace';
import { say } from '../../app/talk';
import { CardButton } from '../../ui/Card';
import { Icon } from '../../ui/Icon';
import { useFewLetters, useTightWords } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { settingTexts } from '../texts';

/** Who is signed in; a tap leads to the family. */
export function PersonCard({ app, onPress }: { app: App; onPress: () => void }) {
  const { first_name } = app.state.asyncStorage;
  const title = say(app, settingTexts, 'accounts');
  // Swaps the gap between face, words and icon from space.l to space.s.
  const isClose = useFewLetters();
  // useTightWords is called within this JSX. As a hook it has to run on every render, so its line
  // must not become conditional.
  return (
    <CardButton
      label={`${first_name}: ${title}`}
      onPress={onPress}
      style={[styles.card, isClose && styles.close]}
    >
      <OwnFace app={app} size={76} style={styles.photo} />
      <View style={styles.words}>
        <Txt bold kind="title" lines={2}>
          {first_name}
        </Txt>
        <Txt inBar={useTightWords()} color={colors.greenDark}>
          {title}
        </Txt>
      </View>
      <Icon name="forward" size={24} color={colors.greenDark} />
    </CardButton>
  );
}

/**
 * words takes the width between face and icon, so a long name wraps instead of pushing the icon
 * out.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.l,
    backgroundColor: colors.greenPale,
  },
  close: { gap: space.s },
  photo: { borderWidth: 3, borderColor: colors.white },
  words: { flex: 1 },
});
