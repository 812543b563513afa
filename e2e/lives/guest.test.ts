/*
 * Plays a rental from both sides, with a guest and a host signed in at the same time. What one of
 * them does has to appear on the other's screen, so the steps alternate and each waits for the
 * other's message, card or booking before it goes on. The helpers take the person as their first
 * argument and find their way from the tabs, so they work from wherever the previous step ended.
 * The card above the conversation tells how far the booking has come, up to its disappearance.
 */
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { calendarOf } from '../rentals/calendarPage';
import { searchRentals } from '../search/searchRentals';
import { type Person, signedIn } from './steps';

const world = withApp();

const HOUSE = 'Maison de famille à deux pas de l’océan';
const QUESTION = 'Bonjour, le jardin est-il clos ? Nous venons avec notre chien.';
const ANSWER = 'Entièrement, et il est le bienvenu.';
const REQUEST = 'Parfait, nous serons deux.';

const card = ({ page }: Person) => page.getByTestId('widget-maximized');
/**
 * Waits for a card with this text, so it also covers the time the card takes to change.
 */
const cardReads = (person: Person, text: RegExp) => card(person).filter({ hasText: text }).waitFor();
const booking = ({ page }: Person, text: string) => page.getByTestId(/^booking_/).filter({ hasText: text });

/**
 * Going back to the tabs first makes the conversation open anew, even for someone who is already
 * in it.
 */
async function openConversation(person: Person, withWhom: string) {
  await person.backToTabs();
  await person.tab('Messages');
  await person.tap(person.page.getByTestId(/^conversation-/).filter({ hasText: withWhom }));
  await person.standsOn('CONVERSATION_SCREEN');
}

async function openFromProfile(person: Person, entry: string) {
  await person.backToTabs();
  await person.tab('Profil');
  await person.press(entry);
}

/** The markers of a town lie over each other until the map comes closer. */
async function tapMarker({ page, settles }: Person, title: string) {
  const marker = page.getByTestId('map').getByRole('button', { name: title });
  await marker.waitFor();
  await eventually(async () => {
    await settles();
    // The click fails after 1.5 seconds if another marker covers this one. The wheel then brings
    // the map closer around the marker, and the error is thrown again so that `eventually` makes
    // another attempt.
    await marker.click({ timeout: 1500 }).catch(async (error) => {
      const { x, y, width, height } = (await marker.boundingBox())!;
      await page.mouse.move(x + width / 2, y + height / 2);
      await page.mouse.wheel(0, -240);
      throw error;
    });
  }, Date.now() + 40_000);
}

test('a guest finds a house on the map, asks, books and pays; the host adds his IBAN and accepts', async () => {
  // The guest is Paul, the host Antoine: each looks for the other's name in the list of
  // conversations.
  const [guest, host] = await Promise.all([signedIn(world, 'empty'), signedIn(world, 'host')]);

  await searchRentals(guest, 'Biarritz');
  await tapMarker(guest, HOUSE);
  await guest.tap(guest.page.getByTestId('map-card').getByText(HOUSE));
  await guest.standsOn('RLX_CLASSIFIED_DETAIL');
  for (const name of ['Poser une question', 'Contacter l’hôte', 'Autre']) await guest.press(name);
  await guest.field('Votre message').fill(QUESTION);
  await guest.press('Envoyer');
  await guest.sees('Message envoyé au propriétaire');

  // Opened before the answer is sent, and kept open until the request arrives.
  await openConversation(host, 'Paul');
  await host.inbox.message(QUESTION).waitFor();
  await cardReads(host, /Inviter à réserver/);
  await host.inbox.send(ANSWER);

  await openConversation(guest, 'Antoine');
  await guest.inbox.message(ANSWER).waitFor();
  await cardReads(guest, /^Ne laissez pas cette location vous échapper/);
  await guest.tap(card(guest).getByRole('button', { name: /^Réserver/ }));
  // From 2 to 6 makes the four nights of the button below.
  await calendarOf(guest.app).choose(2, 6);
  await guest.press('Réserver 4 nuits');
  await guest.sees('Votre réservation');
  // `\s` also matches a no-break space before the euro sign.
  await guest.reads(/^988,80\s€$/);
  await guest.field('Votre message').fill(REQUEST);
  await guest.press('Finaliser la réservation');
  await guest.site.press('Payer');
  await guest.press('Vos voyages');
  // The status is looked for in the row of this house, not just somewhere in the list.
  await booking(guest, HOUSE).filter({ hasText: 'En attente' }).waitFor();

  // The host has not left the conversation.
  await host.inbox.message(REQUEST).waitFor();
  await cardReads(host, /Paul Renaud souhaite réserver/);
  // Opened again, since paying led the guest away to the list of trips.
  await openConversation(guest, 'Antoine');
  await cardReads(guest, /^Vous avez envoyé une demande de réservation à Antoine/);
  await guest.tap(card(guest).getByRole('button', { name: 'Voir la demande' }));
  await guest.standsOn('BOOKING_DETAIL');
  await guest.reads(/^En attente/);

  await openFromProfile(host, 'Gérer vos réservations');
  await host.press('Renseignez votre IBAN');
  await host.press('Ajoutez votre IBAN');
  await host.site.press('Terminer');
  // Two separate waits: the web page has to close, and the request for an IBAN has to leave the
  // screen, which shows that the app has learnt of the change.
  await host.page.getByTestId('web-view').waitFor({ state: 'detached' });
  await host.button('Renseignez votre IBAN').waitFor({ state: 'detached' });
  await openConversation(host, 'Paul');
  await host.press('Accepter ou Refuser');
  await host.press('Accepter la demande');
  await host.sees('Contacter Paul');

  // An accepted stay leaves nothing to do, and so no card.
  await host.press('Retour');
  await host.standsOn('CONVERSATION_SCREEN');
  // The message proves that the conversation has loaded. Without it, the absence of a card could
  // be that of an empty screen.
  await host.inbox.message(REQUEST).waitFor();
  await card(host).waitFor({ state: 'detached' });
  await openConversation(guest, 'Antoine');
  await guest.inbox.message(REQUEST).waitFor();
  await card(guest).waitFor({ state: 'detached' });

  // The same path for both persons; what differs is the list, the text of the row, the other's
  // name and the total.
  async function seesStay(person: Person, list: string, row: string, other: string, total: RegExp) {
    await openFromProfile(person, list);
    await person.tab('À venir');
    await person.tap(booking(person, row));
    // The status agrees with its noun, so both "Accepté" and "Acceptée" will do.
    await person.reads(/^Acceptée?$/);
    await person.sees(`Contacter ${other}`);
    await person.reads(total);
  }
  // The two sides differ on purpose: the guest pays 988,80 €, which is 28,80 € more than the
  // 960,00 € the host sees.
  await Promise.all([
    seesStay(guest, 'Vos voyages', HOUSE, 'Antoine', /^988,80\s€$/),
    seesStay(host, 'Gérer vos réservations', 'Paul Renaud', 'Paul', /^960,00\s€$/),
  ]);
});
