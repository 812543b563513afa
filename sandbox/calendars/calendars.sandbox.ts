import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import type { Context } from 'hono';
import { fromHundredths } from '@/core/hundredths';
import { calendarDate } from '@/core/stayDays';
import type { Ad } from '@sandbox/ads/Ad';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { demand, refusal } from '@sandbox/tenancy/refusal';
import { calendarOf, dayAfter, dayOf, daysUntil, defaultsOf, inDays, isLetByWeek, noonOf } from './calendars';
import { priceOfStay } from './priceOfStay';
import { rentalOfPath } from './rentalOfPath';

const RENTAL = '/vacation/public/classified/:classifiedId';
const UP_TO_DATE_DAYS = 60;
const LONGEST_INTERVAL_DAYS = 800;

/** Bare dates or date-times, which name a day of this machine's time zone. */
function intervalOf(c: Context) {
  const [start, end] = ['startingAt', 'endingAt'].map((name) => parseISO(c.req.query(name) ?? ''));
  demand('Ces dates ne sont pas valides.', { startingAt: isValid(start), endingAt: isValid(end) });
  const [first, last] = [start, end].map(calendarDate);
  demand('Cette période n’est pas valide.', {
    endingAt: first <= last && last <= dayAfter(first, LONGEST_INTERVAL_DAYS),
  });
  return [first, last];
}

function headerOf(ad: Ad) {
  const { updatedAt } = calendarOf(ad);
  const calendarNotUpToDate = !!updatedAt && updatedAt < inDays(-UP_TO_DATE_DAYS);
  return { ...defaultsOf(ad), manually_updated_at: updatedAt, calendarNotUpToDate };
}

const isAbsentOrBetween = (value: number | undefined, least: number, most: number) =>
  value === undefined || (Number.isInteger(value) && value >= least && value <= most);

export default sandboxModule(({ services }) => {
  services.get(`${RENTAL}/calendar`, (c) => c.json(headerOf(rentalOfPath(c))));

  services.patch(`${RENTAL}/calendar`, async (c) => {
    const member = signedIn(c);
    const { defaultMinNights, defaultPriceNight100 } = await bodyOf<ReturnType<typeof defaultsOf>>(c);
    const ad = rentalOfPath(c);
    if (ad.owner.uuid !== member.uuid) throw refusal(403, 'Ce calendrier n’est pas le vôtre.');
    demand('Le séjour minimum va de 1 à 90 nuits, et le prix d’une nuit de 1 à 99\u00a0999\u00a0€.', {
      defaultMinNights: isAbsentOrBetween(defaultMinNights, 1, 90),
      defaultPriceNight100: isAbsentOrBetween(defaultPriceNight100, 100, 9_999_900),
    });

    if (defaultMinNights) ad.attributes.defaultMinNights = defaultMinNights;
    if (defaultPriceNight100) {
      ad.price = fromHundredths(defaultPriceNight100);
      if (!isLetByWeek(ad)) ad.attributes.defaultPrice = ad.price;
    }
    return c.json(headerOf(ad));
  });

  services.get(`${RENTAL}/calendar_periods`, (c) => {
    const ad = rentalOfPath(c);
    const [first, last] = intervalOf(c);
    const days = daysUntil(ad, first, dayAfter(last)).map((day) => {
      // Guests may leave on the day on which others arrive. A lone taken night stays shut: a stay would pass over it.
      const isFree = (count: number) => dayOf(ad, dayAfter(day.date, count)).isAvailable;
      const isForLeaving = !day.isAvailable && day.isChangeover && isFree(-1) && !isFree(1);
      return {
        date: day.date,
        availability: day.isAvailable || isForLeaving ? 'available' : 'unavailable',
        isArrivalAllowed: day.isChangeover && !isForLeaving,
        isDepartureAllowed: day.isChangeover,
        minNights: day.minNights,
        priceNight100: day.price100,
      };
    });
    return c.json({ days });
  });

  // Here a stay, and each of its periods, ends on the morning after its last night.
  services.get(`${RENTAL}/compute_payment_summary`, (c) => {
    const ad = rentalOfPath(c);
    const [arrival, departure] = intervalOf(c);
    demand('Un séjour compte au moins une nuit.', { endingAt: arrival < departure });
    const { runs, amounts } = priceOfStay(ad, arrival, departure);
    const amountDetails = runs.map((run) => ({
      startedAt: noonOf(run.firstNight),
      endedAt: noonOf(dayAfter(run.lastNight)),
      priceNight100: run.price100,
      discountAmount100: run.discount100,
    }));
    return c.json({ ...amounts, amountDetails });
  });
});
