import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { onConnectivity } from '@/platform/network/connectivity';
import { NetworkSlice } from '@/services/connectivity/NetworkSlice';
import { METRICS } from '@/theme/tokens';
import { InfoCard } from '../card/InfoCard';
import { PAGE_COLUMN } from '../layout/PAGE_COLUMN';
import { ShadowView } from '../layout/ShadowView';
import { useIsSheetAtBottom } from '../sheet/engine/useIsSheetAtBottom';
import { offlineCardHeight } from './offlineCardHeight';
import { bannerT } from './texts';

/**
 * Tells the store of the network's state, and the member of its loss. Once closed, it waits for the next loss.
 * It lies at the foot of the area that it is given, or at its top while a sheet has its buttons there.
 */
export default function BottomSheetNetwork() {
  const dispatch = useDispatch();
  const [isShown, setIsShown] = useState(false);
  const isAtTop = useIsSheetAtBottom();
  const paddingTop = useSafeAreaInsets().top + METRICS.SPACING_8;

  useEffect(
    () =>
      onConnectivity((isReachable) => {
        const isLost = isReachable === false;
        dispatch(NetworkSlice.actions.setNetworkStatus(!isLost));
        setIsShown(isLost);
      }),
    [dispatch],
  );
  useEffect(() => {
    if (isShown) return () => offlineCardHeight.set(0);
  }, [isShown]);

  if (!isShown) return null;
  return (
    <View style={[styles.column, isAtTop && { justifyContent: 'flex-start', paddingTop }]}>
      <View onLayout={({ nativeEvent }) => offlineCardHeight.set(nativeEvent.layout.height)} style={styles.place}>
        <ShadowView role="alert" elevationLevel={2} style={styles.card}>
          <InfoCard title={bannerT('title')} onClose={() => setIsShown(false)} />
        </ShadowView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', inset: 0, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  place: {
    ...PAGE_COLUMN,
    paddingTop: METRICS.SPACING_8,
    paddingBottom: METRICS.SCALED.SPACING_16,
    paddingHorizontal: METRICS.SCALED.SPACING_24,
  },
  card: { borderRadius: 4 },
});
