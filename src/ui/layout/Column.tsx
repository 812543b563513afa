import type { Ref } from 'react';
import { View, type ViewProps, type ViewStyle } from 'react-native';

export interface FlexProps extends ViewProps {
  /** Across the direction of the children. */
  align?: ViewStyle['alignItems'];
  /** Along it. */
  justify?: ViewStyle['justifyContent'];
  gap?: number;
  ref?: Ref<View>;
}

export function Column({ align, justify, gap, style, ...rest }: FlexProps) {
  return <View {...rest} style={[{ alignItems: align, justifyContent: justify, rowGap: gap }, style]} />;
}
