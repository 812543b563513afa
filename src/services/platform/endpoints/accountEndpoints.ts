/*
 * Declares the calls that create and read a member's Stripe account, and one that concerns the new
 * booking rules.
 */
import { endpoints } from '../../catalogue/endpoints';
import { body } from '../../catalogue/payloads';

export const accountEndpoints = endpoints({
  createStripeAccount: ['POST v2/accounts', 'AdvancedApiError', body({ only: [] })],
  getStripeAccount: ['GET v2/accounts/{uuidMember}', 'AdvancedApiError'],
  getUserShowBookingRules: ['GET v2/should-see-new-booking-rules-modal', 'ApiError'],
});
