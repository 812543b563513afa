import type { Action } from '@reduxjs/toolkit';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { SubscriptionSlice } from '@/domain/payments/store/SubscriptionSlice';
import { isNavigationAction } from '@/navigation/actions';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import { memberUuid } from '@sandbox/members/members';
import { profileIdOf } from '@sandbox/pros/profiles';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { pros } from '../feature';
import { ActivityCategorySlice } from '../store/ActivityCategorySlice';
import { currentProProfileSelector, profileProSelectors as held } from '../store/profile/profileProSelectors';
import { NEW_ACCOUNT_FAKE_ID } from '../store/profile/ProProfileState';
import { proProfileSlice } from '../store/proProfileSlice';
import { ACTIVITY_CATEGORY_KEY } from './activityCategories';

const sandbox = withSandbox();
const profile = proProfileSlice.actions;
const { createClassifiedRequest } = ClassifiedCreationSlice.actions;
const hers = profileIdOf('professional');
const UNKNOWN = 'Une erreur inconnue est survenue…';

const draft: ProProfile = { title: 'Plomberie et chauffage', activityCategory: 'construction__work' };
const fromJobAd: ProProfile = { ...draft, companyName: 'Atelier Roy', creationSource: 'classified_funnel:job' };
const listOf = (account: string) => profile.requestProProfileList({ memberId: memberUuid(account) });
const navigations = (actions: Action[]) => JSON.stringify(actions.filter(isNavigationAction));

test('a sign-in loads the member’s own profile, which another member’s list leaves alone', async () => {
  const { store, run, until } = await signedInStore(sandbox, 'professional');
  pros.requestsAfterSignIn!({ uuid: memberUuid('professional') } as User).forEach(store.dispatch);
  await until((state) => currentProProfileSelector(state) && state.ActivityCategory.items);

  const state = await run(listOf('proCustomPlan'), profile.proProfileListSuccess);
  expect(held.proProfileItem(state, profileIdOf('proCustomPlan'))).toBeDefined();
  expect(CurrentUserSelectors.currentUserProProfileUuidList(state)).toEqual([hers]);
});

test('profiles load side by side, with owner and subscription; one that is unknown or blank fails', async () => {
  const { store, until, actions } = await signedInStore(sandbox, 'professional');
  const blank = profileIdOf('proLight');
  await sandbox.control('faults', { path: blank, status: 200, body: '<html>' });
  for (const proProfileId of [hers, 'nobody', blank]) store.dispatch(profile.requestProfilePro({ proProfileId }));

  await until((state) => held.completeProProfileByProfileId(state, hers).profile?.fullName);
  await until((state) => held.proProfileGetError(state, 'nobody')?.detail);
  await until((state) => held.proProfileGetError(state, blank)?.detail === UNKNOWN);
  expect(actions.filter(SubscriptionSlice.actions.getSubscriptionRequest.match)).toHaveLength(1);
});

test('a refused creation keeps its violations; the next opens the dashboard, and so does an update', async () => {
  const { run, actions, toasts } = await signedInStore(sandbox);
  const coordinate = { latitude: 46.2, longitude: 6.14 };
  const locationValue = {
    id: 'nowhere',
    name: 'Genève',
    infos: '',
    radius: 0,
    coordinate,
    provider: 'google',
  } as const;
  const abroad = { ...draft, location: { locationValue, radius: 5 } };
  const refused = await run(profile.updateProfilePro({ proProfile: abroad }), profile.updateProfileProFailure);
  expect(held.proProfilePostError(refused, NEW_ACCOUNT_FAKE_ID)?.violations).toMatchObject([
    { propertyPath: 'location' },
  ]);
  expect(toasts()).toEqual([]);

  const created = await run(profile.updateProfilePro({ proProfile: draft }), profile.updateProfileProSuccess);
  expect(navigations(actions)).toMatch(/"PRO_PROFILE".*"isCreationSuccessModalFocused":true/);

  const proProfile = { ...currentProProfileSelector(created), title: 'Chauffagiste' };
  const updated = await run(profile.updateProfilePro({ proProfile }), profile.updateProfileProSuccess);
  expect(currentProProfileSelector(updated)).toMatchObject({ id: proProfile.id, title: 'Chauffagiste' });
  expect(navigations(actions)).toContain('"PRO_PROFILE"');
  expect(navigations(actions)).not.toContain('isCreationSuccessModalFocused');
});

test('who presses again, since the answer to their creation was lost, gets on with what they have typed meanwhile', async () => {
  const { run, actions } = await signedInStore(sandbox, 'member', {
    platform: { createClassified: () => new Promise(() => {}) },
  });
  const create = (proProfile: ProProfile) =>
    run(profile.updateProfilePro({ proProfile }), profile.updateProfileProSuccess, profile.updateProfileProFailure);
  const made = currentProProfileSelector(await create({ ...draft, companyName: 'Atelier Roy' }));

  const saved = await create({ ...draft, title: 'Chauffagiste', companyName: undefined });
  expect(currentProProfileSelector(saved)).toEqual({ ...made, title: 'Chauffagiste' });
  expect(navigations(actions)).toMatch(/"PRO_PROFILE".*"isCreationSuccessModalFocused":true/);

  // An ad needs the profile alone.
  const forAd = profile.updateProfilePro({ proProfile: fromJobAd, classified: { title: 'Apprenti' } as NewClassified });
  expect(currentProProfileSelector(await run(forAd, createClassifiedRequest))).toMatchObject({ title: 'Chauffagiste' });
});

test('a profile made for a job ad goes on to that ad, and only its failed creation is a toast', async () => {
  const { run, actions, toasts } = await signedInStore(sandbox, 'member', {
    platform: { createClassified: () => new Promise(() => {}) },
  });
  const save = profile.updateProfilePro({ proProfile: fromJobAd, classified: { title: 'Apprenti' } as NewClassified });
  await sandbox.control('faults', { path: '/v2/profiles', abort: true, times: 1 });
  await run(save, profile.updateProfileProFailure);
  expect(toasts()).toEqual([expect.stringContaining('espace recrutement')]);

  const created = await run(save, createClassifiedRequest);
  expect(actions.find(createClassifiedRequest.match)?.payload).toEqual({
    classified: { title: 'Apprenti', advantage: 'exclusivity' },
    source: 'pro_profile',
  });
  expect(navigations(actions)).not.toContain('PRO_PROFILE');

  const proProfile = { ...currentProProfileSelector(created), title: 'a@b.fr' };
  await run(profile.updateProfilePro({ proProfile }), profile.updateProfileProFailure);
  expect(toasts()).not.toContainEqual(expect.stringContaining('espace recrutement'));
});

test('a record that was asked for before a save, and comes after it, doesn’t undo it', async () => {
  let answer: (response: object) => void;
  const { store, run, until } = await signedInStore(sandbox, 'professional', {
    platform: {
      getProProfileList: () => new Promise<any>((resolve) => (answer = resolve)),
      updateProProfile: async (sent: any): Promise<any> => ({ ok: true, data: sent }),
    },
  });
  store.dispatch(listOf('professional'));
  await run(
    profile.updateProfilePro({ proProfile: { id: 'p', title: 'Enregistré' } }),
    profile.updateProfileProSuccess,
  );
  answer!({ ok: true, data: [{ id: 'p', title: 'Lu avant' }] });
  await until((state) => held.proProfileListGetStatus(state, memberUuid('professional')) === 'RESOLVED');
  expect(held.proProfileItem(store.getState(), 'p')?.title).toBe('Enregistré');
});

test('a status change needs the loaded record, and sends all of it', async () => {
  const { run } = await signedInStore(sandbox, 'professional');
  const unpublish = profile.updateProfileProStatus({ id: hers, status: 'unpublished' });
  const early = await run(unpublish, profile.updateProfileProStatusFailure);
  expect(held.proProfileStatusPostError(early, hers)?.detail).toMatch(/^Impossible de supprimer/);
  expect(await sandbox.requests('/v2/profiles')).toEqual([]);

  const before = held.proProfileItem(await run(listOf('professional'), profile.proProfileListSuccess), hers);
  const after = await run(unpublish, profile.updateProfileProStatusSuccess);
  expect(held.proProfileItem(after, hers)).toEqual({ ...before, status: 'unpublished' });
});

test('the categories fall back on the last list that came, unless that is unreadable', async () => {
  const { run } = await signedInStore(sandbox);
  const { requestActivityCategories, activityCategoriesSuccess, activityCategoriesFailure } =
    ActivityCategorySlice.actions;
  const load = async (fault?: object) => {
    if (fault) await sandbox.control('faults', { path: '/activity_categories', times: 1, ...fault });
    const state = await run(requestActivityCategories(), activityCategoriesSuccess, activityCategoriesFailure);
    return state.ActivityCategory;
  };

  for (const [copy, fault] of [
    ['{oops', { abort: true }],
    ['"text"', { status: 204 }],
  ] as const) {
    await keyValueStore.set(ACTIVITY_CATEGORY_KEY, copy);
    expect(await load(fault)).toEqual({ statusType: 'REJECTED', error: UNKNOWN });
  }

  const loaded = await load();
  expect(loaded.items?.[0]).toEqual({ id: 'real_estate', label: 'Immobilier', iconUrl: expect.any(String) });
  for (const fault of [{ abort: true }, { status: 403 }, { status: 204 }]) expect(await load(fault)).toEqual(loaded);
});
