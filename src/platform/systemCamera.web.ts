import type { SystemCamera } from './systemCamera.types';

/** A page can only show what the camera sees, and has to bring the buttons itself. */
export const systemCamera: SystemCamera | undefined = undefined;
