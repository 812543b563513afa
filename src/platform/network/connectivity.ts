import NetInfo from '@react-native-community/netinfo';

/** The library checks again after 5 seconds. */
const LASTING_MS = 8000;

/**
 * Tells whether the internet is reachable, now and at each change: `null` while unknown. Yields the way to stop.
 * A check that an iPhone slept over has failed when it wakes: while there is a network, only a lasting failure counts.
 */
export function onConnectivity(listener: (isReachable: boolean | null) => void): () => void {
  let failure: ReturnType<typeof setTimeout> | undefined;
  function endFailure() {
    clearTimeout(failure);
    failure = undefined;
  }

  const stop = NetInfo.addEventListener(({ isConnected, isInternetReachable }) => {
    if (isConnected && isInternetReachable === false) {
      failure ??= setTimeout(() => listener(false), LASTING_MS);
      return;
    }
    endFailure();
    listener(isInternetReachable);
  });
  return () => {
    endFailure();
    stop();
  };
}
