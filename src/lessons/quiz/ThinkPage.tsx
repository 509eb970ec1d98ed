import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useShape } from '../../ui/shape';
import { space } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { PictureCard } from '../PictureCard';
import { Bubble } from './Bubble';

/** Below this width a phone held across has no room for whoever leads through a lesson beside words and a picture. */
const FOR_SPEAKER = 760;

interface Props {
  text: string;
  picture?: string;
  color: string;
  /** Which of the animals speaks. */
  turn: number;
  /** Somebody else who does. */
  speaker?: ReactNode;
  /** It is glad with an answer; else it asks. */
  isAnswer?: boolean;
  onSpeak: () => void;
  /** Something else stands beside it: held across, a phone has no room for the words there. */
  isNarrow?: boolean;
  /** What can be done beside listening. */
  children?: ReactNode;
}
interface PageProps extends Props {
  /** So high is what lies over its lower end. */
  foot?: number;
}
/** Something to talk over, read aloud beside its picture. */
export const ThinkPage = ({ foot = 0, ...card }: PageProps) => (
  <ScrollView style={styles.fill} contentContainerStyle={[styles.content, { paddingBottom: foot }]}>
    <ThinkCard {...card} />
  </ScrollView>
);

/** The same in a list of several. */
export function ThinkCard(props: Props) {
  const { text, picture, color, turn, speaker, isAnswer, onSpeak, isNarrow, children } = props;
  const shape = useShape();
  const { width } = useWindow();
  const isAcross = shape === 'phoneAcross' && !isNarrow;
  const isShort = speaker !== undefined && shape === 'phoneAcross' && width < FOR_SPEAKER;
  return (
    <View style={[styles.page, isAcross && styles.across]}>
      <View style={[!picture && styles.alone, isAcross && styles.beside, isShort && styles.most]}>
        <Bubble
          text={text}
          color={color}
          turn={turn}
          speaker={isShort ? <View /> : speaker}
          mood={isAnswer ? 'glad' : 'asking'}
          isAlone={!picture}
          isTight={isAcross && picture !== undefined}
          onPress={onSpeak}
        />
        {isAcross && children}
      </View>
      {picture && (
        <View style={styles.picture}>
          <PictureCard picture={picture} />
        </View>
      )}
      {!isAcross && children}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  page: { flexGrow: 1, gap: space.m, padding: space.l },
  across: { flexDirection: 'row' },
  // Long words in large letters are scrolled to, and leave the picture a size in which one knows it.
  picture: { flex: 1, minHeight: 56 },
  alone: { flexGrow: 1 },
  beside: { flex: 1, justifyContent: 'center', gap: space.l },
  most: { flex: 2 },
});
