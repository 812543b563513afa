/*
 * Plays the payment of a booking without charging anything: the card parameter of the submitted
 * form decides the outcome. Both the page and its submission pass through forGuest. A failure
 * shows the page again with its reason, and a success sends the draft and redirects to the
 * confirmation.
 */
import type { Context } from 'hono';
import { HTTPException } from 'hono/http-exception';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { webPage } from '@sandbox/kit/webPage';
import { webRoute } from '@sandbox/kit/webRoute';
import { visitorOf } from '@sandbox/site/visitorOf';
import { bookingPage } from './bookingPage';
import { type Booking, findBooking } from './bookings';
import { sendDraft } from './bookingSteps';

const PAYMENT = 'next__ui__booking__uuid__payment';

/** Answers the booking's guest alone. */
const forGuest = (answer: (c: Context, booking: Booking) => Response | Promise<Response>) =>
  webRoute(PAYMENT, (c, { uuid }) => {
    const booking = findBooking(uuid);
    // A booking of somebody else gets the same page as one that doesn't exist, and so does a
    // visitor who isn't signed in.
    return booking && booking.tenantUuid === visitorOf(c)?.uuid
      ? answer(c, booking)
      : webPage(c, { title: 'Paiement', text: 'Cette réservation n’existe pas.' });
  });

const paymentPage = (c: Context, booking: Booking, alert?: string) =>
  bookingPage(c, booking, {
    title: 'Paiement',
    total: 'Total à régler',
    alert,
    buttons: [
      { text: 'Payer', submit: '?card=accepted' },
      { text: 'Payer avec une carte refusée', submit: '?card=refused' },
    ],
  });

async function pay(c: Context, booking: Booking) {
  // Returns before anything is sent, so the guest can try again.
  if (c.req.query('card') === 'refused') return paymentPage(c, booking, 'Votre carte a été refusée.');
  try {
    sendDraft(booking);
  } catch (refusal) {
    // Only refusals become an alert on the page; any other error is passed on.
    if (!(refusal instanceof HTTPException)) throw refusal;
    const { detail, message } = (await refusal.getResponse().json()) as Record<string, string>;
    return paymentPage(c, booking, detail ?? message);
  }
  // With 303 the browser fetches the confirmation by GET, so reloading it doesn't pay again.
  return c.redirect(`/ui/booking/${booking.uuid}/confirmation`, 303);
}

const confirmation = webRoute('next__ui__booking__uuid__confirmation', (c) =>
  webPage(c, {
    title: 'Votre demande est envoyée',
    text: 'Rien n’est débité tant que le propriétaire ne l’a pas acceptée.',
    buttons: [{ text: 'Voir mes voyages', to: '/ui/booking/your-trips/waiting' }],
  }),
);

export default sandboxModule(({ site }) => {
  site.get('*', forGuest(paymentPage));
  site.post('*', forGuest(pay));
  site.get('*', confirmation);
});
