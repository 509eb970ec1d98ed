/*
 * Shows one question with its picture, stacked or, on a phone held across, side by side. The words
 * and the picture are looked up separately but by the same rule, the version's `lang` alone, so
 * both come from one version where it has them. The page plays nothing itself: a tap on the
 * question calls onSpeak and leaves the speaking to the caller.
 */
import { StyleSheet, View } from 'react-native';
import type { Region, ResourceItemRecord } from '../../api/records';
import type { VoiceLanguage } from '../../app/launcher/voices';
import { Button } from '../../ui/Button';
import { Icon } from '../../ui/Icon';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { useShape } from '../../ui/shape';
import { Tap } from '../../ui/Tap';
import { Txt } from '../../ui/Txt';
import { childTouch, colors, radius, shadow, space } from '../../ui/theme';
import { fileFor, versionFor } from '../voices';

interface Props {
  item: ResourceItemRecord;
  region: Region;
  voice: VoiceLanguage;
  onSpeak: () => void;
  /** Leads to the exploration for the whole family. */
  share?: { label: string; onPress: () => void };
}
/** A question to talk over, read aloud above its picture. */
export function ThinkPage({ item, region, voice, onSpeak, share }: Props) {
  // With 'lang' the version's vo_lang is ignored: for cantonese in hk, a zh version counts even if
  // its vo_lang is PUTONGHUA, and the last such version wins. Where the version is missing or its
  // text is null, the item's own text is read, so the label for the tap is a string in any case.
  const text = versionFor(item.lang, region, voice, 'lang')?.text ?? item.text ?? '';
  return (
    <View style={[styles.page, useShape() === 'phoneAcross' && styles.across]}>
      <View style={styles.side}>
        <Tap label={text} onPress={onSpeak} give={0.97} style={styles.question}>
          <View style={styles.speaker}>
            <Icon name="soundOn" size={26} color={colors.white} />
          </View>
          <Txt bold kind="large" style={styles.text}>
            {text}
          </Txt>
        </Tap>
        {share && <Button icon="explore" title={share.label} onPress={share.onPress} />}
      </View>
      <Picture
        source={fileFor(item, region, voice, 'lang')}
        fit="contain"
        placeholder={pictures.logo}
        style={styles.picture}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: space.m, padding: space.m },
  across: { flexDirection: 'row' },
  side: { flexShrink: 1, gap: space.m, alignItems: 'flex-start' },
  question: {
    minHeight: childTouch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.s,
    paddingRight: space.l,
    borderRadius: radius.l,
    backgroundColor: colors.bluePale,
    ...shadow.soft,
  },
  speaker: {
    width: 48,
    height: 48,
    borderRadius: radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.blueDark,
  },
  text: { flex: 1 },
  picture: { flex: 1, minHeight: 0, minWidth: '50%' },
});
