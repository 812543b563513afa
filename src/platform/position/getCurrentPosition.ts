import { permissions } from '../permissions/permissions';
import { PositionError, type PositionResult } from './PositionResult';
import { readPosition } from './readPosition';

/** Where the phone is. Asks for the permission if need be, and never throws. */
export async function getCurrentPosition(): Promise<PositionResult> {
  const status = await permissions.request('location');
  if (status === 'granted' || status === 'limited') return readPosition();
  const code = status === 'unavailable' ? PositionError.POSITION_UNAVAILABLE : PositionError.PERMISSION_DENIED;
  return { ok: false, code };
}
