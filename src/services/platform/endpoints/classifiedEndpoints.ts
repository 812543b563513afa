/*
 * Declares the calls that search, read, write, publish, delete and bookmark classifieds. Creating
 * and updating have functions of their own because they take a second argument, the fields to
 * validate, which goes into the URL while the ad itself is the body.
 */
import { endpoints } from '../../catalogue/endpoints';
import { body, query, type ApiForm, type OlderPage, type Page } from '../../catalogue/payloads';
import { path } from '../../http/path';
import { api } from '../api';

/** With the search filters in the service's form. */
interface AdListQuery extends ApiForm, Page, OlderPage {
  dateTo?: string;
  type?: string;
  ownerId?: string | number;
  profileId?: string;
  pro?: boolean;
  imageProvided?: boolean;
}

/** Names the fields that the server is to validate. */
const validationQuery = (fields?: string[]) => (fields ? `?validate=${fields.map(encodeURIComponent).join(',')}` : '?');

/**
 * With the fields `title` and `price` this posts to `v2/ads?validate=title,price`; without the
 * argument the URL ends in a bare `?`.
 */
const createClassified = (ad: ApiForm, fields?: string[]) => api.post(`v2/ads${validationQuery(fields)}`, ad);

/**
 * An ad without a uuid is put to the collection itself. The parentheses matter: `+` binds more
 * tightly than the conditional, so without them an ad with a uuid would lose its validation query.
 */
const updateClassified = (ad: ApiForm & { uuid?: string }, fields?: string[]) =>
  api.put((ad.uuid ? path`v2/ads/${ad.uuid}` : 'v2/ads') + validationQuery(fields), ad);

/**
 * `getClassified` and `getNewClassified` request the same route, by slug and by uuid, and differ
 * in their error format.
 */
export const classifiedEndpoints = endpoints({
  getClassified: ['GET v2/ads/{slug}', 'ApiError'],
  getNewClassified: ['GET v2/ads/{uuid}', 'AdvancedApiError'],
  listClassifieds: ['GET v2/ads', 'ApiError', query<AdListQuery>()],
  getClassifiedExtendedResults: [
    'GET v2/classified-suggestions',
    'AdvancedApiError',
    query<ApiForm & { suggestionType: string }>(),
  ],
  getClassifiedSuggestion: ['GET v2/classified/suggest', 'asIs', query<{ slug: string }>()],
  createClassified: [createClassified, 'AdvancedApiError'],
  updateClassified: [updateClassified, 'AdvancedApiError'],
  publishClassified: ['PUT v2/ads/{uuid}/publish', 'AdvancedApiError', body({ only: [] })],
  unpublishClassified: ['PUT v2/ads/{uuid}/unpublish', 'AdvancedApiError', body()],
  deleteClassified: ['DELETE v2/ads/{uuid}', 'asIs'],
  getPhoneNumber: ['GET v2/ads/{slug}/phone_number', 'ApiError'],
  getUsedOptions: ['GET v2/ads/{uuid}/used_options', 'ApiError'],
  addFavoriteClassified: ['POST v2/ads/{slug}/bookmark', 'asIs'],
  removeFavoriteClassified: ['DELETE v2/ads/{slug}/bookmark', 'asIs'],
});
