import { uuidOf } from '@sandbox/kit/uuidOf';
import { profileIdOf } from '@sandbox/pros/profiles';
import { withApp, type App } from '../harness/withApp';

const { open, sandbox } = withApp();

/** Starts the application on her public page, and gives the host's review there. */
async function reviewOnPage(app: App) {
  await app.start({ link: `${sandbox.origin}/ui/profiles/${profileIdOf('professional')}` });
  const review = app.page.getByTestId(`pro-review-${uuidOf('review of profile professional by host')}`);
  await review.waitFor();
  await app.dispatch({
    type: 'featureFlags/setLocalFeatureFlag',
    payload: { featureId: 'professional-profile__answers', value: true },
  });
  return review;
}

test('a professional answers a review, changes and deletes the answer, picks professions, and goes offline', async () => {
  const [app, reviewer] = [await open({ pixelRatio: 1 }), await open({ pixelRatio: 1 })];
  await app.storeSession('professional');
  await reviewer.storeSession('host');
  const { page } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();

  const review = await reviewOnPage(app);
  const field = page.getByRole('textbox', { name: 'Votre réponse' });
  async function send(text: string) {
    await field.fill(text);
    await button('Valider').click();
  }
  await review.getByText('Répondre').click();
  await send('Écrivez-moi à sophie@example.com');
  await app.sees('Ce texte ne peut contenir ni adresse e-mail ni lien.');
  await send('Merci Antoine !');
  await field.waitFor({ state: 'hidden' });
  await review.getByText('Merci Antoine !').waitFor();

  await review.getByText('Modifier').click();
  await send('Merci Antoine, à bientôt !');
  await field.waitFor({ state: 'hidden' });
  await review.getByText('Merci Antoine, à bientôt !').waitFor();
  await (await reviewOnPage(reviewer)).getByText('Merci Antoine, à bientôt !').waitFor();
  await review.getByText('Modifier').click();
  await button('Supprimer').click();
  await review.getByText('Répondre').waitFor();

  await page.getByRole('button', { name: /Profil Pro$/ }).click();
  await app.standsOn('PRO_PROFILE_EDITION');
  await app.settles();
  // The pills are disabled buttons: a touch on one must still reach the field.
  const form = page.getByTestId('pro-profile-form');
  await form.getByText('Agent immobilier').click({ force: true });
  const picker = page.getByRole('dialog', { name: 'Choisir un métier' });
  await picker.locator('input:focus').waitFor();
  await page.keyboard.type('elec');
  await button('Électricien').click();
  await button('Valider').click();
  await picker.waitFor({ state: 'hidden' });
  await form.getByText('Électricien').waitFor();

  await button('Désactiver votre Profil Pro').click();
  await button('Désactiver').click();
  const locked = page.getByRole('dialog', { name: 'Profil Pro désactivé' });
  await locked.waitFor();
  await app.settles();
  await page.mouse.click(100, 20);
  const title = (await locked.getByRole('heading').boundingBox())!;
  await page.mouse.move(100, title.y);
  await page.mouse.down();
  await page.mouse.move(100, title.y + 300, { steps: 10 });
  await page.mouse.up();
  await app.settles();
  await button('Réactiver').click();
  await locked.waitFor({ state: 'hidden' });
});
