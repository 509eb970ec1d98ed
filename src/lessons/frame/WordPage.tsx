import { StyleSheet, View } from 'react-native';
import type { Language, Region } from '../../api/records';
import type { WordRecord } from '../../api/series';
import { nameOfVoice, type VoiceLanguage } from '../../app/launcher/voices';
import { textOf } from '../../app/pack';
import { courseTexts } from '../../courses/texts';
import { lessonLanguage } from '../../courses/voices';
import { Icon } from '../../ui/Icon';
import { letters } from '../../ui/letters';
import { RoundButton } from '../../ui/RoundButton';
import { useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, shadow, space, touch } from '../../ui/theme';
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
/** A word to learn: its picture, how it is written, and who can say it. */
export function WordPage({ word, region, language, voice, onVoice, onPicture }: Props) {
  const shape = useShape();
  const { picture, text, phonics } = wordFor(word, region, voice);
  return (
    <View style={[styles.page, shape.endsWith('Across') && styles.across]}>
      <PictureCard picture={picture} label={text} onPress={() => onVoice(voice)}>
        {picture && (
          <RoundButton
            icon="zoom"
            label={textOf(courseTexts, lessonLanguage(region, voice), 'enlarge')}
            size={shape === 'phoneAcross' ? touch : childTouch}
            color={colors.inkSoft}
            fill={colors.white}
            onPress={() => onPicture(picture)}
            style={styles.zoom}
          />
        )}
      </PictureCard>
      <View style={styles.words}>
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
        <View style={styles.voices}>
          {voicesSpeaking(word, region).map((one) => (
            <Tap
              key={one}
              label={nameOfVoice({ region, language }, one)}
              accessibilityState={{ selected: one === voice }}
              give={0.9}
              onPress={() => onVoice(one)}
              style={[styles.voice, one === voice && styles.chosen]}
            >
              <Icon name="soundOn" size={26} color={one === voice ? colors.white : colors.blueDark} />
              <Txt bold kind="small" color={one === voice ? colors.white : colors.blueDark}>
                {nameOfVoice({ region, language }, one)}
              </Txt>
            </Tap>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: space.m, padding: space.l },
  across: { flexDirection: 'row', alignItems: 'center' },
  zoom: { position: 'absolute', top: space.xs, right: space.xs, ...shadow.soft },
  words: { alignItems: 'center', justifyContent: 'center', gap: space.m, minWidth: '40%' },
  word: letters(44),
  large: letters(68),
  voices: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: space.s },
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
  chosen: { backgroundColor: colors.blueDark },
});
