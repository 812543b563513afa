import { findAd } from '@sandbox/ads/ads';

/** What the actions about a seeded ad name it by. */
export const keysOfAd = (slug: string) => ({ slug, uuid: findAd(slug)!.uuid });
