/** In rows of as many as `most`, the last one may hold a single tile: so many to a row share them evenly, in no more rows. */
export const evenColumns = (count: number, most: number): number =>
  Math.ceil(count / Math.ceil(count / Math.max(1, most)));
