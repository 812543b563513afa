import { navigateToBookingList } from '@/navigation/destinations/bookings';
import { navigateToMyClassifiedsAction } from '@/navigation/destinations/classifieds';
import type { AccountName } from '@sandbox/accounts';
import { seededBookingUuid } from '@sandbox/bookings/bookings.seed';
import { memberOf } from '@sandbox/members/members';
import { keysOfAd } from '@test/keysOfAd';
import { adScreen } from '../classified-detail/adScreen';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { open, sandbox } = withApp();

const A_NIGHT = 10 * 3600_000;
const AN_ERRAND = 4 * 60_000;

/** What a member does on the site. */
async function onSite(account: AccountName, method: string, path: string, change?: object) {
  const headers = { 'X-Session-Token': await sandbox.signIn(account), 'content-type': 'application/json' };
  const url = `${sandbox.origin}/api/v2/${path}`;
  const held = change && ((await (await fetch(url, { headers })).json()) as object);
  const body = change && JSON.stringify({ ...held, ...change });
  const { ok, status } = await fetch(url, { method, headers, body });
  expect({ path, ok, status }).toMatchObject({ ok: true });
}

async function as(account: AccountName) {
  const app = await open();
  await app.signIn(account);
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  return { app, ad: adScreen(app, sandbox) };
}

test('after a night away an ad shows its new price, and one that was deleted is no longer offered', async () => {
  const { app, ad } = await as('member');
  const { uuid, slug } = keysOfAd('fauteuil-en-velours');
  const nbReadings = async () => (await sandbox.requests(slug)).length + (await sandbox.requests(uuid)).length;
  await ad.open(slug);

  await onSite('seller', 'PUT', `ads/${uuid}`, { price: 222 });
  const before = await nbReadings();
  await app.leavesFor(AN_ERRAND);
  await app.settles();
  expect(await nbReadings()).toBe(before);
  await app.leavesFor(A_NIGHT);
  await ad.sections.getByText(/^222/).first().waitFor();
  await eventually(async () =>
    expect(await sandbox.requests(`members/${memberOf('member').vanity}`)).toContainEqual(
      expect.objectContaining({ method: 'GET' }),
    ),
  );

  for (const key of [slug, uuid]) await sandbox.fault({ path: `/ads/${key}`, status: 500, times: 1 });
  await app.leavesFor(A_NIGHT);
  await app.settles();
  expect((await app.state('Toast')).messages).toEqual([]);
  await ad.sections.getByText(/^222/).first().waitFor();

  await onSite('seller', 'DELETE', `ads/${uuid}`);
  await app.leavesFor(A_NIGHT);
  await app.sees('L’annonce n’existe plus');
  expect(await ad.button('Contacter').count()).toBe(0);
});

test('after a night away own ads and stays are those of today', async () => {
  const [seller, host] = [await as('seller'), await as('host')];
  const { uuid, slug } = keysOfAd('cocotte-en-fonte');
  await seller.app.dispatch(navigateToMyClassifiedsAction());
  await seller.app.page.getByText(/^Vos annonces \(\d+\)$/).waitFor();
  await onSite('seller', 'PUT', `ads/${uuid}/unpublish`);
  await seller.app.leavesFor(A_NIGHT);
  await eventually(async () => {
    const { classifieds } = (await seller.app.state('userProfile'))[memberOf('seller').vanity];
    const sold = classifieds.items.find((one: { slug: string }) => one.slug === slug);
    expect(sold.publicationStatus).toBe('unpublished');
  });

  await host.app.dispatch(navigateToBookingList());
  const request = host.app.page.getByTestId(`booking_${seededBookingUuid('sent')}`);
  await request.waitFor();
  await sandbox.control(`bookings/${seededBookingUuid('sent')}/expire`, {});
  await host.app.leavesFor(A_NIGHT);
  await request.waitFor({ state: 'detached' });
});
