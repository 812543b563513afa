/*
 * One ad card in a long gallery list is followed through bookmarking, scrolling away and back, and
 * opening its price breakdown. The first half checks that the bookmark survives the reuse of the
 * card's row, the second that the breakdown's rows and the total on the card agree with amounts
 * worked out here from the nightly price.
 */
import { findAd } from '@sandbox/ads/ads';
import { HOUSE } from '@sandbox/reviews/stays';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { sandbox, openGallery } = withApp();

test('a member bookmarks a house among many ads, then reads what a stay in it costs', async () => {
  const app = await openGallery('classifiedCards', { account: 'member' });
  const { page } = app;
  const house = page.getByTestId('gallery-classifiedCards').getByTestId(`card_${HOUSE}`);
  const heart = house.getByRole('button', { name: 'Favoris' });
  const isStarred = async () => (await heart.getAttribute('aria-pressed')) === 'true';
  // Looks before it scrolls, so it stops as soon as the condition holds. The error only tells
  // `eventually` to try again; a positive step goes down the list and a negative one goes up.
  async function scrollUntil(step: number, isThere: () => Promise<unknown>) {
    await page.mouse.move(200, 500);
    await eventually(async () => {
      if (await isThere()) return;
      await page.mouse.wheel(0, step);
      throw new Error('Not there yet');
    });
  }

  await (await app.sees('Séjours')).click();
  await (await app.sees('Une colonne')).click();
  await page
    .getByRole('link', { name: /^[\d\s]+€ total$/ })
    .first()
    .waitFor();
  await scrollUntil(400, () => house.count());

  // Its row serves other ads while it is out of sight, and the list grows meanwhile.
  await heart.click();
  await eventually(async () => expect(await sandbox.requests(HOUSE)).not.toEqual([]));
  // Both conditions are needed: a further page has been loaded, and the card has really left the
  // DOM. The way back takes smaller steps, which makes it harder to jump past the card.
  await scrollUntil(1500, async () => (await app.state('SearchClassifieds')).currentPage > 1 && !(await house.count()));
  await scrollUntil(-600, () => house.count());
  expect(await isStarred()).toBe(true);

  // The first calculation fails, so the breakdown has to recover through "Réessayer".
  await sandbox.fault({ path: 'compute_payment_summary', status: 500, times: 1 });
  const total = house.getByRole('link', { name: /total$/ });
  await total.click();
  await app.sees('Décompte du prix');
  await (await app.sees('Réessayer')).click();
  await app.sees('Frais de service Quorvel');

  // Two nights at the usual price, and three of which 15 % is taken off.
  const night = findAd(HOUSE)!.price!;
  // The fee is 3 % of the discounted stay: 2 nights plus 3 × 0.85 make 4.55 nights. At 100 a
  // night, the discount is 45 and the fee 13.65.
  const [discount, fee] = [3 * night * 0.15, 4.55 * night * 0.03];
  // Rounding comes last, on the exact amounts. At 101 a night the total is 473.34, so 473, while
  // adding up the rounded rows would give 474.
  const sum = Math.round(5 * night - discount + fee);
  // Prices may be written with no-break spaces, which `\s` also matches, so both sides are
  // compared without white space.
  const bare = (text: string) => text.replace(/\s/g, '');
  expect((await page.getByTestId('price_row').allTextContents()).map(bare)).toEqual(
    [
      `${night} € × 2 nuits ${2 * night} €`,
      `${night} € × 3 nuits ${3 * night} €`,
      `Offre spéciale -${Math.round(discount)} €`,
      `Frais de service Quorvel ${Math.round(fee)} €`,
      `Total ${sum} €`,
    ].map(bare),
  );

  await page.keyboard.press('Escape');
  await page.getByText('Décompte du prix').waitFor({ state: 'detached' });
  expect(bare(await total.innerText())).toBe(`${sum}€total`);
  // `force` skips the check that the name itself would receive the click, which is enough here as
  // the click only has to open the ad.
  await house.getByText('Antoine G.').click({ force: true });
  await app.standsOn('RLX_CLASSIFIED_DETAIL');
});
