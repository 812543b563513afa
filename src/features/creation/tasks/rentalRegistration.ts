import { put, select } from 'typed-redux-saga';
import { ask } from '@/core/ask';
import { oneOf } from '@/core/wireEnum';
import {
  ClassifiedCreationSelectors,
  ClassifiedCreationSlice,
  RegistrationNumberPolicy,
} from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import type { PlatformClient } from '@/services/platform/platformClient';
import {
  RentalRegistrationZipDictionarySlice,
  type RentalRegistrationZipDictionary,
} from '../store/RentalRegistrationZipDictionarySlice';
import { isInStore } from './saving/storedAd';

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getRegistrationNumberPolicy: { policy?: string };
    getRentalRegistrationZip: { value?: string | null };
  }
}

const creation = ClassifiedCreationSlice.actions;
const dictionary = RentalRegistrationZipDictionarySlice.actions;

const policyOf = oneOf(RegistrationNumberPolicy, RegistrationNumberPolicy.OPTIONAL);

/** A number is demanded neither of an ad that has been online already, nor because the question failed. */
export function* fetchRegistrationNumberPolicy(
  platform: PlatformClient,
  { payload }: ReturnType<typeof creation.registrationNumberPolicyRequest>,
) {
  const optional = creation.setRegistrationNumberPolicy({ policy: RegistrationNumberPolicy.OPTIONAL });
  const { uuid, publicationStatus } = yield* select(ClassifiedCreationSelectors.item);
  if (publicationStatus !== 'draft' && publicationStatus !== 'pending') {
    yield* put(optional);
    return;
  }
  // The next ad may be elsewhere, and has its own rule.
  const ifStillInStore = (rule: typeof optional) => [isInStore(uuid) && rule];
  yield* ask(() => platform.getRegistrationNumberPolicy(payload), {
    success: ({ policy }) => ifStillInStore(creation.setRegistrationNumberPolicy({ policy: policyOf(policy) })),
    failure: () => ifStillInStore(optional),
  });
}

const normalizeRentalRegistrationZipDictionary = (value?: string | null): RentalRegistrationZipDictionary => ({
  rentalRegistrationZip: value || undefined,
});

export function* requestRentalRegistrationZip(
  platform: PlatformClient,
  { payload: { zip } }: ReturnType<typeof dictionary.requestRentalRegistrationZip>,
) {
  yield* ask(() => platform.getRentalRegistrationZip({ zip }), {
    success: ({ value }) =>
      dictionary.requestRentalRegistrationZipSuccess({
        zip,
        rentalRegistrationZipDictionary: normalizeRentalRegistrationZipDictionary(value),
      }),
    failure: (problem) => dictionary.requestRentalRegistrationZipError({ zip, error: problem?.message }),
  });
}
