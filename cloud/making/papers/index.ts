/*
 * Gathers the papers in the order the catalogue lists them.
 */
import { book } from './book';
import { colouring } from './colouring';
import { counting } from './counting';

export const papers = [colouring, book, counting];
