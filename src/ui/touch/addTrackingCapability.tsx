import type { ComponentType } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { reportLabel, type TrackingLabelProps } from './reportLabel';

type Touchable = { onPress?: ((event: GestureResponderEvent) => unknown) | null };

/** The report comes first, so a press whose handler leaves the screen, or fails, still counts. */
export function addTrackingCapability<Props extends Touchable>(
  Component: ComponentType<Props>,
  track: (props: Props & TrackingLabelProps) => void = reportLabel,
) {
  function Tracked(props: Props & TrackingLabelProps) {
    async function press(event: GestureResponderEvent) {
      track(props);
      await props.onPress?.(event);
    }
    return <Component {...props} onPress={press} />;
  }
  Tracked.displayName = `Tracked_${Component.displayName ?? 'TouchableOpacity'}`;
  return Tracked;
}
