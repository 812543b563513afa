/*
 * Asks LocationIQ for the place at a point, for suggestions on a typed text and for the outline of
 * a known place. The first two go through `normalizeLocationIQPlace`, so their callers get
 * `PlaceInfos` whatever the names in the answer. Whatever throws inside `resultOf` comes back as a
 * failed result, which is why `ask` can simply throw.
 */
import type { Geometry } from 'geojson';
import type { Coordinate } from '@/platform/position/Coordinate';
import { buildSettings } from '@/platform/settings/buildSettings';
import type { Query } from '@/services/http/createHttpClient';
import { osmTagsAsString } from '../model/LocationType';
import type { PlaceInfos } from '../model/PlaceInfos';
import { processGeocodingData } from '../model/processGeocodingData';
import { resultOf } from './GeocodingResult';
import { GeolocationService } from './GeolocationService';
import { normalizeLocationIQPlace, type LocationIQPlace } from './normalizePlaceInfos';

const WITH_DETAILS = { addressdetails: 1, namedetails: 1 };

class LocationIQGeocoder extends GeolocationService<PlaceInfos, PlaceInfos> {
  /** `options` are further parameters of the query, and replace those of the same name. */
  retrieveMarkerDataFromCoordinate({ latitude, longitude }: Coordinate, options: Query = {}) {
    return resultOf(async (): Promise<PlaceInfos> => {
      // `options` come last, so they can replace even `lat` and `lon`.
      const found = await this.ask<LocationIQPlace>('/v1/reverse.php', { lat: latitude, lon: longitude, ...options });
      // The radius drawn from the bounding box gives way to 0, as the answer stands for a point
      // and not for an area.
      return { ...normalizeLocationIQPlace(found), radius: 0 };
    });
  }

  autoComplete({ input = '', language = 'fr' } = {}) {
    return resultOf(async () => {
      const found = await this.ask<LocationIQPlace[]>('/v1/search.php', {
        q: input,
        'accept-language': language,
        limit: 10,
        ...WITH_DETAILS,
        tag: osmTagsAsString,
        source: 'v3p2',
      });
      return processGeocodingData(found.map(normalizeLocationIQPlace));
    });
  }

  getLocationDetails(place: PlaceInfos, { language = 'fr' } = {}) {
    return resultOf(async (): Promise<PlaceInfos> => {
      const { geometry } = await this.ask<{ geometry?: Geometry }>('/v1/details.php', {
        osmid: place.osmId,
        osmtype: place.osmType,
        'accept-language': language,
        ...WITH_DETAILS,
        polygon_geojson: 1,
        polygon_threshold: 0.1,
      });
      // Only the outline is taken from the answer. Without one, `geojson` becomes undefined, even
      // if `place` had its own.
      return { ...place, geojson: geometry };
    });
  }

  /** Only the body tells a failure, whatever the status. */
  private async ask<Body>(path: string, query: Query) {
    const url = `${buildSettings.LOCATIONIQ_URL ?? ''}${path}`;
    // `query` comes last, so a `key` or `format` given by the caller wins over these.
    const { body } = await this.getJson<Body & { error?: string }>(url, { key: '', format: 'json', ...query });
    if (body.error !== undefined) throw new Error(body.error);
    return body;
  }
}

/** The geocoder behind the platform's, asked directly. It gives bare places, neither locations nor predictions. */
export const GeolocationServiceLocationIQ = new LocationIQGeocoder();
