import { createAction } from '@reduxjs/toolkit';

// What links ask of features. This room can't import their slices, so each action has the type of the slice's own.

export interface ProSearchQuery {
  filters: {
    keywords: string;
    location?: {
      locationValue: {
        coordinate: { latitude: number; longitude: number };
        radius: number;
        provider: 'local';
        name?: string;
        id: string;
        infos: string;
      };
      /** In kilometres. */
      radius: number;
    };
  };
  offset: number;
  limit: number;
}

export const proSearchRequests = {
  resetFilters: createAction('ProProfileSearch/resetFilters'),
  clearProProfileResults: createAction('ProProfileSearch/clearProProfileResults'),
  setFilters: createAction<ProSearchQuery>('ProProfileSearch/setFilters'),
  setLocationUiFilters: createAction<{ locationName: string; userRadius: number }>(
    'ProProfileSearch/setLocationUiFilters',
  ),
  getProProfileSearchRequest: createAction<ProSearchQuery>('ProProfileSearch/getProProfileSearchRequest'),
  getJobParamsRequest: createAction<{ slug: string }>('ProParams/getJobParamsRequest'),
  getLocationAndJobParamsRequest: createAction<{ jobSlug: string; locationSlug: string }>(
    'ProParams/getLocationAndJobParamsRequest',
  ),
};

/** Carries the token with which the platform may read the member's Google contacts. */
export const googleConnectRequest = createAction<string>('GoogleConnect/request');

/** A developer's link asks for the device's push token in the log. No slice has this one: the token's owner binds it. */
export const logPushToken = createAction('Deeplink/logPushToken');
