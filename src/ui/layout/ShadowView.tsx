import { View, type ViewProps } from 'react-native';
import { ELEVATIONS, toBoxShadow, type Shadow } from './SHADOWS';

export interface ShadowViewProps extends ViewProps, Partial<Shadow> {
  elevationLevel?: keyof typeof ELEVATIONS;
}

/** The shadow follows this view's own corners: give it the radius of what it holds. */
export function ShadowView({ elevationLevel = 3, distance, startColor, offset, style, ...rest }: ShadowViewProps) {
  const elevation = ELEVATIONS[elevationLevel];
  const boxShadow = toBoxShadow({
    distance: distance ?? elevation.distance,
    startColor: startColor ?? elevation.startColor,
    offset: offset ?? elevation.offset,
  });
  return <View {...rest} style={[{ boxShadow }, style]} />;
}
