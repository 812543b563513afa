import {
  TouchableOpacity as PlatformTouchable,
  type GestureResponderEvent,
  type TouchableOpacityProps,
} from 'react-native';
import { roleProps } from './roleProps';
import { useInnerControls } from './useInnerControls';

/** React Native's, which on a phone drops `role`, and VoiceOver what it holds. */
export function TouchableOpacity({ role, ...rest }: TouchableOpacityProps) {
  const press = (event: GestureResponderEvent) => rest.onPress?.(event);
  const { props, wrap } = useInnerControls({ role, ...rest }, press);
  return wrap(<PlatformTouchable {...roleProps(role)} {...rest} {...props} />);
}
