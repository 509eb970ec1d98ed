import { merchantIdOf } from '../../api/ask';
import type { App } from '../../app/App';
import { waits } from '../../app/waits';
import { coverOf } from '../../courses/CardCover';
import { fetchPictures } from '../../ui/Picture';
import { pictures } from '../../ui/pictures';
import { categoryPicture } from './categoryOrder';
import { DataChain } from './DataChain';
import { type HomeState, homeState } from './homeState';

interface PreparedHome {
  /** For whom it is, and in which language. */
  whose: string;
  chain: DataChain;
  isFilled: Promise<void>;
  filledAt?: number;
}
let prepared: PreparedHome | undefined;

const whoseHome = ({ state }: App): string => {
  const { asyncStorage, language, region, cbsEnabled } = state;
  return [asyncStorage.familyToken, merchantIdOf(asyncStorage), language, region, cbsEnabled].join();
};
/** It may wait long: a child who is alone first doesn't open it, and others change what it shows. */
const isStillFor = (app: App, { whose, filledAt = Date.now() }: PreparedHome): boolean =>
  whose === whoseHome(app) && Math.abs(Date.now() - filledAt) < waits.othersChange;
function emptyHome(app: App): DataChain {
  const state = { ...homeState };
  return new DataChain({ app, state, change: async (fields) => void Object.assign(state, fields) }, false);
}

/** What is in view before anybody scrolls, on most screens. */
const firstPictures = ({ menuData, courseRawData }: HomeState) => [
  ...menuData.slice(0, 7).map(({ file }) => categoryPicture(file)),
  ...courseRawData.slice(0, 6).map(({ rawData }) => coverOf(rawData)),
];

/** A home fills itself before its screen is there; the same one isn't begun twice. Resolves when it is full. */
export function prepareHome(app: App): Promise<void> {
  if (prepared && isStillFor(app, prepared)) return prepared.isFilled;
  prepared?.chain.stop();
  const chain = emptyHome(app);
  fetchPictures([pictures.placeholder, pictures.bannerLong]);
  const isFilled = chain.start(false).then(() => {
    home.filledAt = Date.now();
    fetchPictures(firstPictures(chain.state));
  });
  const home: PreparedHome = { whose: whoseHome(app), chain, isFilled };
  prepared = home;
  return isFilled;
}

/** What the screen that opens goes on with: the home prepared for whoever is signed in now, or an empty one. */
export function takeHome(app: App): DataChain {
  const taken = prepared;
  prepared = undefined;
  if (taken && isStillFor(app, taken)) return taken.chain;
  taken?.chain.stop();
  return emptyHome(app);
}
