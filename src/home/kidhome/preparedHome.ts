import type { App } from '../../app/App';
import { DataChain } from './DataChain';
import { type Home, type HomeState, homeState } from './homeState';

interface PreparedHome {
  chain: DataChain;
  state: HomeState;
  /** Whose home it is, in which language. */
  whose: string;
}
let prepared: PreparedHome | undefined;
const whoseHome = ({ state }: App): string => [state.asyncStorage.familyToken, state.language].join();

/** A home without a screen yet: it fills itself while the way in still fades out. */
export function prepareHome(app: App): void {
  const nowhere = () => undefined;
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
    change: async (fields) => void Object.assign(home.state, fields),
  };
  prepared?.chain.stop();
  const chain = new DataChain(home);
  prepared = { chain, state: home.state, whose: whoseHome(app) };
  void chain.start(false);
}

/** The screen that opens takes it over as it stands; it is there for one screen only. */
export function takePreparedHome(app: App): PreparedHome | undefined {
  const taken = prepared;
  prepared = undefined;
  if (taken?.whose === whoseHome(app)) return taken;
  taken?.chain.stop();
  return undefined;
}
