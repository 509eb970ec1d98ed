/*
 * Shows two links side by side, both leading to the same screen. The node sent along tells that
 * screen which text is wanted, and also picks the link's title from joinTexts.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import type { NavigationHandle } from '../../app/navigation';
import { say } from '../../app/talk';
import { radius, space } from '../../ui/theme';
import { LinkText } from '../form/LinkText';
import { joinTexts } from './texts';

/** What can be read before anything is written. */
export const PolicyLinks = ({ app, navigation }: { app: App; navigation: NavigationHandle }) => (
  <View style={styles.row}>
    {(['privacy', 'disclaimer'] as const).map((node) => (
      <LinkText
        key={node}
        title={say(app, joinTexts, node)}
        onPress={() => navigation.navigate('UserAgreement2', { node })}
      />
    ))}
  </View>
);
/**
 * At 0.92 the white lets a little of what lies behind the row show through.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: space.l,
    marginTop: space.m,
    paddingHorizontal: space.m,
    borderRadius: radius.round,
    backgroundColor: 'rgba(255, 255, 255, 0.92)',
  },
});
