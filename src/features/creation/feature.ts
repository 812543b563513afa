import { every, latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { ClassifiedPeriodsSlice } from '@/domain/classified/store/details/ClassifiedPeriodsSlice';
import { ClassifiedCreationPicturesSlice } from './pictures/uploads/ClassifiedCreationPicturesSlice';
import { cancelUploads, uploadPictureList } from './pictures/uploads/uploadPictures';
import { ClassifiedCreationRecentLocationSlice } from './store/ClassifiedCreationRecentLocationSlice';
import { RentalRegistrationZipDictionarySlice } from './store/RentalRegistrationZipDictionarySlice';
import { SuggestedCategoriesSlice } from './store/SuggestedCategoriesSlice';
import { getSuggestedCategories } from './tasks/getSuggestedCategories';
import {
  forgetRecentLocations,
  loadClassifiedCreationRecentLocationFromAsyncStorage,
  loadRecentLocationsIfNone,
  persistClassifiedCreationRecentLocationToAsyncStorage,
} from './tasks/recentLocations';
import { fetchRegistrationNumberPolicy, requestRentalRegistrationZip } from './tasks/rentalRegistration';
import { forgetAllChanges } from './tasks/saving/backlog';
import { deleteDraft, resetInitialClassifiedBackup } from './tasks/saving/giveUp';
import { createClassified, getNewClassifiedClassifiedCreation } from './tasks/saving/openAd';
import { publishClassified } from './tasks/saving/publishClassified';
import { noteCalendarChange, readAgain } from './tasks/saving/readAgain';
import { repeatLostSave, saveField } from './tasks/saving/saveField';

const creation = ClassifiedCreationSlice.actions;
const periods = ClassifiedPeriodsSlice.actions;
const pictures = ClassifiedCreationPicturesSlice.actions;
const recentLocations = ClassifiedCreationRecentLocationSlice.actions;
const { logoutSuccess } = CurrentUserSlice.actions;
const dictionary = RentalRegistrationZipDictionarySlice.actions;

const selectTypeScreen = () => import('./SelectType/ClassifiedSelectTypeScreen');

export const creationFeature = feature({
  slices: [
    ClassifiedCreationPicturesSlice,
    ClassifiedCreationRecentLocationSlice,
    RentalRegistrationZipDictionarySlice,
    SuggestedCategoriesSlice,
  ],
  bindings: [
    latest(creation.createClassifiedRequest, createClassified, 'platform'),
    latest(creation.getClassifiedRequest, getNewClassifiedClassifiedCreation, 'platform'),
    // None of these is cancelled: they take turns, ad by ad.
    every([creation.setField, creation.setFields], saveField, 'platform', 'vacation', 'longTermRentals'),
    every(creation.repeatLostSaveRequest, repeatLostSave, 'platform', 'vacation', 'longTermRentals'),
    every(creation.publishClassifiedRequest, publishClassified, 'platform', 'vacation', 'longTermRentals'),
    every(
      creation.resetInitialClassifiedBackupRequest,
      resetInitialClassifiedBackup,
      'platform',
      'vacation',
      'longTermRentals',
    ),
    every(creation.readAgainRequest, readAgain, 'platform'),
    every([periods.updateCalendarDefaultsSucceed, periods.classifiedPeriodsClear], noteCalendarChange),
    latest(creation.deleteDraftRequest, deleteDraft, 'platform'),
    every(logoutSuccess, forgetAllChanges),

    latest(SuggestedCategoriesSlice.actions.suggestedCategoriesRequest, getSuggestedCategories, 'platform'),
    latest(creation.registrationNumberPolicyRequest, fetchRegistrationNumberPolicy, 'platform'),
    latest(dictionary.requestRentalRegistrationZip, requestRentalRegistrationZip, 'platform'),

    every(pictures.uploadPictureRequest, uploadPictureList, 'upload'),
    every([pictures.reset, creation.createClassifiedRequest, creation.getClassifiedRequest], cancelUploads),

    latest([creation.createClassifiedRequest, creation.getClassifiedRequest], loadRecentLocationsIfNone),
    latest(recentLocations.loadRecentLocationSearchesRequest, loadClassifiedCreationRecentLocationFromAsyncStorage),
    latest(
      [recentLocations.saveRecentLocationSearchRequest, recentLocations.deleteRecentLocationSearchRequest],
      persistClassifiedCreationRecentLocationToAsyncStorage,
    ),
    every(logoutSuccess, forgetRecentLocations),
  ],
  screens: {
    ADD_CLASSIFIED: selectTypeScreen,
    SELECT_AD_TYPE_SCREEN: selectTypeScreen,
    AD_PRO_PROFILE_CREATION: () => import('./RecruitingSpace/ClassifiedCreateProProfileScreen'),
    FORM_BUILDER_AD_CREATION_STEP: () => import('./Step/StepScreen'),
    EDIT_CLASSIFIED_PAYMENT: () => import('./Payment/ClassifiedPaymentScreen'),
    ADD_CREATION_SUCCESS_SCREEN: () => import('./Success/ClasssifiedCreationSuccessScreen'),
    ADD_RLX_CREATION_SUCCESS_SCREEN: () => import('./Success/ClassifiedRLXCreationSuccessScreen'),
  },
  hosts: { AD_CREATION_FLOW: () => import('./Flow/ClassifiedCreationFlow') },
});
