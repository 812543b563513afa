import { StatusBar, type StatusBarProps } from 'react-native';
import { useIsInFront } from '../focus/useIsInFront';

/** Covered screens stay mounted, and the last bar mounted would win: this one only speaks while its screen is in front. */
export function FocusedStatusBar(props: StatusBarProps) {
  return useIsInFront() && <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" {...props} />;
}
