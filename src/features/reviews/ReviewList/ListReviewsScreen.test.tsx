import { screen } from '@testing-library/react-native';
import type { MemberRelation } from '@/domain/network/model/MemberRelation';
import { MemberRelationSlice } from '@/domain/network/store/MemberRelationSlice';
import { wait } from '@test/gestures';
import { ok, openReviewScreen, press, refused } from '@test/openReviewScreen';

beforeEach(() => jest.useFakeTimers());

const relationWith = (id: string, firstName: string) =>
  ({ relatedMember: { id, firstName }, inward: {}, outward: {} }) as MemberRelation;
const createdAt = '2024-05-03T10:00:00Z';
const REVIEWS = [4, 4, 4, 5].map((rating, index) => ({
  id: `r${index}`,
  rating,
  status: 'accepted',
  text: 'Bien.',
  createdAt,
  reply: index ? undefined : { text: 'Merci.', createdAt },
}));

test('an ad’s list waits for its owner, not for whichever member is held, and offers a retry', async () => {
  const get = jest.fn(async () => ok(REVIEWS));
  const getMemberRelation = jest.fn(async () => ok(relationWith('antoine-id', 'Antoine')));
  getMemberRelation.mockResolvedValueOnce(refused({}));
  await openReviewScreen(
    'LIST_REVIEWS_SCREEN',
    { type: 'ad', adId: 'ad', adOwnerId: 'antoine-id' },
    {
      clients: { membership: { get }, platform: { getMemberRelation } },
      given: [
        MemberRelationSlice.actions.memberRelationSuccess({
          relatedMemberId: 'marc-id',
          memberRelation: relationWith('marc-id', 'Marc'),
        }),
      ],
    },
  );
  expect(screen.queryByText('Bien.')).toBeNull();

  await press('Réessayer');
  await wait();
  expect(screen.getByText('4,3')).toBeOnTheScreen();
  expect(screen.getByText(/Réponse de Antoine/)).toBeOnTheScreen();
  expect(screen.queryByText('Répondre')).toBeNull();
  expect(get).toHaveBeenCalledTimes(1);
});
