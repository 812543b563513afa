/*
 * Draws a date as a row of separate text boxes with one message beneath them. The typing rules,
 * the focus moves and the refs come from `useDateBoxes`; what is here picks the boxes to show and
 * lays them out. The caller holds the value: a typed digit goes through `changeText` to
 * `onChange`, and shows once the caller hands the new value back.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasLargeLetters } from '@/theme/Text';
import { METRICS } from '@/theme/tokens';
import { InputMessage } from '../text/InputMessage';
import { TextInput, type TextInputProps } from '../text/TextInput';
import { t } from './texts';
import { DATE_PARTS, useDateBoxes, type DateBoxesProps } from './useDateBoxes';

const DateInputType = { DAY: 'DAY', MONTH: 'MONTH', YEAR: 'YEAR' } as const;
type DateInputType = keyof typeof DateInputType;

interface Props extends DateBoxesProps {
  /** All three by default, and always in the order day, month, year. */
  inputDisplayedList?: readonly DateInputType[];
  /** Another input for the boxes: in a sheet, `ModalKeyboardAwareTextInput`. */
  as?: ComponentType<TextInputProps>;
}

export function DateInput({ inputDisplayedList, as: Input = TextInput, ...props }: Props) {
  // Filtering `DATE_PARTS`, not the caller's list, is what keeps the order and drops duplicates:
  // `['YEAR', 'MONTH']` gives month, then year. Without a list every part is kept, but an empty
  // list keeps none.
  const shownParts = DATE_PARTS.filter(
    (part) => inputDisplayedList?.some((type) => type.toLowerCase() === part) ?? true,
  );
  const { boxes, message } = useDateBoxes(props, shownParts);

  // The order of the spreads matters: `entryProps` may replace the placeholder, while `boxProps`
  // and what follows it win over both.
  return (
    <View style={props.style}>
      <View style={styles.row}>
        {boxes.map(({ part, changeText, boxProps, entryProps }) => (
          <Input
            key={part}
            placeholder={t(part)}
            {...entryProps}
            {...boxProps}
            hasError={props.hasError}
            onChangeText={changeText}
            style={styles.box}
          />
        ))}
      </View>
      <InputMessage {...message} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: hasLargeLetters() ? METRICS.SPACING_12 : METRICS.SPACING_24 },
  box: { flex: 1 },
});
