import type { Route } from '../app/routes';

const among =
  (...screens: Route[]) =>
  (name: string): boolean =>
    (screens as string[]).includes(name);

/** Here films and files are previews within a page: they start paused, and turning the device leaves them in place. */
export const isPreviewScreen = among('StudentRecordList', 'Showone', 'WayfindProjectResult');

/** Here a film stays in its place when it opens; everywhere else it takes the whole screen at once. */
export const isInlineScreen = among(
  'ChildWonderNook',
  'WayfindProject',
  'WayfindMC2',
  'DrQuillInfo',
  'CantoneseOperaInfo',
  'StudentRecordList',
  'Showone',
  'WayfindProjectResult',
);
