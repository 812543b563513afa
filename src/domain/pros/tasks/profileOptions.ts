import { ask } from '@/core/ask';
import type { PlatformClient } from '@/services/platform/platformClient';
import { ProProfileOptionsSlice } from '../store/ProProfileOptionsSlice';

const options = ProProfileOptionsSlice.actions;

export function* getProProfileOptions(
  platform: PlatformClient,
  { payload: { proProfileId } }: ReturnType<typeof options.getProProfileOptionsRequest>,
) {
  yield* ask(() => platform.getProProfileOptions({ proProfileId }), {
    success: (items) => options.getProProfileOptionsSuccess({ proProfileId, items }),
    failure: (error) => options.getProProfileOptionsFailure({ proProfileId, error }),
  });
}
