import { playEffect } from '../ui/sounds';
import { Tap, type TapProps } from '../ui/Tap';
import { TapSound } from '../ui/TapSound';

/** For lists that a finger pushes along: only a real tap sounds. */
export const ListTap = ({ onPress, ...props }: TapProps) => (
  <TapSound.Provider value={undefined}>
    <Tap
      onPress={(event) => {
        playEffect('pop');
        onPress?.(event);
      }}
      {...props}
    />
  </TapSound.Provider>
);
