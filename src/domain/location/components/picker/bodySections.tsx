import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { FoxDigging, IconMibbleLocationMarker } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { InfoCard } from '@/ui/card/InfoCard';
import { searchBarT } from '@/ui/input/texts';
import { UnControlledSlider, type UnControlledSliderProps } from '@/ui/slider/UnControlledSlider';
import { Unit } from '@/ui/slider/Unit';
import { Chips } from '@/ui/toggle/Chips';
import { useMapContext } from './MapContext';
import { t } from './texts';

const RADIUS_SCALE = { range: [0, 200], step: [1, 10] } as const;

export interface SelectedPlaceProps {
  /** Laid over the slider's own settings: mostly `predefinedValues`. */
  radiusComponentProps?: Omit<UnControlledSliderProps, 'onValuesChangeFinish'>;
  preciseLocationRequired?: boolean;
}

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

interface SectionProps {
  title?: string;
  isLoading?: boolean;
  children: ReactNode;
}

export function ListSection({ title, isLoading, children }: SectionProps) {
  return (
    <View style={styles.section}>
      {!!title && (
        <View style={[styles.margins, styles.heading]}>
          <Text role="heading" size={16} fontWeight={600} style={styles.title}>
            {title}
          </Text>
          {isLoading && (
            <ActivityIndicator size="small" color={COLORS.BRAND} accessibilityLabel={searchBarT('loading')} />
          )}
        </View>
      )}
      {children}
    </View>
  );
}

export function MapEmptyState({ searchText }: { searchText: string }) {
  return (
    <View style={[styles.margins, styles.notice]}>
      <FoxDigging />
      <Text role="heading" size={22} fontWeight={600} style={styles.emptyTitle}>
        {t('emptyState.title', { searchText })}
      </Text>
      <Text style={styles.advice}>{t('emptyState.subtitle')}</Text>
    </View>
  );
}

export function PreciseLocationHint() {
  return (
    <View style={[styles.margins, styles.notice]}>
      <IconMibbleLocationMarker size={80} />
      <Text style={styles.advice}>{t('helpWithPreciseLocation')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  margins: { paddingHorizontal: METRICS.SPACING_24 },
  selected: { gap: METRICS.SPACING_24, paddingTop: METRICS.SPACING_8 },
  chip: { alignItems: 'flex-start' },
  section: { paddingBottom: METRICS.SPACING_8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8, paddingVertical: METRICS.SPACING_8 },
  title: { lineHeight: 24, color: COLORS.BLACK },
  notice: { alignItems: 'center', gap: METRICS.SPACING_12, paddingVertical: METRICS.SPACING_24 },
  emptyTitle: { maxWidth: '100%', textAlign: 'center', color: COLORS.BLACK },
  advice: { lineHeight: 24, textAlign: 'center', color: COLORS.NEUTRAL_400 },
});
