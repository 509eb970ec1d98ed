/*
 * Sets two pictures side by side, each with a line of text below, and draws them closer together
 * where few letters fit.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { useFewLetters } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { space } from '../../ui/theme';
import { regTexts } from './texts';

/**
 * `text` is both the name of an entry in `regTexts` and the React key, so no two places may share
 * one. `as const` keeps the names literal.
 */
const PLACES = [
  { picture: pictures.logo, text: 'zoaPlatform' },
  { picture: pictures.hearthTidings, text: 'htPlatform' },
] as const;

/** What the new account is good for: a place for the children, and one for their parents. */
export function Welcome({ app }: { app: App }) {
  const isClose = useFewLetters();
  return (
    <View style={[styles.row, isClose && styles.close]}>
      {PLACES.map(({ picture, text }) => (
        <View key={text} style={styles.place}>
          <Picture source={picture} fit="contain" style={styles.picture} />
          <Txt center kind="small" inBar={isClose}>
            {say(app, regTexts, text)}
          </Txt>
        </View>
      ))}
    </View>
  );
}
/**
 * The negative margin of `close` lets the row reach beyond its parent by `space.s` on both sides,
 * which leaves more width for the words.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.m },
  close: { gap: space.xs, marginHorizontal: -space.s },
  place: { flex: 1, alignItems: 'center', gap: space.xs },
  picture: { width: 84, height: 84 },
});
