import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { COLORS, scale } from '@/theme/tokens';

const SHADE = ['#000000CC', COLORS.TRANSPARENT] as const;
const STOPS = [0, 0.8] as const;

/** Darkens the top of a picture, so that the white icons of a transparent header show on a light one. */
export function HeaderShade({ height = scale(150) }: { height?: number }) {
  return <LinearGradient colors={SHADE} locations={STOPS} style={[styles.shade, { height }]} />;
}

const styles = StyleSheet.create({ shade: { position: 'absolute', top: 0, width: '100%', pointerEvents: 'none' } });
