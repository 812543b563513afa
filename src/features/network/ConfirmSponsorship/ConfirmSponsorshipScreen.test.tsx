import { act, fireEvent, screen } from '@testing-library/react-native';
import type { MemberRelation } from '@/domain/network/model/MemberRelation';
import { SponsorUserSlice } from '@/domain/network/store/decisionSlices';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import { navigateToConfirmSponsorshipAction as confirm } from '@/navigation/destinations/sponsorship';
import {
  button,
  flagOff,
  heldOperation,
  ok,
  openNetwork,
  press,
  refused,
  relationWith,
  routeInFront,
} from '@test/network';

beforeEach(() => jest.useFakeTimers());

const abel = relationWith('Abel', { outward: { referralRequestSent: true, motivation: 'Merci !' } });

const field = () => screen.getByLabelText(/^Votre lien avec/);
const type = (text: string) => act(async () => fireEvent.changeText(field(), text));

async function openOn(memberRelation: MemberRelation | undefined, options?: Parameters<typeof openNetwork>[1]) {
  const platform = {
    sponsorUser: heldOperation(),
    ignoreSponsorship: heldOperation(),
    getMemberRelation: heldOperation(),
  };
  const app = await openNetwork('HELP', { ...options, platform });
  await app.dispatch(confirm({ memberRelation, relatedMemberId: 'Abel-id' }));
  return { ...app, ...platform };
}

test.each([
  ['', 'Ce champ est obligatoire'],
  ['ab', 'Le lien de parrainage doit contenir 3 caractères minimum'],
  ['   ', undefined],
])('the relationship %j is not sent, and typing clears the error', async (text, error) => {
  const { sponsorUser } = await openOn(abel);
  await type(text);
  await press('Parrainer');
  expect(sponsorUser).not.toHaveBeenCalled();
  expect(field().props['aria-invalid']).toBe(true);
  expect(screen.queryByRole('alert')?.props.children).toBe(error);
  expect(screen.queryByText(/^Cette information/)).toBeNull();

  await type('a');
  expect(field().props['aria-invalid']).toBeFalsy();
  expect(screen.getByText(/^Cette information/)).toBeOnTheScreen();
});

test('a refused sponsorship keeps its text; an accepted one, and no other, puts the profile in its place', async () => {
  const { dispatch, events, toasts, sponsorUser, getMemberRelation } = await openOn(abel);
  await type(' abc ');
  await press('Parrainer');
  expect(button('Parrainer')).toBeDisabled();
  expect(button('Ignorer')).toBeDisabled();
  await sponsorUser.answer(refused({ detail: 'Trop tôt.' }));
  expect(toasts()).toEqual(['Trop tôt.']);

  await dispatch(SponsorUserSlice.actions.sponsorUserSuccess({ vanity: 'Basile' }));
  await act(async () => fireEvent(field(), 'submitEditing'));
  expect(sponsorUser.mock.calls[1]).toEqual([{ confirmed: true, relationship: ' abc ', vanity: 'Abel' }]);
  await sponsorUser.answer(ok({ member: { vanity: 'Abel', referee: true } }));
  expect(routeInFront()).toMatchObject({ name: 'USER_PROFILE', params: { vanity: 'Abel', isJustSponsored: true } });
  expect(events('linked validated')[0]).toMatchObject({ request_type: 'not_yet_request_motivated' });
  expect(getMemberRelation).not.toHaveBeenCalled();

  await dispatch(NavigationActions.back());
  expect(routeInFront()?.name).toBe('HELP');
});

test('an ignore that ends under another screen closes its own, and only later', async () => {
  const { dispatch, events, ignoreSponsorship } = await openOn(abel);
  await press('Ignorer');
  await dispatch(NavigationActions.navigate({ routeName: 'USER_PROFILE' }));
  await ignoreSponsorship.answer(ok({}));
  expect(routeInFront()?.name).toBe('USER_PROFILE');

  await dispatch(NavigationActions.back());
  expect(routeInFront()?.name).toBe('HELP');
  expect(events('decision button clicked')).toMatchObject([{ response: 'ignore', page: 'sponsor_member' }]);
});

test.each([
  ['a newcomer', 'INV', [], true],
  ['a member', 'CONFIRMED', [], false],
  [
    'a newcomer, without the flag',
    'INV',
    [flagOff(NewFeaturesEnum.SPONSORSHIP_CENTER_SPONSORSHIP_LIMIT_ENABLED)],
    false,
  ],
])('at the limit, %s', async (_, status, given, isBlocked) => {
  const limit = ok({ sponsorshipCount: 5, sponsorshipLimit: 5 });
  await openOn(relationWith('Abel', {}, status), { limit, given });
  expect({
    card: !!screen.queryByTestId('sponsorship_limit'),
    warning: !!screen.queryByText(/^Vous avez atteint la limite de parrainage de/),
    field: !field().props.editable,
    button: !!button('Parrainer').props.accessibilityState.disabled,
  }).toEqual({ card: isBlocked, warning: isBlocked, field: isBlocked, button: isBlocked });
  expect(button('Ignorer')).toBeEnabled();
});

test.each([
  [404, 'Cette demande de parrainage n’est plus disponible.'],
  [403, 'Interdit.'],
])('a relation answered with %i is told, and the screen leaves', async (status, text) => {
  const { getMemberRelation, toasts } = await openOn(undefined);
  await getMemberRelation.answer(refused({ status, detail: 'Interdit.' }, status));
  expect(toasts()).toEqual([text]);
  expect(routeInFront()?.name).toBe('HELP');
});

test('a link that reaches the open screen keeps nothing of the member before', async () => {
  const { dispatch, getMemberRelation } = await openOn(abel);
  await type('Voisins');
  await dispatch(confirm({ relatedMemberId: 'Basile-id', isRequest: true }));
  expect(screen.queryByText('Abel Roux')).toBeNull();

  await getMemberRelation.answer(ok(relationWith('Basile', { outward: { status: 'REFUSED', relationship: 'Amis' } })));
  expect(screen.getByText('Vous avez refusé de parrainer Basile.')).toBeOnTheScreen();
  expect(field()).toHaveDisplayValue('Amis');
});
