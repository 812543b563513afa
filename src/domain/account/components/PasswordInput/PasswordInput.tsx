import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { KEYBOARDS } from '@/forms/text/KEYBOARDS';
import { TextInput, type TextInputProps } from '@/forms/text/TextInput';
import { COLORS, METRICS } from '@/theme/tokens';
import { ClickableText } from '@/ui/text/ClickableText';
import { t } from './texts';

/** A `TextInput` that hides its text and, once it holds any, offers to show it. */
export function PasswordInput(props: TextInputProps) {
  const [isShown, setIsShown] = useState(false);

  const renderToggle = () =>
    !!props.value && (
      <ClickableText
        size="small"
        fontWeight={600}
        label="TOGGLE_VISIBILITY_PASSWORD_ICON"
        style={styles.toggle}
        onPress={() => setIsShown(!isShown)}
      >
        {t(isShown ? 'hide' : 'show')}
      </ClickableText>
    );

  return (
    <TextInput {...KEYBOARDS.password} {...props} secureTextEntry={!isShown} renderRightComponent={renderToggle} />
  );
}

const styles = StyleSheet.create({ toggle: { paddingVertical: METRICS.SPACING_4, color: COLORS.BRAND } });
