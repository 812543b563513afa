import type { AccountName } from '@sandbox/accounts';
import type { Sandbox } from '@sandbox/launchSandbox';
import { memberOf } from '@sandbox/members/members';
import type { openApp } from './openApp';

/** Adds to an application what its device holds, and the short way into an account. */
export function withSession(app: Awaited<ReturnType<typeof openApp>>, address: string, sandbox: Sandbox) {
  const { page } = app;

  /** The key-value store and, under `secure/`, the secure store. */
  const stored = () => page.evaluate<Record<string, string>>('({ ...localStorage })');
  const write = (entries: Record<string, string>) =>
    page.evaluate(`void Object.assign(localStorage, ${JSON.stringify(entries)})`);

  /** Storage belongs to an origin, and a running application would write over ours: this is an empty page of it. */
  async function close() {
    const url = `${address}/closed`;
    await page.route(url, (route) => route.fulfill({ contentType: 'text/html', body: '' }), { times: 1 });
    await page.goto(url);
  }

  /** Closes the application, and leaves these entries for its next start. */
  async function store(entries: Record<string, string>) {
    await close();
    await write(entries);
  }

  /** Closes the application, and adds a new session of the account and these values to its snapshot. Gives the token. */
  async function storeSession(account: AccountName, values: Record<string, unknown> = {}) {
    const sessionToken = await sandbox.signIn(account);
    await close();
    const kept = JSON.parse((await stored())['QVL/AppState'] ?? '{ "_version": 43 }');
    const snapshot = { ...kept, userVanity: memberOf(account).vanity, authenticationMethod: 'password', ...values };
    await write({ 'QVL/AppState': JSON.stringify(snapshot), 'secure/snapshot.sessionToken': sessionToken });
    return sessionToken;
  }

  /** In place of `start`: starts as this member, and waits until they are signed in. Gives the session's token. */
  async function signIn(account: AccountName = 'member', values?: Record<string, unknown>) {
    const sessionToken = await storeSession(account, values);
    await app.start();
    await page.waitForFunction('globalThis.qvl?.store.getState().currentUser.isLoggedIn');
    return sessionToken;
  }

  return { ...app, stored, store, storeSession, signIn };
}
