import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Header } from './Header';
import { Icon } from './Icon';
import { useShape } from './shape';
import { Tap } from './Tap';
import { Txt } from './Txt';
import { childTouch, colors, space, touch } from './theme';

interface Props {
  /** What the way out says. */
  text: string;
  onLeave: () => void;
  /** Stands at the other end. */
  children?: ReactNode;
}
/** The black bar above a game or a page that children play with. */
export function ExitBar({ text, onLeave, children }: Props) {
  // Across a phone the game needs the height more.
  const height = useShape() === 'phoneAcross' ? touch : childTouch;
  return (
    <Header
      height={height}
      color={colors.black}
      left={
        <Tap label={text} onPress={onLeave} style={[styles.exit, { height }]}>
          <Icon name="close" size={24} color={colors.white} />
          <Txt inBar lines={1} color={colors.white}>
            {text}
          </Txt>
        </Tap>
      }
      right={children}
    />
  );
}
const styles = StyleSheet.create({
  exit: {
    paddingHorizontal: space.s,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
  },
});
