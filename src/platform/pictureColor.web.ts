/** So many points in each direction are looked at. */
const SIDE = 8;

/** Hosts that keep their pictures to themselves don't let their colours be read. */
export async function pictureColor(address: string): Promise<string | undefined> {
  const picture = Object.assign(new Image(), { crossOrigin: 'anonymous', src: address });
  try {
    await picture.decode();
    const canvas = Object.assign(document.createElement('canvas'), { width: SIDE, height: SIDE });
    const pen = canvas.getContext('2d');
    pen?.drawImage(picture, 0, 0, SIDE, SIDE);
    const { data = [] } = pen?.getImageData(0, 0, SIDE, SIDE) ?? {};
    const mean = (part: number) =>
      Math.round(
        [...data].reduce((sum, value, place) => sum + (place % 4 === part ? value : 0), 0) / SIDE ** 2,
      );
    return `rgb(${mean(0)}, ${mean(1)}, ${mean(2)})`;
  } catch {
    return undefined;
  }
}
