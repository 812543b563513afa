import type * as phone from './canDrawRipple';

export const canDrawRipple: typeof phone.canDrawRipple = false;
