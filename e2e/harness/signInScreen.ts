import { accounts, type AccountName } from '@sandbox/accounts';
import type { App } from './withApp';

const EMAIL = /^E-?mail$/;
const PASSWORD = /^(Mot de passe|Password)$/;
const LOG_IN = /^(Se connecter|Log in)$/;

/** The way in as a person takes it, in either language. `app.signIn` is the short one. */
export function signInScreen(app: App) {
  const { page } = app;
  const button = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
  const [email, password] = [page.getByPlaceholder(EMAIL), page.getByPlaceholder(PASSWORD)];

  return {
    email,
    password,
    button,
    code: page.getByRole('textbox', { name: /^(Code de vérification|Verification code)$/ }),
    /** Starts the application, and goes from the landing to the form. */
    async open() {
      await app.start();
      await button(LOG_IN).click();
      await email.waitFor();
    },
    async submit(account: AccountName, typedPassword = accounts[account].password) {
      await email.fill(accounts[account].email);
      await password.fill(typedPassword);
      await button(LOG_IN).click();
    },
  };
}
