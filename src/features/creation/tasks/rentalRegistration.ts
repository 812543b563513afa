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
  const { publicationStatus } = yield* select(ClassifiedCreationSelectors.item);
  if (publicationStatus !== 'draft' && publicationStatus !== 'pending') {
    yield* put(optional);
    return;
  }
  yield* ask(() => platform.getRegistrationNumberPolicy(payload), {
    success: ({ policy }) => creation.setRegistrationNumberPolicy({ policy: policyOf(policy) }),
    failure: () => optional,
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
        rentalRegistrationZipDictionary: normalizeRentalRegistrationZipDictionary(value),
      }),
    failure: (problem) => dictionary.requestRentalRegistrationZipError({ error: problem?.message }),
  });
}
