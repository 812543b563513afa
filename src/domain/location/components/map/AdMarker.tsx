import { StyleSheet, View } from 'react-native';
import type { MarkerProps } from '@/platform/map/MapProps';
import { Marker } from '@/platform/map/mapShapes';
import { IconMibbleLocationLoveMarker } from '@/theme/illustrations/IconMibbleLocationLoveMarker';
import { COLORS } from '@/theme/tokens';

const CENTRE = { x: 0.5, y: 0.5 };

interface Props {
  markerProps: Omit<MarkerProps, 'children'>;
  /** Says that the place is only approximate. */
  showCircle?: boolean;
}

/** The badge that stands where an ad is. */
export function AdMarker({ markerProps, showCircle = false }: Props) {
  return (
    <Marker identifier="ad-marker" anchor={CENTRE} {...markerProps}>
      <View style={[styles.disc, styles.halo, showCircle && styles.shown]}>
        <View style={[styles.disc, styles.badge]}>
          <IconMibbleLocationLoveMarker size={32} />
        </View>
      </View>
    </Marker>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: 40 },
  halo: { width: 80, height: 80 },
  shown: { backgroundColor: `${COLORS.INFO}33` },
  badge: { width: 48, height: 48, backgroundColor: COLORS.INFO_LIGHT },
});
