import NetInfo from '@react-native-community/netinfo';

/** Tells at once, and then at every change, whether the network is there. */
export const onNetworkChange = (tell: (connected: boolean) => void): (() => void) =>
  NetInfo.addEventListener((state) => tell(state.isConnected !== false));
