import type { SeriesRecord } from '../../api/resources';

/** A paper or a picture of a series, by the section that it stands for. */
export const fileIn = ({ item }: SeriesRecord, section: string): string =>
  item?.findLast((one) => one.section === section)?.file ?? '';
