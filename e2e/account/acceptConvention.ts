import { signInScreen } from '../harness/signInScreen';
import type { App } from '../harness/withApp';

/** Starts the application, and goes from the landing to the first field of a sign-up. */
export async function acceptConvention(app: App) {
  const form = signInScreen(app);
  await form.open();
  await app.page.getByRole('link', { name: 'Créer un compte' }).click();
  await app.page.getByRole('checkbox').click();
  await form.button('Commencer l’inscription').click();
  await app.standsOn('SIGNUP_EMAIL');
}
