import { problem } from '@sandbox/kit/problem';
import type { Ad } from './Ad';

/** Takes an ad away from everybody: into its owner's archives, or for good. */
export function withdraw(ad: Ad, status: 'unpublished' | 'deleted') {
  if (status === 'unpublished' && ad.status === 'draft') {
    const title = 'Un brouillon ne peut pas être mis hors ligne.';
    throw problem(422, title, { fields: { title } });
  }
  ad.status = status;
  ad.publicationStatus = { type: 'unpublished' };
  delete ad.older?.statusDetails;
}
