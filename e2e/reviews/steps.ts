import type { AccountName } from '@sandbox/accounts';
import type { App, withApp } from '../harness/withApp';

/** The application, started by a link of the site and signed in. */
export async function openLink({ open, sandbox }: ReturnType<typeof withApp>, account: AccountName, path: string) {
  const app = await open();
  await app.storeSession(account);
  await app.start({ link: sandbox.origin + path });
  return app;
}

/** The one on top: screens behind it stay in the page. */
export const control = (
  { page }: App,
  name: string | RegExp,
  role: 'button' | 'checkbox' | 'radio' | 'textbox' = 'button',
) => page.getByRole(role, { name, exact: true }).filter({ visible: true }).last();
