/*
 * Shows a photo behind a square frame, lets somebody move, zoom, mirror and turn it, and hands
 * over what the frame holds as a temporary PNG file. On mount the photo is read upright into the
 * state; the editor appears once both the photo and the side of the frame are known. The place of
 * the photo lives in zooming, its angles in turns, and turning makes the change of angles visible.
 * Done computes a print from these, has the press draw it, writes the file and, after a yes,
 * finishes the tool.
 */
import { createRef } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { whileBusy } from '../app/busy';
import type { HeaderContext } from '../app/Screen';
import { askPerson, say } from '../app/talk';
import { Zooming } from '../media/viewers/Zooming';
import type { Size } from '../media/viewers/zoom';
import { base64OfBytes, bytesOfPicture } from '../platform/base64';
import { files } from '../platform/files';
import { uprightPhoto } from '../platform/photo';
import { uniqueName } from '../platform/uniqueName';
import { BackButton, DoneButton } from '../ui/Header';
import { glide } from '../ui/motion';
import { onSize } from '../ui/onSize';
import { RoundButton } from '../ui/RoundButton';
import { Spinner } from '../ui/Spinner';
import { Txt } from '../ui/Txt';
import { childTouch, colors, space } from '../ui/theme';
import { FaceFrame, FaceGuide } from './cropper/FaceGuide';
import { type CropText, cropTexts } from './cropper/texts';
import { faceOf, fittedPhoto, TURNS, type Turns, UNTURNED } from './cropper/turns';
import { PressView } from './press/Press';
import type { Press } from './press/Press.types';
import { Tool, type ToolParams } from './Tool';
import { type Work, workAt } from './work';

interface Params extends ToolParams<Work> {
  photoUri: string;
}
declare module '../app/navigation' {
  interface RouteParams {
    ImageCropper: Params;
  }
}
interface State {
  photo?: { picture: string; width: number; height: number };
  /** A finger moves the photo: it lets the guide shine through. */
  isScrolling: boolean;
  /** Of the frame, in points. */
  side: number;
}
/** How much of the window the frame takes. */
const FRAME = 0.75;
const LARGEST = 8;
const TURN_TIME = 350;
/** In pixels: enough for a face that is drawn eight times as large. */
const PHOTO = 2400;
/**
 * The keys are those of TURNS, because the editor looks up an icon for each turn it offers; a new
 * turn needs an entry here and a text of the same name.
 */
const ICONS = { mirror: 'mirror', quarterTurn: 'retry', upsideDown: 'upsideDown' } as const;

/** Frames a photo as somebody's picture. */
export class ImageCropper extends Tool<Work, Params, State> {
  state: State = { isScrolling: false, side: 0 };
  private readonly press = createRef<Press>();
  /**
   * Reports of scrolling may still arrive after the screen has closed, and are dropped then.
   */
  private readonly zooming = new Zooming(
    () => undefined,
    LARGEST,
    (isScrolling) => this.isClosed || this.setState({ isScrolling }),
  );
  /**
   * The angles aimed at, in degrees. They add up and are never brought back below 360: a step of
   * 90 from 270 goes on to 360, where a return to 0 would spin the photo backwards.
   */
  private turns: Turns = UNTURNED;
  /**
   * The angles on show, which lag behind turns during a glide. The print is made from turns, so
   * Done in the middle of a glide still cuts the photo as it will come to rest.
   */
  private readonly turning = {
    rotateX: new Animated.Value(0),
    rotateY: new Animated.Value(0),
    rotateZ: new Animated.Value(0),
  };

  /** In a window of another size the face stays framed as it was. */
  private measure = (window: Size): void => {
    const before = this.state.side;
    const side = FRAME * Math.min(window.width, window.height);
    // The first layout has no earlier side and passes 0; later ones pass the growth of the frame.
    // A window of 400 by 800 gives a side of 300, one of 600 by 800 then gives 450, so the ratio
    // is 1.5.
    this.zooming.measure(window, before && side / before);
    this.setState({ side });
  };

  protected onMount(): void {
    const open = async () => {
      const { bytes, ...size } = await uprightPhoto(this.params.photoUri, PHOTO);
      const picture = `data:image/jpeg;base64,${base64OfBytes(bytes)}`;
      // Reading takes time, and the screen may have been left meanwhile.
      if (!this.isClosed) this.setState({ photo: { picture, ...size } });
    };
    open().catch(this.giveUp);
  }
  /**
   * Waits until the message is answered before it goes back, and checks again, since the screen
   * can close while the message is up.
   */
  private giveUp = async (): Promise<void> => {
    await this.ask('cropFailure');
    if (!this.isClosed) this.navigation.goBack();
  };
  /**
   * Answers true at once, long before the person does: whether the screen closes is up to leave()
   * alone.
   */
  protected onBackPress(): boolean {
    void this.leave();
    return true;
  }
  /**
   * Goes back without finish(), so whoever opened the tool is given nothing.
   */
  leave = async (): Promise<void> => {
    if ((await this.ask('doYouExit', ['yes', 'no'])) === 'yes') this.navigation.goBack();
  };
  private ask = (message: CropText, answers?: CropText[]) => askPerson(this.app, cropTexts, message, answers);

  /**
   * Quick taps add up, since each one builds on the angle aimed at and not on the one shown at
   * that moment.
   */
  private turn(by: Partial<Turns>): void {
    for (const [axis, degrees] of Object.entries(by) as [keyof Turns, number][]) {
      // A new object each time: UNTURNED is shared by all croppers, and changing it in place would
      // hand the turns on to the next photo.
      this.turns = { ...this.turns, [axis]: this.turns[axis] + degrees };
      glide(this.turning[axis], this.turns[axis], TURN_TIME).start();
    }
  }

  /**
   * A failed cut only brings a message, and a no to the last question only ends this call: in both
   * cases the editor stays as it was for another try.
   */
  done = async (): Promise<void> => {
    const { photo } = this.state;
    if (!photo) return;
    const face = await whileBusy(this.app, this.cut(photo)).catch(() => undefined);
    if (this.isClosed) return;
    if (!face) return void this.ask('cropFailure');
    if ((await this.ask('doYouUpload', ['yes', 'no'])) === 'yes') this.finish(face);
  };
  private async cut(photo: NonNullable<State['photo']>): Promise<Work> {
    const print = faceOf(photo, this.turns, this.zooming.view, this.state.side);
    const picture = (await this.press.current?.print(print)) ?? '';
    const path = files.at('temporary', uniqueName('png'));
    await files.write(path, [bytesOfPicture(picture)]);
    return workAt(path);
  }

  static navigationOptions = ({ app, screen }: HeaderContext<ImageCropper>) => ({
    title: say(app, cropTexts, 'title'),
    left: screen && <BackButton text={say(app, cropTexts, 'cancel')} onPress={screen.leave} />,
    right: screen && <DoneButton text={say(app, cropTexts, 'done')} onPress={screen.done} />,
  });

  render() {
    const { photo, side } = this.state;
    return (
      <View style={styles.ground} onLayout={onSize(this.measure)}>
        {photo && side ? this.editor(photo, side) : this.wait()}
        <PressView ref={this.press} />
      </View>
    );
  }
  private wait() {
    return (
      <View style={styles.middle}>
        <Spinner />
        <Txt center color={colors.white}>
          {say(this.app, cropTexts, 'pleaseWait')}
        </Txt>
      </View>
    );
  }
  private editor(photo: NonNullable<State['photo']>, side: number) {
    const { zooming, turning } = this;
    // Held across, the buttons stand at the right edge instead of below, where the frame needs the
    // height.
    const isAcross = this.app.state.orientation !== 'portrait';
    const square = { width: side, height: side };
    // The range goes on in a straight line beyond its ends, so 450 becomes 450deg and the sums in
    // turns need no wrapping.
    const inDegrees = (axis: keyof Turns) =>
      turning[axis].interpolate({ inputRange: [0, 360], outputRange: ['0deg', '360deg'] });
    // Rotations about different axes can't be swapped: in another order a photo that is both
    // mirrored and turned would look different.
    const transform = [
      { rotateX: inDegrees('rotateX') },
      { rotateY: inDegrees('rotateY') },
      { rotateZ: inDegrees('rotateZ') },
    ];
    // Drawn twice: blurred across the whole square, and sharp on top, so that whatever the fitted
    // photo leaves free isn't bare.
    const source = { uri: photo.picture };
    return (
      <>
        <FaceGuide side={side} />
        <View ref={zooming.ref} style={styles.window} {...zooming.handlers}>
          <Animated.View
            style={[
              styles.middle,
              { transform: zooming.transform, opacity: this.state.isScrolling ? 0.6 : 1 },
            ]}
          >
            <Animated.View style={[styles.photo, square, { transform }]}>
              <Image source={source} blurRadius={25} style={[styles.whole, square]} />
              <Image source={source} style={fittedPhoto(photo, side)} />
            </Animated.View>
          </Animated.View>
        </View>
        <FaceFrame side={side} />
        <View style={[styles.tools, isAcross ? styles.beside : styles.below]}>
          {(Object.keys(TURNS) as (keyof typeof TURNS)[]).map((turn) => (
            <RoundButton
              key={turn}
              icon={ICONS[turn]}
              label={say(this.app, cropTexts, turn)}
              size={childTouch}
              color={colors.white}
              fill="rgba(0,0,0,0.55)"
              onPress={() => this.turn(TURNS[turn])}
            />
          ))}
        </View>
      </>
    );
  }
}

/**
 * The photo takes no touches itself, so they reach the window that carries the zoom handlers.
 * There touchAction keeps a browser from scrolling or zooming the page by the same fingers.
 */
const styles = StyleSheet.create({
  ground: { flex: 1, overflow: 'hidden', backgroundColor: colors.black },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.l },
  window: { ...StyleSheet.absoluteFill, touchAction: 'none' } as object,
  photo: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', pointerEvents: 'none' },
  whole: { position: 'absolute' },
  tools: { position: 'absolute', justifyContent: 'center', gap: space.xl },
  below: { left: 0, right: 0, bottom: space.l, flexDirection: 'row' },
  beside: { top: 0, bottom: 0, right: space.l },
});
