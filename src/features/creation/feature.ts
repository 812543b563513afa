import { latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { ClassifiedCreationRecentLocationSlice } from './store/ClassifiedCreationRecentLocationSlice';
import { RentalRegistrationZipDictionarySlice } from './store/RentalRegistrationZipDictionarySlice';
import { SuggestedCategoriesSlice } from './store/SuggestedCategoriesSlice';
import { getSuggestedCategories } from './tasks/getSuggestedCategories';
import {
  loadClassifiedCreationRecentLocationFromAsyncStorage,
  loadRecentLocationsIfNone,
  persistClassifiedCreationRecentLocationToAsyncStorage,
} from './tasks/recentLocations';
import { fetchRegistrationNumberPolicy, requestRentalRegistrationZip } from './tasks/rentalRegistration';

const creation = ClassifiedCreationSlice.actions;
const recent = ClassifiedCreationRecentLocationSlice.actions;
const dictionary = RentalRegistrationZipDictionarySlice.actions;

export const creationFeature = feature({
  slices: [ClassifiedCreationRecentLocationSlice, RentalRegistrationZipDictionarySlice, SuggestedCategoriesSlice],
  bindings: [
    latest(SuggestedCategoriesSlice.actions.suggestedCategoriesRequest, getSuggestedCategories, 'platform'),
    latest(creation.registrationNumberPolicyRequest, fetchRegistrationNumberPolicy, 'platform'),
    latest(dictionary.requestRentalRegistrationZip, requestRentalRegistrationZip, 'platform'),

    latest([creation.createClassifiedRequest, creation.getClassifiedRequest], loadRecentLocationsIfNone),
    latest(recent.loadRecentLocationSearchesRequest, loadClassifiedCreationRecentLocationFromAsyncStorage),
    latest(
      [recent.saveRecentLocationSearchRequest, recent.deleteRecentLocationSearchRequest],
      persistClassifiedCreationRecentLocationToAsyncStorage,
    ),
  ],
});
