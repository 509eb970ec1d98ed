import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import type { ClipPlayer } from '../media/ClipPlayer';
import { forFingers } from '../ui/FingerArea';
import { Gesture } from '../ui/Gesture';
import { spring, useCalm } from '../ui/motion';
import { Picture } from '../ui/Picture';
import { type Shape, useShape } from '../ui/shape';
import { createStore, useStore } from '../ui/store';
import { Tap } from '../ui/Tap';

/** So long the mouth stays open, or closed. */
const SYLLABLE = 170;
const SIZES: Record<Shape, number> = { phone: 92, phoneAcross: 84, tablet: 156, tabletAcross: 148 };
const silence = createStore(false);

export interface HostLooks {
  listens: string | number;
  speaks: string | number;
}
interface Props {
  looks: HostLooks;
  /** Whose voice it is; without one it only jumps for joy. */
  clips?: ClipPlayer;
  /** In points; by itself it is larger on a tablet. */
  size?: number;
  /** What a tap does, for who doesn't see it. */
  label: string;
  onPress?: () => void;
}
/** Leads through a lesson, and dances while it speaks. */
export function Host({ looks, clips, size: wanted, label, onPress }: Props) {
  const shape = useShape();
  const size = wanted ?? SIZES[shape];
  const isSpeaking = useStore(clips?.isSpeaking ?? silence);
  const [jumps, setJumps] = useState(0);
  return (
    <Tap
      label={label}
      onPress={onPress ?? (() => setJumps(jumps + 1))}
      give={0.9}
      {...(!onPress && forFingers)}
    >
      <Gesture key={jumps} does={jumps ? 'jump' : undefined} style={{ width: size, height: size }}>
        <Figure looks={looks} isSpeaking={isSpeaking} size={size} />
      </Gesture>
    </Tap>
  );
}

function Figure({ looks, isSpeaking, size }: { looks: HostLooks; isSpeaking: boolean; size: number }) {
  // A picture from elsewhere moves by itself.
  const isOurs = typeof looks.speaks !== 'string';
  const isOpen = useSyllables(isSpeaking && isOurs);
  const lean = useRef(new Animated.Value(0)).current;
  useEffect(() => spring(lean, isOpen ? 1 : 0).start(), [isOpen, lean]);
  const rotate = lean.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '5deg'] });
  const translateY = lean.interpolate({ inputRange: [0, 1], outputRange: [0, -size / 16] });
  const isMouthOpen = isOurs ? isOpen : isSpeaking;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateY }, { rotate }] }]}>
      <Picture
        source={looks.listens}
        fit="contain"
        style={[StyleSheet.absoluteFill, isMouthOpen && styles.hidden]}
      />
      <Picture
        source={looks.speaks}
        fit="contain"
        style={[StyleSheet.absoluteFill, !isMouthOpen && styles.hidden]}
      />
    </Animated.View>
  );
}

/** Opens and closes for as long as something is said; whoever wants less motion sees it open. */
function useSyllables(isSpeaking: boolean): boolean {
  const isCalm = useCalm();
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    setOpen(isSpeaking);
    if (!isSpeaking || isCalm) return undefined;
    const beat = setInterval(() => setOpen((was) => !was), SYLLABLE);
    return () => clearInterval(beat);
  }, [isSpeaking, isCalm]);
  return isOpen;
}

const styles = StyleSheet.create({ hidden: { opacity: 0 } });
