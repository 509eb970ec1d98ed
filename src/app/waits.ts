/** The app's waits in milliseconds, by what they are for. */
export const waits = {
  /** A screen has slid in before it asks for its first data. */
  firstRequest: 300,
  /** A dialog has faded before the app moves on. */
  afterModal: 550,
  /** The logo gives way to the first screen. */
  logoLeaves: 300,
  /** A start that takes longer says what it is doing. */
  startIsLong: 2500,
  /** A home whose data hasn't come by then opens without it. */
  homeFills: 1500,
  /** The bear yawns before it lies down. */
  yawn: 2600,
  gateAnswer: 750,
  /** Whoever has answered is still there when another home opens. */
  grownUpStays: 60_000,
  /** A wrong answer is seen before the next question comes. */
  gateMistake: 1000,
  /** Whoever listens hears only of a wait that lasts. */
  busyIsTold: 1000,
  /** Why a year won't do takes longer to read. */
  gateYearMistake: 1500,
  /** Parents wait no longer to hear from the cloud how late it is. */
  cloudTells: 1500,
  timeUpToLocker: 1500,
  /** The timer begins anew once its settings have gone. */
  timerRestart: 1000,
  /** What a tool has made is kept a moment after it has closed. */
  toolHandsOver: 1000,
  /** The device has been turned across before the child's side opens. */
  toChildSide: 1000,
  linkHandover: 1000,
  homeTakesLink: 500,
  statusBar: 750,
  /** The menu beside the app has closed before its item acts. */
  afterDrawer: 350,
  /** What was done shows already: the cloud's word on it can wait. */
  askedAgain: 3000,
  /** What has been on a screen for so long others may have changed. */
  othersChange: 60_000,
  /** However long the cloud is down, what is in view asks for it again by then. */
  outageRestsMost: 600_000,
  /** By then all have asked about a new day. */
  newDayIsAsked: 300_000,
  /** A home has its own content before the app fetches what may be opened from there. */
  fetchAhead: 2000,
  /** Until all that the first screen shows has come, also on a slow network. */
  prepareForOutage: 6000,
  /** The family's cards come after a moment of the busy sign. */
  memberCards: 750,
  /** The new member's card stays in view before the app starts over. */
  memberSwitched: 1000,

  /** The station has its place before its page begins to load. */
  stationOpens: 2000,
  /** A page that hasn't said a word by then isn't the station. */
  stationConnects: 12_000,
  /** The busy sign between a touch on the station's page and what that opens. */
  stationBusy: 1250,
  /** A game engine has started before it is listened to. */
  gameListens: 1000,
  /** A child's home has come into view before it greets. */
  childGreeting: 1000,
  /** The bear has said hello. */
  bearStays: 3000,
  /** A friend that was touched giggles and waves. */
  friendIsGlad: 2000,
  /** The cards have come to rest before somebody flies to one. */
  cardsRest: 400,
  /** A screen that comes into view again has its places. */
  backInView: 60,
  /** A child is back from the player before the card it has played begins to dance. */
  welcomeBegins: 600,
  /** A child has settled on a lesson before its time is counted. */
  lessonBegins: 1000,

  /** A teacher waits no longer to see first where works wait. */
  worksAreFound: 1500,

  /** The home stands before it asks for the news. */
  homeNews: 1000,

  /** A picture goes before it takes the whole display, and comes back there. */
  mediaFade: 450,
  mediaSettles: 550,
  /** The device has come to rest before the picture follows. */
  afterTurn: 550,
  /** Another film in the same player. */
  mediaSwap: 550,
  /** The last picture stays for a moment. */
  mediaEnd: 1000,
  mediaReload: 1000,
  controlsFade: 450,
  controlsStay: 4500,
  stationControls: 2000,
  playlistFade: 350,
  /** A viewer stands in its place before it takes the whole display. */
  viewerOpens: 250,
  /** Between one download and the next. */
  nextDownload: 550,
  /** The full ring stays in view before the film takes its place. */
  downloadDone: 550,
  /** The old film has gone before the one downloaded anew comes. */
  songRebuilt: 1000,
  toolbarSlide: 500,
  /** A page has come to rest before it speaks. */
  pageSpeaks: 600,
  /** Looked at for so long, a lesson counts as seen. */
  sectionSeen: 2000,
  /** Somebody has signed in, or the network is back, and the screens have had what they ask for first. */
  outboxBegins: 3000,
  /** What didn't get through is tried again, each time after twice as long. */
  outboxRests: 60_000,
  outboxRestsMost: 3_600_000,
  /** A work that has left the device has arrived by then, or got lost. */
  workArrives: 15_000,
  workIsLookedFor: 2000,
  /** Underway for so long, an upload can be left to itself. */
  uploadIsLong: 3000,
  /** A child waits no longer for the cloud to hear what it has learned. */
  learnedIsNoted: 1500,
  /** What would have been right stays in view before the next question comes, or the score. */
  nextQuestion: 1500,
  score: 2500,
  scoreClosed: 1000,
  /** What there is to see has been looked at. */
  programmeCloses: 1100,
  /** Who has waited so long for a page of the web is offered another try. */
  pageIsLong: 20_000,
  /** A voice or another short sound that is silent for so long counts as over. */
  clipBegins: 3000,
  /** Nothing of a voice has come for so long: it won't. */
  clipComes: 20_000,
} as const;
