/*
 * Checks the bar of five tabs and what depends on it: where a toast sits, how the bar returns
 * after typing and how it follows a change of language. `atHome` signs in, waits for the bar and
 * adds helpers that press a tab or wait until it is selected. The remaining tests need no account:
 * one opens addresses outside the application, the other looks at the top tabs in the gallery.
 * Screenshots are mostly taken after `settles`, so that movement doesn't blur the comparison.
 */
import { ToastSlice } from '@/core/toast/ToastSlice';
import { navigateToGallery } from '@/features/developer/gallery/navigateToGallery';
import { openAndroidCustomTab, openUrl } from '@/links/outside/browserActions';
import { NavigationActions } from '@/navigation/actions';
import type { RouteName } from '@/navigation/RouteName';
import type { AccountName } from '@sandbox/accounts';
import type { Locator } from 'playwright-core';
import { eventually } from '../harness/eventually';
import type { AppOptions } from '../harness/openApp';
import { withApp } from '../harness/withApp';

const { sandbox, open, openGallery } = withApp();

async function atHome(account: AccountName, options?: AppOptions) {
  const app = await open(options);
  await app.signIn(account);
  const bar = app.page.getByTestId('tab-bar');
  await bar.waitFor();

  const press = (name: string) => bar.getByRole('tab', { name }).click();
  // Waits for a tab that is both so named and selected, so a call to it is a check in itself.
  const focuses = (name: string) => bar.getByRole('tab', { name, selected: true }).waitFor();
  return { ...app, bar, press, focuses };
}

/**
 * The box is null while the element isn't visible. Reading a field of it then throws, which
 * `eventually` takes as one more failed try.
 */
const boxOf = async (locator: Locator) => (await locator.boundingBox())!;

test('the five tabs on a phone, in French', async () => {
  const app = await atHome('member');
  expect(await app.bar.getByRole('tab').allTextContents()).toEqual([
    'Explorer',
    'Membres',
    'Publier',
    'Messages',
    'Profil',
  ]);
  // Puts a second screen on the Explorer tab, which the steps below rely on.
  await app.dispatch(NavigationActions.navigate({ routeName: 'SEARCH_CLASSIFIED_LIST_SCREEN' }));

  // The first press on Explorer comes back to the search list left there, and the second, with the
  // tab already selected, goes down to its first screen.
  const steps: [string, RouteName][] = [
    ['Membres', 'POTENTIAL_REFEREES_SCREEN'],
    ['Profil', 'SETTINGS'],
    ['Explorer', 'SEARCH_CLASSIFIED_LIST_SCREEN'],
    ['Explorer', 'HOME_CLASSIFIEDS_LIST'],
    ['Messages', 'CONVERSATION_LIST_SCREEN'],
  ];
  for (const [name, routeName] of steps) {
    await app.press(name);
    await app.focuses(name);
    await app.standsOn(routeName);
  }

  await app.press('Publier');
  await app.standsOn('SELECT_AD_TYPE_SCREEN');
  await app.page.keyboard.press('Escape');
  // Publier opens a screen over the tabs and doesn't become the selected one, so closing it shows
  // Messages again.
  await app.focuses('Messages');
  await app.settles();
  await app.screenshot('tabs-phone-fr');
});

test('the five tabs on a tablet, in English', async () => {
  const app = await atHome('english', { size: 'tablet', locale: 'en-GB', system: 'ios' });
  await app.press('Members');
  await app.focuses('Members');
  await app.settles();
  await app.screenshot('tabs-tablet-en');
});

test('Publish leads a pending member to their own profile', async () => {
  const app = await atHome('pending');
  await app.press('Profil');
  await app.settles();
  await app.screenshot('tabs-pending');
  // The same tab led a full member to `SELECT_AD_TYPE_SCREEN`.
  await app.press('Publier');
  await app.standsOn('USER_PROFILE');
});

test('a toast sits above the bar, then above a footer, then above the bar again', async () => {
  const app = await atHome('member');
  // Measures from the toast's lower edge to the top of what lies below. With a bar at 780 and a
  // toast at 700 that is 56 high, the gap is 780 - 700 - 56 = 24, which passes. It is polled
  // because the toast moves when the screen changes.
  const toastSitsOn = (below: Locator) =>
    eventually(async () => {
      const toast = await boxOf(app.page.getByRole('alert'));
      const gap = (await boxOf(below)).y - toast.y - toast.height;
      expect(gap).toBeGreaterThan(8);
      expect(gap).toBeLessThan(40);
    });

  await app.dispatch(ToastSlice.actions.pushError({ message: { text: 'Envoi impossible' } }));
  await toastSitsOn(app.bar);
  await app.dispatch(navigateToGallery('screenDetail'));
  await toastSitsOn(app.page.getByRole('button', { name: 'Load for ever' }));
  await app.dispatch(NavigationActions.back());
  await toastSitsOn(app.bar);
  await app.screenshot('tabs-toast');
});

test('the bar is back after leaving a screen in the middle of typing', async () => {
  const app = await atHome('member');
  await app.dispatch(navigateToGallery('screen'));
  await app.page.getByLabel('Prénom').focus();
  // The bar goes away while the field has the focus. The back that follows doesn't leave the field
  // first, so the bar must return without that.
  await app.bar.waitFor({ state: 'detached' });
  await app.dispatch(NavigationActions.back());
  await app.focuses('Explorer');
});

test('addresses open in the system or in a tab, and a stranger’s scheme in neither', async () => {
  const app = await open();
  await app.start();
  await app.page.waitForFunction('globalThis.qvl');
  // Drops a slash at the end of the setting, which would otherwise double the one before
  // `pictures`.
  const page = `${sandbox.settings.STAGING_QVL_URL.replace(/\/$/, '')}/pictures/charte.jpg`;

  for (const action of [openUrl(page), openAndroidCustomTab(page)]) {
    // The wait for the new page is set up before the action is sent, or a page that opens quickly
    // would be missed.
    const [opened] = await Promise.all([app.page.context().waitForEvent('page'), app.dispatch(action)]);
    await opened.waitForURL(page);
    // The opened page must have no handle on the application's window.
    expect(await opened.evaluate('window.opener')).toBeNull();
    await opened.close();
  }
  // The phone claims to open `intent` as well, so its absence from the list below is the
  // application's own refusal. The `tel` address is sent last and does appear, which shows that
  // the earlier one had its turn.
  await app.page.evaluate('qvlPhone.openableSchemes = ["tel", "intent"]');
  for (const url of ['intent://pay#Intent;end', 'tel:+33600000000']) await app.dispatch(openUrl(url));

  expect(await app.page.evaluate('qvlPhone.opened')).toEqual([
    { by: 'system', url: page },
    { by: 'tab', url: page },
    { by: 'system', url: 'tel:+33600000000' },
  ]);
  expect(app.page.context().pages()).toHaveLength(2); // The application's, and the one that `reuseDevices` keeps.
});

test('top tabs in both looks; a chosen one scrolls into view', async () => {
  const app = await openGallery('topTabs');
  await app.screenshot('top-tabs');
  await app.page.getByRole('tab', { name: 'Notifications' }).click();
  await app.sees('NOTIFICATION_CENTER');

  const chosen = app.page.getByRole('tab', { name: 'Terminées' });
  // Without the scroll that a click would make first.
  await chosen.dispatchEvent('click');
  await app.sees('BOOKING_LIST_FINISHED');
  // Polled while the tabs scroll. The right edge must lie within the screen: at x = 300 and a
  // width of 80 it is 380, which fits a screen 390 wide.
  await eventually(async () => {
    const { x, width } = await boxOf(chosen);
    expect(x + width).toBeLessThan(app.page.viewportSize()!.width);
  });
  await app.settles();
  await app.screenshot('top-tabs-chosen');
});

test('a change of language reaches the screen in front, those behind it and the bar at once', async () => {
  const app = await atHome('member');
  await app.sees('Nos top catégories');
  await app.press('Profil');
  await app.dispatch({ type: 'currentUser/updateProfile', payload: { locale: 'en_GB' } });
  await app.dispatch({ type: 'devConfig/setPseudoLocaleUsage', payload: { isUsed: false } });

  // The French label "Profil" doesn't contain "Profile", so this waits for the translated bar.
  await app.focuses('Profile');
  // Read once, without polling, and `textContent` also takes in text that isn't visible, so a
  // screen behind that is still in French fails the test.
  expect(await app.page.locator('body').textContent()).not.toMatch(
    /Bonjour|Nos top catégories|Locations de vacances|Membres|Publier/,
  );
});
