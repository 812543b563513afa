import { fireEvent, screen } from '@testing-library/react-native';
import type { MessagingApiAd } from '@/domain/messaging/model/Conversation';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { navigateToConversation, navigateToConversationDetails } from '@/navigation/destinations/messaging';
import { navigationRef } from '@/navigation/navigationRef';
import { wait } from '@test/gestures';
import { INES, openMessaging, type MessagingWorld } from '@test/openMessaging';

type Fields = MessagingWorld['conversation'];

const rentalOf = (ownerId: string) =>
  ({ id: 'ad', ownerId, category: 'vacations__rentals', type: 'offering' }) as MessagingApiAd;
const SCOUTING: Fields = { flags: ['pro-real-estate-scouting'] };

async function openDetails(conversation?: Fields, from?: MessagingWorld['destination']) {
  const opened = await openMessaging({ conversation, destination: from });
  await opened.dispatch(navigateToConversation('c'));
  await opened.dispatch(navigateToConversationDetails('c'));
  await wait(1000);
  async function press(text: string) {
    opened.actions.length = 0;
    fireEvent.press(screen.getAllByText(text).at(-1)!);
    await wait(500);
    return opened.actions.find((action) => 'routeName' in action);
  }
  return { ...opened, press };
}

test.each<[string, Fields, string[], string | undefined]>([
  ['no ad', {}, ['Bloquer', 'Signaler', 'Supprimer'], 'USER_PROFILE'],
  ['an own rental', { ad: rentalOf('me') }, ['Rédiger', 'Bloquer', 'Signaler', 'Supprimer'], 'USER_PROFILE'],
  ['someone else’s rental', { ad: rentalOf('ines') }, ['Rédiger', 'Signaler', 'Supprimer'], undefined],
  ['an anonymous member', { participants: [{ ...INES, isAnonymous: true }] }, ['Signaler', 'Supprimer'], undefined],
  ['a scouting professional whose profile is unknown', SCOUTING, ['Supprimer'], 'USER_PROFILE'],
])('the lines, and where the profile leads: %s', async (_, conversation, lines, routeName) => {
  const { press } = await openDetails(conversation);
  const shown = ['Rédiger', 'Bloquer', 'Signaler', 'Supprimer'].filter((verb) =>
    screen.queryByText(RegExp(`^${verb}`)),
  );
  expect(shown).toEqual(lines);
  expect(await press('Inès Roy')).toEqual(routeName && expect.objectContaining({ routeName }));
});

test('a scouting professional’s row leads to their professional profile', async () => {
  const { press, dispatch, sent } = await openDetails(SCOUTING);
  expect(sent(proProfileSlice.actions.requestProProfileList)).toEqual([{ memberId: 'ines' }]);
  await dispatch(proProfileSlice.actions.proProfileListSuccess([{ id: 'pro', memberId: 'ines' }], 'ines'));
  expect(await press('Inès Roy')).toMatchObject({ routeName: 'PRO_PROFILE_PUBLIC', params: { proProfileId: 'pro' } });
});

test('whoever looks at the ad again finds what they were writing', async () => {
  const ad = { id: 'ad', slug: 'velo', title: 'Vélo hollandais', ownerId: 'ines' } as MessagingApiAd;
  const { press, dispatch } = await openDetails({ ad }, () => navigateToClassifiedDetail({ slug: 'velo' }));
  const field = () => screen.getByPlaceholderText(/Inès Roy/, { includeHiddenElements: true });
  fireEvent.changeText(field(), 'Bonjour encore');
  await press('Vélo hollandais');
  expect(navigationRef.getCurrentRoute()?.name).toBe('CLASSIFIED_DETAIL');
  await dispatch(NavigationActions.back());
  expect(navigationRef.getCurrentRoute()?.name).toBe('CONVERSATION_DETAILS_SCREEN');
  expect(field()).toHaveDisplayValue('Bonjour encore');
});

const review = (comment: RegExp) => ({
  routeName: 'MEMBER_REVIEW_WEBVIEW',
  params: { memberId: 'ines', rating: 1, comment: expect.stringMatching(comment) },
});
const letter = (defaultTopic: string, reason: string) => ({
  routeName: 'SUPPORT_MESSAGE',
  params: {
    defaultTopic,
    defaultMessage: expect.stringMatching(RegExp(`\n${reason}\n[^]*\nCamille Durand\n[^]*\n/ui/messages/c$`)),
    reportedConversation: { id: 'c', messages: [{ text: 'Bonjour' }] },
  },
});

test.each([
  ['Démarchage pro', review(/démarchage professionnel.: https?:.*\/ui\/messages\/c$/)],
  ['Manque de respect', review(/irrespectueux.\nhttps?:.*\/ui\/messages\/c$/)],
  ['Pas reçu de réponse', letter('conversation-no-reply', 'Pas reçu de réponse')],
  ['Suspicion arnaque', letter('suspect-scam', 'Suspicion arnaque')],
  ['Autre motif de signalement', letter('other', 'Autre motif de signalement')],
])('reporting "%s" prepares its text', async (reason, destination) => {
  const { press } = await openDetails();
  await press('Signaler la conversation');
  expect(await press(reason)).toMatchObject(destination);
});
