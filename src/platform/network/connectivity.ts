import NetInfo from '@react-native-community/netinfo';

/** Tells whether the internet is reachable, now and at each change: `null` while unknown. Yields the way to stop. */
export const onConnectivity = (listener: (isReachable: boolean | null) => void): (() => void) =>
  NetInfo.addEventListener(({ isInternetReachable }) => listener(isInternetReachable));
