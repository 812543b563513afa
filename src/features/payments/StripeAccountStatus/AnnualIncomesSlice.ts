import { createSlice } from '@reduxjs/toolkit';
import type { Problem } from '@/core/ApiResponse';
import { fieldsOf } from '@/core/fieldsOf';
import { request } from '@/core/request';
import type { StatusType } from '@/core/StatusType';
import type { AnnualIncome } from '@/domain/payments/model/StripeAccount';

interface AnnualIncomes {
  incomes?: AnnualIncome[];
  error?: Problem;
  statusType: StatusType;
}

const initialState: AnnualIncomes = { statusType: 'IDLE' };
const { pending, resolved, rejected, isPending } = request<AnnualIncomes>();

export const AnnualIncomesSlice = createSlice({
  name: 'AnnualIncomes',
  initialState,
  reducers: {
    getAnnualIncomesRequest: pending(),
    getAnnualIncomesSuccess: resolved((state, { incomes }: { incomes: AnnualIncome[] }) => {
      state.incomes = incomes;
    }),
    getAnnualIncomesError: rejected(),
  },
  selectors: { ...fieldsOf<AnnualIncomes>()('error', 'incomes', 'statusType'), isFetching: isPending },
});

export const AnnualIncomesSelectors = AnnualIncomesSlice.selectors;
