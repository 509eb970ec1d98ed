import NetInfo from '@react-native-community/netinfo';

// It would ask a stranger's host again and again whether the internet is there.
NetInfo.configure({ reachabilityShouldRun: () => false });

/** Tells at once, and then at every change, whether the network is there. Android may not know at first of what kind it is. */
export const onNetworkChange = (tell: (connected: boolean) => void): (() => void) =>
  NetInfo.addEventListener(({ type }) => tell(type !== 'none'));
