import { type ReactNode, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { App } from '../../app/App';
import { say } from '../../app/talk';
import { FingerArea } from '../../ui/FingerArea';
import { FormScroll } from '../../ui/FormScroll';
import { grown } from '../../ui/letters';
import { onSize } from '../../ui/onSize';
import { Picture } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { type Shape, shapeOf } from '../../ui/shape';
import { Txt } from '../../ui/Txt';
import { colors, radius, space } from '../../ui/theme';
import { useLine, useWindow } from '../../ui/window';
import { FormCard } from '../form/FormCard';
import { Scene } from '../form/Scene';
import { loginTexts } from './texts';

/** The logo's part of the window's shorter side. */
const SIDE: Record<Shape, number> = { phone: 0.38, phoneAcross: 0.38, tablet: 0.26, tabletAcross: 0.24 };

/** The least height that shows the animals' faces well. */
const LEAST = 64;

interface LoginLayoutProps {
  app: App;
  /** Stands below the card, or below the animals beside it. */
  footer: ReactNode;
  children: ReactNode;
}
/** Of the window's width, beside a form on a phone that is held across. */
const ASIDE = 0.42;
/** What the foot needs below the logo to stand there, too. */
const FOOT = 160;
/** So high is a window in which all animals do. */
const ROOMY = 350;

/** The animals welcome the family: around the card, or on one side on a phone that is held across. */
export function LoginLayout({ app, footer, children }: LoginLayoutProps) {
  const { width, height, insets } = useWindow();
  const line = useLine();
  // It opens as soon as somebody is signed in.
  const link = app.state.waitingLink;
  const waiting = link && (`${link.kind}Code` as const);
  const shape = shapeOf(width, height);
  const isBeside = shape === 'phoneAcross';
  const isUpright = width < height;
  const aside = isBeside ? width * ASIDE : 0;
  // The card's shadow and the foot's ground go on to the edges of the window.
  const reach = { marginLeft: -insets.left, marginRight: -insets.right };
  const clear = { paddingLeft: insets.left + aside, paddingRight: insets.right };
  // The smallest phones need the height for what is to be filled in.
  const side = isUpright ? Math.min(width * SIDE[shape], height * 0.18) : height * SIDE[shape];
  const hasFootAside = isBeside && height - side >= grown(FOOT);
  const hasAnimalsAside = height >= (hasFootAside ? grown(ROOMY) : ROOMY);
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
    <Scene hasAnimals={shape === 'tabletAcross' && !waiting}>
      <View style={[styles.form, reach]}>
        <FormScroll style={styles.content}>
          <View style={[styles.middle, clear]}>
            {isUpright && <View style={[styles.rest, styles.above]} />}
            {!isBeside && banner}
            {!isBeside && waiting && animals}
            {waiting && (
              <Txt bold kind="large" center color={colors.greenDark}>
                {say(app, loginTexts, waiting)}
              </Txt>
            )}
            <FormCard>{children}</FormCard>
            {isUpright && <Rest hasAnimals={!waiting} />}
          </View>
          {!hasFootAside && <View style={[styles.footer, clear, { paddingBottom: line }]}>{footer}</View>}
        </FormScroll>
      </View>
      {isBeside && (
        <FingerArea onPress={Keyboard.dismiss} style={[styles.beside, { left: insets.left, width: aside }]}>
          {banner}
          {hasAnimalsAside && animals}
          {hasFootAside && <View style={styles.footAside}>{footer}</View>}
        </FingerArea>
      )}
    </Scene>
  );
}

/** The meadow below the card, where the animals stand if they have room. */
function Rest({ hasAnimals }: { hasAnimals: boolean }) {
  const [height, setHeight] = useState(0);
  return (
    <View onLayout={onSize((size) => setHeight(size.height))} style={styles.rest}>
      {hasAnimals && height >= LEAST && <Picture source={pictures.fourAnimals} fit="contain" />}
    </View>
  );
}

const styles = StyleSheet.create({
  beside: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    padding: space.s,
  },
  form: { flex: 1 },
  // The animals look over it like over a fence.
  footer: { alignSelf: 'stretch', backgroundColor: 'rgba(255, 255, 255, 0.92)' },
  footAside: { borderRadius: radius.l, backgroundColor: 'rgba(255, 255, 255, 0.92)' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.m },
  middle: {
    flexGrow: 1,
    alignSelf: 'stretch',
    paddingTop: space.m,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
  },
  above: { marginBottom: -space.m },
  rest: { flexGrow: 1, flexBasis: 0, alignSelf: 'stretch', marginHorizontal: space.xl },
  long: { width: 244, height: 66 },
  animals: { width: 236, height: 92 },
});
