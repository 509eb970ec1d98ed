import { merchantIdOf } from '../../api/ask';
import type { App } from '../../app/App';
import { DataChain } from './DataChain';
import { type Home, type HomeState, homeState } from './homeState';

interface PreparedHome {
  chain: DataChain;
  state: HomeState;
  /** Whose home it is, in which language. */
  whose: string;
  /** Its courses are there, or won't come. */
  filled: Promise<void>;
}
const nowhere = (): void => undefined;
let prepared: PreparedHome | undefined;
const whoseHome = ({ state }: App): string => {
  const { asyncStorage, language, region, cbsEnabled } = state;
  return [asyncStorage.familyToken, merchantIdOf(asyncStorage), language, region, cbsEnabled].join();
};

/** A home without a screen yet: it fills itself while the logo stands. The same one isn't begun twice. */
export function prepareHome(app: App): Promise<void> {
  if (prepared?.whose === whoseHome(app)) return prepared.filled;
  let fill = nowhere;
  const filled = new Promise<void>((done) => {
    fill = done;
  });
  const home: Home & { state: HomeState } = {
    app,
    state: { ...homeState },
    navigation: {
      name: 'KidHome',
      params: {},
      isOnTop: () => true,
      navigate: nowhere,
      push: nowhere,
      goBack: nowhere,
      setParams: nowhere,
    },
    change: async (fields) => {
      Object.assign(home.state, fields);
      if (home.state.progress !== 'busy') fill();
    },
  };
  prepared?.chain.stop();
  const chain = new DataChain(home, false);
  prepared = { chain, state: home.state, whose: whoseHome(app), filled };
  void chain.start(false);
  return filled;
}

/** The screen that opens takes it over as it stands; it is there for one screen only. */
export function takePreparedHome(app: App): PreparedHome | undefined {
  const taken = prepared;
  prepared = undefined;
  if (taken?.whose === whoseHome(app)) return taken;
  taken?.chain.stop();
  return undefined;
}
