import { useId, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { FloatingPlaceholder } from './FloatingPlaceholder';
import { FocusMark } from './FocusMark';
import { InputMessage } from './InputMessage';
import { InputSurface } from './InputSurface';
import { TextEntry, type TextEntryProps } from './TextEntry';
import { useHasFocus } from './useHasFocus';

type FieldPropName = 'autoCapitalize' | 'keyboardType' | 'editable' | 'maxLength' | 'onFocus' | 'onBlur' | 'ref';

export interface MaterialTextInputProps extends Pick<TextEntryProps, FieldPropName | 'isRequired' | 'description'> {
  value?: string;
  onChange?(text: string): void;
  onSubmit?(): void;
  /** Makes the whole input a button. */
  onPress?(): void;
  placeholder?: string;
  fontSize?: number;
  placeholderMinimizedFontSize?: number;
  labelColor?: string;
  hideCounter?: boolean;
  errorMessage?: string;
  /** The line of an error, without a message. */
  hasError?: boolean;
  /** With an icon, it is only read aloud. */
  actionText?: string;
  actionIcon?: ReactNode;
  /** What a press on the action reports. */
  actionLabel?: string;
  onActionPressed?(): void;
  textInputProps?: Omit<TextEntryProps, 'ref'>;
  style?: StyleProp<ViewStyle>;
}

/** The input whose placeholder rises to become its label. */
export function MaterialTextInput(props: MaterialTextInputProps) {
  const { placeholder = 'placeholder', errorMessage, textInputProps = {}, onPress, actionText, actionIcon } = props;
  const { fontSize = scale(16), placeholderMinimizedFontSize = scale(14), labelColor = COLORS.PAPER_1 } = props;
  const value = props.value ?? '';
  const id = useId();
  const [hasFocus, focusHandlers] = useHasFocus(props);
  const hasError = props.hasError || !!errorMessage;

  return (
    <InputSurface onPress={onPress} activeOpacity={1} style={props.style}>
      <FloatingPlaceholder
        text={placeholder}
        hasValue={!!value}
        hasFocus={hasFocus}
        fontSize={fontSize}
        raisedFontSize={placeholderMinimizedFontSize}
        raisedColor={labelColor}
      />
      <View style={[styles.row, { marginTop: placeholderMinimizedFontSize }]}>
        <TextEntry
          aria-label={placeholder}
          editable={props.editable}
          {...textInputProps}
          {...focusHandlers}
          ref={props.ref}
          value={value}
          onPress={onPress}
          onChangeText={props.onChange}
          onSubmitEditing={() => props.onSubmit?.()}
          autoCapitalize={props.autoCapitalize ?? textInputProps.autoCapitalize ?? 'none'}
          keyboardType={props.keyboardType ?? textInputProps.keyboardType}
          maxLength={props.maxLength ?? textInputProps.maxLength}
          isRequired={props.isRequired}
          hasError={hasError}
          description={props.description ?? { id, text: errorMessage }}
          style={[textInputProps.multiline && styles.multiline, textInputProps.style, { fontSize }]}
        />
        {!!(actionIcon || actionText) && (
          <TrackedTouchableOpacity
            aria-label={actionText}
            label={props.actionLabel}
            hitSlop={METRICS.SPACING_24}
            onPress={() => props.onActionPressed?.()}
          >
            {actionIcon || (
              <Text size={fontSize} style={styles.aside}>
                {actionText}
              </Text>
            )}
          </TrackedTouchableOpacity>
        )}
      </View>
      <View testID="underline" style={[styles.line, hasError && styles.errorLine]} />
      {hasFocus && <FocusMark hasError={hasError} />}
      {!!props.maxLength && !props.hideCounter && (
        <Text size="small" style={[styles.aside, styles.counter]}>{`${value.length}/${props.maxLength}`}</Text>
      )}
      <InputMessage id={id} text={errorMessage} />
    </InputSurface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: METRICS.SPACING_8, paddingBottom: METRICS.SPACING_4 },
  multiline: { lineHeight: scale(24) },
  line: { height: 1, backgroundColor: COLORS.GREY_2 },
  errorLine: { backgroundColor: COLORS.ERROR },
  aside: { textAlign: 'right', color: COLORS.GREY_3 },
  counter: { marginTop: METRICS.SPACING_4 },
});
