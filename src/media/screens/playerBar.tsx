import type { ReactNode } from 'react';
import { textOf } from '../../app/pack';
import type { HeaderOptions, ScreenProps } from '../../app/Screen';
import { BackButton } from '../../ui/Header';
import { colors } from '../../ui/theme';

/** The black bar above a player. */
export const playerBar = (
  title: string | undefined,
  { app, navigation }: ScreenProps,
  right?: ReactNode,
): HeaderOptions => ({
  title,
  color: colors.black,
  ink: colors.white,
  left: (
    <BackButton
      text={textOf(app._langPack, app.state.language, 'backText')}
      onPress={navigation.goBack}
      color={colors.white}
    />
  ),
  right,
});
