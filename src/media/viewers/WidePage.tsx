import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '../../app/Screen';
import { say } from '../../app/talk';
import { screen } from '../../platform/screen';
import { BackPress } from '../../ui/BackPress';
import { RoundButton } from '../../ui/RoundButton';
import { useShape } from '../../ui/shape';
import { childTouch, colors, shadow, space, touch } from '../../ui/theme';
import { viewerTexts } from './texts';

interface Props extends ScreenProps {
  /** Stands beside the page, too. */
  beside?: ReactNode;
  children: ReactNode;
}
/** A game or a page of the web, and a button that gives it the whole display: whatever its screen shows around it goes. */
export function WidePage({ app, navigation, beside, children }: Props) {
  const isAcross = useShape().endsWith('Across');
  const isWide = navigation.params.fullscreen === true;
  const fill = (fullscreen: boolean) => {
    screen.setImmersive(fullscreen);
    navigation.setParams({ fullscreen });
  };
  // What comes after it has its bars again.
  useEffect(
    () => () => {
      if (navigation.params.fullscreen) fill(false);
    },
    [],
  );
  const button = { label: say(app, viewerTexts, 'fullscreen'), color: colors.white };
  return (
    <View style={[styles.all, isAcross && styles.across]}>
      <View style={styles.page}>
        {children}
        {isWide && (
          <>
            <BackPress does={() => fill(false)} />
            <RoundButton
              {...button}
              icon="exitFullscreen"
              size={touch}
              fill="rgba(0,0,0,0.55)"
              onPress={() => fill(false)}
              style={styles.corner}
            />
          </>
        )}
      </View>
      {!isWide && (
        <View style={[styles.beside, !isAcross && styles.below]}>
          <RoundButton
            {...button}
            icon="enterFullscreen"
            size={childTouch}
            fill={colors.blueDark}
            onPress={() => fill(true)}
            style={shadow.lifted}
          />
          {beside}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  all: { flex: 1, backgroundColor: colors.ground },
  across: { flexDirection: 'row' },
  page: { flex: 1 },
  // Small, for it hides a piece of the page.
  corner: { position: 'absolute', right: space.xs, bottom: space.xs },
  beside: { alignItems: 'center', justifyContent: 'flex-end', gap: space.s, padding: space.s },
  below: { flexDirection: 'row' },
});
