import type { Context } from 'hono';
import { daysAgo } from '@sandbox/kit/daysAgo';
import { frenchDay } from '@sandbox/kit/frenchDay';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { webPage } from '@sandbox/kit/webPage';
import { webRoute } from '@sandbox/kit/webRoute';
import { ownAd } from '@sandbox/publishing/ownAd';
import { visitorOf } from '@sandbox/site/visitorOf';
import { calendarOf, dayAfter } from './calendars';

const ROUTE = 'next__rental-calendar__classifiedUuid';

/** The stay that the application has chosen beforehand, by its arrival and departure. */
function stayOf(c: Context) {
  const [startDate, endDate] = ['startDate', 'endDate'].map(
    (name) => /^\d{4}-\d\d-\d\d/.exec(c.req.query(name) ?? '')?.[0],
  );
  return startDate && endDate && startDate < endDate ? { startDate, endDate } : undefined;
}

const show = webRoute(ROUTE, (c, { classifiedUuid }) => {
  const ad = ownAd(classifiedUuid, visitorOf(c));
  const { updatedAt } = calendarOf(ad);
  const stay = stayOf(c);
  const closing = stay && {
    text: `Fermer du ${frenchDay(stay.startDate)} au ${frenchDay(stay.endDate)}`,
    submit: `${c.req.path}?${new URLSearchParams(stay)}`,
  };
  return webPage(c, {
    title: ad.title,
    text: updatedAt ? `Calendrier mis à jour le ${frenchDay(updatedAt)}.` : 'Calendrier jamais mis à jour.',
    buttons: [
      ...(closing ? [closing] : []),
      { text: 'Confirmer mes disponibilités', submit: c.req.path },
      { text: 'Parcourir les annonces', to: '/fr/recherche' },
    ],
  });
});

const save = webRoute(ROUTE, (c, { classifiedUuid }) => {
  const ad = ownAd(classifiedUuid, visitorOf(c));
  const calendar = calendarOf(ad);
  const stay = stayOf(c);
  if (stay) calendar.periods.push({ first: stay.startDate, last: dayAfter(stay.endDate, -1), isClosed: true });
  calendar.updatedAt = daysAgo(0);
  return c.redirect(`/fr/annonce/${ad.slug}`, 303);
});

export default sandboxModule(({ site }) => {
  site.get('*', show);
  site.post('*', save);
});
