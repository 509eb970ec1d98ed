/*
 * Scans QR codes with the camera, or reads one from a picked photo, and opens the course, resource
 * or page behind it. What the lens sees goes through see(), which drops repeats and whatever comes
 * while the scanner rests, then take(), which signals the catch, and follow(), which chooses by
 * the kind of link. A photo enters at take() directly. Opened with a url, the screen also makes a
 * picture with the code of that link.
 */
import { StyleSheet, View } from 'react-native';
import { pause } from '../app/pause';
import { Screen } from '../app/Screen';
import { askPerson, say } from '../app/talk';
import { waits } from '../app/waits';
import { openOutside } from '../grownUps/openOutside';
import { codeOf } from '../links/contentLink';
import { type LinkFinder, presentContent, presentCourse } from '../links/contentLinks';
import { readCode } from '../platform/codes';
import { vibrate } from '../platform/feel';
import { Lens } from '../platform/Lens';
import type { LensFault } from '../platform/Lens.types';
import { isUnencrypted } from '../platform/page';
import { screen } from '../platform/screen';
import { isTabvane } from '../platform/tabvane';
import { CloseButton } from '../ui/CloseButton';
import { openWindows } from '../ui/openWindows';
import { RoundButton } from '../ui/RoundButton';
import { playEffect } from '../ui/sounds';
import { Txt } from '../ui/Txt';
import { childTouch, colors, space } from '../ui/theme';
import { fetchCaption, regionalLink, titleUnder } from './qr/caption';
import { Finder } from './qr/Finder';
import { QrMaker } from './qr/QrMaker';
import { readScanned } from './qr/scanned';
import { type QrText, qrTexts } from './qr/texts';
import { openTool } from './Tool';

interface Params {
  /** A link to a course or resource, of which a picture with its code is made. */
  url?: string;
}
declare module '../app/navigation' {
  interface RouteParams {
    QRCodeCamera: Params;
  }
}
interface State {
  fault?: LensFault;
  /** The code that is being made. */
  made?: { link: string; title: string };
}
/** A code that stays in view is taken once; out of view for so long, it may come again. */
const FORGOTTEN = 2000;

export class QRCodeCamera extends Screen<Params, State> implements LinkFinder {
  state: State = {};
  /** The camera goes off while another screen lies on top. */
  protected redrawsBelow = true;
  /**
   * The code seen last and when, which tells a code that stays in view from one that comes back.
   */
  private last = { text: '', at: 0 };
  private isTaking = false;

  protected onOpen(): void {
    if (this.params.url) void this.make(this.params.url);
  }
  private async make(url: string): Promise<void> {
    const { app } = this;
    const scanned = readScanned(url, app.state);
    // Only links with an isNew can be given a caption here; a page, for one, is turned down.
    if (!('isNew' in scanned)) return void this.ask('invalidQRCode');
    const caption = await fetchCaption(app, scanned);
    // Without a caption no picture is made, and nothing more is said here.
    if (!caption || this.isClosed) return;
    const link = regionalLink(url, app.state.region, app.state.webHosts);
    this.setState({ made: { link, title: titleUnder(app, caption, url) } });
  }

  private see = (text: string): void => {
    const now = Date.now();
    const isKnown = text === this.last.text && now - this.last.at < FORGOTTEN;
    // Noted at every sighting, even one that is dropped. A code seen at 0, 1500 and 3000 ms stays
    // known, as each gap is below 2000; gone until 5100, it is taken again. One seen during a rest
    // isn't taken the moment the rest ends, either.
    this.last = { text, at: now };
    // Whoever reads an alert shows the camera nothing.
    const isResting = this.isTaking || openWindows.get() > 0 || !this.isOnTop();
    // Only the camera may open pages: readPhoto() leaves opensPages at false, so a page found in a
    // photo is called invalid.
    if (!isKnown && !isResting) void this.take(text, isTabvane());
  };
  private take = async (text: string, opensPages = false): Promise<void> => {
    this.isTaking = true;
    vibrate();
    playEffect('right');
    await this.follow(text, opensPages);
    this.isTaking = false;
    // Counted from the end of the visit, however long it took: the code may still lie before the
    // lens and would otherwise be taken again at once.
    this.last.at = Date.now();
  };
  private async follow(text: string, opensPages: boolean): Promise<void> {
    const { app } = this;
    const scanned = readScanned(text, app.state);
    if (scanned.kind === 'course') await presentCourse(app, codeOf(scanned.url), this);
    else if (scanned.kind === 'resource') await presentContent(app, scanned.url, scanned.isNew, this);
    else if (scanned.kind === 'page' && opensPages) await openOutside(app, scanned.url);
    else await this.ask('invalidQRCode');
  }
  /**
   * Resolves only some time after going back, so that whoever waits for it opens the next screen
   * when this one has had time to go.
   */
  async leave(): Promise<void> {
    if (!this.isClosed) this.navigation.goBack();
    await pause(waits.afterModal);
  }
  /**
   * Puts the reasons for a refusal into the scanner's own words: noData becomes notSupported, any
   * other reason getDataFailure.
   */
  refuse: LinkFinder['refuse'] = (why) => void this.ask(why === 'noData' ? 'notSupported' : 'getDataFailure');

  private readPhoto = async (): Promise<void> => {
    // Leaving the library without a choice gives nothing, and the scanner just goes on.
    const [photo] = (await openTool(this.app, 'PhotoLibrary', { most: 1 })) ?? [];
    if (!photo) return;
    // A photo that can't be read is treated like one without a code.
    const text = await readCode(photo.path).catch(() => undefined);
    if (text) await this.take(text);
    else await this.ask('noQRCode');
  };

  private ask = (message: QrText) => askPerson(this.app, qrTexts, message);

  render() {
    const { app } = this;
    // A fault takes the place of the finder, but the bar stays: without a camera, a code can still
    // come from a photo.
    const { fault, made } = this.state;
    const word = (key: QrText) => say(app, qrTexts, key);
    return (
      <View style={styles.ground}>
        {this.isOnTop() && (
          <Lens onCode={this.see} onFault={(found) => this.setState({ fault: found })} style={styles.lens} />
        )}
        {fault ? (
          <View style={styles.fault}>
            <Txt bold center color={colors.white}>
              {word(isUnencrypted ? 'notSecure' : 'noCameraPermission')}
            </Txt>
          </View>
        ) : (
          <Finder label={word(screen.isShared() ? 'needsDisplay' : 'showCode')} />
        )}
        <View style={styles.bar}>
          <CloseButton size={childTouch} onPress={this.navigation.goBack} />
          <RoundButton
            icon="photos"
            label={word('fromPhoto')}
            size={childTouch}
            color={colors.ink}
            fill={colors.white}
            onPress={this.readPhoto}
          />
        </View>
        {made && <QrMaker app={app} {...made} onClose={() => this.setState({ made: undefined })} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colors.black },
  lens: { ...StyleSheet.absoluteFill },
  fault: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: space.xl },
  bar: { flexDirection: 'row', justifyContent: 'space-between', padding: space.l },
});
