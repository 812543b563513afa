import { frenchDay } from '@sandbox/kit/frenchDay';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { bookingPage } from './bookingPage';
import { refusal } from './bookingRules';
import { findBooking } from './bookings';

export default sandboxModule(({ site }) => {
  // It opens in the phone's browser, which has no session: who has its address may read it.
  site.get('/receipts/:uuid', (c) => {
    const booking = findBooking(c.req.param('uuid'));
    if (!booking?.approvedAt) throw refusal(404, 'Ce reçu n’existe pas.');

    const lines = { 'Payé le': frenchDay(booking.approvedAt) };
    return bookingPage(c, booking, { title: 'Reçu de paiement', total: 'Total réglé', lines });
  });
});
