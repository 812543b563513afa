import { StyleSheet } from 'react-native';
import { Text, type TextProps } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';

export function BottomSheetTitle({ style, ...rest }: TextProps) {
  return <Text role="heading" size={16} fontWeight={600} {...rest} style={[styles.title, style]} />;
}

const styles = StyleSheet.create({
  title: {
    width: '100%',
    marginVertical: METRICS.SPACING_24,
    lineHeight: 24,
    textAlign: 'center',
    color: COLORS.BLACK,
  },
});
