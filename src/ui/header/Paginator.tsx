/*
 * Draws `totalStep` dots and compares their indexes with `currentStep` to mark the passed and the
 * current one. To a screen reader the row is a single image with one sentence.
 */
import { StyleSheet, View } from 'react-native';
import { Dot, type DotStyle } from './Dot';
import { t } from './texts';

interface Props {
  /** From 0. */
  currentStep: number;
  totalStep: number;
  dotStyleMode?: DotStyle;
}

/** One dot a step; the current one is a capsule. */
export function Paginator({ currentStep, totalStep, dotStyleMode }: Props) {
  // This is `false` for an index out of range, such as -1; spreading `false` adds no props, so the
  // dots are drawn but not announced.
  const accessibilityProps = currentStep >= 0 &&
    currentStep < totalStep && {
      role: 'img' as const,
      'aria-label': t('step', { step: currentStep + 1, total: totalStep }),
    };

  return (
    <View accessible={!!accessibilityProps} {...accessibilityProps} style={styles.row}>
      {Array.from({ length: totalStep }, (_, index) => (
        <Dot key={index} isCurrent={index === currentStep} isPassed={index < currentStep} styleMode={dotStyleMode} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
