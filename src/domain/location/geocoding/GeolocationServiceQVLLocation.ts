/*
 * Asks the platform's geocoding API for places and shapes them into the location values and
 * predictions that the app shows. Answers are first normalized to `PlaceInfos`, then `describe`
 * adds the id and the two names, and keeps the place itself as `rawInfos`. A suggestion's
 * `rawInfos` is what `getLocationDetails` takes to complete it. Requests go through `ask`, which
 * throws on a bad status, and `resultOf` turns that into a failed result.
 */
import type { Geometry } from 'geojson';
import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { getReadableVersion } from '@/core/flavour';
import { storeAccess } from '@/core/storeAccess';
import { i18n } from '@/i18n/i18n';
import { device } from '@/platform/device/device';
import type { Coordinate } from '@/platform/position/Coordinate';
import type { Query } from '@/services/http/createHttpClient';
import { path } from '@/services/http/path';
import { getLocationHistorySubtitle, getLocationHistoryTitle } from '../model/locationNames';
import { toOsmTags, type LocationType } from '../model/LocationType';
import type { QvlLocationValue } from '../model/LocationValue';
import { normalizedOsmTypeToLongString, type PlaceInfos } from '../model/PlaceInfos';
import type { QvlPrediction } from '../model/Prediction';
import { processGeocodingData } from '../model/processGeocodingData';
import { NothingFound, resultOf } from './GeocodingResult';
import { GeolocationService } from './GeolocationService';
import { normalizePlaceInfos, type PlatformPlace } from './normalizePlaceInfos';

const PROVIDER = 'locationiq';
const COMPLETED_RADIUS_KM = 3;

/** How closely the geocoder looks at a point to find a place of each kind. */
const ZOOMS = { country: 3, state: 5, county: 8, city: 10, suburb: 14, street: 16, building: 18 };
type ZoomType = keyof typeof ZOOMS;

/**
 * Gives the key of `ZOOMS` for a kind of place: `village` becomes `city`, so zoom 10, while
 * `state` stays itself, zoom 5. An unlisted kind such as `house` gives undefined. `Object.hasOwn`
 * keeps inherited names like `toString` from passing as keys.
 */
function zoomTypeOf(kind = ''): ZoomType | undefined {
  if (['town', 'administrative', 'village', 'island'].includes(kind)) return 'city';
  return Object.hasOwn(ZOOMS, kind) ? (kind as ZoomType) : undefined;
}

/**
 * A place without `osmId` gets an empty id, and missing names become empty strings, so these
 * fields are strings in every case.
 */
const describe = (place: PlaceInfos) => ({
  id: String(place.osmId ?? ''),
  name: getLocationHistoryTitle(place) ?? '',
  infos: getLocationHistorySubtitle(place) ?? '',
  provider: 'qvl' as const,
  rawInfos: place,
});

class PlatformGeocoder extends GeolocationService<QvlLocationValue, QvlPrediction> {
  retrieveMarkerDataFromCoordinate(
    { latitude, longitude }: Coordinate,
    { type }: { type?: LocationType | ZoomType } = {},
  ) {
    return resultOf(async (): Promise<QvlLocationValue> => {
      const zoomType = zoomTypeOf(type);
      // Without a `zoomType` the zoom is undefined and stays out of the query.
      const found = await this.ask<PlatformPlace>('/reverse', {
        latitude,
        longitude,
        provider: PROVIDER,
        'extra[zoom]': zoomType && ZOOMS[zoomType],
        language: i18n.language,
      });
      const place = { ...normalizePlaceInfos(found), radius: 0 };
      // The coordinate is the point asked for, while `rawInfos` keeps the one of the place found.
      // A place that comes without type takes the kind asked for: `town` gives `city`.
      return {
        ...describe(place),
        radius: 0,
        coordinate: { latitude, longitude },
        rawInfos: { ...place, type: place.type || zoomType },
      };
    });
  }

  autoComplete({ input = '', types = [] }: { input?: string; types?: readonly LocationType[] } = {}) {
    return resultOf(async (): Promise<QvlPrediction[]> => {
      // An empty tag text becomes undefined, so that no `tag` is sent and no kind is left out.
      const query = { q: input, provider: PROVIDER, language: i18n.language, tag: toOsmTags(types) || undefined };
      const found = await this.ask<PlatformPlace[]>('', query);
      return processGeocodingData(found.map(normalizePlaceInfos)).map(describe);
    });
  }

  getLocationDetails(place: PlaceInfos, { enableGeoJson = true } = {}) {
    return resultOf(async (): Promise<QvlLocationValue> => {
      const { osmId, osmType, latitude, longitude } = place;
      // Thrown before `ask`, so a place without id costs no request.
      if (!osmId) throw new Error('Missing osmId');
      const { geometry } = await this.ask<{ geometry?: Geometry }>(path`/${osmId}`, {
        type: normalizedOsmTypeToLongString(osmType),
        language: i18n.language,
        provider: PROVIDER,
        ...(enableGeoJson && { 'extra[polygon_geojson]': 1, 'extra[polygon_threshold]': 100 }),
      });
      const completed = describe({ ...place, geojson: geometry });
      // The fixed radius is set on the location alone; `rawInfos.radius` keeps the one that the
      // place came with.
      return { ...completed, radius: COMPLETED_RADIUS_KM, coordinate: { latitude, longitude } };
    });
  }

  private async ask<Body>(subPath: string, query: Query) {
    // Read at each request, so a change of environment holds from the next one on.
    const state = storeAccess.getState();
    const { ok, status, body } = await this.getJson<Body & { title?: string }>(
      `${DevConfigSelectors.platformUrl(state).replace(/\/$/, '')}/api/v2/geocoding_addresses${subPath}`,
      { ...query, appVersion: getReadableVersion(), appOrigin: device.system },
      { Authorization: DevConfigSelectors.authorizationHeader(state) },
    );
    // A 404 becomes `NothingFound`, so that callers can tell it from other failures. The message
    // is the title in the answer or, without one, a text such as `Status 500`.
    if (!ok) throw new (status === 404 ? NothingFound : Error)(body?.title || `Status ${status}`);
    return body;
  }
}

/** The platform's own geocoder, which knows the places of OpenStreetMap. */
export const GeolocationServiceQVLLocation = new PlatformGeocoder();
