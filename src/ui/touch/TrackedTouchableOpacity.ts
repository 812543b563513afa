import type { ComponentProps } from 'react';
import { addTrackingCapability } from './addTrackingCapability';
import { TouchableOpacity } from './TouchableOpacity';

export const TrackedTouchableOpacity = addTrackingCapability(TouchableOpacity);

export type TrackedTouchableOpacityProps = ComponentProps<typeof TrackedTouchableOpacity>;
