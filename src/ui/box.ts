import type { View } from 'react-native';

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}
const inWindow = (view: View): Promise<Box> =>
  new Promise((done) => view.measureInWindow((x, y, width, height) => done({ x, y, width, height })));

/** Where something stands in a view around it; nothing where one of them isn't drawn. */
export async function boxIn(around: View | null, part: View | null): Promise<Box | undefined> {
  if (!around || !part) return undefined;
  const [outer, inner] = await Promise.all([inWindow(around), inWindow(part)]);
  if (!outer.width || !inner.width) return undefined;
  return { ...inner, x: inner.x - outer.x, y: inner.y - outer.y };
}
