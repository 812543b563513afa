/*
 * Tests the professionals' API through its routes: profiles, directory, reviews, answers and
 * bookmarks. The helper named as signs an account in and returns senders bound to its token, so
 * one test can play several members against each other. The first test gives the member a profile,
 * while the refusal cases need that member to have none, since a second profile is refused before
 * its fields are checked. The tests therefore rely on each one starting from fresh data.
 */
import type { AccountName } from '@sandbox/accounts';
import { testedSandbox } from '@sandbox/kit/testedSandbox';
import { memberUuid } from '@sandbox/members/members';
import { places } from '@sandbox/places/places';
import { findProfile, profileIdOf } from './profiles';

const { sandbox, call } = testedSandbox();

const profileId = profileIdOf('professional');
/**
 * A rating of 1 is lower than any that the seed gives this profile, so adding it must pull the
 * mean down.
 */
const review = { profileId, rating5: 1, comment: 'Jamais rappelée.', dateOfExperience: '2024-03-01T12:00:00.000Z' };
const { location } = findProfile(profileId)!;
/**
 * The smallest body that passes the rules. Tests override single fields of it.
 */
const bakery = { title: 'Pains au levain', activityCategory: 'other', jobs: [{ id: 'traiteur' }], location };

async function as(account: AccountName) {
  const token = await sandbox.signIn(account);
  // Returns the whole response, status included, while get and search unwrap the data.
  const send = (method: string) => (path: string, body?: object) => call(`/api/v2/${path}`, { token, method, body });
  const get = async (path: string) => (await send('GET')(path)).data;
  const search = async (filters: object, offset = 0) =>
    (await send('POST')('profile_search', { filters, offset, limit: 30 })).data;
  return { send, get, search, post: send('POST'), put: send('PUT') };
}

test('a profile is created once, replaced whole, and listed only while it is published', async () => {
  const [owner, visitor] = [await as('member'), await as('host')];
  // One keyword is in the title and the other, in capitals, begins the job's label, so a hit shows
  // that both are searched and that case is ignored.
  const nbFound = async () => (await visitor.search({ keywords: 'levain TRAIT' })).nbItems;

  // The false city must come back as Lyon, because the town is derived from the placeId and not
  // from what was sent.
  const { data: created } = await owner.post('profiles', { ...bakery, location: { ...location, city: 'Rome' } });
  expect(created).toMatchObject({ location: { city: 'Lyon' }, jobs: [{ label: 'Traiteur' }] });
  expect((await owner.post('profiles', bakery)).status).toBe(409);
  expect(await visitor.get(`profiles?memberIds[]=${memberUuid('member')}`)).toEqual([created]);
  expect(await nbFound()).toBe(1);

  const path = `profiles/${created.id}`;
  // The undefined location vanishes from the JSON body, and a missing field is erased rather than
  // kept. Served extras such as the id and the review figures may be sent back, as they are not
  // read.
  const { data: saved } = await owner.put(path, { ...created, location: undefined, status: 'unpublished' });
  expect(saved).not.toHaveProperty('location');
  expect([await nbFound(), (await visitor.send('GET')(path)).status]).toEqual([0, 404]);
});

// Each case spoils one field of a valid body, so exactly one violation must come back. The siren
// is well formed but belongs to the professional's profile.
test.each([
  ['title', { title: 'Écrivez à pain@example.com' }],
  ['jobs', { jobs: [{ id: 'traiteur' }, { id: 'traiteur' }] }],
  ['siren', { siren: findProfile(profileId)!.siren }],
  ['location.placeId', { location: { ...location, placeId: 'nowhere' } }],
])('a profile is refused for its %s', async (propertyPath, fields) => {
  const { data } = await (await as('member')).post('profiles', { ...bakery, ...fields });
  expect(data.violations).toEqual([{ propertyPath, message: expect.any(String) }]);
});

// The body is valid, so the request succeeds and only the wish to be visible is passed over.
test('a denied profile cannot list itself', async () => {
  const { put } = await as('proDenied');
  const { data } = await put(`profiles/${profileIdOf('proDenied')}`, { ...bakery, visibilityProSearch: 'visible' });
  expect(data.visibilityProSearch).toBe('denied');
});

test('what belongs to a professional is refused to another', async () => {
  const { get, send } = await as('proCustomPlan');
  // The same account may read the profile and its reviews, which supplies real ids. The calls
  // below are thus refused for lack of ownership, not because something was not found.
  const { activeSubscriptionId } = await get(`profiles/${profileId}`);
  const [{ id: reviewId }] = await get(`reviews?profileIds[]=${profileId}`);
  const answers = await Promise.all([
    send('PUT')(`profiles/${profileId}`, bakery),
    send('GET')(`profiles/${profileId}/options`),
    send('GET')(`subscriptions/${activeSubscriptionId}`),
    send('GET')(`profile_subscriptions?profileId=${profileId}`),
    send('POST')(`profile_subscriptions/${activeSubscriptionId}/cancel`),
    send('GET')(`members/${memberUuid('professional')}/credits`),
    send('GET')(`review_requests?profileIds[]=${profileId}`),
    send('PUT')(`reviews/${reviewId}`, review),
    send('POST')('review_answers', { reviewId, comment: 'Merci beaucoup !' }),
  ]);
  // Comparing the whole list of statuses shows at which position a call was let through.
  expect(answers.map(({ status }) => status)).toEqual(answers.map(() => 403));
});

test('the directory pages by offset, narrows by distance, and answers to the slugs of a link', async () => {
  const { get, search } = await as('member');
  const around = ({ latitude, longitude }: typeof places.paris) => ({ lat: latitude, lng: longitude, radius: 10_000 });

  // Three pages of 30 hold up to 90 profiles. The number of distinct ids equals nbItems only if no
  // profile is repeated or skipped between pages, and a third page with items means more than 60
  // hits.
  const pages = await Promise.all([0, 30, 60].map((offset) => search({ location: around(places.paris) }, offset)));
  const ids = new Set(pages.flatMap(({ items }) => items.map((item: { profileId: string }) => item.profileId)));
  expect(ids.size).toBe(pages[0].nbItems);
  expect(pages[2].items).not.toEqual([]);
  // This profile is in Paris too, but hidden from the directory.
  expect(ids).not.toContain(profileIdOf('proLight'));
  expect((await search({ location: around(places.megeve) })).nbItems).toBe(0);
  // Empty keywords and a radius of 0 without coordinates must not narrow the search.
  expect((await search({ keywords: '', location: { radius: 0 } })).nbItems).toBeGreaterThan(130);

  const place = await get('profile_search_location_params/lyon');
  const job = await get('profile_search_job_params/agent-immobilier');
  // The filters of both links are merged and sent as they came. The location must match exactly,
  // so a card that also gave coordinates would fail.
  expect((await search({ ...place.filters, ...job.filters })).items).toContainEqual(
    expect.objectContaining({ profileId, location: { address: '69006 Lyon' } }),
  );
});

test('a review is written, answered, deleted and written again, and the figures follow', async () => {
  const [author, owner] = [await as('member'), await as('professional')];
  const stats = async () => (await author.get(`profiles/${profileId}`)).reviewStats;
  const own = () => author.get(`reviews?profileIds[]=${profileId}&memberIds[]=${memberUuid('member')}`);
  const before = await stats();

  const { id } = (await author.post('reviews', review)).data;
  expect((await author.post('reviews', review)).status).toBe(409);
  expect((await stats()).total).toBe(before.total + 1);
  // With the seed's twelve ratings the mean goes from 52 / 12 = 4.33 to 53 / 13 = 4.08.
  expect((await stats()).averageRating).toBeLessThan(before.averageRating);

  const { data: answer } = await owner.post('review_answers', { reviewId: id, comment: 'Toutes mes excuses.' });
  // The empty comment sent with the deletion must not overwrite the answer's text.
  await owner.put(`review_answers/${answer.id}`, { comment: '', status: 'deleted' });
  expect(await own()).toMatchObject([{ answer: { comment: 'Toutes mes excuses.', status: 'deleted' } }]);

  // Deleting takes the review out of the figures, which return exactly to their start, and frees
  // the author to write another. The new one is then listed ahead of the deleted one.
  await author.put(`reviews/${id}`, { comment: '', status: 'deleted' });
  expect(await stats()).toEqual(before);
  await author.post('reviews', { ...review, rating5: 4 });
  expect(await own()).toMatchObject([{ rating5: 4 }, { status: 'deleted' }]);

  const listed = await author.get(
    `reviews?profileIds[]=${profileId}&statuses[]=published&order[dateOfExperience]=desc`,
  );
  const dates = listed.map((one: typeof review) => one.dateOfExperience);
  // ISO dates sort correctly as text. The copy matters, since sort works in place and would
  // otherwise reorder the list under test.
  expect(dates).toEqual([...dates].sort().reverse());
  expect(dates).toHaveLength(before.total + 1);
});

test('a bookmark is its member’s alone', async () => {
  const [member, other] = [await as('member'), await as('english')];
  const { data: bookmark } = await member.post('profile_bookmarks', { profileId });
  // The answer is 404 rather than 403, so another member does not learn that the bookmark exists.
  // The next line shows that the attempt removed nothing.
  expect((await other.send('DELETE')(`profile_bookmarks/${bookmark.id}`)).status).toBe(404);
  expect((await member.get('profile_bookmarks')).items).toMatchObject([{ profile: { id: profileId } }]);
  await member.send('DELETE')(`profile_bookmarks/${bookmark.id}`);
  expect((await member.get('profile_bookmarks')).items).toEqual([]);
});
