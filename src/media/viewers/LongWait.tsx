/*
 * Draws a small card over the lower edge of its parent, with a retry button and a second way on.
 * That is the given children or, without them, a close button; only the latter sets isClosed, so a
 * card with children stays until its parent removes it.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { Button } from '../../ui/Button';
import { CloseButton } from '../../ui/CloseButton';
import { Txt } from '../../ui/Txt';
import { colors, radius, shadow, space } from '../../ui/theme';
import { viewerTexts } from './texts';

interface Props {
  app: App;
  onRetry: () => void;
  /** Another way on. */
  children?: ReactNode;
}
/** Lies at the lower edge of what is still on its way, and can be put away: it may be all that anybody needs. */
export function LongWait({ app, onRetry, children }: Props) {
  // Lasts as long as this instance: a new mount shows the card again.
  const [isClosed, setClosed] = useState(false);
  if (isClosed) return null;
  // The outer view is as wide as its parent; box-none lets touches beside the card reach what lies
  // below.
  return (
    <View pointerEvents="box-none" style={styles.edge}>
      <View style={styles.card}>
        <Txt kind="small" style={styles.words}>
          {say(app, viewerTexts, 'takesLong')}
        </Txt>
        <Button small kind="plain" icon="retry" title={say(app, viewerTexts, 'retry')} onPress={onRetry} />
        {children ?? <CloseButton fill="transparent" onPress={() => setClosed(true)} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  edge: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center', padding: space.s },
  words: { flexShrink: 1 },
  card: {
    flexDirection: 'row',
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
