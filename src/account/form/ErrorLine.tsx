import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { announce } from '../../platform/heard';
import { onNetworkChange } from '../../platform/network';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';

/** Has a form write what went wrong; what stands there already is said once more. */
export const writeFault = (text: string, write: (text: string, then?: () => void) => void): void =>
  write('', () => write(text));

/** What was said without a network is over once there is one. */
function useIsOver(said: string): boolean {
  const [over, setOver] = useState('');
  useEffect(() => {
    setOver('');
    if (!said) return undefined;
    let wasOffline: boolean | undefined;
    return onNetworkChange((isThere) => {
      wasOffline ??= !isThere;
      if (isThere && wasOffline) setOver(said);
    });
  }, [said]);
  return over === said;
}

/** What went wrong, under the fields it is about. */
export function ErrorLine({ text }: { text: string }) {
  const isOver = useIsOver(text.trim());
  const said = isOver ? '' : text.trim();
  useEffect(() => {
    if (said) announce(said);
  }, [said]);
  return said ? (
    <Txt center kind="small" color={colors.red} style={styles.line}>
      {text}
    </Txt>
  ) : null;
}

const styles = StyleSheet.create({
  line: {
    alignSelf: 'stretch',
    paddingVertical: space.s,
    paddingHorizontal: space.m,
    borderRadius: radius.m,
    backgroundColor: colors.redPale,
  },
});
