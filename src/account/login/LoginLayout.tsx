import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { FingerArea } from '../../ui/FingerArea';
import { FormScroll } from '../../ui/FormScroll';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { type Shape, shapeOf } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { colors, space } from '../../ui/theme';
import { FormCard } from '../form/FormCard';
import { Scene } from '../form/Scene';
import { loginTexts } from './texts';

/** The logo's part of the window's shorter side. */
const SIDE: Record<Shape, number> = { phone: 0.38, phoneAcross: 0.38, tablet: 0.26, tabletAcross: 0.24 };

interface LoginLayoutProps {
  app: App;
  /** Stands below the card. */
  footer: ReactNode;
  children: ReactNode;
}
/** The animals welcome the family: above the card, or beside it on a phone that is held across. */
export function LoginLayout({ app, footer, children }: LoginLayoutProps) {
  const { width, height } = useWindowDimensions();
  // It opens as soon as somebody is signed in.
  const link = app.state.waitingLink;
  const waiting = link && (`${link.kind}Code` as const);
  const shape = shapeOf(width, height);
  const isBeside = shape === 'phoneAcross';
  const side = Math.min(width, height) * SIDE[shape];
  const banner = waiting ? (
    <Picture source={app.state.appBanner.long} fit="contain" label="PlumGrove" style={styles.long} />
  ) : (
    <Picture
      source={app.state.appBanner.short}
      fit="contain"
      label="PlumGrove"
      style={{ width: side, height: side }}
    />
  );
  const animals = <Picture source={pictures.fourAnimals} fit="contain" style={styles.animals} />;
  return (
    <Scene empty={isBeside || waiting !== undefined}>
      <View style={styles.halves}>
        {isBeside && (
          <FingerArea onPress={Keyboard.dismiss} style={styles.beside}>
            {banner}
            {animals}
          </FingerArea>
        )}
        <FormScroll style={styles.content}>
          <View style={styles.middle}>
            {!isBeside && banner}
            {!isBeside && waiting && animals}
            {waiting && (
              <Txt bold kind="large" center color={colors.greenDark}>
                {say(app, loginTexts, waiting)}
              </Txt>
            )}
            <FormCard>{children}</FormCard>
          </View>
          {footer}
        </FormScroll>
      </View>
    </Scene>
  );
}

const styles = StyleSheet.create({
  halves: { flex: 1, flexDirection: 'row' },
  beside: { width: '42%', alignItems: 'center', justifyContent: 'center', gap: space.m, padding: space.s },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.m },
  middle: {
    flexGrow: 1,
    alignSelf: 'stretch',
    paddingTop: space.m,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
  },
  long: { width: 244, height: 66 },
  animals: { width: 236, height: 92 },
});
