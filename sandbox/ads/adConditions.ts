import type { Query } from '@sandbox/kit/queryOf';
import type { Member } from '../members/Member';
import { findMember } from '../members/members';
import type { Ad } from './Ad';
import { ads } from './ads';
import type { Condition } from './Condition';
import { searchConditions } from './searchConditions';

const ownedBy: Condition = (key) => {
  const owner = findMember(String(key));
  return (ad) => ad.owner.uuid === owner?.uuid;
};

/** The lists that belong to whoever asks, by the query's `type`. */
export const PERSONAL_LISTS = new Map<unknown, (ad: Ad, memberUuid?: string) => boolean>([
  ['savedAds', (ad, memberUuid) => ad.bookmarkedBy.some((uuid) => uuid === memberUuid)],
  ['myAds', (ad, memberUuid) => ad.owner.uuid === memberUuid],
]);

/** By the name of a query parameter. A parameter without a row narrows nothing. */
const adConditions: Record<string, Condition> = {
  // "@" and a time in Unix seconds.
  dateTo: (time) => (ad) => Date.parse(ad.displayDate) <= Number(String(time).slice(1)) * 1000,
  owner: ownedBy,
  ownerId: ownedBy,
  profileId: (id) => (ad) => ad.profileId === id,
  pro: (value) => (ad) => String(ad.pro) === value,
  type:
    (type, { viewer }) =>
    (ad) =>
      PERSONAL_LISTS.get(type)?.(ad, viewer?.uuid) ?? ad.type === type,
  ...searchConditions,
};

/** Only the owner's own list holds what isn't online. */
const isListed = ({ status }: Ad, query: Query) =>
  query.type === 'myAds' ? status !== 'deleted' : status === 'published';

/** The ads that meet every condition of a query, newest first. */
export function adsMatching(query: Query, viewer?: Member) {
  const tests = Object.entries(adConditions).flatMap(([name, condition]) =>
    query[name] === undefined ? [] : condition(query[name], { query, viewer }),
  );
  return ads
    .filter((ad) => isListed(ad, query) && tests.every((passes) => passes(ad)))
    .sort((a, b) => Date.parse(b.displayDate) - Date.parse(a.displayDate));
}
