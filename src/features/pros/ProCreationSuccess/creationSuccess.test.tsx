/*
 * Checks the success screen by feeding it store actions, and the flight of the confetti by
 * arithmetic. `open` puts a profile and the flag in the store, and `found` then plays the answer
 * with a given number of ads. The tests look at the words on the screen and at the actions sent,
 * among them the one that opens the payment page.
 */
import { screen } from '@testing-library/react-native';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { proProfileSlice } from '@/domain/pros/store/proProfileSlice';
import { NavigationActions } from '@/navigation/actions';
import { flagsOn } from '@test/flagsOn';
import { openProScreen } from '@test/openProScreen';
import { placeOf, throwPieces } from './confettiFlight';

const pro = proProfileSlice.actions;

/**
 * The ads carry only a `uuid` and a title, hence the cast.
 */
const found = (count: number) =>
  pro.getImportedProClassifiedsListSuccess({
    memberId: 'me',
    classifieds: Array.from({ length: count }, (_, index) => ({ uuid: `ad ${index}`, title: 'Studio' }) as Classified),
  });
/**
 * The profile is stored without a subscription, so a real estate one may need a plan.
 */
const open = (activityCategory: string, hasOffers: boolean) =>
  openProScreen('PRO_PROFILE_SUCCESS_SCREEN', { proProfileId: 'p' }, [
    pro.profileProSuccess({ id: 'p', activityCategory }),
    ...flagsOn(hasOffers ? 'PRO_PROFILE_OFFERS' : undefined),
  ]);

// The first row meets all the conditions of an offer, and each later row breaks one: the flag is
// off, the trade is another, or there is no ad.
test.each([
  [1, 'real_estate', true, /1 annonce Pro déjà/, true],
  [1, 'real_estate', false, /1 annonce Pro déjà/, false],
  [3, 'work', true, /3 annonces Pro déjà/, false],
  [0, 'real_estate', true, /pas trouvé d’annonce/, false],
])('%i ads in %s, offers %s', async (count, category, hasOffers, text, isOffered) => {
  const { dispatch } = await open(category, hasOffers);
  // The greeting must wait for the answer, as the load is still under way.
  expect(screen.queryByText('Profil Pro activé')).toBeNull();
  await dispatch(found(count));
  expect(screen.getByText(text)).toBeOnTheScreen();
  const shown = ['renseigner votre mandat SEPA', 'Renseigner SEPA', 'Voir votre Profil Pro'];
  // With an offer, the button to the profile reads "Passer", so "Voir votre Profil Pro" shows only
  // without one.
  expect(shown.map((words) => !!screen.queryByText(words))).toEqual([isOffered, isOffered, !isOffered]);
});

test('nobody pays twice: a plan is offered until one is held, and a press waits for the profile that is being read', async () => {
  const { dispatch, press, sent, actions } = await open('real_estate', true);
  const agent = { id: 'p', activityCategory: 'real_estate' };
  const nbPayments = () => actions.filter((one) => 'routeName' in one && one.routeName === 'BUY_SUBSCRIPTION').length;
  await dispatch(found(1));

  // Back from the payment page, where it was left unpaid.
  await dispatch(pro.requestProfilePro({ proProfileId: 'p' }));
  // The press falls in the middle of a read and is kept: the answer without a plan opens the
  // payment page with no second press.
  await press('Renseigner SEPA');
  expect(nbPayments()).toBe(0);
  await dispatch(pro.profileProSuccess(agent));
  expect(nbPayments()).toBe(1);
  await dispatch(NavigationActions.back());

  // Back again, having paid, but the first answer is lost.
  await dispatch(pro.requestProfilePro({ proProfileId: 'p' }));
  await dispatch(pro.profileProFailure({ proProfileId: 'p' }));
  await press('Renseigner SEPA');
  // The test sent two of these itself; the third comes from the press, which reads the profile
  // again after the failure.
  expect(sent(pro.requestProfilePro)).toHaveLength(3);
  await dispatch(pro.profileProSuccess({ ...agent, activeSubscriptionId: 'plan' }));
  // The one payment is the earlier one. The answer brought a plan, so the waiting press is dropped
  // and the button goes.
  expect([nbPayments(), !!screen.queryByText('Renseigner SEPA')]).toEqual([1, false]);
  expect(screen.getByText('Voir votre Profil Pro')).toBeOnTheScreen();
});

test('a failure is never told as “no ad”, and the arrow leads to the ads', async () => {
  const { dispatch, press, sent, actions } = await open('work', false);
  await dispatch(pro.getImportedProClassifiedsListFailure({ memberId: 'me' }));
  expect(screen.queryByText(/annonce Pro existante/)).toBeNull();
  await press('Réessayer');
  // One load on opening and one from the retry.
  expect(sent(pro.getImportedProClassifiedsList)).toHaveLength(2);
  await press('Retour');
  expect(actions).toContainEqual(expect.objectContaining({ routeName: 'CLASSIFIEDS' }));
});

// The piece waits 0.5 s. At 0.3 s it is still at its start; at 1.5 s it has flown for 1 s, to 100
// + 200 = 300. At 2.5 s it would be at 500, which is 116 past the wall at 400 - 16 = 384, and a
// quarter of that is sent back. Thrown to the left, it would be at -100 and returns to 25.
test.each([
  [0.3, 200, { x: 100, y: -60 }],
  [1.5, 200, { x: 300, y: 140 }],
  [2.5, 200, { x: 384 - 116 / 4, y: 340 }],
  [1.5, -200, { x: 25, y: 140 }],
])('after %d s at %d points a second, a piece of confetti is at %j', (seconds, xSpeed, place) => {
  // The values that the result depends on are set by hand, over the random ones of the throw.
  const piece = { ...throwPieces(400)[0], x: 100, xSpeed, ySpeed: 200, delay: 0.5, elasticity: 0.25 };
  expect(placeOf(piece, seconds, 400)).toMatchObject(place);
});
