import { StyleSheet, View, type ViewProps } from 'react-native';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';

/** A titled block of the forms of a professional profile. */
export function ProFormSection({ title, style, children, ...rest }: ViewProps & { title?: string }) {
  return (
    <View {...rest} style={[styles.section, style]}>
      {!!title && (
        <Text role="heading" size="h4" fontWeight={600} style={styles.title}>
          {title}
        </Text>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: METRICS.SPACING_24 },
  title: { lineHeight: 28, color: COLORS.BLACK },
});
