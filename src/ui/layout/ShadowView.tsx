import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';
import { ELEVATIONS, toBoxShadow, type Shadow } from './SHADOWS';

export interface ShadowViewProps extends ViewProps, Partial<Shadow> {
  elevationLevel?: keyof typeof ELEVATIONS;
  ref?: Ref<View>;
}

/** The shadow follows this view's own corners: give it the radius of what it holds. */
export function ShadowView({ elevationLevel = 3, distance, startColor, offset, style, ...rest }: ShadowViewProps) {
  const level = ELEVATIONS[elevationLevel];
  const boxShadow = toBoxShadow({
    distance: distance ?? level.distance,
    startColor: startColor ?? level.startColor,
    offset: offset ?? level.offset,
  });
  return <View {...rest} style={[{ boxShadow }, style]} />;
}
