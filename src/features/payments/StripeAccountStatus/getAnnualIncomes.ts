import { ask } from '@/core/ask';
import type { PlatformClient } from '@/services/platform/platformClient';
import { AnnualIncomesSlice } from './AnnualIncomesSlice';

const { getAnnualIncomesSuccess, getAnnualIncomesError } = AnnualIncomesSlice.actions;

export function* getAnnualIncomes(platform: PlatformClient) {
  yield* ask(() => platform.getAnnualIncomes(), {
    success: (incomes) => getAnnualIncomesSuccess({ incomes }),
    failure: (error) => getAnnualIncomesError({ error }),
  });
}
