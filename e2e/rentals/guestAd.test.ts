import { navigateToRLXClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { navigateToUserClassifiedsAction } from '@/navigation/destinations/classifieds';
import { COTTAGE, PAUSED, VILLA } from '@sandbox/bookings/rentals.seed';
import { inDays } from '@sandbox/calendars/calendars';
import { memberOf } from '@sandbox/members/members';
import { CHALET, HOUSE } from '@sandbox/reviews/stays';
import { keysOfAd } from '@test/keysOfAd';
import { adScreen } from '../classified-detail/adScreen';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { calendarOf } from './calendarPage';

const { open, sandbox } = withApp();

const HOME = 'HOME_CLASSIFIEDS_LIST';
const AD = 'RLX_CLASSIFIED_DETAIL';

async function signIn(account: 'member' | 'pending' = 'member') {
  const app = await open();
  const { page } = app;
  await app.signIn(account);
  await app.standsOn(HOME);
  const visit = async (slug: string, options = {}) => {
    await app.dispatch(navigateToRLXClassifiedDetail({ ...keysOfAd(slug), ...options }));
    await app.standsOn(AD);
  };
  const hasOpened = (address: RegExp) =>
    eventually(async () => expect(await page.evaluate('qvlPhone.opened?.at(-1)?.url')).toMatch(address));
  const scrollsTo = (name: string) =>
    eventually(async () => {
      const { y } = (await page.getByRole('heading', { name, exact: true }).boundingBox())!;
      expect(Math.abs(y - 260)).toBeLessThan(200);
    });
  const tap = async (text: string) => (await app.sees(text)).click();
  return { app, page, ad: adScreen(app, sandbox), visit, hasOpened, scrollsTo, tap };
}

test('a guest reads a villa from its photos to its last line', async () => {
  const { app, page, ad, visit, hasOpened, scrollsTo, tap } = await signIn();
  await visit(VILLA);
  await app.sees('Lège-Cap-Ferret, France · 8 voyageurs · 4 chambres');
  await ad.recorded('ad clicked', { ad_city: 'Lège-Cap-Ferret', discount_type: 'special_offer' });
  await page.getByTestId('carousel-pages').click();
  await app.standsOn('IMAGES_BOARD_SCREEN');
  await ad.back(AD);

  await ad.press('Hôte d’Exception');
  await tap('En savoir plus');
  await hasOpened(/\/blog\/favourite$/);
  await page.getByTestId('popover').waitFor({ state: 'hidden' });
  await ad.press('Partager l’annonce');
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });

  await ad.press('Voir les autres équipements');
  await app.sees('Buanderie');
  await ad.back(AD);
  await ad.press('Voir toute la description');
  await ad.recorded('ad - read more', { ad_category: 'vacations__rentals' });
  await app.sees('Réduire');
  await ad.press(/Antoine/);
  await scrollsTo('L’hôte');
  await ad.press('Poser une question');
  await page.waitForFunction('qvl.route().name.startsWith("RLX_CONTACT_MEMBER_FUNNEL")');
  await ad.back(AD);

  await ad.press('Partenaires de QVL');
  await tap('Voir tous les partenaires');
  await hasOpened(/\/ui\/api-partners$/);
  await tap('Assurer mon séjour');
  await hasOpened(/\/partners\/assurances-du-littoral$/);
  await ad.recorded('classified - advertising_banner', { partner_name: 'Assurances du Littoral' });
  await ad.flag('RLX__NEW_PARTNER_CARD_DESIGN', false);
  await ad.button('Partenaires de QVL').waitFor({ state: 'hidden' });
  await app.sees('Partez l’esprit tranquille');

  await ad.press(/conditions d’annulation/);
  await ad.recorded('vacation booking - faq detail viewed');
  await page.getByRole('link', { name: 'conditions particulières' }).click();
  await hasOpened(/\/files\/terms-of-vacations-rentals$/);
  await ad.recorded('vacation booking - partner banner viewed');
  await ad.press('Signaler cette annonce');
  await ad.recorded('vacation booking - report button clicked');
  await page.waitForFunction(`qvl.route().params?.reportedClassifiedId === '${keysOfAd(VILLA).uuid}'`);
});

test('a villa that is opened from its card lies still while it loads', async () => {
  const { app, page, ad } = await signIn();
  const { vanity, firstName } = memberOf('host');
  await app.dispatch(navigateToUserClassifiedsAction(vanity!, firstName));
  const card = page.getByTestId(`card_${VILLA}`).filter({ visible: true });
  await card.waitFor();
  await app.settles();

  await sandbox.fault({ path: '/vacation', delay: 1500 });
  await page.evaluate(`void new PerformanceObserver((list) => {
    for (const { value } of list.getEntries()) globalThis.shift = (globalThis.shift ?? 0) + value;
  }).observe({ type: 'layout-shift' })`);
  await card.getByText('Villa de bois').click();
  await app.standsOn(AD);
  const shown = page.getByTestId('rental-page');
  await shown.getByText(/^Lège-Cap-Ferret, France/).waitFor();
  expect(await shown.getByText('Offre spéciale').isVisible()).toBe(true);
  expect(await ad.button('Poser une question').isDisabled()).toBe(true);

  await ad.button('Vérifier la disponibilité').waitFor();
  expect((await page.evaluate<number>('globalThis.shift')) ?? 0).toBeLessThan(0.05);
});

test('a guest comes for the reviews, bookmarks the house and asks for four nights', async () => {
  const { app, page, ad, visit, scrollsTo } = await signIn();
  await visit(HOUSE, { shouldScrollToReviews: true });
  await scrollsTo('Avis');
  await ad.press('Voir tous les avis');
  await app.standsOn('LIST_REVIEWS_SCREEN');
  await ad.back(AD);

  const heart = page.getByTestId('rental-page').locator('..').getByRole('button', { name: 'Favoris' });
  const was = await heart.getAttribute('aria-pressed');
  await sandbox.fault({ path: '/bookmark', status: 500, delay: 1500, times: 1 });
  await heart.click();
  await eventually(async () => expect(await heart.getAttribute('aria-pressed')).not.toBe(was));
  await app.dismissesToast();
  expect(await heart.getAttribute('aria-pressed')).toBe(was);

  await ad.press('Vérifier la disponibilité');
  await calendarOf(app).choose(2, 6);
  await ad.press('Réserver 4 nuits');
  await page.waitForFunction(`qvl.route().name !== '${AD}'`);
  const posted = (await sandbox.requests('v2/bookings')).filter(({ method }) => method === 'POST');
  expect(posted).toMatchObject([{ body: { startedAt: inDays(2), endedAt: inDays(5) } }]);
});

test('a guest meets a paused rental, a withdrawn one, and one that is let by message', async () => {
  const { app, page, ad, visit } = await signIn();
  await visit(PAUSED);
  await ad.press('Retour à la recherche');
  await app.standsOn(HOME);

  await visit(COTTAGE, { uuid: 'withdrawn' });
  await ad.press('Faire une nouvelle recherche');
  await app.standsOn(HOME);

  await visit(CHALET);
  await sandbox.fault({ method: 'POST', path: '/conversations', delay: 1000 });
  await ad.button('Contacter l’hôte').dblclick();
  await page.waitForFunction(`qvl.route().name !== '${AD}'`);
  const posted = (await sandbox.requests('/conversations')).filter(({ method }) => method === 'POST');
  expect(posted).toMatchObject([{ body: { adId: keysOfAd(CHALET).uuid } }]);
});

test('a pending member is turned back, then sent to find sponsors', async () => {
  const { app, page, ad, visit } = await signIn('pending');
  await visit(VILLA);
  await app.sees('Annonce réservée aux membres');
  await app.settles();
  await page.getByTestId('sheet-backdrop').click({ position: { x: 100, y: 100 } });
  await app.standsOn(HOME);
  await ad.sheet('Annonce réservée aux membres').waitFor({ state: 'hidden' });

  await visit(VILLA);
  await ad.sheet('Annonce réservée aux membres').getByRole('button', { name: 'Trouver des parrains' }).click();
  await app.standsOn('POTENTIAL_REFEREES_SCREEN');
  await app.settles();
  expect(await page.evaluate('qvl.route().name')).toBe('POTENTIAL_REFEREES_SCREEN');
});
