/*
 * Declares the calls that save, list, change and delete searches, and that fetch suggestions for
 * them.
 */
import { endpoints } from '../../catalogue/endpoints';
import { body, query, type ApiForm } from '../../catalogue/payloads';
import { path } from '../../http/path';
import { api } from '../api';

/**
 * `deleteSearch` takes a bare id instead of a record, so it builds its own path, in which `path`
 * fills in the id.
 */
export const adSearchEndpoints = endpoints({
  saveSearch: ['POST v2/ad_searches', 'AdvancedApiError', body<ApiForm>()],
  getSavedSearchList: ['GET v2/ad_searches', 'AdvancedApiError', query<{ 'owner.vanity': string }>()],
  updateAlertPreference: ['PUT v2/ad_searches/{id}', 'AdvancedApiError', body<{ notificationEnabled: boolean }>()],
  deleteSearch: [(id: string | number) => api.delete(path`v2/ad_searches/${id}`), 'asIs'],
  getSearchSuggestions: ['GET v2/ad_searches/suggestions', 'AdvancedApiError', query<ApiForm>()],
});
