import type { Coordinate } from '@/platform/position/Coordinate';
import { createHttpClient, type HeaderValues, type Query } from '@/services/http/createHttpClient';
import {
  getCenterWithDeltasFromBounds,
  getCoordinateWithDeltasFromGeometry,
  getDeltas,
  getRadius,
} from '../model/geometry';
import type { GeocodingResult } from './GeocodingResult';

// Where members look is nobody's business: no session, and none of the cookies that a phone adds by itself.
const client = createHttpClient({ headers: {}, withCredentials: false, responseType: 'text' }, {});

/** What the geocoders have in common. They hold no state: each request reads what it needs when it starts. */
export abstract class GeolocationService<Place, Suggestion> {
  /** The place at a point. */
  abstract retrieveMarkerDataFromCoordinate(coordinate: Coordinate): Promise<GeocodingResult<Place>>;
  abstract autoComplete(options: { input?: string }): Promise<GeocodingResult<Suggestion[]>>;
  /** Completes one of its own suggestions. */
  abstract getLocationDetails(...suggestion: never[]): Promise<GeocodingResult<Place>>;

  getRadius = getRadius;
  getDeltas = getDeltas;
  getCoordinateWithDeltasFromGeometry = getCoordinateWithDeltasFromGeometry;
  getCenterWithDeltasFromBounds = getCenterWithDeltasFromBounds;

  /** Throws when no answer comes, or one that isn't JSON. What a status means is for each geocoder to say. */
  protected async getJson<Body>(url: string, query: Query, headers: HeaderValues = {}) {
    const { ok, status, data, originalError } = await client.get<string>(url, query, { headers });
    if (!status) throw new Error(originalError?.message ?? 'Network Error');
    return { ok, status, body: JSON.parse(String(data ?? '')) as Body };
  }
}
