import { findAd } from '@sandbox/ads/ads';
import { problem } from '@sandbox/kit/problem';
import type { Member } from '@sandbox/members/Member';

/** The ad of this uuid or slug, for its owner. Anyone else is refused. */
export function ownAd(key: string | undefined, member: Member | undefined) {
  const ad = findAd(key);
  if (!ad || ad.status === 'deleted') throw problem(404, 'Cette annonce n’existe pas.');
  if (ad.owner.uuid !== member?.uuid) throw problem(403, 'Cette annonce ne vous appartient pas.');
  return ad;
}
