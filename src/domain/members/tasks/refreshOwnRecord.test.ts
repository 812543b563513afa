/*
 * The tests run the refresh of the signed-in member's record in a started store, with platform
 * operations that stay unanswered until a test answers them. That lets each test choose what
 * happens between a question and its answer: nothing, a save, or a change of member.
 */
import type { ApiResponse } from '@/core/ApiResponse';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { heldOperation, ok, refused } from '@test/network';
import { startStore } from '@test/startStore';
import { OwnRecordSlice } from '../store/OwnRecordSlice';
import { ProfileDetailsSlice } from '../store/ProfileDetailsSlice';

const ME = { vanity: 'camille', uuid: 'me', firstName: 'Camille' };
const HELD = { ...ME, city: 'Paris', webpage: 'old.example', isPriorityTenant: true };

/**
 * When this returns, the refresh is already waiting for `getUser`. The profile has to be stored
 * first, since the refresh takes the vanity it asks for from there.
 */
function start() {
  const [getUser, updateUser, getProProfileList] = [heldOperation(), heldOperation(), heldOperation()];
  const { store } = startStore({ clients: { platform: { getUser, updateUser, getProProfileList } } });
  store.dispatch(CurrentUserSlice.actions.updateProfile(HELD));
  store.dispatch(OwnRecordSlice.actions.refreshOwnRecord());
  // Functions rather than values, so that each call reads the state of that moment.
  const status = () => store.getState().OwnRecord.statusType;
  const member = () => store.getState().currentUser.item;
  return { store, getUser, updateUser, getProProfileList, status, member };
}

// The first answer lacks `webpage` and `isPriorityTenant`, which must therefore be emptied and not
// kept from `HELD`. The two failures leave `HELD` as it was.
test.each<[string, ApiResponse, object, string]>([
  ['an answer', ok({ ...ME, city: 'Lyon' }), { city: 'Lyon', webpage: undefined, isPriorityTenant: false }, 'RESOLVED'],
  ['an outage', refused({}, 500), HELD, 'REJECTED'],
  ['a hotel’s page', ok('<html>'), HELD, 'REJECTED'],
])('%s leaves the right record, and says nothing', async (_, answer, fields, end) => {
  const { store, getUser, getProProfileList, status, member } = start();
  await getUser.answer(answer);
  expect(member()).toMatchObject(fields);
  expect([status(), store.getState().Toast.messages]).toEqual([end, []]);
  expect(getProProfileList.mock.lastCall).toMatchObject([{ memberIds: ['me'] }]);
});

test('an answer that was asked for before a save is dropped, and the record read again after it', async () => {
  const { store, getUser, updateUser, status, member } = start();
  store.dispatch(ProfileDetailsSlice.actions.update({ user: { city: 'Pantin' } }));
  // This answers the question sent before the save, so its "Paris" must not be stored.
  await getUser.answer(ok({ ...ME, city: 'Paris' }));
  await updateUser.answer(ok({ ...ME, city: 'Pantin' }));
  // Two calls and "PENDING": the second read has begun after the save and still waits for its
  // answer.
  expect([member()?.city, status(), getUser.mock.calls.length]).toEqual(['Pantin', 'PENDING', 2]);
  // Only this answer has a `zip`, which proves that the second read is the one stored.
  await getUser.answer(ok({ ...ME, city: 'Pantin', zip: '93500' }));
  expect([member()?.zip, status()]).toEqual(['93500', 'RESOLVED']);
});

test('a late answer doesn’t reach the next member', async () => {
  const { store, getUser, member } = start();
  store.dispatch(CurrentUserSlice.actions.logoutSuccess());
  store.dispatch(CurrentUserSlice.actions.updateProfile({ vanity: 'marc' }));
  await getUser.answer(ok({ ...ME, city: 'Lyon' }));
  expect(member()?.vanity).toBe('marc');
});
