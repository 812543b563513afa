/*
 * Covers the ways a conversation begins: a question about a rental's dates, a professional's
 * message to a private seller, and the contact page shown in a web view. Most steps go through the
 * interface, while actions dispatched to the app jump straight to an ad or a conversation. Faults
 * set in the sandbox refuse a request once, to check that the same button works on a second press.
 * Where guest and host both take part, each has an app of their own, and both look at the
 * conversation about the same ad.
 */
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToClassifiedDetail, navigateToRLXClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { navigateToConversation } from '@/navigation/destinations/messaging';
import { seededBookingUuid } from '@sandbox/bookings/bookings.seed';
import { SMALL_RENTALS } from '@sandbox/bookings/rentals.seed';
import { inDays } from '@sandbox/calendars/calendars';
import { SCOUTED_SALE } from '@sandbox/contacts/contacts.seed';
import { memberOf, memberUuid } from '@sandbox/members/members';
import { conversationIdOf } from '@sandbox/messaging/conversations';
import { HOUSE } from '@sandbox/reviews/stays';
import { keysOfAd } from '@test/keysOfAd';
import { eventually } from '../harness/eventually';
import { webPageOf } from '../harness/webPageOf';
import { withApp, type App } from '../harness/withApp';
import { calendarOf } from '../rentals/calendarPage';

const { open, sandbox } = withApp();

/**
 * Screens underneath keep their buttons in the page, so hidden ones are dropped before the last is
 * taken.
 */
const button = ({ page }: App, name: string) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const reads = ({ page }: App, text: RegExp) => page.getByText(text).filter({ visible: true }).first().waitFor();
const card = ({ page }: App) => page.getByTestId('widget-maximized');
const cardReads = (app: App, text: RegExp) => card(app).filter({ hasText: text }).waitFor();
/**
 * The toast must first be seen and only then be gone; waiting for its absence alone would succeed
 * before it ever appeared.
 */
const outwaits = async (app: App, toast: string) => (await app.sees(toast)).waitFor({ state: 'hidden' });
/**
 * The conversation's identifier is derived from the two members and the ad, so guest and host
 * reach the same one without either looking for it in a list.
 */
const conversationAbout = (slug: string) =>
  navigateToConversation(conversationIdOf([memberUuid('member'), memberUuid('host')], keysOfAd(slug).uuid));

async function signedIn(account: Parameters<App['signIn']>[0]) {
  const app = await open({ pixelRatio: 1 });
  await app.signIn(account);
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  return app;
}

test('a guest asks whether her dates are free; the host confirms them, and she is invited to book', async () => {
  const { barn } = SMALL_RENTALS;
  const [guest, host] = await Promise.all([signedIn('member'), signedIn('host')]);
  // From day 3 to day 6 makes three nights, which the button `Réserver 3 nuits` confirms before
  // any question is asked.
  const dates = { startDate: inDays(3), endDate: inDays(6) };
  await guest.dispatch(ClassifiedFiltersSlice.actions.updateSearchActiveFilters({ vacations_rentals_dates: dates }));
  await guest.dispatch(navigateToRLXClassifiedDetail(keysOfAd(barn)));
  await button(guest, 'Réserver 3 nuits').waitFor();
  // Used twice: the first time it leads to an empty form, the second, once a question has been
  // sent, to a notice that one was already asked.
  async function askAboutDates() {
    await button(guest, 'Poser une question').click();
    await reads(guest, /^Génial/);
    await button(guest, 'Contacter l’hôte').click();
    await (await guest.sees('Disponibilités')).click();
    await guest.standsOn('RLX_CONTACT_MEMBER_FUNNEL__FORM');
    await guest.settles();
  }
  await askAboutDates();
  await (await guest.sees('Modifier')).click();
  await button(guest, 'Effacer').click();
  // Replaces the dates carried over from the search. Days 4 and 8 are what the posted question
  // must contain, not 3 and 6.
  await calendarOf(guest).choose(4, 8);
  await button(guest, 'Valider').click();
  // Pressed without a message on purpose, to bring up the reminder to write one.
  await button(guest, 'Envoyer').click();
  await guest.sees('N’oubliez pas d’écrire votre message');

  const message = 'Bonjour, la grange est-elle libre ?';
  await guest.page.getByLabel('Votre message').fill(message);
  await sandbox.fault({ path: '/questions', method: 'POST', status: 422, body: { title: 'Refusé' }, times: 1 });
  await button(guest, 'Envoyer').click();
  await guest.sees('Refusé');
  await guest.dismissesToast();
  // Nothing is filled in again: the refusal must have left both the message and the dates in the
  // form.
  await button(guest, 'Envoyer').click();
  await guest.standsOn('RLX_CLASSIFIED_DETAIL');
  await outwaits(guest, 'Message envoyé au propriétaire');
  // `findLast` takes the most recent post, the one sent after the refusal.
  const posted = (await sandbox.requests('/questions')).findLast(({ method }) => method === 'POST');
  expect(posted?.body).toMatchObject({ topic: 'calendar', message, start: inDays(4), end: inDays(8) });
  await askAboutDates();
  await reads(guest, /^Vous avez déjà posé une question à Antoine/);

  await guest.dispatch(conversationAbout(barn));
  await cardReads(guest, /n’a pas accepté votre demande/);
  await host.dispatch(conversationAbout(barn));
  await cardReads(host, /Camille s’intéresse à votre location/);
  // The first confirmation is refused, and the button must remain for a second try.
  await sandbox.fault({ path: '/confirm_calendar', status: 409, body: { title: 'Refusé' }, times: 1 });
  await button(host, 'Confirmer').click();
  await host.dismissesToast();
  await button(host, 'Confirmer').click();
  await cardReads(host, /Vous avez invité Camille Durand/);
  // The guest does nothing here: her open conversation has to pick up the host's invitation by
  // itself.
  await cardReads(guest, /vous invite à réserver/);
  await card(guest).getByRole('button', { name: 'Réserver' }).click();
  await guest.standsOn('BOOKING_CREATION_FLOW');
});

test('the host refuses the dates of a question, closes them, and invites the guest to others', async () => {
  const host = await signedIn('host');
  await host.dispatch(conversationAbout(SMALL_RENTALS.mill));
  await button(host, 'Indisponible').click();
  await host.standsOn('EDIT_CLASSIFIED_CALENDAR_WEBVIEW');
  // The parts of the date are reversed to match the button in the web page, so year-month-day
  // becomes day/month/year.
  const french = (days: number) => inDays(days).split('-').reverse().join('/');
  await webPageOf(host).press(`Fermer du ${french(30)} au ${french(34)}`);
  await host.standsOn('CONVERSATION_SCREEN');

  await cardReads(host, /Nous vous faisons confiance/);
  await button(host, 'Inviter à réserver').click();
  await calendarOf(host).choose(3, 6);
  await button(host, 'Envoyer l’invitation').click();
  await cardReads(host, /Vous avez invité Camille Durand/);
  // The notice is waited out before the card is touched.
  await host.page.getByRole('alert').waitFor({ state: 'hidden' });
  // Folds the card and unfolds it again; `card` finds it only in its open form.
  await button(host, 'Masquer').click();
  await button(host, 'Afficher').click();
  await card(host).waitFor();
});

test('a professional spends her last credit on a private sale, and is turned away from a much-scouted one', async () => {
  // The allowance is set before the sign-in, so the app starts out with a single credit to spend.
  await sandbox.control('allowances', { scoutings: 1 });
  const app = await signedIn('professional');
  // Both sales lead to the same screen by the same path; only what that screen then says tells
  // them apart.
  async function scout(slug: string) {
    await app.dispatch(navigateToClassifiedDetail({ slug }));
    await button(app, 'Contacter').click();
    await app.settles();
    await button(app, 'Envoyer un message').click();
    await app.standsOn('SCOUTING_SCREEN');
  }
  await scout(SCOUTED_SALE);
  await reads(app, /déjà été contacté à 3 reprises/);
  await button(app, 'Retour à l’annonce').click();
  await app.standsOn('CLASSIFIED_DETAIL');
  await app.settles();
  await app.page.keyboard.press('Escape');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');

  await scout('longere-a-renover');
  // The credit is still there, so being turned away from the first sale cost nothing.
  await app.sees('1 Pige Mandat restante');
  const text = 'Bonjour, deux de mes clients cherchent une longère comme la vôtre.';
  await app.page.getByLabel('Message (Obligatoire)').fill(text);
  await button(app, 'Envoyer').click();
  await app.standsOn('CONVERSATION_SCREEN');
  await app.page.getByTestId('message').filter({ hasText: text }).waitFor();
  // Leaving the conversation is what brings up the notice that no credit is left.
  await app.page.keyboard.press('Escape');
  await reads(app, /^Il ne vous reste plus de Pige Mandat/);
  await button(app, 'Voir mon abonnement et mes options').click();
  await app.standsOn('PRO_PROFILE_PLAN_WEBVIEW_SCREEN');
});

test('the link of a rental’s contact page opens its calendar', async () => {
  const app = await signedIn('member');
  // Only the ad is given here, with no booking; the next scenario adds one and gets a link to it
  // in the page.
  await app.dispatch(NavigationActions.navigate({ routeName: 'CONTACT_MEMBER_CLASSIFIED', params: { slug: HOUSE } }));
  await webPageOf(app).press('Voir l’annonce');
  await app.standsOn('RLX_CLASSIFIED_DETAIL');
  await app.sees('Sélectionnez les dates');
});

test('a guest looks at her booking from the contact page, comes back, and sends', async () => {
  const app = await signedIn('member');
  const { firstName, vanity: landlordVanity } = memberOf('host');
  const bookingUuid = seededBookingUuid('sent');
  const params = { slug: HOUSE, firstName, bookingUuid, landlordVanity };
  await app.dispatch(NavigationActions.navigate({ routeName: 'CONTACT_MEMBER_CLASSIFIED', params }));
  await app.sees('Contacter Antoine');
  const page = webPageOf(app);
  const text = 'Pourrions-nous laisser nos bagages dès midi ?';
  // Written before going off to the booking and not typed again afterwards. Finding it in the
  // conversation proves that the page kept its content meanwhile.
  await page.frame.getByLabel('Votre message').fill(text);
  await page.press('Voir la réservation');
  await app.standsOn('BOOKING_DETAIL');
  await app.settles();
  await app.page.keyboard.press('Escape');
  await app.standsOn('CONTACT_MEMBER_CLASSIFIED');

  await page.press('Envoyer');
  await app.standsOn('CONVERSATION_SCREEN');
  await app.page.getByTestId('message').filter({ hasText: text }).waitFor();
  // The contact page must not linger beneath the conversation once the message is sent. It may
  // take a moment to go, hence the retries.
  await eventually(async () => expect(await app.page.getByTestId('web-view').count()).toBe(0));
});
