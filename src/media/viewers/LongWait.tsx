import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Button } from '../../ui/Button';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';
import { viewerTexts } from './texts';

interface Props {
  app: App;
  onRetry: () => void;
  /** Another way on. */
  children?: ReactNode;
}
/** Lies at the lower edge of what is still on its way. */
export const LongWait = ({ app, onRetry, children }: Props) => (
  <View pointerEvents="box-none" style={styles.edge}>
    <View style={styles.card}>
      <Txt kind="small">{say(app, viewerTexts, 'takesLong')}</Txt>
      <Button small kind="plain" icon="retry" title={say(app, viewerTexts, 'retry')} onPress={onRetry} />
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  edge: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center', padding: space.s },
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.s,
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
    borderRadius: radius.l,
    backgroundColor: colors.white,
    ...shadow.lifted,
  },
});
