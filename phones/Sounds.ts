import type { Os } from '../e2e/devices';
import type { Disk } from './Disk';

type Class = new (...args: never[]) => InstanceType<typeof globalThis.expo.SharedObject>;
type Modules = Record<string, Record<string, unknown>>;

const SECOND = 1000;
/** So often a film tells where it is. */
const PACE = 250;
/** How long one lasts, as its file says. */
function lengthOf(film: Buffer): number {
  const head = film.indexOf('mvhd');
  return head < 0 ? 0 : film.readUInt32BE(head + 20) / film.readUInt32BE(head + 16);
}
/** A film, and how far it has come. */
interface Film {
  uri: string;
  currentTime: number;
  playing: boolean;
}

/** Whoever is asked has allowed it. */
export const allowed = async () => ({ granted: true, canAskAgain: true, status: 'granted' });

/**
 * What plays and listens on a phone. On iOS all of it shares one session: a film takes it for playing with each word on
 * whether it is muted, and a call for itself.
 */
export class Sounds {
  private isTaken = false;
  private calls = 0;
  get isInCall(): boolean {
    return this.isTaken;
  }
  set isInCall(isNow: boolean) {
    this.isTaken = isNow;
    if (isNow) this.calls++;
  }
  /** None can be played; iOS tells of those, too, that they have come. */
  areFilmsBroken = false;
  /** The session is there to record: what plays in it is soft. */
  isListening = false;
  /** Their views know them by their place. */
  private readonly films: Film[] = [];
  get playing(): Film[] {
    return this.films.filter((film) => film.playing);
  }
  filmOf = (place: unknown): Film | undefined => this.films[Number(place) - 1];

  constructor(
    private readonly os: Os,
    private readonly disk: Disk,
  ) {}

  /** To film, Apple's camera takes the session, and gives none back. */
  filmWith = async <Taken>(camera: Promise<Taken>): Promise<Taken> => {
    const taken = await camera;
    if (this.os === 'ios') this.isListening = true;
    return taken;
  };
  private take(toListen: boolean): void {
    if (this.os === 'android') return;
    if (this.isInCall) throw new Error('The session is taken');
    this.isListening = toListen;
  }

  /** In place of what the packages' classes do. */
  modulesOn(modules: Modules): Record<string, object> {
    const { ExpoVideo, ExpoAudio } = modules as Record<'ExpoVideo' | 'ExpoAudio', Record<string, Class>>;
    const setAudioModeAsync = async ({ allowsRecording }: { allowsRecording: boolean }) =>
      this.take(allowsRecording);
    return {
      ExpoVideo: { VideoPlayer: this.filmOn(ExpoVideo.VideoPlayer as Class) },
      ExpoAudio: {
        setAudioModeAsync,
        getRecordingPermissionsAsync: allowed,
        requestRecordingPermissionsAsync: allowed,
        AudioPlayer: this.soundOn(ExpoAudio.AudioPlayer as Class),
        AudioRecorder: this.recorderOn(ExpoAudio.AudioRecorder as Class),
      },
    };
  }

  private filmOn(Player: Class): Class {
    const sounds = this;
    return class extends Player {
      status = 'loading';
      duration = 0;
      volume = 1;
      playing = false;
      currentTime = 0;
      private moving?: ReturnType<typeof setInterval>;
      /** By which its views know it. */
      readonly __expo_shared_object_id__: number;

      constructor(...[source]: { uri: string }[] & never[]) {
        super();
        const { uri } = source as unknown as { uri: string };
        this.__expo_shared_object_id__ = sounds.films.push(Object.assign(this, { uri }));
        setTimeout(() => this.load(uri), SECOND);
      }
      private tell(event: string, told: object): void {
        (this.emit as (event: string, told: object) => void).call(this, event, told);
      }
      private change(status: string): void {
        this.status = status;
        this.tell('statusChange', { status });
      }
      private fail(): void {
        this.change('error');
        if (sounds.os === 'ios') this.tell('sourceLoad', { duration: Number.NaN });
      }
      private async load(uri: string): Promise<void> {
        this.duration = sounds.areFilmsBroken ? 0 : lengthOf(await sounds.disk.look(uri));
        if (!this.duration) return this.fail();
        this.change('readyToPlay');
        this.tell('sourceLoad', { duration: this.duration });
      }
      private move = (): void => {
        const { duration, status } = this;
        if (status !== 'readyToPlay') return;
        this.currentTime = Math.min(this.currentTime + PACE / SECOND, duration);
        this.tell('timeUpdate', { currentTime: this.currentTime, bufferedPosition: duration });
        if (this.currentTime < duration) return;
        this.pause();
        this.tell('playToEnd', {});
      };
      play(): void {
        if (this.playing) return;
        this.playing = true;
        this.moving = setInterval(this.move, PACE);
        this.tell('playingChange', { isPlaying: true });
      }
      pause(): void {
        if (!this.playing) return;
        this.playing = false;
        clearInterval(this.moving);
        this.tell('playingChange', { isPlaying: false });
      }
      release(): void {
        this.playing = false;
        clearInterval(this.moving);
      }
      get muted(): boolean {
        return false;
      }
      set muted(_: boolean) {
        if (!sounds.isInCall) sounds.take(false);
      }
    };
  }
  private soundOn(Player: Class): Class {
    const sounds = this;
    return class extends Player {
      play = () => sounds.take(sounds.isListening);
    };
  }
  private recorderOn(Recorder: Class): Class {
    const sounds = this;
    return class extends Recorder {
      uri = '';
      private begun = 0;
      private calls = 0;
      /** An iPhone takes it up again after a call, and says that it has, though it hears nothing any more. */
      get isRecording(): boolean {
        return this.begun > 0 && (sounds.os === 'android' || this.calls === sounds.calls);
      }
      get currentTime(): number {
        return this.heard;
      }
      /** How many seconds hold a voice. */
      private heard = 0;
      private hearing?: ReturnType<typeof setInterval>;
      prepareToRecordAsync = async () => sounds.take(true);
      record(): void {
        this.begun = Date.now();
        this.calls = sounds.calls;
        this.uri = `file:///cache/ExpoAudio/${this.begun}.mp4`;
        this.hearing = setInterval(() => {
          if (this.isRecording && (sounds.os === 'android' || sounds.isListening)) this.heard++;
        }, SECOND);
      }
      getStatus = () => ({
        isRecording: !sounds.isInCall,
        durationMillis: Date.now() - this.begun,
      });
      async stop(): Promise<object | undefined> {
        clearInterval(this.hearing);
        const isBroken = sounds.os === 'android' && !this.heard;
        sounds.disk.put(this.uri, isBroken ? 'nothing' : `a voice of ${this.heard} seconds`);
        return sounds.os === 'android' ? { url: isBroken ? undefined : this.uri } : undefined;
      }
    };
  }
}
