import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { ClassifiedPublicationStatus } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import { withSandbox } from '@sandbox/withSandbox';
import { startStore } from '@test/startStore';
import { untilAction } from '@test/untilAction';
import { RentalRegistrationZipDictionarySlice } from '../store/RentalRegistrationZipDictionarySlice';

const sandbox = withSandbox();
const creation = ClassifiedCreationSlice.actions;
const dictionary = RentalRegistrationZipDictionarySlice.actions;

const paris = { city: 'Paris', postalCode: '', countryCode: 'FR' };
const lyon = { city: 'Lyon', postalCode: '69006', countryCode: 'FR' };

async function signedIn() {
  const started = startStore({ sandbox });
  started.store.dispatch(CurrentUserSlice.actions.setSessionToken({ sessionToken: await sandbox.signIn('host') }));
  return started;
}

async function policyFor(publicationStatus: ClassifiedPublicationStatus | undefined, address: typeof paris) {
  const { store, actions } = await signedIn();
  store.dispatch(creation.getClassifiedSuccess({ classified: { publicationStatus } }));
  store.dispatch(creation.registrationNumberPolicyRequest(address));
  await untilAction(actions, creation.setRegistrationNumberPolicy);
  return store.getState().ClassifiedCreation.registrationNumberPolicy;
}

test.each([
  ['draft', paris, 'required', 1],
  ['pending', paris, 'required', 1],
  ['draft', lyon, 'optional', 1],
  ['published', paris, 'optional', 0],
  [undefined, paris, 'optional', 0],
] as const)('the number of a %s ad in %o is %s', async (status, address, policy, nbCalls) => {
  expect(await policyFor(status, address)).toBe(policy);
  expect(await sandbox.requests('registration_number_policy')).toHaveLength(nbCalls);
});

test('a failure never makes the number required', async () => {
  await sandbox.fault({ path: 'registration_number_policy', status: 500 });
  expect(await policyFor('draft', paris)).toBe('optional');
});

test.each([
  ['75011', 'Paris'],
  ['69006', undefined],
])('the dictionary has for %s: %s', async (zip, rentalRegistrationZip) => {
  const { store, actions } = await signedIn();
  store.dispatch(dictionary.requestRentalRegistrationZip({ zip }));
  await untilAction(actions, dictionary.requestRentalRegistrationZipSuccess);
  expect(store.getState().RentalRegistrationZipDictionary).toMatchObject({
    status: 'RESOLVED',
    rentalRegistrationZipDictionary: { rentalRegistrationZip },
  });
});
