import { ask } from '@/core/ask';
import type { PlatformClient } from '@/services/platform/platformClient';
import { BrochureSlice } from '../store/BrochureSlice';

const { actions } = BrochureSlice;

export function* requestBrochure(platform: PlatformClient, { payload }: ReturnType<typeof actions.requestBrochure>) {
  const { uuid, email, phone } = payload;
  const body = { classified: `/api/v2/classifieds/${uuid}`, email, phoneNumber: phone };
  yield* ask(() => platform.requestBrochure(body), {
    success: () => actions.success({ uuid }),
    failure: (errors) => actions.failure({ uuid, errors }),
  });
}
