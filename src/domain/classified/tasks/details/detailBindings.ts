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

const slug = by('slug');
const uuid = by('uuid');
// A request with an empty slug must not end one whose screen waits under the real slug.
const both = ({ payload }: { payload: { slug: string; uuid: string } }) => `${payload.uuid} ${payload.slug}`;

export const detailBindings = [
  latestFor(actions.request, slug, getClassifiedDetail, 'platform'),
  latestFor(actions.requestNewClassified, both, getNewClassifiedDetail, 'platform'),
  latestFor(actions.getClassifiedOwnerProProfile, both, getClassifiedOwnerProProfileSaga, 'platform'),
  latestFor(actions.classifiedRentalSubscriptionRequest, both, getRentalSubscriptionsSaga, 'platform'),
  latestFor(actions.classifiedSuggestionRequest, both, getClassifiedSuggestion, 'platform'),
  latestFor(actions.classifiedUsedOptionsRequest, both, getClassifiedUsedOptions, 'platform'),
  latestFor(actions.classifiedPriceAlertRequestList, both, listClassifiedPriceAlert, 'platform'),
  latestFor(actions.classifiedPriceAlertRequestCreate, both, createClassifiedPriceAlert, 'platform'),

  every(actions.classifiedPeriodsRequest, getClassifiedPeriods, 'vacation'),
  latest(actions.multipleClassifiedPeriods, getClassifiedPeriodsForMultipleClassifieds),
  every(actions.classifiedCalendarDaysRequest, getClassifiedCalendarDays, 'vacation'),
  latestFor(actions.classifiedCalendarDaysLastUpdatedRequest, uuid, getClassifiedCalendarDaysLastUpdated, 'vacation'),
  latestFor(
    [actions.classifiedCalendarDaysPriceRequest, actions.classifiedCalendarDaysPriceReset],
    uuid,
    getClassifiedCalendarDaysPrice,
    'platform',
  ),
  latestFor(actions.updateCalendarDefaultsRequest, by('classifiedId'), updateCalendarDefaults, 'platform'),
];
