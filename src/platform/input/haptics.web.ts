import type * as phone from './haptics';

const PULSE_MS = 10;

/** One short pulse for every kind, where the browser has a motor. Before the first tap it would refuse, with an error. */
export const haptics: typeof phone.haptics = {
  trigger: () => void (navigator.userActivation?.hasBeenActive !== false && navigator.vibrate?.(PULSE_MS)),
};
