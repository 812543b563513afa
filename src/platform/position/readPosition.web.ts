import { playedPhone } from '../playedPhone';
import { PositionError } from './PositionResult';
import type * as phone from './readPosition';

const IN_PARIS = { latitude: 48.8592, longitude: 2.3799 };
const FAILURES = { unavailable: PositionError.POSITION_UNAVAILABLE, timeout: PositionError.TIMEOUT };

/** The browser's own position would come from a service outside, and be far from the sandbox's places. */
export const readPosition: typeof phone.readPosition = async () => {
  const { position = IN_PARIS } = playedPhone();
  return typeof position === 'string' ? { ok: false, code: FAILURES[position] } : { ok: true, coords: position };
};
