import { emoji, place } from './svg';

const alone = (name: string) => place(emoji(name, 92), { x: 50, y: 50 });

/** With what something can be made or picked: each 100 by 100. */
export const tools = {
  tool_video_camera: alone('movie-camera'),
  tool_video_library: alone('film-frames'),
  tool_photo_camera: alone('camera-with-flash'),
  tool_photo_library: alone('framed-picture'),
  tool_recorder: alone('studio-microphone'),
  tool_drawing: alone('artist-palette'),
  tool_document: alone('page-facing-up'),
};

/** For the three best works of a class: each 100 by 100. */
export const medals = {
  medal_1: alone('1st-place-medal'),
  medal_2: alone('2nd-place-medal'),
  medal_3: alone('3rd-place-medal'),
};
