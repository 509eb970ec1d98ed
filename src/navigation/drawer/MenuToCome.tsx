/*
 * Holds the menu's place with a spinner, or with a retry button once the caller passes again. It
 * takes its width from menuSize, as Menu does, so both stay centred in the strip that the app
 * leaves free.
 */
import { StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { commonTexts } from '../../app/texts/common';
import { RoundButton } from '../../ui/RoundButton';
import { Spinner } from '../../ui/Spinner';
import { colors } from '../../ui/theme';
import { menuSize } from './sizes';

/** Stands there until the menu has come. */
export function MenuToCome({ app, again }: { app: App; again?: () => void }) {
  // The presence of again alone decides between the two; no loading state is kept here.
  return (
    <View style={[styles.area, { width: menuSize(app.state).width }]}>
      {again ? (
        <RoundButton
          icon="retry"
          label={say(app, commonTexts, 'retry')}
          size={64}
          color={colors.white}
          fill={colors.greenDark}
          onPress={again}
        />
      ) : (
        <Spinner />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, bottom: 0, left: 0, alignItems: 'center', justifyContent: 'center' },
});
