/*
 * Checks member records, summaries, statistics and the change of picture, from the dispatched
 * action to the state and, for the picture, to the requests the sandbox received. Where several
 * requests run at once, `waitFor` repeats the expectations until the state satisfies them; where
 * one outcome matters, `run` or `untilAction` waits for its action. The picture tests replace the
 * upload client, so that they decide when an upload ends and can act while it is under way.
 */
import { waitFor } from '@testing-library/react-native';
import type { ApiResponse } from '@/core/ApiResponse';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { buildSettings } from '@/platform/settings/buildSettings';
import { findMember, memberOf } from '@sandbox/members/members';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { untilAction } from '@test/untilAction';
import { MembersSelectors, MembersSlice } from '../store/MembersSlice';
import { MemberStatisticsSlice } from '../store/MemberStatisticsSlice';
import { ProfileInfoSlice } from '../store/ProfileInfoSlice';
import { UserProfileSlice } from '../store/UserProfileSlice';

const sandbox = withSandbox();
const members = MembersSlice.actions;
const { requestProfileInfo } = ProfileInfoSlice.actions;
const statistics = MemberStatisticsSlice.actions;

const [host, pending, charlotte] = [
  memberOf('host').uuid,
  memberOf('pending').uuid,
  findMember('charlotte-marquet')!.uuid,
];

// Gives the logger its own `error` back after a test that silenced it.
afterEach(() => jest.restoreAllMocks());

test('members, their summaries and their statistics load side by side', async () => {
  const { store } = await signedInStore(sandbox);
  // Nine requests are dispatched without a pause, three for each member. None may cancel another,
  // whether of the same kind or of the same member.
  for (const id of [host, pending, charlotte]) {
    store.dispatch(members.requestMember({ memberId: id }));
    store.dispatch(requestProfileInfo({ id }));
    store.dispatch(statistics.request({ memberId: id }));
  }
  const loaded = { status: 'RESOLVED', item: expect.any(Object) };
  await waitFor(() =>
    expect(store.getState()).toMatchObject({
      Members: {
        memberById: { [host]: { member: { status: 'verified' } }, [pending]: { member: { status: 'pending' } } },
      },
      ProfileInfo: {
        profileInfoById: {
          [host]: {
            profileInfo: {
              tags: ['SUPERHOST'],
              yearOfRegistration: 2014,
              reviews: { averageRating: expect.any(Number) },
              isProfileVerified: true,
            },
          },
          [charlotte]: { profileInfo: { tags: [], commonRelations: { total: 7 } } },
        },
      },
      MemberStatistics: { byId: { [host]: loaded, [pending]: loaded } },
    }),
  );
});

// An empty fault leaves the sandbox to answer by itself: `a` and `b` are no members there, hence
// the words of the first row. The last row swaps the client for one that rejects, to go through
// the path of an exception.
test.each([
  ['an unknown member', {}, undefined, 'Not Found\nCe membre n’existe pas.'],
  ['an outage', { status: 503 }, undefined, 'Une erreur serveur est survenue\u00a0: code 503'],
  [
    'an exception',
    {},
    { membership: { get: () => Promise.reject(new Error('broken')) } },
    'Une erreur inconnue est survenue…',
  ],
])('cards that fail alike, at %s, are told once', async (_, fault, clients, error) => {
  jest.spyOn(logger, 'error').mockImplementation();
  await sandbox.fault({ path: '/summary', ...fault });
  const { store } = await signedInStore(sandbox, 'member', clients);
  for (const id of ['a', 'b']) store.dispatch(requestProfileInfo({ id }));

  const failed = { status: 'REJECTED', error };
  // Both cards must record the failure, each under its own id, even though only one toast is shown
  // for the two.
  await waitFor(() => expect(store.getState().ProfileInfo.profileInfoById).toEqual({ a: failed, b: failed }));
  expect(store.getState().Toast.messages).toMatchObject([{ type: 'error', text: error }]);
});

// The first row gets the sandbox's own answer for an unknown member and expects no toast; the
// second gets a 503 and expects one.
test.each([
  [{}, []],
  [{ status: 503 }, ['Une erreur serveur est survenue\u00a0: code 503']],
])('only an outage is told of a member who may have left (%j)', async (fault, texts) => {
  await sandbox.fault({ path: '/summary', ...fault });
  const { store, run } = await signedInStore(sandbox);
  // `run` waits for the failure action in both rows: a member who has left is still recorded as
  // failed, and only the toast is held back.
  await run(requestProfileInfo({ id: 'a', mayHaveLeft: true }), ProfileInfoSlice.actions.requestProfileInfoFailure);
  expect(store.getState().Toast.messages.map(({ text }) => text)).toEqual(texts);
});

test('a refused reconnection forgets the member’s own record', async () => {
  const { reconnectRequest, reconnectFailure } = CurrentUserSlice.actions;
  const { run } = await signedInStore(sandbox);
  await run(members.requestCurrentMember(), members.requestCurrentMemberSuccess);
  // The reset comes after the record has loaded and makes the sandbox refuse the session, so there
  // is something to forget when the reconnection fails.
  await sandbox.reset();
  expect((await run(reconnectRequest(), reconnectFailure)).Members.currentMember).toEqual({ status: 'IDLE' });
});

describe('the picture', () => {
  const image = { path: 'file:///me.jpg', mime: 'image/jpeg' };
  // The address expected for the uploaded file `f1`: the base set in `pickPicture`, then the
  // file's id, then `image`.
  const STORED = 'https://pictures.example.com/f1/image';
  const outcomes = [members.updateProfilePicSuccess, members.updateProfilePicFailure];

  /** A loaded record, and an upload whose answer the test gives. */
  async function pickPicture() {
    buildSettings.UCARE_CDN_URL = 'https://pictures.example.com';
    // The `!` is sound because a promise runs its executor at once: `answer` is assigned before
    // `pickPicture` goes on.
    let answer!: (answer: ApiResponse<{ file: string }>) => void;
    const uploaded = new Promise<ApiResponse<{ file: string }>>((resolve) => (answer = resolve));
    const app = await signedInStore(sandbox, 'member', { upload: { upload: () => uploaded } });
    const shown = () => MembersSelectors.currentMember(app.store.getState());
    await app.run(members.requestCurrentMember(), members.requestCurrentMemberSuccess);
    // Taken after the record has loaded and before the picture is picked, so that a failed change
    // can be compared with it.
    const before = shown();
    app.store.dispatch(members.uploadProfilePic({ image }));
    return { ...app, answer, shown, before };
  }

  test('shows at once, outlasts a reload of the record, and reaches the signed-in member when it is saved', async () => {
    const { store, actions, run, answer, shown } = await pickPicture();
    const member = store.getState().currentUser.item as User;
    // Puts the member's own public profile in the store as well, since the saved picture has to
    // reach that third record too.
    store.dispatch(UserProfileSlice.actions.userProfileSuccess({ user: member }));
    // The sandbox still has the old picture when it answers this reload, so the local path can
    // only stay if the pending change is laid over the new record.
    await run(members.requestCurrentMember(), members.requestCurrentMemberSuccess);
    expect(shown()).toMatchObject({ firstName: 'Camille', pictureUrl: image.path });

    answer({ ok: true, data: { file: 'f1' } });
    // Both outcomes end the wait, so a change that fails shows up in the expectations below rather
    // than as a wait without end.
    await untilAction(actions, ...outcomes);
    expect(shown()).toMatchObject({ pictureUrl: STORED, isDefaultPicture: false });
    expect(store.getState().currentUser.item).toMatchObject({ face: STORED, picture: STORED, hasPicture: true });
    expect(store.getState().userProfile[member.vanity].user?.item).toMatchObject({ picture: STORED });
  });

  // The number is how many saves must have been sent: none after a failed upload, which leaves no
  // address to save, and one when the save itself fails.
  test.each<[string, ApiResponse<{ file: string }>, number]>([
    ['upload', { ok: false, problem: 'NETWORK_ERROR' }, 0],
    ['save', { ok: true, data: { file: 'f1' } }, 1],
  ])('is the former one again after a failed %s', async (_, upload, nbSaves) => {
    const { store, actions, answer, shown, before } = await pickPicture();
    await sandbox.fault({ path: '/user', method: 'PATCH', status: 503 });
    answer(upload);
    await untilAction(actions, ...outcomes);

    // The whole record is compared with the former one, not just its address, so that no flag of
    // the abandoned picture may linger.
    expect([shown(), MembersSelectors.profilePicUpdateStatus(store.getState())]).toEqual([before, 'REJECTED']);
    expect(store.getState().Toast.messages).toMatchObject([{ type: 'error' }]);
    expect((await sandbox.requests('/user')).filter(({ method }) => method === 'PATCH')).toHaveLength(nbSaves);
  });

  test('stays removed when it is removed during an upload', async () => {
    const { store, actions, run, answer, shown } = await pickPicture();
    store.dispatch(members.deleteProfilePic());
    // The removal shows before any answer has come, as a new picture does.
    expect(shown()?.isDefaultPicture).toBe(true);
    // The removal must be saved before the upload is answered, or the late answer would not be
    // late.
    await untilAction(actions, ...outcomes);
    answer({ ok: true, data: { file: 'f1' } });
    // Waiting for the upload slice to hold the address proves that the late upload did arrive, and
    // that nobody picked it up for the member.
    await waitFor(() => expect(store.getState().uploadCare.imageUrl).toBe(STORED));

    const state = await run(members.requestCurrentMember(), members.requestCurrentMemberSuccess);
    expect([shown()?.isDefaultPicture, state.currentUser.item?.hasPicture]).toEqual([true, false]);
    // One save in all, with the empty address of the removal: the uploaded picture was never sent.
    expect((await sandbox.requests('/user')).filter(({ method }) => method === 'PATCH')).toMatchObject([
      { body: { pictureUrl: '' } },
    ]);
  });
});
