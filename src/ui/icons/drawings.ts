/*
 * Joins both sets of drawings into one table as the module loads, so a lookup needs no waiting.
 */
import type { IconDrawing } from './drawing';
import first from './first';
import others from './others';

export type IconName = keyof typeof first | keyof typeof others;
const all: Record<IconName, IconDrawing> = { ...first, ...others };

/** Phones have them all. */
export const drawingOf = (name: IconName): IconDrawing | undefined => all[name];
/**
 * Resolves at once, as nothing is left to load.
 */
export const fetchDrawings = async (): Promise<void> => undefined;
