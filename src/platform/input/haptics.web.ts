import type * as phone from './haptics';

const PULSE_MS = 10;

/** One short pulse for every kind, where the browser has a motor. */
export const haptics: typeof phone.haptics = {
  trigger: () => void navigator.vibrate?.(PULSE_MS),
};
