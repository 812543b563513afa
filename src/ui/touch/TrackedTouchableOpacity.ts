import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';
import { addTrackingCapability } from './addTrackingCapability';

export const TrackedTouchableOpacity = addTrackingCapability(TouchableOpacity);

export type TrackedTouchableOpacityProps = ComponentProps<typeof TrackedTouchableOpacity>;
