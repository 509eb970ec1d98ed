/*
 * Shows one piece of a lesson that is not a film, with the view picked by its item_type. ItemPage
 * sets the friend and the next button below the content or beside it, depending on the shape of
 * the window; a game gets a wide layout that takes only the button. Content gathers texts and
 * files for the lesson's language or for the chosen voice and hands them to the view. Nothing is
 * kept here: taps go back through the callbacks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ResourceItemRecord } from '../../api/records';
import type { VoiceLanguage } from '../../app/launcher/voices';
import type { ScreenProps } from '../../app/Screen';
import { fileFor, type Lesson, versionFor } from '../../courses/voices';
import { openOutside } from '../../grownUps/openOutside';
import { openDocument } from '../../media/openDocument';
import { GamePage } from '../../media/viewers/GamePage';
import { WidePage } from '../../media/viewers/WidePage';
import { ZoomablePicture } from '../../media/viewers/ZoomablePicture';
import { isWebAddress } from '../../platform/fileTypes';
import { Button } from '../../ui/Button';
import { useShape } from '../../ui/shape';
import { colors, space } from '../../ui/theme';
import { WordPage } from '../frame/WordPage';
import { cardIn } from '../quiz/questions';
import { ThinkPage } from '../quiz/ThinkPage';
import { DoorPage } from './DoorPage';
import { followResourceLink } from './followResourceLink';
import { NextButton } from './NextButton';
import type { PieceText } from './texts';

interface Props extends ScreenProps {
  item: ResourceItemRecord;
  lesson: Lesson;
  /** In which it is shown and heard. */
  voice: VoiceLanguage;
  say: (key: PieceText) => string;
  onSpeak: (voice: VoiceLanguage) => void;
  /**
   * Only a question uses it; without it the button for sharing is left out.
   */
  onShare?: () => void;
  friend?: ReactNode;
  /** None after the last one. */
  onNext?: () => void;
}
/** What lies between the films of a lesson, and the way on. */
export function ItemPage(props: Props) {
  const isAcross = useShape().endsWith('Across');
  // A question has somebody who asks it.
  const friend = props.item.item_type === 'multi' ? undefined : props.friend;
  // Undefined after the last piece, so that neither the foot nor the side of a game shows a
  // button.
  const next = props.onNext && <NextButton say={props.say} onPress={props.onNext} />;
  if (props.item.item_type === 'game') return <Game {...props} beside={next} />;
  return (
    <View style={[styles.page, isAcross && styles.across]}>
      <View style={styles.content}>
        <Content {...props} />
      </View>
      {(friend || next) && (
        <View style={isAcross ? styles.side : styles.foot}>
          <View>{friend}</View>
          {next}
        </View>
      )}
    </View>
  );
}

function Game({ app, navigation, item, lesson, beside, onNext }: Props & { beside: ReactNode }) {
  // The address is also the key below: another game mounts a fresh GamePage instead of reusing the
  // running one. Closing it goes on to the next piece, and after the last one does nothing.
  const url = fileFor(item, lesson.region, lesson.rsLanguage, 'vo_lang');
  return (
    <WidePage app={app} navigation={navigation} beside={beside}>
      <GamePage key={url} app={app} game={{ url }} onClose={() => onNext?.()} />
    </WidePage>
  );
}

function Content({ app, navigation, item, lesson, voice, say, onSpeak, onShare, friend }: Props) {
  const { region, rsLanguage } = lesson;
  // The version for the lesson's language is spread last, so its fields win; what it lacks comes
  // from the item.
  const { name, caption, link } = { ...item, ...versionFor(item.lang, region, rsLanguage, 'lang') };
  const title = name ?? '';
  const enlarge = (imageUrl: string) =>
    navigation.push('ImageViewerWithDownload', { imageUrl, isDownload: false, fullscreen: false });

  switch (item.item_type) {
    case 'vocab':
      return (
        <WordPage
          word={item}
          region={region}
          language={app.state.language}
          voice={voice}
          onVoice={onSpeak}
          onPicture={enlarge}
        />
      );
    case 'multi': {
      // The voice takes the place of the lesson's language here, so the question's text follows
      // the voice. The friend goes to ThinkPage as the speaker, which is why ItemPage leaves it
      // out of the foot.
      const { text, picture } = cardIn({ region, rsLanguage: voice }, item);
      return (
        <ThinkPage
          text={text}
          picture={picture}
          color={colors.blueDark}
          turn={Number(item.sort)}
          speaker={friend}
          onSpeak={() => onSpeak(voice)}
        >
          {onShare && (
            <Button icon="explore" title={say('goToSharing')} onPress={onShare} style={styles.share} />
          )}
        </ThinkPage>
      );
    }
    case 'image':
      return <ZoomablePicture address={fileFor(item, region, rsLanguage, 'lang') ?? ''} />;
    case 'document': {
      // What isn't on the web would be a file of the device.
      const file = fileFor(item, region, voice, 'vo_lang');
      const open = () => void openDocument(app, isWebAddress(file) ? file : '');
      return <DoorPage kind="document" title={item.type ?? title} onPress={open} />;
    }
    case 'redirect':
      return (
        <DoorPage
          kind="redirect"
          title={caption || title}
          address={link}
          onPress={() => openOutside(app, link ?? '')}
        />
      );
    // Takes the item's own link, not the version's. followResourceLink opens it only if it starts
    // with one of the app's resourceLinkPrefixes; otherwise a tap does nothing.
    case 'redirect_rs':
      return (
        <DoorPage
          kind="redirect_rs"
          title={title}
          address={item.link}
          onPress={() => followResourceLink(app, item.link ?? '')}
        />
      );
    // An unknown type leaves the content empty, but ItemPage still draws the way on around it.
    default:
      return null;
  }
}

/**
 * With space-between, the wrapper around the friend holds its place even when empty, which keeps
 * the next button at the far end.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1 },
  across: { flexDirection: 'row' },
  share: { alignSelf: 'center' },
  foot: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', padding: space.s },
  side: { alignItems: 'center', justifyContent: 'space-between', padding: space.s },
});
