import { StyleSheet, View, type ViewProps } from 'react-native';
import { isAndroid } from '@/core/flavour';
import { COLORS } from '@/theme/tokens';
import { SHADOWS } from './SHADOWS';

export function ShadowWrapper({ style, pointerEvents, ...rest }: ViewProps) {
  return (
    <View {...rest} style={[styles.shadow, isAndroid() ? styles.android : styles.ios, { pointerEvents }, style]} />
  );
}

const styles = StyleSheet.create({
  shadow: { boxShadow: SHADOWS.soft },
  android: { width: '100%', borderRadius: 4 },
  ios: { backgroundColor: COLORS.WHITE },
});
