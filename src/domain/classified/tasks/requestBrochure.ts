import { ask } from '@/core/ask';
import type { PlatformClient } from '@/services/platform/platformClient';
import { BrochureSlice } from '../store/BrochureSlice';

const { actions } = BrochureSlice;

export function* requestBrochure(platform: PlatformClient, { payload }: ReturnType<typeof actions.requestBrochure>) {
  const body = { classified: `/api/v2/classifieds/${payload.uuid}`, email: payload.email, phoneNumber: payload.phone };
  yield* ask(() => platform.requestBrochure(body), {
    success: () => actions.success(),
    failure: (errors) => actions.failure({ errors }),
  });
}
