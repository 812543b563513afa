import { useId, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { ColorAnimatedLine } from './ColorAnimatedLine';
import { FocusMark } from './FocusMark';
import { InputMessage } from './InputMessage';
import { inputState, type InputStateProps } from './inputState';
import { InputSurface } from './InputSurface';
import { TextEntry, type TextEntryProps } from './TextEntry';
import { useHasFocus } from './useHasFocus';

export interface TextInputProps extends Omit<TextEntryProps, 'style'>, InputStateProps {
  label?: string;
  helpText?: string;
  /** Keeps a line free for its message, so that nothing moves when one appears. */
  keepsMessageRoom?: boolean;
  isMaxLengthCounterVisible?: boolean;
  renderLeftComponent?(text: { color: string }): ReactNode;
  renderRightComponent?(text: { color: string }): ReactNode;
  /** Makes the whole input a button, and its text read-only. */
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
  RNtextInputStyle?: StyleProp<TextStyle>;
}

/** A label, a text above a line that tells its state, and messages. Any other prop is the platform field's. */
export function TextInput({
  label,
  helpText,
  keepsMessageRoom,
  hasError,
  errorText,
  isHighlighted,
  highlightText,
  isDisabled = false,
  isMaxLengthCounterVisible = true,
  renderLeftComponent,
  renderRightComponent,
  style,
  RNtextInputStyle,
  ...field
}: TextInputProps) {
  const { value, maxLength, editable = true, onPress } = field;
  const id = useId();
  const [hasFocus, focusHandlers] = useHasFocus(field);
  // For a caller that leaves the text to the platform's field.
  const [typedLength, setTypedLength] = useState(field.defaultValue?.length ?? 0);
  const hasCounter = !!maxLength && isMaxLengthCounterVisible;
  const { lineColor, message } = inputState({ hasError, errorText, isHighlighted, highlightText, isDisabled });
  const color = isDisabled ? COLORS.GREY_3 : COLORS.BLACK;

  function change(text: string) {
    field.onChangeText?.(text);
    if (hasCounter) setTypedLength(text.length);
  }

  return (
    <InputSurface onPress={onPress} isDisabled={isDisabled} style={style}>
      {(!!label || hasCounter) && (
        <View style={styles.header}>
          <Text aria-hidden size="small" fontWeight={600} style={styles.label}>
            {label}
          </Text>
          {hasCounter && (
            <Text size="small" style={styles.counter}>{`${value?.length ?? typedLength}/${maxLength}`}</Text>
          )}
        </View>
      )}
      <View style={styles.row}>
        {renderLeftComponent?.({ color })}
        <TextEntry
          aria-label={label || undefined}
          aria-disabled={isDisabled}
          description={{ id, text: message?.text ?? helpText?.trim() }}
          {...field}
          {...focusHandlers}
          hasError={hasError && !isDisabled}
          editable={editable && !isDisabled}
          onChangeText={change}
          style={[styles.field, { color }, RNtextInputStyle]}
        />
        {renderRightComponent?.({ color })}
      </View>
      <ColorAnimatedLine testID="underline" color={lineColor} />
      {hasFocus && <FocusMark hasError={hasError} />}
      <View id={id} style={keepsMessageRoom && styles.messageRoom}>
        <InputMessage size="tiny" text={message?.text} style={[styles.note, { color: message?.color }]} />
        {!!helpText && (
          <Text size="tiny" style={styles.note}>
            {helpText}
          </Text>
        )}
      </View>
    </InputSurface>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: METRICS.SPACING_8, marginBottom: METRICS.SPACING_4 },
  label: { flex: 1, color: COLORS.GREY_3 },
  counter: { color: COLORS.GREY_3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8, paddingBottom: METRICS.SPACING_4 },
  field: { minHeight: METRICS.GRID_28, letterSpacing: 0.1 },
  messageRoom: { minHeight: METRICS.GRID_20 },
  note: { marginTop: METRICS.SPACING_4, lineHeight: 16, color: COLORS.GREY_3 },
});
