import { StyleSheet } from 'react-native';
import { equipmentText } from '@/domain/classified/model/attributes/texts';
import type { EquipmentGroup } from '@/services/vacation/vacationAnswers';
import {
  IconBalcony,
  IconDryer,
  IconPlant,
  IconSwimmingPool,
  IconThermometerSimple,
  IconWashingMachine,
  IconWifiHigh,
} from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { SectionTitle } from '../sectionLayout';

type Equipments = EquipmentGroup['equipments'];

const equipmentConfigs = [
  { name: 'free wifi', textKey: 'freeWifi', Icon: IconWifiHigh },
  { name: 'swimming pool', textKey: 'swimmingPool', Icon: IconSwimmingPool },
  { name: 'garden', textKey: 'garden', Icon: IconPlant },
  { name: 'balcony', textKey: 'balcony', Icon: IconBalcony },
  { name: 'air conditioning', textKey: 'airConditioning', Icon: IconThermometerSimple },
  { name: 'washing machine', textKey: 'washingMachine', Icon: IconWashingMachine },
  { name: 'dryer', textKey: 'dryer', Icon: IconDryer },
] as const;

const findConfig = (name: string) => equipmentConfigs.find((config) => config.name === name);

/** This version has no words for some. */
export const isKnownEquipment = ({ name }: Equipments[number]) => !!findConfig(name);

export const sortByPosition = (equipments: Equipments) => [...equipments].sort((a, b) => a.position - b.position);

function Equipment({ equipment }: { equipment: Equipments[number] }) {
  const config = findConfig(equipment.name);
  if (!config) return null;
  return (
    <Row align="center" gap={METRICS.SPACING_12}>
      <config.Icon />
      <Text style={styles.name}>{equipmentText(config.textKey)}</Text>
    </Row>
  );
}

export function EquipmentList({ title, equipments }: { title: string; equipments: Equipments }) {
  if (!equipments.some(isKnownEquipment)) return null;
  return (
    <Column gap={METRICS.SPACING_16}>
      <SectionTitle>{title}</SectionTitle>
      {equipments.map((equipment) => (
        <Equipment key={equipment.name} equipment={equipment} />
      ))}
    </Column>
  );
}

export function EquipmentsByCategory({ category, equipments }: EquipmentGroup) {
  const key = category === 'outdoors' || category === 'laundry' ? category : 'others';
  return <EquipmentList title={equipmentText(`categories.${key}`)} equipments={sortByPosition(equipments)} />;
}

export const EquipmentsSkeleton = () => (
  <Skeleton gap={METRICS.SPACING_16}>
    <Bone width="40%" height={22} />
    <Bone width="55%" height={24} />
    <Bone width="45%" height={24} />
    <Bone width="60%" height={24} />
  </Skeleton>
);

const styles = StyleSheet.create({ name: { flexShrink: 1, lineHeight: 24, color: COLORS.BLACK } });
