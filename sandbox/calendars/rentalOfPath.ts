import type { Context } from 'hono';
import { findAd } from '@sandbox/ads/ads';
import { signedInOrVisitor } from '@sandbox/kit/signedIn';
import { refusal } from '@sandbox/tenancy/refusal';

/** Only its host reaches a rental that isn't online. */
export function rentalOfPath(c: Context) {
  const viewer = signedInOrVisitor(c);
  const ad = findAd(c.req.param('classifiedId'));
  const isShown = ad?.status === 'published' || (ad?.owner.uuid === viewer?.uuid && ad?.status !== 'deleted');
  if (!ad?.category.startsWith('vacations__') || !isShown) throw refusal(404, 'Cette location n’existe pas.');
  return ad;
}
