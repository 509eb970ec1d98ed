import type { FilmStillProps } from './film.types';
import { VideoView } from './VideoView';

/** The first picture of a film. */
export const FilmStill = (props: FilmStillProps) => <VideoView {...props} paused muted />;
