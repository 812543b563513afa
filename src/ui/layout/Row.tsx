import { View } from 'react-native';
import type { FlexProps } from './Column';

export function Row({ align, justify, gap, style, ...rest }: FlexProps) {
  return (
    <View
      {...rest}
      style={[{ flexDirection: 'row', alignItems: align, justifyContent: justify, columnGap: gap }, style]}
    />
  );
}
