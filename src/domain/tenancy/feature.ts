import { by, every, latest, latestFor } from '@/core/bindings';
import { feature } from '@/core/feature';
import { ClassifiedRentalSlice } from './store/ClassifiedRentalSlice';
import { TenantFeeSlice } from './store/TenantFeeSlice';
import { TenantPackSlice } from './store/TenantPackSlice';
import { TenantProfileSlice } from './store/TenantProfileSlice';
import { subjectOf, UnsavedTenantFileSlice } from './store/UnsavedTenantFileSlice';
import {
  changeRecommendationVisibility,
  deleteRecommendation,
  patchRecommendation,
  postRecommendationRequest,
  requestRecommendationRequestById,
} from './tasks/recommendationTasks';
import { createClassifiedContact, getClassifiedContacts, updateClassifiedStatus } from './tasks/rentalTasks';
import { addTenant, removeTenant, sendChange, waitForTurn } from './tasks/savingTasks';
import {
  getTenantFee,
  getTenantFeeByClassifiedId,
  getTenantFeeIdByClassifiedId,
  updateTenantFeeApplicableByClassifiedId,
} from './tasks/tenantFeeTasks';
import { createTenantProfile, requestTenantProfile, requestTenantProfileToken } from './tasks/tenantFileTasks';

const file = TenantProfileSlice.actions;
const rental = ClassifiedRentalSlice.actions;
const fee = TenantFeeSlice.actions;

const RENTALS = 'longTermRentals';
const OPEN = 'longTermRentalsOpen';

const perAd = by('classifiedId');
const perMember = by('memberToId');

// prettier-ignore
export const tenancy = feature({
  slices: [TenantProfileSlice, UnsavedTenantFileSlice, ClassifiedRentalSlice, TenantFeeSlice, TenantPackSlice],
  bindings: [
    latestFor(file.requestTenantProfile, perMember, requestTenantProfile, RENTALS, OPEN),
    latestFor(file.requestTenantProfileToken, perMember, requestTenantProfileToken, RENTALS),
    latest(file.createTenantProfile, createTenantProfile, RENTALS),
    every(file.addTenant, addTenant, RENTALS),
    every(file.removeTenant, removeTenant, RENTALS),
    {
      ...latestFor([file.updateTenant, file.updateTenantProfileRelationship], ({ payload }) => subjectOf(payload), waitForTurn),
      endsAtLogout: true,
    },
    every(UnsavedTenantFileSlice.actions.send, sendChange, RENTALS),

    latestFor(file.postRecommendationRequest, by('memberTo'), postRecommendationRequest, RENTALS),
    latestFor(file.requestRecommendationRequestById, by('recommendationRequestId'), requestRecommendationRequestById, RENTALS),
    latestFor(file.patchRecommendation, by('id'), patchRecommendation, RENTALS),
    latestFor(file.deleteRecommendation, by('recommendationId'), deleteRecommendation, RENTALS),
    every(file.changeRecommendationVisibility, changeRecommendationVisibility, RENTALS),

    latestFor(rental.createClassifiedContact, perAd, createClassifiedContact, RENTALS),
    latestFor(rental.requestClassifiedContacts, perAd, getClassifiedContacts, RENTALS),
    latestFor(rental.updateClassifiedStatus, perAd, updateClassifiedStatus, RENTALS),

    latestFor(fee.requestTenantFee, by('tenantFeeId'), getTenantFee, OPEN),
    latestFor(fee.requestTenantFeeByClassifiedId, perAd, getTenantFeeByClassifiedId, OPEN),
    latestFor(fee.requestTenantFeeIdByClassifiedId, perAd, getTenantFeeIdByClassifiedId, RENTALS),
    latestFor(fee.updateTenantFeeApplicableByClassifiedId, perAd, updateTenantFeeApplicableByClassifiedId, RENTALS),
  ],
});
