import { ads, findAd } from '@sandbox/ads/ads';
import { dayAfter, daysUntil, inDays } from '@sandbox/calendars/calendars';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';
import { signedIn } from '@sandbox/kit/signedIn';
import { findMember } from '@sandbox/members/members';
import { bookings, isOpenInvitation } from './bookings';
import { seededBookingUuid } from './bookings.seed';

/** Off until a journey asks: either would raise a pop-up over the home of all the others. */
const switches = seeded(() => ({ seededInvitations: false, summerDiscount: false }));

const SEEDED = [seededBookingUuid('invitation'), seededBookingUuid('laterInvitation')];

function nextSummer() {
  const today = inDays(0);
  const year = Number(today.slice(0, 4)) + (today.slice(5) < '07-01' ? 0 : 1);
  return { from: `${year}-07-01`, to: `${year}-08-31` };
}

export default sandboxModule(({ services, control }) => {
  // Its dates are shown as they come, so this stay ends on the day of departure.
  services.get('/vacation/public/booking_invite_tenant_notifications', (c) => {
    const { uuid } = signedIn(c);
    const pending = bookings
      .filter((booking) => booking.tenantUuid === uuid && isOpenInvitation(booking))
      .filter((booking) => switches.seededInvitations || !SEEDED.includes(booking.uuid));
    return c.json(
      pending.map((booking) => {
        const { firstName, lastName } = findMember(booking.landlordUuid)!;
        return {
          id: booking.uuid,
          hostFullName: `${firstName} ${lastName}`,
          city: findAd(booking.adUuid)?.city,
          start: booking.startedAt,
          end: dayAfter(booking.endedAt),
        };
      }),
    );
  });

  services.get('/vacation/public/should_see_summer_2024_discount_promotion_entry_points', (c) => {
    const { uuid } = signedIn(c);
    const ad = ads.find(
      ({ owner, category, status }) =>
        owner.uuid === uuid && category === 'vacations__rentals' && status === 'published',
    );
    if (!switches.summerDiscount || !ad) return c.json({ data: null });
    const { from, to } = nextSummer();
    const nbNightsAvailable = daysUntil(ad, from, dayAfter(to)).filter(({ isAvailable }) => isAvailable).length;
    return c.json({ data: { classifiedId: ad.uuid, title: ad.title, nbNightsAvailable, from, to } });
  });

  control.post('/booking-reminders', async (c) => {
    Object.assign(switches, await bodyOf<typeof switches>(c));
    return c.body(null, 204);
  });
});
