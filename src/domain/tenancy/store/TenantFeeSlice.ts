import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { entryIn } from '@/core/entryIn';
import { requestAt } from '@/core/request';
import type { TenantFee, TenantFeePayableBy } from '../model/TenantFee';
import type { Operation } from './Operation';

type HeldFee = Partial<Operation> & { tenantFee?: TenantFee; isPaid?: boolean };

interface FeeOfAd extends HeldFee {
  tenantFeeId?: string;
  /** The search for the fee's id, which screens that show the amount don't wait for. */
  search?: Operation;
  tenantFeeApplicable?: Operation & { payableBy?: TenantFeePayableBy };
}

interface TenantFees {
  byId: Record<string, HeldFee>;
  byClassifiedId: Record<string, FeeOfAd>;
}

type OfFee = { tenantFeeId: string };
type OfAd = { classifiedId: string };
/** The fee depends on the member: their priority tenant pack is deducted. */
type ForMember = OfAd & { memberId?: string };

const initialState: TenantFees = { byId: {}, byClassifiedId: {} };

const adEntry = (state: TenantFees, { classifiedId }: OfAd) => entryIn(state.byClassifiedId, classifiedId);

const byId = requestAt((state: TenantFees, { tenantFeeId }: OfFee) => [entryIn(state.byId, tenantFeeId)], {
  status: 'status',
});
const byAd = requestAt((state: TenantFees, of: OfAd) => [adEntry(state, of)], { status: 'status' });
const search = requestAt((state: TenantFees, of: OfAd) => [(adEntry(state, of).search ??= { status: 'IDLE' })], {
  status: 'status',
});
const payer = requestAt(
  (state: TenantFees, of: OfAd) => [(adEntry(state, of).tenantFeeApplicable ??= { status: 'IDLE' })],
  { status: 'status' },
);

function dropFee(entry: HeldFee) {
  entry.tenantFee = undefined;
}

function holdFee(entry: HeldFee, { tenantFee }: { tenantFee: TenantFee }) {
  entry.tenantFee = tenantFee;
}

/** The fees of long-term rentals, by their own id and by ad, and the owner's choice of who pays. */
export const TenantFeeSlice = createSlice({
  name: 'TenantFee',
  initialState,
  reducers: {
    requestTenantFee: byId.pending(dropFee),
    requestTenantFeeSuccess: byId.resolved<OfFee & { tenantFee: TenantFee }>(holdFee),
    requestTenantFeeFailure: byId.rejected(),
    /** The payment page has said so. */
    tenantFeePaid(state, { payload }: PayloadAction<OfFee>) {
      entryIn(state.byId, payload.tenantFeeId).isPaid = true;
    },

    requestTenantFeeIdByClassifiedId: search.pending<ForMember>((_, payload, state) => {
      adEntry(state, payload).tenantFeeId = undefined;
    }),
    requestTenantFeeIdByClassifiedIdSuccess: search.resolved<OfAd & Partial<OfFee>>((_, payload, state) => {
      adEntry(state, payload).tenantFeeId = payload.tenantFeeId;
    }),
    requestTenantFeeIdByClassifiedIdFailure: search.rejected(),

    requestTenantFeeByClassifiedId: byAd.pending<ForMember>(dropFee),
    requestTenantFeeByClassifiedIdSuccess: byAd.resolved<OfAd & { tenantFee: TenantFee }>(holdFee),
    requestTenantFeeByClassifiedIdFailure: byAd.rejected(),

    updateTenantFeeApplicableByClassifiedId: payer.pending(
      (entry, { payableBy }: OfAd & { payableBy: TenantFeePayableBy }) => {
        entry.payableBy = payableBy;
      },
    ),
    updateTenantFeeApplicableByClassifiedIdSuccess: payer.resolved(),
    updateTenantFeeApplicableByClassifiedIdFailure(state, { payload }: PayloadAction<OfAd & { error: string }>) {
      adEntry(state, payload).tenantFeeApplicable = { status: 'REJECTED', error: payload.error };
    },
  },
});

type Root = { TenantFee: TenantFees };

const feeOf = ({ TenantFee }: Root, tenantFeeId = ''): HeldFee | undefined => TenantFee.byId[tenantFeeId];
const adOf = ({ TenantFee }: Root, classifiedId = ''): FeeOfAd | undefined => TenantFee.byClassifiedId[classifiedId];
const payerOf = (state: Root, classifiedId?: string) => adOf(state, classifiedId)?.tenantFeeApplicable;

export const TenantFeeSelectors = {
  requestTenantFeeIsLoading: (state: Root, id?: string) => byId.isPending(feeOf(state, id)),
  requestTenantFeeStatus: (state: Root, id?: string) => feeOf(state, id)?.status,
  requestTenantFeeError: (state: Root, id?: string) => feeOf(state, id)?.error,
  tenantFee: (state: Root, id?: string) => feeOf(state, id)?.tenantFee,
  isPaid: (state: Root, id?: string) => !!feeOf(state, id)?.isPaid,
};

export const TenantFeeByClassifiedIdSelectors = {
  requestTenantFeeByClassifiedIdIsLoading: (state: Root, id?: string) => byAd.isPending(adOf(state, id)),
  requestTenantFeeByClassifiedIdStatus: (state: Root, id?: string) => adOf(state, id)?.status,
  requestTenantFeeByClassifiedIdError: (state: Root, id?: string) => adOf(state, id)?.error,
  tenantFeeByClassifiedId: (state: Root, id?: string) => adOf(state, id)?.tenantFee,
  tenantFeeIdByClassifiedId: (state: Root, id?: string) => adOf(state, id)?.tenantFeeId,
  requestTenantFeeIdByClassifiedIdStatus: (state: Root, id?: string) => adOf(state, id)?.search?.status,
};

export const TenantFeeApplicableByClassifiedIdSelectors = {
  updateTenantFeeApplicableByClassifiedIdIsLoading: (state: Root, id?: string) => payer.isPending(payerOf(state, id)),
  updateTenantFeeApplicableByClassifiedIdIsSuccess: (state: Root, id?: string) =>
    payerOf(state, id)?.status === 'RESOLVED',
  updateTenantFeeApplicableByClassifiedIdStatus: (state: Root, id?: string) => payerOf(state, id)?.status,
  updateTenantFeeApplicableByClassifiedIdError: (state: Root, id?: string) => payerOf(state, id)?.error,
  tenantFeeApplicableByClassifiedId: payerOf,
};
