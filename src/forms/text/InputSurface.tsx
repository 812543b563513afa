import type { ReactNode } from 'react';
import { TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  onPress?(): void;
  isDisabled?: boolean;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Around a whole input. It may hold other controls, so for screen readers its `TextEntry` plays the button. */
export function InputSurface({ onPress, isDisabled, ...rest }: Props) {
  if (!onPress || isDisabled) return <View style={rest.style}>{rest.children}</View>;
  return <TouchableOpacity {...rest} accessible={false} focusable={false} onPress={() => onPress()} />;
}
