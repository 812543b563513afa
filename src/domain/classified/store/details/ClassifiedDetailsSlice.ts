import { composite } from '@/core/composite';
import { ClassifiedCalendarDaysSelectors, ClassifiedCalendarDaysSlice } from './ClassifiedCalendarDaysSlice';
import { ClassifiedPeriodsSelectors, ClassifiedPeriodsSlice } from './ClassifiedPeriodsSlice';
import { ClassifiedPriceAlertSelectors, ClassifiedPriceAlertSlice } from './ClassifiedPriceAlertSlice';
import { sharedState } from './detailSections';
import { LegacyClassifiedDetailSlice, LegacyClassifiedDetailsSelectors } from './LegacyClassifiedDetailSlice';
import { NewClassifiedDetailSlice, NewClassifiedDetailsSelectors } from './NewClassifiedDetailSlice';
import {
  ClassifiedConversationSelectors,
  ClassifiedConversationSlice,
  ClassifiedOwnerProProfileSelectors,
  ClassifiedOwnerProProfileSlice,
  ClassifiedRentalSubscriptionSelectors,
  ClassifiedRentalSubscriptionSlice,
  ClassifiedSuggestionSelectors,
  ClassifiedSuggestionSlice,
  ClassifiedUsedOptionsSelectors,
  ClassifiedUsedOptionsSlice,
} from './relatedRecordSlices';

/** All that has been fetched about single ads. Each slice owns one section of an ad's entry. */
export const ClassifiedDetailsSlice = composite(
  sharedState.name,
  sharedState.initialState,
  ClassifiedOwnerProProfileSlice,
  ClassifiedRentalSubscriptionSlice,
  ClassifiedPeriodsSlice,
  ClassifiedPriceAlertSlice,
  ClassifiedUsedOptionsSlice,
  ClassifiedSuggestionSlice,
  LegacyClassifiedDetailSlice,
  NewClassifiedDetailSlice,
  ClassifiedConversationSlice,
  ClassifiedCalendarDaysSlice,
);

export const ClassifiedDetailsSelectors = {
  ClassifiedOwnerProProfileSelectors,
  ClassifiedPeriodsSelectors,
  ClassifiedRentalSubscriptionSelectors,
  ClassifiedPriceAlertSelectors,
  ClassifiedUsedOptionsSelectors,
  ClassifiedSuggestionSelectors,
  LegacyClassifiedDetailsSelectors,
  NewClassifiedDetailsSelectors,
  ClassifiedConversationSelectors,
  ClassifiedCalendarDaysSelectors,
};
