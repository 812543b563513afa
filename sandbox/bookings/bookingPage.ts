import type { Context } from 'hono';
import { html } from 'hono/html';
import { findAd } from '@sandbox/ads/ads';
import { dayAfter } from '@sandbox/calendars/calendars';
import { frenchDay } from '@sandbox/kit/frenchDay';
import { type WebPage, webPage } from '@sandbox/kit/webPage';
import type { Booking } from './bookings';

const euros = (amount100: number) => (amount100 / 100).toLocaleString('fr-FR', { style: 'currency', currency: 'EUR' });

interface BookingPage extends Pick<WebPage, 'title' | 'buttons'> {
  /** What the amount that is paid in advance is called. */
  total: string;
  /** Between the stay and the amounts. */
  lines?: Record<string, string>;
  /** Why the last attempt failed. */
  alert?: string;
}

/** A page of the site that shows a stay, and what its guest pays in advance. */
export async function bookingPage(c: Context, booking: Booking, { total, lines, alert, ...page }: BookingPage) {
  const price = booking.paymentSummary;
  const rows = Object.entries({
    Voyageur: `${booking.tenantFirstname} ${booking.tenantLastname}`,
    Séjour: `du ${frenchDay(booking.startedAt)} au ${frenchDay(dayAfter(booking.endedAt))}`,
    ...lines,
    ...(price && {
      Acompte: euros(price.depositAmount100),
      'Frais de service': euros(price.depositTotalAmount100 - price.depositAmount100),
      [total]: euros(price.depositTotalAmount100),
    }),
  }).map(([name, value]) => html`<p><b>${name}</b>&nbsp;: ${value}</p>`);
  const body = await html`<div>${rows}</div>
    ${alert && html`<p role="alert" style="color: #b3261e">${alert}</p>`}`;
  return webPage(c, { ...page, text: findAd(booking.adUuid)?.title, body: String(body) });
}
