/** Something happens on the device. */
export type Tell = (event: string, payload: object) => void;
type End = (result: { finished: boolean; value: number }) => void;
interface Motion {
  toValue?: number;
  /** How far it has come, a frame after the other. */
  frames?: number[];
  iterations?: number;
}
const FRAME = 1000 / 60;
/** So long springs take about. */
const SPRING = 300;

/** What moves views on a phone's own thread: here they take as long, and then are where they were going. */
export function motionOn(tell: Tell) {
  const values = new Map<number, number>();
  const running = new Map<number, () => void>();
  /** Whatever hangs on a value is drawn anew. */
  const draw = () => tell('onUserDrivenAnimationEnded', {});
  return {
    createAnimatedNode: (node: number, { value }: { value?: number }) => void values.set(node, value ?? 0),
    setAnimatedNodeValue(node: number, value: number) {
      values.set(node, value);
      setTimeout(draw);
    },
    getValue: (node: number, take: (value: number) => void) => take(values.get(node) ?? 0),
    startAnimatingNode(id: number, node: number, { toValue, frames, iterations = 1 }: Motion, end: End) {
      if (iterations < 0) return;
      const stop = (finished: boolean) => {
        clearTimeout(timer);
        running.delete(id);
        const value = (finished ? toValue : undefined) ?? values.get(node) ?? 0;
        values.set(node, value);
        end({ finished, value });
      };
      const timer = setTimeout(stop, frames ? frames.length * FRAME * iterations : SPRING, true);
      running.set(id, () => stop(false));
    },
    stopAnimation: (id: number) => running.get(id)?.(),
  };
}
