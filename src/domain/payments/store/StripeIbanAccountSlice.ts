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
  createStatus?: StatusType;
  createError?: string;
}

const initialState: Readiness = { status: 'IDLE' };
const load = request<Readiness>({ status: 'status' });
const creation = request<Readiness>({ status: 'createStatus', error: 'createError' });

export const StripeIbanAccountSlice = createSlice({
  name: 'StripeIbanAccount',
  initialState,
  reducers: {
    getStripeIbanAccountRequest: load.pending(),
    getStripeIbanAccountSuccess: load.resolved(
      (state, payload: { stripeAccountValidationStatus: StripeAccountValidationStatus }) => {
        const { status, payoutAmountWaiting, member, allowedCountryCodes } = payload.stripeAccountValidationStatus;
        Object.assign(state, { stripeAccountStatus: status, payoutAmountWaiting, member, allowedCountryCodes });
      },
    ),
    getStripeIbanAccountFailure: load.rejected(),

    createStripeIbanAccountRequest: creation.pending<{ member: PayoutIdentity; booking: PartialBooking }>(),
    createStripeIbanAccountSuccess: creation.resolved(),
    createStripeIbanAccountFailure: creation.rejected(({ error }: { error: string }) => error),
  },
  selectors: fieldsOf<Readiness>()(
    'error',
    'status',
    'stripeAccountStatus',
    'payoutAmountWaiting',
    'allowedCountryCodes',
    'member',
    'createError',
    'createStatus',
  ),
});

export const StripeIbanAccountSelectors = StripeIbanAccountSlice.selectors;
