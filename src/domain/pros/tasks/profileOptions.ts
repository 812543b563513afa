import { ask } from '@/core/ask';
import { thrownProblem } from '@/services/answers/thrownProblem';
import type { PlatformClient } from '@/services/platform/platformClient';
import { ProProfileOptionsSlice } from '../store/ProProfileOptionsSlice';

const options = ProProfileOptionsSlice.actions;

export function* getProProfileOptions(
  platform: PlatformClient,
  { payload: { proProfileId } }: ReturnType<typeof options.getProProfileOptionsRequest>,
) {
  yield* ask(() => platform.getProProfileOptions({ proProfileId }), {
    success: (items) => options.getProProfileOptionsSuccess({ items }),
    failure: (error) => options.getProProfileOptionsFailure({ error }),
    thrown: (error) => options.getProProfileOptionsFailure({ error: thrownProblem(error) }),
  });
}
