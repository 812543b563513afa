import { findAd } from '@sandbox/ads/ads';
import { testedSandbox } from '@sandbox/kit/testedSandbox';
import { HOUSE } from '@sandbox/reviews/stays';
import { inDays } from './calendars';

const { sandbox, call } = testedSandbox();

const quote = (slug: string, startingAt: string, endingAt: string, token?: string) =>
  call(
    `/vacation/public/classified/${findAd(slug)!.uuid}/compute_payment_summary?${new URLSearchParams({ startingAt, endingAt })}`,
    { token },
  );

test('a stay is summed in runs of one price, from dates or date-times', async () => {
  const { data } = await quote(HOUSE, inDays(23), `${inDays(26)}T10:00:00`);
  const run = (first: number, end: number) => ({
    startedAt: expect.stringContaining(inDays(first)),
    endedAt: expect.stringContaining(inDays(end)),
  });
  expect(data).toMatchObject({
    amountDetails: [
      { ...run(23, 24), priceNight100: 24_000, discountAmount100: 0 },
      { ...run(24, 26), priceNight100: 20_400, discountAmount100: 3600 },
    ],
    depositTotalAmount100: 21_384,
    balanceAmount100: 45_360,
    totalAmount100: 66_744,
  });
});

test.each([
  [HOUSE, 'member', inDays(1), 422],
  [HOUSE, 'member', 'demain', 422],
  ['table-de-ferme-en-chene-massif', 'member', inDays(4), 404],
  ['mazot-renove-face-aux-alpages', 'member', inDays(4), 404],
  ['mazot-renove-face-aux-alpages', 'host', inDays(4), 200],
] as const)('%s is quoted for the %s (%#)', async (slug, account, departure, status) => {
  expect((await quote(slug, inDays(1), departure, await sandbox.signIn(account))).status).toBe(status);
});
