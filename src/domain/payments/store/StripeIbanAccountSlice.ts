import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { PartialBooking } from '@/domain/bookings/model/booking/Booking';
import type { PayoutIdentity, StripeAccountStatusEnum, StripeAccountValidationStatus } from '../model/payoutReadiness';

interface Readiness extends Partial<Omit<StripeAccountValidationStatus, 'status'>> {
  status: StatusType;
  error?: Problem;
  stripeAccountStatus?: StripeAccountStatusEnum;
  /** Of the identity sent last, and the booking that waits for it. */
  createStatus?: StatusType;
  createError?: string;
  askedFor?: string;
}

type BookingKey = { booking: PartialBooking };

const initialState: Readiness = { status: 'IDLE' };
const loadRequest = request<Readiness>({ status: 'status' });
// The host may be answering another request by the time that an identity is taken or refused.
const creationRequest = request<Readiness, BookingKey>({
  status: 'createStatus',
  error: 'createError',
  ownerOf: ({ booking }) => booking.uuid,
});

export const StripeIbanAccountSlice = createSlice({
  name: 'StripeIbanAccount',
  initialState,
  reducers: {
    getStripeIbanAccountRequest: loadRequest.pending(),
    getStripeIbanAccountSuccess: loadRequest.resolved(
      (state, payload: { stripeAccountValidationStatus: StripeAccountValidationStatus }) => {
        const { status, payoutAmountWaiting, member, allowedCountryCodes } = payload.stripeAccountValidationStatus;
        Object.assign(state, { stripeAccountStatus: status, payoutAmountWaiting, member, allowedCountryCodes });
      },
    ),
    getStripeIbanAccountFailure: loadRequest.rejected(),

    createStripeIbanAccountRequest: creationRequest.pending<BookingKey & { member: PayoutIdentity }>(),
    createStripeIbanAccountSuccess: creationRequest.resolved(),
    createStripeIbanAccountFailure: creationRequest.rejected(({ error }: BookingKey & { error: string }) => error),
  },
  selectors: {
    ...fieldsOf<Readiness>()(
      'error',
      'status',
      'stripeAccountStatus',
      'payoutAmountWaiting',
      'allowedCountryCodes',
      'member',
    ),
    createStatus: (state, bookingUuid: string | undefined) => creationRequest.statusFor(state, bookingUuid),
    createError: (state, bookingUuid: string | undefined) =>
      creationRequest.statusFor(state, bookingUuid) === 'REJECTED' ? state.createError : undefined,
  },
});

export const StripeIbanAccountSelectors = StripeIbanAccountSlice.selectors;
