import { ScrollView, StyleSheet, View } from 'react-native';
import type { App } from '../app/App';
import { closeDialog } from '../app/openDialogs';
import { say } from '../app/talk';
import { openOtherApp } from '../grownUps/openOutside';
import { leaveApp } from '../platform/back';
import { device } from '../platform/device';
import { withQuery } from '../platform/fileTypes';
import { Button } from '../ui/Button';
import { Layer } from '../ui/Layer';
import { Picture } from '../ui/Picture';
import { pictures } from '../ui/pictures';
import { type Shape, shapeOf } from '../ui/shape';
import { Txt } from '../ui/Txt';
import { colors, radius, space } from '../ui/theme';
import { useWindow } from '../ui/window';
import { updateTexts } from './updateTexts';

const storeName = device.os === 'ios' ? 'APP STORE' : 'GOOGLE PLAY';
/** The window's width through this is the logo's side. */
const LOGO: Record<Shape, number> = { phone: 4, phoneAcross: 8.5, tablet: 5, tabletAcross: 7 };

function storePage({ state }: App): string {
  const { stores, region, language, isTaiwanVersion } = state;
  if (device.os === 'ios') return isTaiwanVersion ? stores.iosTaiwan : stores.ios[region];
  return withQuery(isTaiwanVersion ? stores.androidTaiwan : stores.android, `hl=${language}`);
}

interface Props {
  latestVersion: string;
  isForceUpdate: boolean;
}
declare module '../app/dialogProps' {
  interface DialogProps {
    UpdatePrompt: Props;
  }
}

/** A newer version is out. One that must be had leaves no way past, only out of the app. */
export function UpdatePrompt({ app, latestVersion, isForceUpdate }: Props & { app: App }) {
  const { width, height } = useWindow();
  const { version, isTaiwanVersion, language, androidDownload } = app.state;
  const shape = shapeOf(width, height);
  const side = width / LOGO[shape];

  const close = () => closeDialog(app, 'UpdatePrompt');
  const open = (url: string) => async () => {
    const hasOpened = await openOtherApp(app, url);
    // Whom no grown-up has let go still has it before them.
    if (!isForceUpdate && hasOpened !== undefined) close();
  };
  const names = { version: latestVersion, appStore: storeName };
  return (
    <Layer veil={colors.white} onBack={isForceUpdate ? leaveApp : close}>
      <ScrollView contentContainerStyle={styles.page} style={styles.fill}>
        <Txt accessibilityRole="header" bold kind="huge" center color={colors.greenDark}>
          {say(app, updateTexts, 'updateTitle')}
        </Txt>
        {shape !== 'phoneAcross' && (
          <View style={styles.frame}>
            <Picture source={pictures.logo} fit="contain" style={{ width: side, height: side }} />
          </View>
        )}
        <View style={styles.words}>
          <Txt bold center>
            {say(app, updateTexts, 'dearUser')}
          </Txt>
          <Txt center>
            {say(app, updateTexts, isForceUpdate ? 'updateMessage2' : 'updateMessage1', names)}
          </Txt>
        </View>
        <View style={styles.rule} />
        <View style={styles.buttons}>
          <Button title={say(app, updateTexts, 'updateNow', names)} onPress={open(storePage(app))} />
          {device.os === 'android' && !isTaiwanVersion && androidDownload && (
            <Button
              title={say(app, updateTexts, 'downloadNow')}
              color={colors.blue}
              onPress={open(androidDownload[language])}
            />
          )}
          {!isForceUpdate && (
            <Button kind="plain" title={say(app, updateTexts, 'updateLater')} onPress={close} />
          )}
        </View>
        <Txt kind="small" color={colors.inkFaint}>
          {say(app, updateTexts, 'currentVersion', { version })}
        </Txt>
      </ScrollView>
    </Layer>
  );
}
const styles = StyleSheet.create({
  fill: { alignSelf: 'stretch' },
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: space.l, padding: space.xl },
  frame: { borderWidth: 4, borderColor: colors.green, borderRadius: radius.l, padding: space.s },
  words: { maxWidth: 520, gap: space.s },
  rule: { height: 1, alignSelf: 'center', width: '60%', backgroundColor: colors.line },
  buttons: { gap: space.m, width: '100%', maxWidth: 380 },
});
