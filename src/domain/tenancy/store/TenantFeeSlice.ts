import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn } from '@/core/entryIn';
import { requestAt } from '@/core/request';
import type { TenantFee, TenantFeePayableBy } from '../model/TenantFee';
import type { Operation } from './Operation';

type StoredFee = Partial<Operation> & { tenantFee?: TenantFee; isPaid?: boolean };

interface FeeOfAd extends StoredFee {
  tenantFeeId?: string;
  /** The search for the fee's id, which screens that show the amount don't wait for. */
  search?: Operation;
  tenantFeeApplicable?: Operation & { payableBy?: TenantFeePayableBy };
}

interface TenantFees {
  byId: Record<string, StoredFee>;
  byClassifiedId: Record<string, FeeOfAd>;
}

type FeeKey = { tenantFeeId: string };
type AdKey = { classifiedId: string };
/** The fee depends on the member: their priority tenant pack is deducted. */
type MemberAdKey = AdKey & { memberId?: string };

const initialState: TenantFees = { byId: {}, byClassifiedId: {} };

const adEntry = (state: TenantFees, { classifiedId }: AdKey) => entryIn(state.byClassifiedId, classifiedId);

const feeRequest = requestAt((state: TenantFees, { tenantFeeId }: FeeKey) => [entryIn(state.byId, tenantFeeId)], {
  status: 'status',
});
const adFeeRequest = requestAt((state: TenantFees, of: AdKey) => [adEntry(state, of)], { status: 'status' });
const searchRequest = requestAt(
  (state: TenantFees, of: AdKey) => [(adEntry(state, of).search ??= { status: 'IDLE' })],
  {
    status: 'status',
  },
);
const payerRequest = requestAt(
  (state: TenantFees, of: AdKey) => [(adEntry(state, of).tenantFeeApplicable ??= { status: 'IDLE' })],
  { status: 'status' },
);

function dropFee(entry: StoredFee) {
  entry.tenantFee = undefined;
}

function storeFee(entry: StoredFee, { tenantFee }: { tenantFee: TenantFee }) {
  entry.tenantFee = tenantFee;
}

/** The fees of long-term rentals, by their own id and by ad, and the owner's choice of who pays. */
export const TenantFeeSlice = createSlice({
  name: 'TenantFee',
  initialState,
  reducers: {
    requestTenantFee: feeRequest.pending(dropFee),
    requestTenantFeeSuccess: feeRequest.resolved<FeeKey & { tenantFee: TenantFee }>(storeFee),
    requestTenantFeeFailure: feeRequest.rejected(),
    /** The payment page has said so. */
    tenantFeePaid(state, { payload }: PayloadAction<FeeKey>) {
      entryIn(state.byId, payload.tenantFeeId).isPaid = true;
    },

    requestTenantFeeIdByClassifiedId: searchRequest.pending<MemberAdKey>((_, payload, state) => {
      adEntry(state, payload).tenantFeeId = undefined;
    }),
    requestTenantFeeIdByClassifiedIdSuccess: searchRequest.resolved<AdKey & Partial<FeeKey>>((_, payload, state) => {
      adEntry(state, payload).tenantFeeId = payload.tenantFeeId;
    }),
    requestTenantFeeIdByClassifiedIdFailure: searchRequest.rejected(),

    requestTenantFeeByClassifiedId: adFeeRequest.pending<MemberAdKey>(dropFee),
    requestTenantFeeByClassifiedIdSuccess: adFeeRequest.resolved<AdKey & { tenantFee: TenantFee }>(storeFee),
    requestTenantFeeByClassifiedIdFailure: adFeeRequest.rejected(),

    updateTenantFeeApplicableByClassifiedId: payerRequest.pending(
      (entry, { payableBy }: AdKey & { payableBy: TenantFeePayableBy }) => {
        entry.payableBy = payableBy;
      },
    ),
    updateTenantFeeApplicableByClassifiedIdSuccess: payerRequest.resolved(),
    updateTenantFeeApplicableByClassifiedIdFailure(state, { payload }: PayloadAction<AdKey & { error: string }>) {
      adEntry(state, payload).tenantFeeApplicable = { status: 'REJECTED', error: payload.error };
    },
  },
});

type Root = { TenantFee: TenantFees };

const feeOf = ({ TenantFee }: Root, tenantFeeId = ''): StoredFee | undefined => TenantFee.byId[tenantFeeId];
const adOf = ({ TenantFee }: Root, classifiedId = ''): FeeOfAd | undefined => TenantFee.byClassifiedId[classifiedId];
const payerOf = (state: Root, classifiedId?: string) => adOf(state, classifiedId)?.tenantFeeApplicable;

export const TenantFeeSelectors = {
  requestTenantFeeIsLoading: (state: Root, id?: string) => feeRequest.isPending(feeOf(state, id)),
  requestTenantFeeStatus: (state: Root, id?: string) => feeOf(state, id)?.status,
  requestTenantFeeError: (state: Root, id?: string) => feeOf(state, id)?.error,
  tenantFee: (state: Root, id?: string) => feeOf(state, id)?.tenantFee,
  isPaid: (state: Root, id?: string) => !!feeOf(state, id)?.isPaid,
};

export const TenantFeeByClassifiedIdSelectors = {
  requestTenantFeeByClassifiedIdIsLoading: (state: Root, id?: string) => adFeeRequest.isPending(adOf(state, id)),
  requestTenantFeeByClassifiedIdStatus: (state: Root, id?: string) => adOf(state, id)?.status,
  requestTenantFeeByClassifiedIdError: (state: Root, id?: string) => adOf(state, id)?.error,
  tenantFeeByClassifiedId: (state: Root, id?: string) => adOf(state, id)?.tenantFee,
  tenantFeeIdByClassifiedId: (state: Root, id?: string) => adOf(state, id)?.tenantFeeId,
  requestTenantFeeIdByClassifiedIdStatus: (state: Root, id?: string) => adOf(state, id)?.search?.status,
};

export const TenantFeeApplicableByClassifiedIdSelectors = {
  updateTenantFeeApplicableByClassifiedIdIsLoading: (state: Root, id?: string) =>
    payerRequest.isPending(payerOf(state, id)),
  updateTenantFeeApplicableByClassifiedIdIsSuccess: (state: Root, id?: string) =>
    payerOf(state, id)?.status === 'RESOLVED',
  updateTenantFeeApplicableByClassifiedIdStatus: (state: Root, id?: string) => payerOf(state, id)?.status,
  updateTenantFeeApplicableByClassifiedIdError: (state: Root, id?: string) => payerOf(state, id)?.error,
  tenantFeeApplicableByClassifiedId: payerOf,
};
