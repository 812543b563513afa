/*
 * Turns a scale and the caller's values into a labelled slider, and holds no values itself. The
 * scale becomes a list of options, the values are clamped to its ends, and the result feeds the
 * text on screen as well as `SliderTrack`, which places and moves the markers. New values go out
 * through `onChanged` and `onValuesChangeFinish`; the text shows them once the caller hands them
 * back in `values`.
 */
import { useMemo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { numberFormatOf } from '@/i18n/numbers';
import { useLanguage } from '@/i18n/useLanguage';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { clampValues } from './clampValues';
import { sliderOptions, type SliderScale } from './sliderOptions';
import { SliderTrack } from './SliderTrack';
import { t } from './texts';
import { Unit } from './Unit';

export interface ControlledSliderProps extends SliderScale {
  hasTwoCursor?: boolean;
  /** The value, or the low and the high one. */
  values?: readonly number[];
  /** Whenever a marker reaches another value. */
  onChanged?(values: number[]): void;
  /** When the finger is lifted, and after each step made by a key or a screen reader. */
  onValuesChangeFinish?(values: number[]): void;
  isSnapped?: boolean;
  unit?: Unit;
  /** The last value stands for "and more". */
  shouldHavePlusSign?: boolean;
  /** The caption of the radius row; with any unit, what a screen reader calls a single marker. */
  wrappingText?: string;
  shouldDisplayValue?: boolean;
  /**
   * Takes the place of the default side padding; it isn't added to it.
   */
  sliderWrapperStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

export function ControlledSlider({
  predefinedValues,
  range,
  step,
  hasTwoCursor = false,
  values = [0],
  onChanged,
  onValuesChangeFinish,
  isSnapped = false,
  unit = Unit.None,
  shouldHavePlusSign = true,
  wrappingText = t(unit === Unit.Radius ? 'radius' : 'value'),
  shouldDisplayValue = true,
  sliderWrapperStyle = styles.sidePadding,
  style,
}: ControlledSliderProps) {
  const language = useLanguage();
  const { format } = numberFormatOf(language);
  // The memo compares the arrays by identity, so literals in a caller's JSX rebuild the options on
  // each render.
  const options = useMemo(() => sliderOptions({ predefinedValues, range, step }), [predefinedValues, range, step]);
  // Clamped, but not moved to an option: over [0, 5, 20] a value of 7 reads 7, while its marker
  // stands on 5.
  const clampedValues = clampValues(values, options, hasTwoCursor);
  const isRadius = unit === Unit.Radius;

  function formatValues(numbers: number[]) {
    // `Unit.Year` is 0, so the template below would print a 0 after the years.
    if (unit === Unit.Year) return numbers.join(' - ');
    // Compared after clamping: 250 over 0 to 200 becomes 200, the last option, and reads 200€ +.
    // Two values share one plus sign in the label, while each marker's spoken text is formatted
    // alone.
    const hasPlus = shouldHavePlusSign && numbers.some((number) => number === options.at(-1));
    return `${numbers.map(format).join(' - ')}${unit}${hasPlus ? ' +' : ''}`;
  }

  // The radius layout puts caption and value in a row above the track and, given a range, its two
  // ends below; other units get a single line on top.
  return (
    <View style={[styles.wrapper, style]}>
      {shouldDisplayValue && !isRadius && (
        <Text fontWeight={600} style={styles.label}>
          {formatValues(clampedValues)}
        </Text>
      )}
      <View style={[styles.block, sliderWrapperStyle]}>
        {shouldDisplayValue && isRadius && (
          <View style={styles.row}>
            <Text fontWeight={600} style={styles.label}>
              {wrappingText}
            </Text>
            <Text fontWeight={600} style={styles.radius}>{`${values.join()}${unit}`}</Text>
          </View>
        )}
        <SliderTrack
          options={options}
          values={clampedValues}
          labels={hasTwoCursor ? [t('low'), t('high')] : [wrappingText]}
          valueTexts={clampedValues.map((value) => formatValues([value]))}
          isSnapped={isSnapped}
          onChanged={onChanged}
          onFinished={onValuesChangeFinish}
        />
        {isRadius && range && (
          <View style={[styles.row, styles.ends]}>
            <Text style={styles.end}>{`${range[0]}${unit}`}</Text>
            <Text style={styles.end}>{`${range[1]}${unit}`}</Text>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { width: '100%', alignItems: 'center', paddingVertical: METRICS.SPACING_8 },
  block: { width: '100%' },
  sidePadding: { paddingLeft: METRICS.SPACING_24, paddingRight: METRICS.SPACING_24 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: METRICS.SPACING_8 },
  label: { flexShrink: 1, lineHeight: 20, color: COLORS.BLACK },
  radius: { lineHeight: 20, color: COLORS.BRAND },
  // The markers' touch area reaches under this row.
  ends: { pointerEvents: 'none' },
  end: { lineHeight: 24, color: COLORS.BLACK },
});
