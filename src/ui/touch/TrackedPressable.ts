import type { ComponentProps } from 'react';
import { addTrackingCapability } from './addTrackingCapability';
import { RipplePressable } from './RipplePressable';

export const TrackedPressable = addTrackingCapability(RipplePressable);

export type TrackedPressableProps = ComponentProps<typeof TrackedPressable>;
