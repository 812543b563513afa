import { fireEvent, screen } from '@testing-library/react-native';
import type { MessagingApiAd } from '@/domain/messaging/model/Conversation';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { navigateToConversationDetails } from '@/navigation/destinations/messaging';
import { wait } from '@test/gestures';
import { INES, openMessaging, type MessagingWorld } from '@test/openMessaging';

type Fields = MessagingWorld['conversation'];

const rentalOf = (ownerId: string) =>
  ({ id: 'ad', ownerId, category: 'vacations__rentals', type: 'offering' }) as MessagingApiAd;
const SCOUTING: Fields = { flags: ['pro-real-estate-scouting'] };

async function openDetails(conversation?: Fields) {
  const opened = await openMessaging({ conversation });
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
