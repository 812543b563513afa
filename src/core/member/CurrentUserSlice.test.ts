import { buildSettings } from '@/platform/settings/buildSettings';
import { members } from '@/fixtures/sampleMembers';
import { CurrentUserSelectors, CurrentUserSlice, initialState } from './CurrentUserSlice';
import { normalizePerson } from './normalizePerson';
import { UserHelper } from './UserHelper';

const { reducer, actions } = CurrentUserSlice;
const after = (...done: { type: string }[]) => ({ currentUser: done.reduce(reducer, initialState) });

test('clearing the credentials leaves the rest of the profile', () => {
  const state = after(
    actions.updateProfile({ vanity: 'camille', uuid: 'u', city: 'Lyon' }),
    actions.setSessionToken({ sessionToken: 's' }),
    actions.setAppToken('a'),
    actions.setHasDoneOnboarding(),
    actions.clearCredentials(),
  );
  expect(state.currentUser).toEqual({ ...initialState, appToken: undefined, progress: 0, item: { city: 'Lyon' } });
});

test('progress is counted over the whole profile: null counts as filled, false and "" do not', () => {
  const state = after(
    actions.updateProfile({ firstName: 'A', lastName: 'B', civility: null, greetings: '', phone: { number: '6' } }),
    actions.updateProfile({ hasPicture: false, zip: '69001' }),
  );
  expect(CurrentUserSelectors.progress(state)).toBe(0.63);
});

test.each<[Parameters<typeof normalizePerson>[0], string | undefined]>([
  [{ user: { face: 'small' } }, 'small'],
  [{ user: { picture: 'large', hasPicture: false }, member: members.marc }, undefined],
  [{ member: members.marc }, members.marc.pictureUrl],
  [{ member: { ...members.marc, isDefaultPicture: true } }, undefined],
])('the picture of person %#', (records, pictureUrl) => {
  expect(normalizePerson(records).pictureUrl).toBe(pictureUrl);
});

test.each([
  ['a@staff.test', true],
  ['a@team.staff.test', true],
  ['a@staff.test.evil.test', false],
  ['a@notstaff.test', false],
  [undefined, false],
])('%s is a staff address: %s', (email, isStaff) => {
  buildSettings.STAFF_EMAIL_DOMAINS = 'staff.test, team.staff.test';
  expect(UserHelper.haveQvlEmail({ email })).toBe(isStaff);
});
