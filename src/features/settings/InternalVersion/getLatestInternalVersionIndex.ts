import { ask } from '@/core/ask';
import { isInternalFlavor, isReleaseBuild } from '@/core/flavour';
import type { InternalVersionClient, InternalVersionIndexResponse } from '@/services/builds/internalVersionApi';
import { apiT } from '@/services/texts';
import { InternalVersionUpdateSlice, type InternalVersionIndex } from './InternalVersionUpdateSlice';

const { requestIndex, indexRequestSuccess, indexRequestFailure } = InternalVersionUpdateSlice.actions;

const normalizeInternalVersionIndex = ({ result }: InternalVersionIndexResponse): InternalVersionIndex => ({
  result: { commitHash: result?.commitHash ?? undefined },
});

/** Only testers' builds ask: a developer's own is never the latest, and the public ones come from the stores. */
export const checkInternalVersionUpdate = () => (isInternalFlavor() && isReleaseBuild() ? [requestIndex()] : []);

export function* getLatestInternalVersionIndex(client: InternalVersionClient) {
  yield* ask(() => client.get(), {
    needsBody: true,
    success: (index) => indexRequestSuccess(normalizeInternalVersionIndex(index)),
    failure: () => indexRequestFailure(apiT('errors.default')),
  });
}
