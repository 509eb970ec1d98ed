import type { NavigationHandle, ScreenRegistry } from '../registry';

export const navigationState = () => ({
  /** The handle of the screen that opened last. */
  navigator: undefined as NavigationHandle | undefined,
  navigateTo: 'LoginMain' as const,
  currentScreen: '',
  prevScreen: '',
  references: {
    KidHome2: [],
    ChildHome2: [],
    StudentRecord2: [],
    // The play timer reads and writes these before a child's home has ever opened.
    ChildHome: { state: { timeIsUp: false } },
  } as ScreenRegistry,
  currentKidHome2: undefined as NavigationHandle | undefined,
  kidHome2Count: 0,
  childHome2Count: 0,
  currentStudentRecord2: undefined as NavigationHandle | undefined,
  studentRecord2Count: 0,
  isDrawerOpened: false,
  /** A home screen is up; a link that waits can be opened. */
  mainViewIsLoaded: false,
  isKidHome: false,
  isChildHome: false,
  isParentsHome: false,
  isInputtingText: false,
  appState: 'active' as 'active' | 'background' | 'inactive',
  /** The whole app is busy: a spinner covers it. */
  isRefreshing: false,
  isNetworkConnected: true,
  jsonCode: '' as unknown,
  jsonCodeVisible: false,
  canInitNavigator: false,
});
