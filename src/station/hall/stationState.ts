import type { Id } from '../../api/records';
import type { GameViewParams } from '../../app/gamePage';
import type { StationVideo } from '../../media/EmbeddedVideoPlayer2';

/** What lies over the station's page, each for as long as its field says so. */
export const stationState = {
  /** Before the page and after it. */
  exiting: true,
  /** The page has said that it is there. */
  connected: false,

  displayVideo: false,
  payload: null as string | null,
  playedVideoList: [] as string[],

  displayEvalTaskList: false,
  displayEvalTask: false,
  evalCourseId: null as Id | null,
  evalResourceId: null as Id | null,
  displayEvalSuccess: false,
  /** How often something has been handed in during this visit. */
  handIns: 0,

  displayExitOptions: false,
  displayGodotGameView: false,
  gameParams: null as GameViewParams | null,
};
export type StationState = typeof stationState & StationVideo;
