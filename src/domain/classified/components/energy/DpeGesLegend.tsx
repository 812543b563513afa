import { StyleSheet, View } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';
import { Row } from '@/ui/layout/Row';
import type { EnergyClass } from '../../model/attributes/ClassifiedAttributes';
import {
  ENERGY_LETTERS,
  getEnergyColor,
  getEnergyLetterColor,
  getEnergyTranslation,
  NewDpeDate,
  noIconEnergyValues,
  OldDpeDate,
  type EnergyType,
} from '../../model/energy/energyClasses';
import { legendT as t } from '../../model/energy/texts';
import { LetterRounded } from './LetterRounded';

const ARROW = { height: 30, shortest: 40, step: 11, tip: 10 };

interface Props {
  energyType: EnergyType;
  value?: EnergyClass | null;
  /** The range that the class stands for. */
  translatedValue?: string;
}

/** The ad's class, and what the letters mean before and after the reform. */
export function DpeGesLegend({ energyType, value, translatedValue }: Props) {
  return (
    <Column gap={METRICS.SPACING_24}>
      {!!value && !noIconEnergyValues.includes(value) && (
        <Row align="center" gap={METRICS.SPACING_12}>
          <LetterRounded label={value} backgroundColor={getEnergyColor(energyType, value)} />
          <Text size={16} style={styles.range}>
            {translatedValue}
          </Text>
        </Row>
      )}
      <Scale energyType={energyType} dpeDate={OldDpeDate} title={t('subtitleOld')} />
      <Scale energyType={energyType} dpeDate={NewDpeDate} title={t('subtitleNew')} />
      <Text size={14} style={styles.text}>
        {t('description')}
      </Text>
    </Column>
  );
}

function Scale({ energyType, dpeDate, title }: { energyType: EnergyType; dpeDate: string; title: string }) {
  const { height, shortest, step, tip } = ARROW;
  return (
    <Column gap={METRICS.SPACING_2}>
      <Text size={14} fontWeight={600} style={[styles.text, styles.title]}>
        {title}
      </Text>
      {ENERGY_LETTERS.map((letter, rank) => {
        const width = shortest + rank * step;
        return (
          <Row key={letter} align="center" gap={METRICS.SPACING_8}>
            <View style={styles.arrow}>
              <Svg width={width} height={height}>
                <Polygon
                  points={`0,0 ${width - tip},0 ${width},${height / 2} ${width - tip},${height} 0,${height}`}
                  fill={getEnergyColor(energyType, letter)}
                />
              </Svg>
              <Text
                size={16}
                fontWeight={700}
                allowFontScaling={false}
                style={[styles.letter, { color: getEnergyLetterColor(letter) }]}
              >
                {letter}
              </Text>
            </View>
            <Text size="tiny" style={styles.range}>
              {getEnergyTranslation(energyType, letter, dpeDate)}
            </Text>
          </Row>
        );
      })}
    </Column>
  );
}

const styles = StyleSheet.create({
  text: { lineHeight: 20, color: COLORS.BLACK },
  title: { marginBottom: METRICS.SPACING_8 },
  range: { flex: 1, color: COLORS.BLACK },
  arrow: { justifyContent: 'center' },
  letter: { position: 'absolute', left: METRICS.SPACING_8 },
});
