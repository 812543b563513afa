/*
 * Drives one impersonation from end to end: an administrator signs in, a link naming the member is
 * dispatched into the running application, and the session must then have changed hands on screen,
 * in the state and on the sandbox's socket.
 */
import { onNewDeeplinkUrl } from '@/core/session/bootstrapActions';
import { memberOf } from '@sandbox/members/members';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { sandbox, open } = withApp();

const HOME = 'HOME_CLASSIFIEDS_LIST';
const { vanity } = memberOf('member');

test('an administrator follows the link and stands in the application as the member', async () => {
  const app = await open();
  const ownSession = await app.signIn('admin');
  await app.standsOn(HOME);
  await app.dispatch(onNewDeeplinkUrl({ initialUrl: `qvl://m/${vanity}/impersonate` }));
  await app.page.getByText('Bonjour Camille').waitFor();
  expect(await app.state('currentUser')).toMatchObject({ isLoggedIn: true, item: { vanity, isAdmin: false } });
  await app.standsOn(HOME);

  const { sessionToken, appToken } = await app.state('currentUser');
  expect(sessionToken).not.toBe(ownSession);
  expect(appToken).toBeUndefined();
  await eventually(async () => expect(JSON.stringify(await sandbox.socket.connections())).toContain(sessionToken));
  // The administrator's session gives way to the member's without a logout being asked of the
  // server.
  expect(await sandbox.requests('logout')).toEqual([]);
});
