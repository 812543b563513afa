import { storeAccess } from '@/core/storeAccess';
import { askAndTell } from '@/services/answers/askAndTell';
import type { PlatformClient } from '@/services/platform/platformClient';
import { BrochureSelectors, BrochureSlice } from '../store/BrochureSlice';
import { brochureRequestT } from './texts';

const { actions } = BrochureSlice;

export function* requestBrochure(platform: PlatformClient, { payload }: ReturnType<typeof actions.requestBrochure>) {
  const { uuid, email, phone } = payload;
  const body = { classified: `/api/v2/classifieds/${uuid}`, email, phoneNumber: phone };
  const failureToast = { toast: `brochure ${uuid}`, title: brochureRequestT('failed') };
  yield* askAndTell(failureToast, () => platform.requestBrochure(body), {
    success: () => actions.success({ uuid }),
    failure: (errors) => actions.failure({ uuid, errors }),
    isShown: () => !BrochureSelectors.isLeft(storeAccess.getState(), uuid),
  });
}
