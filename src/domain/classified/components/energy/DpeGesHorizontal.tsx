import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import type { EnergyClass } from '../../model/attributes/ClassifiedAttributes';
import {
  ENERGY_LETTERS,
  getEnergyColor,
  getEnergyLetterColor,
  getEnergyTranslation,
  noIconEnergyValues,
  rankOf,
  type EnergyType,
} from '../../model/energy/energyClasses';
import { LetterRounded } from './LetterRounded';

const { GRID_24: CELL, GRID_32: BADGE } = METRICS.SCALED;
const OVERHANG = (BADGE - CELL) / 2;

interface Props {
  energyType: EnergyType;
  value: EnergyClass;
  style?: StyleProp<ViewStyle>;
}

/** The seven classes in a line, with a badge on the ad's own. A screen reader hears that letter alone. */
export function DpeGesHorizontal({ energyType, value, style }: Props) {
  if (noIconEnergyValues.includes(value)) {
    return <Text style={styles.words}>{getEnergyTranslation(energyType, value)}</Text>;
  }

  const rank = rankOf(value);
  return (
    <View style={[styles.bar, style]}>
      <View aria-hidden style={styles.cells}>
        {ENERGY_LETTERS.map((letter) => (
          <View key={letter} style={[styles.cell, { backgroundColor: getEnergyColor(energyType, letter) }]}>
            <Text size={16} fontWeight={700} allowFontScaling={false} style={{ color: getEnergyLetterColor(letter) }}>
              {letter}
            </Text>
          </View>
        ))}
      </View>
      {rank >= 0 && (
        <LetterRounded
          label={value}
          backgroundColor={getEnergyColor(energyType, value)}
          style={[styles.badge, { left: rank * CELL - OVERHANG }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  words: { lineHeight: 24, color: COLORS.BLACK },
  bar: { alignSelf: 'flex-start', paddingVertical: OVERHANG },
  cells: { flexDirection: 'row', borderRadius: 4, overflow: 'hidden' },
  cell: { alignItems: 'center', justifyContent: 'center', width: CELL, height: CELL },
  // Its white ring alone is lost among the palest classes.
  badge: { position: 'absolute', top: 0, width: BADGE, boxShadow: `0 1px 4px ${COLORS.BLACK}66` },
});
