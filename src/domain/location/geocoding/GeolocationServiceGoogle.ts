import { config } from '@/core/environment/config';
import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { logger } from '@/core/logger';
import { storeAccess } from '@/core/storeAccess';
import { FeatureFlagService } from '@/flags/FeatureFlagService';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { i18n } from '@/i18n/i18n';
import type { Coordinate } from '@/platform/position/Coordinate';
import { buildSettings } from '@/platform/settings/buildSettings';
import type { Query } from '@/services/http/createHttpClient';
import { fromLatLng, getRadius, viewportOfGeometry } from '../model/geometry';
import { Google, type AutoCompleteType, type GooglePlace, type GoogleSuggestion } from '../model/Google';
import type { GoogleLocationValue } from '../model/LocationValue';
import { normalizeGooglePrediction, type GooglePrediction } from '../model/Prediction';
import { NothingFound, resultOf } from './GeocodingResult';
import { GeolocationService } from './GeolocationService';

const DETAILS_FIELDS = 'geometry,place_id,types,address_components';

const AUTOCOMPLETE_ROUTES: Record<AutoCompleteType, string> = {
  default: '/maps-api-proxy/search-autocomplete/json',
  creation: '/maps-api-proxy/maps/api/place/autocomplete/json',
  preciseCreation: '/maps-api-proxy/search-precise-address-autocomplete/json',
};

interface Session {
  /** Makes the suggestions of one search and the details that end it a single session, billed once. */
  sessionToken?: string;
  language?: string;
}

interface Search extends Session {
  input?: string;
  types?: readonly string[];
  autoCompleteType?: AutoCompleteType;
}

interface DetailsRequest extends Session {
  placeId: string;
  fields?: string;
}

function onApiHost(path: string) {
  const envName = DevConfigSelectors.envName(storeAccess.getState());
  return new URL(path, config.envByName[envName].qvl.api_url).href;
}

const getApiPrefix = () =>
  FeatureFlagService.isFeatureFlagUsed(NewFeaturesEnum.ENABLE_GOOGLE_MAP_QVL_PROXY)
    ? onApiHost('/maps-api-proxy/maps/api')
    : `${buildSettings.GOOGLE_MAPS_URL ?? ''}/maps/api`;

const getAutoCompleteApiUrl = (kind: AutoCompleteType = 'default') =>
  FeatureFlagService.isFeatureFlagUsed(NewFeaturesEnum.SEARCH_CLASSIFIED__AUTOCOMPLETE_SEARCH_ROUTE)
    ? onApiHost(AUTOCOMPLETE_ROUTES[kind])
    : `${getApiPrefix()}/place/autocomplete/json`;

const joinTypes = (types: readonly string[] = []) => types.filter(Boolean).join('|') || undefined;

const GOOGLE_PLACES_API_KEY = buildSettings.GOOGLE_PLACES_API_KEY ?? '';

class GoogleGeocoder extends GeolocationService<GoogleLocationValue, GooglePrediction> {
  retrieveMarkerDataFromCoordinate({ latitude, longitude }: Coordinate, { types }: Pick<Search, 'types'> = {}) {
    return resultOf(async (): Promise<GoogleLocationValue> => {
      const { results } = await this.ask<{ results: Required<GooglePlace>[] }>(
        `${getApiPrefix()}/geocode/json`,
        { result_type: joinTypes(types), latlng: `${latitude},${longitude}`, language: i18n.language },
        'Google Map marker error',
      );
      const [place] = results;
      return {
        id: place.place_id,
        name: place.formatted_address,
        infos: '',
        provider: 'google',
        radius: 0,
        coordinate: { latitude, longitude },
        rawInfos: place,
      };
    });
  }

  autoComplete({ input = '', sessionToken = '', language = i18n.language, types, autoCompleteType }: Search = {}) {
    return resultOf(async () => {
      const { predictions } = await this.ask<{ predictions: GoogleSuggestion[] }>(
        getAutoCompleteApiUrl(autoCompleteType),
        { input, language, sessiontoken: sessionToken, types: joinTypes(types) },
        'Google map autocomplete error',
      );
      return predictions.map(normalizeGooglePrediction);
    });
  }

  getLocationDetails(request: DetailsRequest, prediction: GooglePrediction) {
    return resultOf(async (): Promise<GoogleLocationValue> => {
      const { placeId, language = i18n.language, fields = DETAILS_FIELDS, sessionToken = '' } = request;
      if (!sessionToken) logger.warn('[Important]: No session token used for google map request !');
      const { result } = await this.ask<{ result: Required<GooglePlace> }>(
        `${getApiPrefix()}/place/details/json`,
        { fields, language, place_id: placeId, sessiontoken: sessionToken },
        'Google map location Details error',
      );
      return {
        ...prediction,
        provider: 'google',
        radius: getRadius(viewportOfGeometry(result.geometry)),
        coordinate: fromLatLng(result.geometry.location),
        rawInfos: result,
      };
    });
  }

  /** Finding nothing is a failure too, of a kind that callers know. */
  private async ask<Body>(url: string, query: Query, failure: string) {
    const { body } = await this.getJson<Body & { status?: string }>(url, { ...query, key: GOOGLE_PLACES_API_KEY });
    if (body?.status === Google.RESPONSE_STATUS.ZERO_RESULTS) throw new NothingFound(failure);
    if (body?.status !== Google.RESPONSE_STATUS.OK) throw new Error(failure);
    return body;
  }
}

/** Google's geocoding and places, through the platform's proxy or directly. */
export const GeolocationServiceGoogle = new GoogleGeocoder();
