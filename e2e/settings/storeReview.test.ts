import { adScreen } from '../classified-detail/adScreen';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { sandbox, open } = withApp();

const HOME = 'HOME_CLASSIFIEDS_LIST';
const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

test('a member puts the rating off, accepts a month later, and is never asked again', async () => {
  const app = await open();
  const prompt = app.page.getByRole('dialog', { name: /^Vous aimez QVL/ });
  const ad = adScreen(app, sandbox);
  const leaveAnAd = () => ad.open('velo-hollandais-trois-vitesses').then(() => ad.press('Retour'));
  const isRaised = async () => (await app.state('ReviewApp')).shouldDisplayReviewModal;

  async function answer(button: string | RegExp, date: string) {
    await prompt.getByRole('button', { name: button }).click();
    await prompt.waitFor({ state: 'hidden' });
    await eventually(async () => expect((await app.stored())['QVL/AppState']).toContain(date));
  }
  async function comeBackAfter(time: number) {
    await app.skips(time);
    await app.start();
    await app.standsOn(HOME);
    await app.skips(2 * MINUTE);
    await leaveAnAd();
  }

  await app.signIn('member');
  await app.standsOn(HOME);
  await app.dispatch({ type: 'Navigation/NAVIGATE', routeName: 'HELP' });
  await app.skips(2 * MINUTE);
  await leaveAnAd();
  await prompt.waitFor();
  await app.page.keyboard.press('Escape');
  await answer('Plus tard', 'reviewModalLastDeclineDate');
  await app.standsOn('HELP');

  await comeBackAfter(29 * DAY);
  expect(await isRaised()).toBe(false);

  await comeBackAfter(2 * DAY);
  await answer(/^Notez l’app/, 'reviewModalAcceptDate');
  expect(await app.page.evaluate('qvlPhone.opened')).toEqual([
    { by: 'system', url: sandbox.settings.ANDROID_STORE_URL },
  ]);

  await comeBackAfter(400 * DAY);
  expect(await isRaised()).toBe(false);
});
