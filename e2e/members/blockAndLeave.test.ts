/*
 * Covers two ways of parting: blocking or reporting another member, and deleting one's own
 * account. The first test opens web pages over a support screen and checks after each button that
 * the page has closed and that screen is still there. The second makes the deletion fail once
 * before it succeeds. Both compare the screen with what the sandbox has recorded, so a message
 * alone isn't taken as proof.
 */
import { NavigationActions } from '@/navigation/actions';
import { navigateToSecuritySettingsScreen } from '@/navigation/destinations/application';
import { navigateToBlockUserWebview } from '@/navigation/destinations/members';
import { navigateToSupportMessageAction } from '@/navigation/destinations/support';
import { memberOf } from '@sandbox/members/members';
import { eventually } from '../harness/eventually';
import { signInScreen } from '../harness/signInScreen';
import { webPageOf } from '../harness/webPageOf';
import { withApp } from '../harness/withApp';

const { sandbox, open } = withApp();
const [member, host] = [memberOf('member'), memberOf('host')];

test('a member thinks better of blocking someone, then blocks and reports them: each page closes itself, once', async () => {
  const app = await open();
  const web = webPageOf(app);
  await app.signIn('member');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  // A second going back would close this screen too.
  await app.dispatch(navigateToSupportMessageAction());
  await app.standsOn('SUPPORT_MESSAGE');

  // Lets the application settle after the web page has gone, so that a second going back would
  // have taken effect before the screen is checked.
  async function pressAndReturn(button: string) {
    await web.press(button);
    await app.page.getByTestId('web-view').waitFor({ state: 'detached' });
    await app.settles();
    await app.standsOn('SUPPORT_MESSAGE');
  }

  await app.dispatch(navigateToBlockUserWebview({ vanity: host.vanity }));
  await pressAndReturn('Annuler');
  expect(await sandbox.control('blocks')).toEqual([]);

  await app.dispatch(navigateToBlockUserWebview({ vanity: host.vanity }));
  await pressAndReturn('Bloquer');
  expect(await sandbox.control('blocks')).toEqual([{ by: member.uuid, blocked: host.uuid }]);

  // An unescaped & would cut the message short in a query string. The comparison below asks for
  // the whole text.
  const params = { message: 'Il insiste & insiste.' };
  await app.dispatch(NavigationActions.navigate({ routeName: 'REPORT_USER_WEBVIEW', params }));
  await pressAndReturn('Envoyer');
  expect(await sandbox.control('support-messages')).toMatchObject([{ authorUuid: member.uuid, ...params }]);
});

test('a member deletes their account at the second attempt, and can no longer sign in', async () => {
  const app = await open();
  const { button } = signInScreen(app);
  const leave = () => button('Supprimer ce compte').click();
  await app.signIn('member');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await app.dispatch(navigateToSecuritySettingsScreen());
  await button('Supprimer votre compte').click();
  await app.page.getByRole('radio', { name: 'Autre' }).click();
  await app.page.getByLabel('La raison').fill('Je pars vivre au loin.');
  await app.page.getByRole('checkbox', { name: /^Je confirme/ }).click();

  // The fault applies once, so the second attempt goes through without a reset.
  await sandbox.fault({ path: 'delete-reason', status: 500, times: 1 });
  await leave();
  const failure = await app.sees('Votre compte n’a pas pu être supprimé');
  // A refused deletion must leave the member signed in, which the second attempt relies on.
  expect(await app.state('currentUser')).toMatchObject({ isLoggedIn: true });

  await leave();
  await app.sees('Votre compte a bien été supprimé');
  // The earlier failure must not stay on screen beside the success.
  await failure.waitFor({ state: 'hidden' });
  expect(await sandbox.control('deletions')).toMatchObject([{ reason: 'other', details: 'Je pars vivre au loin.' }]);
  // The event may be recorded after the message appears, so the list is read again until it is
  // there.
  await eventually(async () =>
    expect(JSON.stringify(await sandbox.events())).toContain('settings - delete account success'),
  );

  // The same account signed in at the start of this test; now the form refuses it.
  await signInScreen(app).submit('member');
  await app.sees('Veuillez vérifier les infos saisies et réessayer.');
});
