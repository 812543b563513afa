import { StyleSheet, View } from 'react-native';
import { DpeGesLegend } from '@/domain/classified/components/energy/DpeGesLegend';
import { getEnergyTranslation, type EnergyType } from '@/domain/classified/model/energy/energyClasses';
import { ClassifiedIcons } from '@/domain/classified/model/fields/ClassifiedIcons';
import { getClassifiedTranslation } from '@/domain/classified/model/fields/texts';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { METRICS } from '@/theme/tokens';
import { AdCreationModal } from '@/ui/sheet/AdCreationModal';

interface Props {
  energyType: EnergyType;
  isVisible: boolean;
  onClose(): void;
}

/** Explains one of the two classes of the ad on screen. A letter means nothing without the date of its diagnosis. */
export function EnergyModal({ energyType, ...sheet }: Props) {
  const { newClassified: ad } = useClassifiedContext();
  const value = ad?.[energyType];
  if (!value || !ad.dpeDate) return null;

  return (
    <AdCreationModal {...sheet} title={getClassifiedTranslation(energyType)} icon={ClassifiedIcons[energyType]}>
      <View style={styles.legend}>
        <DpeGesLegend
          energyType={energyType}
          value={value}
          translatedValue={getEnergyTranslation(energyType, value, ad.dpeDate)}
        />
      </View>
    </AdCreationModal>
  );
}

const styles = StyleSheet.create({ legend: { padding: METRICS.SPACING_24, paddingTop: METRICS.SPACING_12 } });
