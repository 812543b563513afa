/*
 * Runs the readers and writers of ads against the answers of the sandbox service. Every listed ad
 * is fetched in its older and its current form, and both must agree once converted. A second test
 * makes the calendar answer in different ways and looks at the price and minimum stay that the
 * rental ends up with. Before each test a member signs in and a new store receives the session
 * token.
 */
import type { ApiResponse } from '@/core/ApiResponse';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { createClients } from '@/services/createClients';
import { withSandbox } from '@sandbox/withSandbox';
import { startStore } from '@test/startStore';
import { isCategory } from '../categories/categoryGroups';
import { mergeWithCalendar } from './mergeWithCalendar';
import { normalizeClassified } from './normalizeClassified';
import { normalizeNewClassifiedResponse } from './normalizeNewClassifiedResponse';
import { toClassified } from './toClassified';
import { toNewClassifiedResponse } from './toNewClassifiedResponse';

const sandbox = withSandbox();

beforeEach(async () => {
  const sessionToken = await sandbox.signIn('member');
  startStore({ sandbox }).store.dispatch(CurrentUserSlice.actions.setSessionToken({ sessionToken }));
});

/**
 * Throws with the address and the status, so a failed call is reported as such and not as a
 * mismatch further on.
 */
function dataOf<Data>(answer: ApiResponse<Data>) {
  if (!answer.ok) throw new Error(`${answer.config?.url} answered ${answer.status}`);
  return answer.data!;
}

test('every ad is the same by slug and by uuid, and loses no attribute when it is written back', async () => {
  const { platform } = createClients();
  const listed = dataOf(await platform.listClassifieds({ perPage: 1000 }));
  // With an empty list the loop would check nothing.
  expect(listed.length).toBeGreaterThan(10);

  const unknownCategories: unknown[] = [];
  for (const { slug, uuid } of listed) {
    // The older form is asked for by slug, the current one by uuid; `toClassified` then brings the
    // latter to the shape of the former, so the two can be compared.
    const [bySlug, byUuid] = await Promise.all([platform.getClassified({ slug }), platform.getNewClassified({ uuid })]);
    const older = normalizeClassified(dataOf(bySlug));
    const current = normalizeNewClassifiedResponse(dataOf(byUuid));
    const card = toClassified(current);

    // Collected rather than failed on at once, so that the end of the test can name exactly the
    // categories the app does not know.
    if (!isCategory(older.category)) unknownCategories.push(older.category);
    expect(older.user?.uuid).toBe(current.owner?.uuid);
    for (const field of ['price', 'displayDate', 'thumbnail', 'ownerType', 'publicationStatus', 'latitude'] as const) {
      // `|| undefined` evens out 0, null and a missing value, which the two forms may use for the
      // same thing. The slug and the field are there to name the ad when a comparison fails.
      expect([slug, field, card[field] || undefined]).toEqual([slug, field, older[field] || undefined]);
    }
    // The minimum stay is taken out, as it is not expected back among the attributes.
    const { defaultMinNights: _keptByTheCalendar, ...attributes } = dataOf(byUuid).attributes ?? {};
    expect({ slug, ...toNewClassifiedResponse(current).attributes }).toMatchObject({ slug, ...attributes });
  }
  // One ad comes from a newer site.
  expect(unknownCategories).toEqual(['vehicles__caravans']);
});

// 4550 hundredths make 45.5. An answer with a price of 0 and no minimum stay clears both of the
// rental's values, whereas one without a body, or a failed one, leaves them at 7 and 380.
test.each([
  [{ body: { defaultMinNights: 3, defaultPriceNight100: 4550 } }, { defaultMinimumNights: 3, defaultPrice: 45.5 }],
  [{ body: { defaultPriceNight100: 0 } }, {}],
  [{ status: 200 }, { defaultMinimumNights: 7, defaultPrice: 380 }],
  [{ status: 500 }, { defaultMinimumNights: 7, defaultPrice: 380 }],
])('a calendar that answers %j leaves the rental with %j', async (answer, defaults) => {
  await sandbox.fault({ path: '/vacation/public/classified/chalet/calendar', ...answer });
  // With no `defaultPriceType` the rental is not let by the week, so the calendar's price goes
  // into `defaultPrice`.
  const rental = await mergeWithCalendar({ uuid: 'chalet', defaultMinimumNights: 7, defaultPrice: 380 });
  expect(rental).toEqual({ uuid: 'chalet', ...defaults });
});
