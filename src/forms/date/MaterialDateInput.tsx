/*
 * Draws a date as three narrow, centred material boxes over a centred message. `useDateBoxes`
 * supplies the rules and the props of each box, and the caller keeps the value, as nothing is
 * stored here.
 */
import { StyleSheet, View } from 'react-native';
import { METRICS, scale } from '@/theme/tokens';
import { InputMessage } from '../text/InputMessage';
import { MaterialTextInput } from '../text/MaterialTextInput';
import { materialT as t } from './texts';
import { useDateBoxes, type DateBoxesProps } from './useDateBoxes';

interface Props extends DateBoxesProps {
  /** The return key, in any box. */
  onSubmit?(): void;
}

export function MaterialDateInput({ onSubmit, ...props }: Props) {
  // With no list of parts, the hook falls back on `DATE_PARTS`, so day, month and year are all
  // shown.
  const { boxes, message } = useDateBoxes(props);

  // `MaterialTextInput` takes the platform field's props apart, in `textInputProps`, so
  // `entryProps` must not be spread with `boxProps`.
  return (
    <View style={props.style}>
      <View style={styles.row}>
        {boxes.map(({ part, changeText, boxProps, entryProps }) => (
          <MaterialTextInput
            key={part}
            {...boxProps}
            placeholder={t(part)}
            textInputProps={entryProps}
            hasError={props.hasError}
            onChange={changeText}
            onSubmit={onSubmit}
            style={styles.box}
          />
        ))}
      </View>
      <InputMessage {...message} style={styles.message} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: METRICS.SCALED.SPACING_16 },
  box: { width: scale(64) },
  message: { textAlign: 'center' },
});
