import { isRecord } from './isRecord';

/** Records and lists member by member, dates by their time, everything else (functions too) by identity. */
export function isDeepEqual(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((item, index) => isDeepEqual(item, b[index]));
  }
  if (isRecord(a) && isRecord(b)) return Object.keys({ ...a, ...b }).every((key) => isDeepEqual(a[key], b[key]));
  return a instanceof Date && b instanceof Date && a.getTime() === b.getTime();
}
