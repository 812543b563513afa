import { StyleSheet, View, type ViewProps } from 'react-native';
import { METRICS } from '@/theme/tokens';

export function BottomSheetBody({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.body, style]} />;
}

const styles = StyleSheet.create({ body: { padding: METRICS.SPACING_24 } });
