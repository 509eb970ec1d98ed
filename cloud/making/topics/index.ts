/*
 * Joins the lists of topics into one flat array and passes the Topic type on. A new list counts
 * only once it is spread here, and its place sets its order.
 */
import { animals } from './animals';
import { body } from './body';
import { feelings } from './feelings';
import { festivals } from './festivals';
import { food } from './food';
import { garden } from './garden';
import { creaturesOfTheSea } from './sea';
import { spaceTravel } from './space';
import type { Topic } from './topic';
import { vehicles } from './vehicles';
import { weather } from './weather';

export type { Topic };

export const topics: Topic[] = [
  ...animals,
  ...creaturesOfTheSea,
  ...food,
  ...vehicles,
  ...weather,
  ...feelings,
  ...festivals,
  ...body,
  ...spaceTravel,
  ...garden,
];
