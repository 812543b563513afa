import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { METRICS } from '@/theme/tokens';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { cameraT } from './texts';

interface ButtonProps {
  /** What a screen reader calls it. */
  name: 'close' | 'validate' | 'library' | 'shutter' | 'swap' | 'remove';
  label: string;
  onPress(): unknown;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function CameraButton({ name, onPress, style, ...rest }: ButtonProps) {
  return (
    <TrackedTouchableOpacity
      {...rest}
      aria-label={cameraT(`buttons.${name}`)}
      onPress={() => onPress()}
      style={[styles.button, style]}
    />
  );
}

const styles = StyleSheet.create({
  button: { minWidth: METRICS.GRID_48, minHeight: METRICS.GRID_48, alignItems: 'center', justifyContent: 'center' },
});
