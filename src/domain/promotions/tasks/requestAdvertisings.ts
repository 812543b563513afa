import { ask } from '@/core/ask';
import type { PlatformClient } from '@/services/platform/platformClient';
import { normalizeAdvertising } from '../model/Advertising';
import { AdvertisingSlice } from '../store/AdvertisingSlice';

const { actions } = AdvertisingSlice;

export function* requestAdvertisings(
  platform: PlatformClient,
  { payload: { resourceType, resourceUuid } }: ReturnType<typeof actions.requestAdvertisings>,
) {
  yield* ask(() => platform.getAdvertisings({ resourceType, resourceUuid }), {
    success: (found) =>
      actions.requestAdvertisingsSuccess({ advertisings: found.map((one) => normalizeAdvertising(one, resourceType)) }),
    failure: (problem) => actions.requestAdvertisingsError({ error: problem?.title }),
  });
}
