import type { ReactNode } from 'react';
import type { HeaderOptions, ScreenProps } from '../../app/Screen';
import { say } from '../../app/talk';
import { BackButton } from '../../ui/Header';
import { colors } from '../../ui/theme';

/** The same in every language, like those of the other players and viewers. */
export const PLAYER_TITLE = 'Media Player';

/** The black bar above a player. */
export const playerBar = (
  title: string,
  { app, navigation }: ScreenProps,
  right?: ReactNode,
): HeaderOptions => ({
  title,
  color: colors.black,
  ink: colors.white,
  left: (
    <BackButton text={say(app, app._langPack, 'backText')} onPress={navigation.goBack} color={colors.white} />
  ),
  right,
});
