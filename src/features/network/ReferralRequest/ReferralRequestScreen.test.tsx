import { act, fireEvent, screen } from '@testing-library/react-native';
import { Share } from 'react-native';
import { goBackAction } from '@/core/goBackAction';
import type { User } from '@/core/member/User';
import { normalizeMemberRelation } from '@/domain/network/model/RelationMember';
import { navigateToReferralRequestAction } from '@/navigation/destinations/sponsorship';
import { wait } from '@test/gestures';
import { button, heldOperation, ok, openNetwork, press, refused, relationWith, routeInFront } from '@test/network';

beforeEach(() => jest.useFakeTimers());

const REQUEST = 'REFERRAL_REQUEST_SCREEN';
const MOTIVATION = ' Nous étions voisins à Lille. ';
const [paul, marc] = ['Paul', 'Marc'].map((name) => normalizeMemberRelation(relationWith(name)));

const field = () => screen.getByLabelText('Message (obligatoire)');

async function send(text = MOTIVATION) {
  fireEvent.changeText(field(), text);
  await press('Envoyer');
}

async function openRequest(user: Partial<User>, member: Partial<User> = { isEmailVerified: true }) {
  const platform = {
    referralRequest: heldOperation(),
    getUser: heldOperation(),
    getEmails: heldOperation(),
    getSentMotivatedRequests: heldOperation(),
  };
  const app = await openNetwork('HELP', { member, platform });
  await app.dispatch(navigateToReferralRequestAction(user));
  return { ...app, ...platform };
}

test('thirty characters are sent as typed, once; the screen closes, and a second later says so', async () => {
  const { referralRequest, events, toasts } = await openRequest(paul);
  await send(' '.repeat(36));
  await send(MOTIVATION.slice(1));
  expect(screen.getByText('Ce champ requiert 30 caractères minimum')).toBeOnTheScreen();
  await send();
  await press('Envoyer');
  expect(screen.getByText('30 caractères minimum')).toBeOnTheScreen();
  expect(referralRequest.mock.calls).toEqual([[{ motivation: MOTIVATION, requestedTo: 'Paul-id' }]]);
  expect(events('decision button')).toMatchObject([
    { response: 'not_yet_request_motivated_sent', page: 'onboarding', nb_referees: 7, nb_referrers: 3 },
  ]);

  await referralRequest.answer(ok({}));
  expect([routeInFront()?.name, toasts()]).toEqual(['HELP', []]);
  await wait(1000);
  expect(toasts()).toEqual(['Votre demande de parrainage a bien été envoyée à Paul Roux']);
});

test.each([
  [ok({}), []],
  [refused({ detail: 'Trop tard.' }), ['Trop tard.']],
])('a late answer (%j) to a request that was left doesn’t pass for the next one’s', async (answer, told) => {
  const { referralRequest, dispatch, toasts } = await openRequest(paul);
  await send();
  await dispatch(goBackAction());
  await dispatch(navigateToReferralRequestAction(marc));
  await send();
  await referralRequest.answer(answer);
  await wait(1000);
  expect([routeInFront()?.name, toasts()]).toEqual([REQUEST, told]);
});

test('a member known by their vanity alone is looked up, again after a failure, before anything can be sent', async () => {
  const { getUser, referralRequest } = await openRequest({ ...paul, uuid: undefined });
  await getUser.answer(refused({ message: 'Profil indisponible.' }));
  expect(button('Envoyer')).toBeDisabled();
  await act(async () => fireEvent.press(screen.getByText('Réessayer')));
  await getUser.answer(ok({ vanity: 'Paul', uuid: 'found-id' }));
  await send();
  expect(referralRequest).toHaveBeenCalledWith({ motivation: MOTIVATION, requestedTo: 'found-id' });
});

test.each([
  [{ email: 'camille@example.com' }, 1, true],
  [{ email: 'camille@example.com', isEmailVerified: true }, 0, false],
  [{}, 0, true],
])('for %j the address is checked %i time, and the form locked: %s', async (member, checks, isLocked) => {
  const { getEmails } = await openRequest(paul, member);
  expect(getEmails).toHaveBeenCalledTimes(checks);
  expect(field().props.editable).toBe(!isLocked);
  expect(!!screen.queryByText('Renvoyer l’email de vérification')).toBe(isLocked);
});

test('a member who is asked by other means reads what is wanted, in the subject too', async () => {
  const share = jest.spyOn(Share, 'share').mockRejectedValue(new Error('Left'));
  await openRequest(paul);
  await press('Demander le parrainage via…');
  const subject = 'Peux-tu me parrainer sur Quorvel\u00a0?';
  const message = expect.stringMatching(/^Bonjour Paul,\nPourrais-tu me parrainer .*\nhttp.*camille.*\nCamille$/s);
  // Android reads the title, an iPhone the option.
  expect(share.mock.lastCall).toMatchObject([{ title: subject, message }, { subject }]);
});

test('a member who was asked before gets no form', async () => {
  await openRequest({ ...paul, hasReceivedSponsorshipRequestFromMe: true });
  expect(screen.getByText('Parrainage en attente')).toBeOnTheScreen();
  expect(screen.queryByText(/^Envoyer|via…$/)).toBeNull();
});
