/*
 * Shows the selected place as a chip that can be removed, with a radius slider and a card about
 * the precise location where these apply. All it shows of the selection comes from the context,
 * and changes go back there.
 */
import { StyleSheet, View } from 'react-native';
import { IconMibbleLocationMarker } from '@/theme/illustrations/illustrations';
import { METRICS } from '@/theme/tokens';
import { InfoCard } from '@/ui/card/InfoCard';
import { UnControlledSlider, type UnControlledSliderProps } from '@/ui/slider/UnControlledSlider';
import { Unit } from '@/ui/slider/Unit';
import { Chips } from '@/ui/toggle/Chips';
import { useMapContext } from './MapContext';
import { t } from './texts';

/**
 * From 0 to 200 km. It is spread before `radiusComponentProps`, so a caller can replace it.
 */
const RADIUS_SCALE = { range: [0, 200], step: [1, 10] } as const;

export interface SelectedPlaceProps {
  /** Laid over the slider's own settings: mostly `predefinedValues`. */
  radiusComponentProps?: Omit<UnControlledSliderProps, 'onValuesChangeFinish'>;
  /**
   * Adds the card here, and in `MapBody` the hint below the lists.
   */
  preciseLocationRequired?: boolean;
}

/**
 * Removing the chip clears the place but not the radius: after 30 km for one town, the next one
 * starts at 30 as well. `onValuesChangeFinish` stands last on the slider so that nothing passed in
 * can cut its link to `setRadius`.
 */
export function SelectedPlace({ radiusComponentProps, preciseLocationRequired }: SelectedPlaceProps) {
  const { formattedAddress, setSelectedLocationInfo, shouldDisplayRadiusSlider, radius, setRadius } = useMapContext();
  return (
    <View style={styles.selected}>
      <View style={[styles.margins, styles.chip]}>
        <Chips text={formattedAddress} numberOfLines={1} onDelete={() => setSelectedLocationInfo(undefined)} />
      </View>
      {shouldDisplayRadiusSlider && (
        <UnControlledSlider
          {...RADIUS_SCALE}
          shouldHavePlusSign={false}
          unit={Unit.Radius}
          defaultValues={[radius]}
          {...radiusComponentProps}
          onValuesChangeFinish={([chosen]) => setRadius(chosen)}
        />
      )}
      {preciseLocationRequired && (
        <View style={styles.margins}>
          <InfoCard
            icon={<IconMibbleLocationMarker size={80} />}
            title={t('preciseLocation.infocard.title')}
            text={t('preciseLocation.infocard.text')}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  margins: { paddingHorizontal: METRICS.SPACING_24 },
  selected: { gap: METRICS.SPACING_24, paddingTop: METRICS.SPACING_8 },
  chip: { alignItems: 'flex-start' },
});
