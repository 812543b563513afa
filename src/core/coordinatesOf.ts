import type { Coordinate } from '@/platform/position/Coordinate';

/** What is absent or unreadable stays absent: `Number(null)` would be a place, off the coast of Africa. */
function degreesOf(value: unknown) {
  const degrees = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof degrees === 'number' && Number.isFinite(degrees) ? degrees : undefined;
}

/** The coordinates of a record. Some of the service's are texts, and a map takes only numbers. */
export const coordinatesOf = ({ latitude, longitude }: { latitude?: unknown; longitude?: unknown }) =>
  ({ latitude: degreesOf(latitude), longitude: degreesOf(longitude) }) satisfies Partial<Coordinate>;
