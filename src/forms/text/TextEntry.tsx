import type { Ref } from 'react';
import { StyleSheet, View, type TextInput, type TextInputProps, type ViewProps } from 'react-native';
import { activationProps } from '@/platform/input/activationProps';
import { textEntry } from '@/platform/input/textEntry';
import { getFontWeight } from '@/theme/getFontWeight';
import { MAX_FONT_SCALE } from '@/theme/Text';
import { COLORS, DEFAULT_FONT, METRICS } from '@/theme/tokens';
import { SteadyTextInput } from '@/ui/input/SteadyTextInput';
import { t } from './texts';
import { useBareAddress } from './useBareAddress';

/** What the `ref` of an input gives: the platform's text field. */
export type TextEntryHandle = TextInput;

/** A message that the input shows, and the id of the view that shows it. */
interface Description {
  id: string;
  text?: string;
}

export interface TextEntryProps extends Omit<TextInputProps, 'onPress'> {
  isRequired?: boolean;
  hasError?: boolean;
  description?: Description;
  /** Makes it a button. Touches pass through to the touchable around it, which must run the same function. */
  onPress?(): void;
  ref?: Ref<TextEntryHandle>;
}

const joinSpokenTexts = (...parts: (string | false | undefined)[]) => parts.filter(Boolean).join(', ') || undefined;

/** The bare text field of every input: our font, and what a screen reader tells of it. It fills its row. */
export function TextEntry({ isRequired, hasError, description, onPress, style, ...props }: TextEntryProps) {
  const { value, placeholder, multiline, submitBehavior, 'aria-label': label = placeholder } = props;
  const bareAddress = useBareAddress(props);
  // Some labels end in it, for all to see.
  const announcesRequired = isRequired && !label?.toLowerCase().includes(t('required'));
  const required = announcesRequired && t('required');
  // A phone reads the hint, a browser the rest.
  const state = {
    accessibilityHint: joinSpokenTexts(!onPress && required, description?.text),
    'aria-describedby': description?.text ? description.id : undefined,
    'aria-invalid': hasError,
  };
  const buttonProps: ViewProps | undefined = onPress && {
    ...state,
    accessible: true,
    role: 'button',
    'aria-label': joinSpokenTexts(label, value, required),
    'aria-disabled': props['aria-disabled'],
    ...activationProps(() => props['aria-disabled'] || onPress()),
  };

  return (
    <View style={styles.place}>
      <SteadyTextInput
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        placeholderTextColor={COLORS.GREY_3}
        underlineColorAndroid={COLORS.TRANSPARENT}
        // A browser only knows the older prop.
        blurOnSubmit={submitBehavior && submitBehavior === 'blurAndSubmit'}
        {...props}
        {...bareAddress}
        aria-label={label}
        {...(onPress
          ? { editable: false, 'aria-hidden': true, tabIndex: -1 }
          : { ...state, 'aria-required': announcesRequired })}
        style={[styles.field, multiline && textEntry.growingStyle, style]}
      />
      {/* Over the field, not around it: a button may hold no other control. */}
      {buttonProps && <View {...buttonProps} style={[StyleSheet.absoluteFill, styles.button]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, minWidth: 0, justifyContent: 'center' },
  button: { borderRadius: METRICS.SPACING_4 },
  field: {
    ...textEntry.style,
    width: '100%',
    paddingHorizontal: 0,
    paddingVertical: METRICS.SPACING_4,
    color: COLORS.BLACK,
    fontFamily: getFontWeight(400, DEFAULT_FONT),
    fontSize: 16,
  },
});
