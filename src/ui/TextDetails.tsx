import { StyleSheet } from 'react-native';
import { storeAccess } from '@/core/storeAccess';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { textLongPress } from '@/platform/input/textLongPress';
import { Text, type TextProps } from '@/theme/Text';
import { COLORS } from '@/theme/tokens';

/** A translated text that tells its key on a long press. For translators, in internal builds. */
export function TextDetails({ translationKey, style, children, ...rest }: TextProps & { translationKey?: string }) {
  function showKey() {
    if (translationKey) storeAccess.dispatch(ToastSlice.actions.pushInfo({ message: { text: translationKey } }));
  }
  return (
    <Text {...rest} {...textLongPress(showKey)} style={[style, styles.text]}>
      {/* As a bare string it would be recognised and wrapped again, without end. */}
      <>{children}</>
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { color: COLORS.INFO },
});
