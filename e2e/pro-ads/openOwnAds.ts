import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import type { AccountName } from '@sandbox/accounts';
import { slugOf } from '@sandbox/kit/slugOf';
import type { App } from '../harness/withApp';

// When a closing sheet takes its click, Playwright tries other alignments, and scrolls the tabs' pager as no member can.
const HOLD_PAGER = `addEventListener('scroll', ({ target }) => {
  if (target.scrollLeft && getComputedStyle(target).overflowX === 'hidden') target.scrollLeft = 0;
}, true)`;

type Flags = Partial<Record<keyof typeof NewFeaturesEnum, boolean>>;

/** Signs a professional in with these flags, and opens "Mes annonces Pro". */
export async function openOwnAds(app: App, account: AccountName, flags: Flags) {
  const { page } = app;
  await app.signIn(account);
  await page.evaluate(HOLD_PAGER);
  for (const [flag, value] of Object.entries({ PROFESSIONAL_PROFILE_MVP: true, ...flags })) {
    await app.dispatch({
      type: 'featureFlags/setLocalFeatureFlag',
      payload: { featureId: NewFeaturesEnum[flag as keyof Flags], value },
    });
  }
  await page.waitForFunction('qvl.store.getState().currentUser.proProfileUuidList?.[0]');
  await page.getByRole('tab', { name: 'Profil' }).click();
  await page.getByRole('button', { name: /^Espace/ }).click();
  await app.standsOn('PRO_PROFILE_MENU');
  await page.getByRole('button', { name: 'Annonces', exact: true }).last().click();
  await app.standsOn('MY_PRO_PROFILE_CLASSIFIEDS_LIST');

  const sheet = page.getByRole('dialog').last();
  return {
    sheet,
    press: (name: string | RegExp) => sheet.getByRole('button', { name }).last().click(),
    goBack: () => page.getByRole('button', { name: 'Retour' }).last().click(),
    /** Scrolls the list in front until it draws this ad. */
    async cardOf(title: string) {
      const card = page.getByTestId(`large_card_${slugOf(title)}`);
      for (let turns = 0; turns < 150; turns++) {
        await page.mouse.move(12, 500);
        // The other tabs stay in the page, beside the window.
        for (const one of await card.all()) {
          const box = await one.boundingBox({ timeout: 500 }).catch(() => null);
          if (!box || box.x < 0 || box.x > 100) continue;
          await one.scrollIntoViewIfNeeded();
          return one;
        }
        // From the top again now and then: the list may have been loading as we went past.
        await page.mouse.wheel(0, turns % 25 ? 500 : -20_000);
        await page.waitForTimeout(100);
      }
      throw new Error(`No card for "${title}"`);
    },
  };
}
