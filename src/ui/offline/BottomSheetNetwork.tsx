import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { onConnectivity } from '@/platform/network/connectivity';
import { NetworkSlice } from '@/services/connectivity/NetworkSlice';
import { InfoCard } from '../card/InfoCard';
import { Footer } from '../overlay/Footer';
import { bannerT } from './texts';

/** Tells the store of the network's state, and the member of its loss. Once closed, it waits for the next loss. */
export default function BottomSheetNetwork() {
  const dispatch = useDispatch();
  const [isShown, setIsShown] = useState(false);

  useEffect(
    () =>
      onConnectivity((isReachable) => {
        const isLost = isReachable === false;
        dispatch(NetworkSlice.actions.setNetworkStatus(!isLost));
        setIsShown(isLost);
      }),
    [dispatch],
  );

  if (!isShown) return null;
  return (
    <Footer isAbsolute isOpen role="alert">
      <InfoCard title={bannerT('title')} onClose={() => setIsShown(false)} />
    </Footer>
  );
}
