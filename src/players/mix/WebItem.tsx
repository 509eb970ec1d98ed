import { StyleSheet } from 'react-native';
import type { ResourceItemRecord } from '../../api/records';
import type { ScreenProps } from '../../app/Screen';
import { fileFor, type Lesson, versionFor } from '../../courses/voices';
import { openOutside } from '../../grownUps/openOutside';
import { NextButton } from '../../lessons/pieces/NextButton';
import { GamePage } from '../../media/viewers/GamePage';
import { WidePage } from '../../media/viewers/WidePage';
import { isWebAddress } from '../../platform/fileTypes';
import { isTabvane } from '../../platform/tabvane';
import { mayRefuse } from '../../platform/WebPage';
import { Button, type ButtonProps } from '../../ui/Button';
import { RoundButton } from '../../ui/RoundButton';
import { useShape } from '../../ui/shape';
import { childTouch, colors, shadow } from '../../ui/theme';
import type { MixText } from './texts';

/** Many games wait for a tap on the first thing that they show. */
const START = `{
  const start = () => document.querySelector('div')?.click();
  if (document.readyState === 'complete') start();
  else addEventListener('load', start);
} true;`;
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
  const isLink = item.item_type === 'redirect';
  const url = isLink
    ? (versionFor(item.lang, region, rsLanguage, 'lang')?.link ?? item.link ?? '')
    : fileFor(item, region, rsLanguage, 'vo_lang');
  const isGame = item.item_type === 'game';
  const canLeave = isLink ? mayRefuse : isGame && isUpright;
  return (
    <WidePage
      {...place}
      beside={
        <>
          {canLeave && isWebAddress(url) && (
            <Outside title={say('useExternalBrowser')} onPress={() => void openOutside(app, url)} />
          )}
          {onNext && <NextButton say={say} onPress={onNext} />}
        </>
      }
    >
      <GamePage
        app={app}
        game={isLink || isGame ? { url } : { oldResource: item.resource_id ?? undefined }}
        injectedScript={isGame && mayStart ? START : undefined}
        // A game says itself when it is over.
        onClose={() => onNext?.()}
      />
    </WidePage>
  );
}

/** Beside a page it takes little of its width. */
function Outside({ title, onPress }: Pick<ButtonProps, 'title' | 'onPress'>) {
  const isUpright = !useShape().endsWith('Across');
  if (isUpright)
    return (
      <Button
        small
        kind="plain"
        icon="undock"
        color={colors.blue}
        title={title}
        onPress={onPress}
        style={styles.outside}
      />
    );
  return (
    <RoundButton
      icon="undock"
      label={title}
      size={childTouch}
      color={colors.blueDark}
      fill={colors.bluePale}
      onPress={onPress}
      style={shadow.lifted}
    />
  );
}

const styles = StyleSheet.create({ outside: { flexShrink: 1, ...shadow.lifted } });
