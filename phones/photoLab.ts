/*
 * Stands in for the native image manipulator on top of the phone's disk. A source path is read
 * from the disk, rendered into a Picture and written back as a new numbered file. All pictures of
 * one lab share a set, which they leave only through `release`.
 */
import type { Disk } from './Disk';

/** More unpacked photos than that, and the system ends the app. */
const MOST = 2;

/** What `expo-image-manipulator` does: a photo stays unpacked until it is given back. */
export function photoLab(disk: Disk): object {
  const { SharedObject } = globalThis.expo;
  const unpacked = new Set<object>();
  let saved = 0;
  class Picture extends SharedObject {
    constructor(
      readonly content: Buffer,
      readonly width: number,
      readonly height: number,
    ) {
      super();
      unpacked.add(this);
      // The new picture is already counted here, so a third one throws while two are still held.
      if (unpacked.size > MOST) throw new Error('The system has ended the app');
    }
    async saveAsync({ format }: { format: string }) {
      const { width, height } = this;
      const uri = `file:///cache/ImageManipulator/${++saved}.${format}`;
      disk.put(uri, format === 'png' ? this.content : `JPEG of ${this.content}`);
      return { uri, width, height };
    }
    release = () => void unpacked.delete(this);
  }
  return {
    manipulate(source: string | Picture) {
      let size: Partial<Picture> = {};
      const drawing = {
        resize(wished: Partial<Picture>) {
          size = wished;
          return drawing;
        },
        async renderAsync() {
          const whole =
            typeof source === 'string' ? { content: disk.read(source), width: 4000, height: 3000 } : source;
          // Only a wished width counts: 1000 gives 1000 / 4000 = 0.25, hence a height of 750.
          // Without a width the scale is 1.
          const scale = (size.width ?? whole.width) / whole.width;
          return new Picture(whole.content, whole.width * scale, whole.height * scale);
        },
        release() {},
      };
      return drawing;
    },
  };
}
