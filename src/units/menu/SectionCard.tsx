import { StyleSheet, View } from 'react-native';
import type { SectionCode } from '../../courses/sections';
import { grown } from '../../ui/letters';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { shapeOf, useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { radius, shadow, space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { looks } from './looks';
import { type CardState, SectionMark } from './SectionMark';

export interface SectionCardProps {
  code: SectionCode;
  label: string;
  /** How far the child is, in words. */
  progress?: string;
  /** What the section is about; a narrow card has no room for it. */
  picture?: string | null;
  /** Shares its strip with another one. */
  isNarrow?: boolean;
  /** None where nothing is kept of it. */
  state?: CardState;
  onPress: () => void;
  onDone: () => void;
}
/** From this width on a window has room for a picture beside the name; a phone held across never has. */
const ROOMY = { phone: 340, phoneAcross: Infinity, tablet: 340, tabletAcross: 1020 };

/** Held across, its longest words have so wide a window to be whole in. */
const TIGHT = 340;
export function useTightCards(): boolean {
  const { width, height } = useWindow();
  return shapeOf(width, height) === 'phoneAcross' && width < grown(TIGHT);
}

/** Leads into a section: who waits there, what it is called, and how far the child is. */
export function SectionCard(props: SectionCardProps) {
  const { code, label, progress, picture, isNarrow, state, onPress, onDone } = props;
  const shape = useShape();
  const kind = { phone: 'large', phoneAcross: 'body', tablet: 'title', tabletAcross: 'title' } as const;
  const narrowKind = { phone: 'body', phoneAcross: 'small', tablet: 'title', tabletAcross: 'large' } as const;
  const { width } = useWindow();
  const isRoomy = width >= grown(ROOMY[shape]);
  const isTight = useTightCards();
  const hasPicture = picture && isRoomy && !isNarrow;
  return (
    <Tap
      label={progress ? `${label}, ${progress}` : label}
      onPress={onPress}
      give={0.97}
      style={[styles.card, { backgroundColor: looks[code].ground, borderColor: looks[code].strip }]}
    >
      <Picture
        source={pictures.sections[code]}
        fit="contain"
        style={[styles.character, isNarrow && styles.wider]}
      />
      <View style={styles.words}>
        <Txt bold inBar={isTight} kind={(isNarrow ? narrowKind : kind)[shape]}>
          {label}
        </Txt>
        {state && <SectionMark size={shape === 'phoneAcross' ? 28 : 36} state={state} onDone={onDone} />}
      </View>
      {hasPicture && <Picture source={picture} style={styles.picture} />}
    </Tap>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    borderRadius: radius.l,
    borderLeftWidth: 8,
    ...shadow.soft,
  },
  character: { width: '27%', height: '88%', marginLeft: space.s },
  wider: { width: '38%', marginLeft: 0 },
  words: { flex: 1, gap: 2 },
  picture: {
    height: '100%',
    width: '34%',
    borderTopRightRadius: radius.l,
    borderBottomRightRadius: radius.l,
  },
});
