/*
 * Wraps the general text field for passwords, adding a control on its right that switches between
 * hidden and readable text. The choice lives in this component's own state, while the text itself
 * belongs to the caller and comes in through the props.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { KEYBOARDS } from '@/forms/text/KEYBOARDS';
import { TextInput, type TextInputProps } from '@/forms/text/TextInput';
import { IconEyeClosedOutline, IconEyeOutline } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { ClickableText } from '@/ui/text/ClickableText';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { t } from './texts';

interface Props extends TextInputProps {
  /** An eye in place of the words "show" and "hide". */
  hasEye?: boolean;
}

/** A `TextInput` that hides its text and, once it holds any, offers to show it. */
export function PasswordInput({ hasEye, ...props }: Props) {
  const [isShown, setIsShown] = useState(false);
  const toggle = () => setIsShown(!isShown);
  const words = t(isShown ? 'hide' : 'show');
  const Eye = isShown ? IconEyeClosedOutline : IconEyeOutline;

  // With an empty value there is nothing to show, so the control goes away. The state stays as it
  // was: text typed after the field was emptied is readable at once if it was shown before.
  function renderToggle() {
    if (!props.value) return null;
    return hasEye ? (
      <RipplePressable
        aria-label={words}
        android_ripple={{ borderless: true, radius: 24 }}
        hitSlop={METRICS.SPACING_12}
        onPress={toggle}
      >
        <Eye size={20} color={COLORS.BLACK} />
      </RipplePressable>
    ) : (
      <ClickableText
        size="small"
        fontWeight={600}
        label="TOGGLE_VISIBILITY_PASSWORD_ICON"
        style={styles.toggle}
        onPress={toggle}
      >
        {words}
      </ClickableText>
    );
  }

  // The order of the props matters. A caller may replace the password keyboard settings, but not
  // the hiding or the right-hand control, which come last.
  return (
    <TextInput {...KEYBOARDS.password} {...props} secureTextEntry={!isShown} renderRightComponent={renderToggle} />
  );
}

const styles = StyleSheet.create({ toggle: { paddingVertical: METRICS.SPACING_4, color: COLORS.BRAND } });
