/*
 * Declares the calls for professional profiles: the profiles and their dashboard, search,
 * bookmarks, reviews, subscriptions and paid boosts. Most entries are a route, an error format and
 * a choice of fields for the query or body. Profiles, reviews and review answers are saved through
 * `saveIn`, which decides between creating and updating by the record's id.
 */
import { endpoints } from '../../catalogue/endpoints';
import { body, query, type ApiForm, type Page } from '../../catalogue/payloads';
import { path } from '../../http/path';
import { api } from '../api';

/**
 * Optional, so a list can also be requested without naming members. Profiles, bookmarks and
 * reviews share this filter.
 */
type OfMembers = { memberIds?: string[] };
/**
 * Filters reviews and review requests. Reviews accept it together with `OfMembers`, so both lists
 * can be given at once.
 */
type OfProfiles = { profileIds?: string[] };
/**
 * Serves as the body of a new bookmark and as the query for a subscription or for invoices.
 */
type OfProfile = { profileId: string };

/**
 * Shared by the statistics and the boost history. The statistics also need `profileId` for their
 * path; naming the one allowed field keeps that id out of the query.
 */
const adsQuery = query<{ classifiedUuids: string[] }>({ only: ['classifiedUuids'] });

/** Updates a record that has an id, creates one that has none. */
const saveIn = (collection: string) => (record: ApiForm & { id?: string }) =>
  record.id ? api.put(collection + path`/${record.id}`, record) : api.post(collection, record);

/**
 * A review with the id `r1` is put to `v2/reviews/r1`; one with no id, or an empty one, is posted
 * to `v2/reviews`. Fields that fill a placeholder come from the same record as the query or body,
 * which is why entries such as the dashboard's onboarding name the fields to send. `getInvoices`
 * has its sort order fixed in the route, and the caller's paging joins it there.
 */
export const proProfileEndpoints = endpoints({
  getProProfileList: ['GET v2/profiles', 'asIs', query<Page & OfMembers>()],
  getProProfile: ['GET v2/profiles/{id}', 'asIs', query()],
  updateProProfile: [saveIn('v2/profiles'), 'asIs'],
  getProProfileCompletion: ['GET v2/profiles/{proProfileId}/completion', 'ProServiceApiError', query()],
  getProProfileOptions: ['GET v2/profiles/{proProfileId}/options', 'ProServiceApiError'],

  getProProfileDashboard: ['GET v2/profiles/{profileId}/dashboard', 'ProServiceApiError'],
  postProProfileDashboardOnboard: [
    'POST v2/profiles/{profileId}/dashboard/onboard',
    'asIs',
    body<{ onboarded: boolean }>({ only: ['onboarded'] }),
  ],
  getProClassifiedsStats: ['GET v2/profiles/{profileId}/classifieds/stats/individual', 'ProServiceApiError', adsQuery],
  getProViewsStats: [
    'GET v2/profiles/{profileId}/classifieds/stats/aggregations',
    'ProServiceApiError',
    query<{ since: string }>({ only: ['since'] }),
  ],
  getProClassifiedsByStatus: ['GET v2/my-classifieds', 'ProServiceApiError', query<ApiForm & Page>()],

  getProProfileSearch: ['POST v2/profile_search', 'asIs', body<ApiForm & { offset?: number; limit?: number }>()],
  getProSearchLocationParams: ['GET v2/profile_search_location_params/{slug}', 'ProServiceApiError'],
  getProSearchJobParams: ['GET v2/profile_search_job_params/{slug}', 'ProServiceApiError'],
  getJobs: ['GET v2/jobs', 'ProServiceApiError', query<{ label?: string }>()],
  getActivityCategories: ['GET v2/activity_categories', 'asIs'],

  getProfileBookmarks: ['GET v2/profile_bookmarks', 'ProServiceApiError', query<OfMembers>()],
  createProfileBookmark: ['POST v2/profile_bookmarks', 'ProServiceApiError', body<OfProfile>()],
  removeProfileBookmark: ['DELETE v2/profile_bookmarks/{profileBookmarkId}', 'asIs', query()],

  getProProfileReviewList: ['GET v2/reviews', 'asIs', query<Page & OfProfiles & OfMembers>()],
  reviewProProfile: [saveIn('v2/reviews'), 'asIs'],
  postReviewAnswer: [saveIn('v2/review_answers'), 'ProServiceApiError'],
  getProProfileReviewRequestList: ['GET v2/review_requests', 'asIs', query<OfProfiles>()],
  postProProfileReview: ['POST v2/review_requests', 'asIs', body<ApiForm & { memberId?: string }>()],
  createScoutingConversation: [
    'POST v2/scouting_conversations',
    'ProServiceApiError',
    body<{ body: string; classifiedId: string }>(),
  ],

  getPlans: ['GET v2/plans', 'asIs', query<ApiForm>()],
  getProfileSubscription: ['GET v2/profile_subscriptions', 'ProServiceApiError', query<OfProfile>()],
  getSubscription: ['GET v2/subscriptions/{activeSubscriptionId}', 'asIs', query()],
  cancelSubscription: ['POST v2/profile_subscriptions/{activeSubscriptionId}/cancel', 'asIs'],
  getInvoices: ['GET v2/invoices?order=desc', 'asIs', query<Page & OfProfile>()],
  getProProducts: [
    'GET v2/products',
    'ProServiceApiError',
    query<{ productTypes: string[] }>({ only: ['productTypes'] }),
  ],
  proPushUpClassified: ['POST v2/classified_push_ups', 'asIs', body<ApiForm>()],
  getClassifiedsBoostHistory: ['GET v2/push_ups', 'ProServiceApiError', adsQuery],
});
