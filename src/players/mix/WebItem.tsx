import { StyleSheet } from 'react-native';
import type { ResourceItemRecord } from '../../api/records';
import type { ScreenProps } from '../../app/Screen';
import { fileFor, type Lesson, versionFor } from '../../courses/voices';
import { openOutside } from '../../grownUps/openOutside';
import { NextButton } from '../../lessons/pieces/NextButton';
import { GamePage } from '../../media/viewers/GamePage';
import { WidePage } from '../../media/viewers/WidePage';
import { isTabvane } from '../../platform/tabvane';
import { Button } from '../../ui/Button';
import { useShape } from '../../ui/shape';
import { colors, shadow } from '../../ui/theme';
import type { MixText } from './texts';

/** Many games wait for a tap on the first thing that they show. */
const START = `document.querySelector('div')?.click(); true;`;
/** One make of tablets doesn't bear that. */
const mayStart = !isTabvane();

/** What shows a page of the web here; other links lead out. */
export const isWebItem = ({ item_type, click_to_go }: ResourceItemRecord): boolean =>
  ['game', 'redirect_rs'].includes(item_type) || (item_type === 'redirect' && click_to_go !== 'Y');

interface Props extends ScreenProps {
  item: ResourceItemRecord;
  lesson: Lesson;
  say: (key: MixText) => string;
  /** None after the last piece. */
  onNext?: () => void;
}
/** A game, a page of the web, or one of the older platform: each in a frame from which it reaches nothing else. */
export function WebItem({ item, lesson, say, onNext, ...place }: Props) {
  const isUpright = !useShape().endsWith('Across');
  const { app } = place;
  const { region, rsLanguage } = lesson;
  const next = onNext && <NextButton say={say} onPress={onNext} />;
  /** A game says itself when it is over. */
  const onClose = () => onNext?.();
  if (item.item_type === 'redirect') {
    const url = versionFor(item.lang, region, rsLanguage, 'lang')?.link ?? item.link ?? '';
    return (
      <WidePage {...place} beside={next}>
        <GamePage app={app} game={{ url }} page={{ mediaOnTap: false }} onClose={onClose} />
      </WidePage>
    );
  }
  const isGame = item.item_type === 'game';
  const url = isGame ? fileFor(item, region, rsLanguage, 'vo_lang') : undefined;
  const outside = isGame && isUpright && url && (
    <Button
      small
      kind="plain"
      icon="undock"
      color={colors.blue}
      title={say('useExternalBrowser')}
      onPress={() => openOutside(app, url)}
      style={styles.outside}
    />
  );
  return (
    <WidePage
      {...place}
      beside={
        <>
          {outside}
          {next}
        </>
      }
    >
      <GamePage
        app={app}
        game={isGame ? { url } : { oldResource: item.resource_id ?? undefined }}
        page={{ mediaOnTap: !isGame, injectedScript: isGame && mayStart ? START : undefined }}
        onClose={onClose}
      />
    </WidePage>
  );
}

const styles = StyleSheet.create({ outside: { flexShrink: 1, ...shadow.lifted } });
