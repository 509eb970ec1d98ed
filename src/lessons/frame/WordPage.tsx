import { ScrollView, StyleSheet, View } from 'react-native';
import type { Language, Region } from '../../api/records';
import type { WordRecord } from '../../api/series';
import { nameOfVoice, type VoiceLanguage } from '../../app/launcher/voices';
import { textOf } from '../../app/pack';
import { courseTexts } from '../../courses/texts';
import { lessonLanguage } from '../../courses/voices';
import { Icon } from '../../ui/Icon';
import { letters } from '../../ui/letters';
import { useLowPhone, useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, shadow, space, touch } from '../../ui/theme';
import { useWindow } from '../../ui/window';
import { PictureCard } from '../PictureCard';
import { voicesSpeaking, wordFor } from '../words';

interface Props {
  word: WordRecord;
  region: Region;
  /** In which the voices are called. */
  language: Language;
  /** The one that the page shows. */
  voice: VoiceLanguage;
  /** Says the word, and shows it in that voice. */
  onVoice: (voice: VoiceLanguage) => void;
  /** Shows the picture alone, to be drawn closer. */
  onPicture: (address: string) => void;
}
/** Below this width, and beside the picture, all voices find room in one row only if they are small. */
const NARROW = 375;

/** A word to learn: its picture, how it is written, and who can say it. */
export function WordPage({ word, region, language, voice, onVoice, onPicture }: Props) {
  const shape = useShape();
  const { picture, text, phonics } = wordFor(word, region, voice);
  const isNarrow = useWindow().width < NARROW || shape === 'phoneAcross';
  const isLow = useLowPhone();
  return (
    <ScrollView
      contentContainerStyle={[styles.page, isLow && styles.low, shape.endsWith('Across') && styles.across]}
    >
      <View style={[styles.picture, isLow && styles.least]}>
        <PictureCard
          picture={picture}
          label={textOf(courseTexts, lessonLanguage(region, voice), 'enlarge')}
          onPress={picture ? () => onPicture(picture) : undefined}
        >
          {picture && (
            <View style={[styles.zoom, isLow && styles.corner]}>
              <Icon name="zoom" size={22} color={colors.inkSoft} />
            </View>
          )}
        </PictureCard>
      </View>
      <View style={[styles.words, shape === 'tabletAcross' && styles.wide]}>
        {text !== undefined && (
          <View>
            {phonics ? (
              <Txt kind="large" center color={colors.inkSoft}>
                {phonics}
              </Txt>
            ) : null}
            <Txt bold center kind="huge" style={shape.startsWith('tablet') ? styles.large : styles.word}>
              {text}
            </Txt>
          </View>
        )}
        <View style={[styles.voices, isNarrow && styles.close]}>
          {voicesSpeaking(word, region).map((one) => (
            <Tap
              key={one}
              label={nameOfVoice({ region, language }, one)}
              accessibilityState={{ selected: one === voice }}
              give={0.9}
              onPress={() => onVoice(one)}
              style={[styles.voice, isNarrow && styles.narrow, one === voice && styles.chosen]}
            >
              <Icon name="soundOn" size={26} color={one === voice ? colors.white : colors.blueDark} />
              <Txt bold kind="small" color={one === voice ? colors.white : colors.blueDark}>
                {nameOfVoice({ region, language }, one)}
              </Txt>
            </Tap>
          ))}
        </View>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: space.m, padding: space.l },
  low: { padding: space.s },
  // Where large letters leave it less, the page can be pushed up.
  picture: { flex: 1, alignSelf: 'stretch', minHeight: 96 },
  // The word may stand there in two scripts.
  least: { minHeight: 72 },
  across: { flexDirection: 'row', alignItems: 'center' },
  zoom: {
    pointerEvents: 'none',
    position: 'absolute',
    top: space.xs,
    right: space.xs,
    width: touch,
    height: touch,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    ...shadow.soft,
  },
  // It leaves a small picture free, and stays within the page.
  corner: { top: -space.s, right: -space.s },
  words: { alignItems: 'center', justifyContent: 'center', gap: space.m },
  wide: { minWidth: 460 },
  word: letters(44),
  large: letters(68),
  voices: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.s },
  close: { gap: space.xs },
  voice: {
    minWidth: 96,
    minHeight: childTouch,
    paddingHorizontal: space.m,
    borderRadius: radius.l,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.bluePale,
    ...shadow.soft,
  },
  narrow: { minWidth: 80, paddingHorizontal: space.xs },
  chosen: { backgroundColor: colors.blueDark },
});
