/*
 * Joins the four lists of articles into one.
 */
import { health } from './health';
import { play } from './play';
import { school } from './school';
import { sunday } from './sunday';

/**
 * They follow the order of the covers, not `day`: play ends at -13, health begins at -17.
 */
export const articles = [...school, ...play, ...health, ...sunday];
