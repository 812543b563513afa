import { by, every, latest, latestFor } from '@/core/bindings';
import { ClassifiedDetailsSlice } from '../../store/details/ClassifiedDetailsSlice';
import {
  getClassifiedDetail,
  getClassifiedOwnerProProfileSaga,
  getClassifiedSuggestion,
  getClassifiedUsedOptions,
  getNewClassifiedDetail,
  getRentalSubscriptionsSaga,
} from './adDetails';
import {
  getClassifiedCalendarDays,
  getClassifiedCalendarDaysLastUpdated,
  getClassifiedCalendarDaysPrice,
  getClassifiedPeriods,
  getClassifiedPeriodsForMultipleClassifieds,
  updateCalendarDefaults,
} from './calendar';
import { createClassifiedPriceAlert, listClassifiedPriceAlert } from './priceAlerts';

const { actions } = ClassifiedDetailsSlice;

const bySlug = by('slug');
const byUuid = by('uuid');
// A request with an empty slug must not end one whose screen waits under the real slug.
const byBothKeys = ({ payload }: { payload: { slug: string; uuid: string } }) => `${payload.uuid} ${payload.slug}`;

export const detailBindings = [
  latestFor(actions.request, bySlug, getClassifiedDetail, 'platform'),
  latestFor(actions.requestNewClassified, byBothKeys, getNewClassifiedDetail, 'platform'),
  latestFor(actions.getClassifiedOwnerProProfile, byBothKeys, getClassifiedOwnerProProfileSaga, 'platform'),
  latestFor(actions.classifiedRentalSubscriptionRequest, byBothKeys, getRentalSubscriptionsSaga, 'platform'),
  latestFor(actions.classifiedSuggestionRequest, byBothKeys, getClassifiedSuggestion, 'platform'),
  latestFor(actions.classifiedUsedOptionsRequest, byBothKeys, getClassifiedUsedOptions, 'platform'),
  latestFor(actions.classifiedPriceAlertRequestList, byBothKeys, listClassifiedPriceAlert, 'platform'),
  latestFor(actions.classifiedPriceAlertRequestCreate, byBothKeys, createClassifiedPriceAlert, 'platform'),

  every(actions.classifiedPeriodsRequest, getClassifiedPeriods, 'vacation'),
  latest(actions.multipleClassifiedPeriods, getClassifiedPeriodsForMultipleClassifieds),
  every(actions.classifiedCalendarDaysRequest, getClassifiedCalendarDays, 'vacation'),
  latestFor(actions.classifiedCalendarDaysLastUpdatedRequest, byUuid, getClassifiedCalendarDaysLastUpdated, 'vacation'),
  latestFor(
    [actions.classifiedCalendarDaysPriceRequest, actions.classifiedCalendarDaysPriceReset],
    byUuid,
    getClassifiedCalendarDaysPrice,
    'platform',
  ),
  latestFor(actions.updateCalendarDefaultsRequest, by('classifiedId'), updateCalendarDefaults, 'platform'),
];
