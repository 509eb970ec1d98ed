/** What the family has chosen, as the device keeps it; `settingKeys.ts` says under which names. */
export const settingsState = () => ({
  /** Minutes a child may play alone each day; 0 for no limit. */
  timeSetting: 0,
  hasRemindedTimeSetting: false,
  skipParentalIdentification: false,
  useParentTimer: false,
  newPlayTime: 0,
  newRecessTime: 0,
  allLoadedModeEnabled: true,
  successivePlayEnabled: false,
  snowFalling: true,
  courseSorting: 'default',
  autoPlayNextEnabled: false,
  useWebPlayer: false,
  cacheModeEnabled: false,
  progressModeEnabled: true,
  timelimit: 0,
  displayContactBar: false,
});
