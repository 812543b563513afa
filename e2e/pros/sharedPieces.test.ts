import { uuidOf } from '@sandbox/kit/uuidOf';
import { withApp } from '../harness/withApp';

const { openGallery } = withApp();

test('a professional picks a profession, answers a review, changes and deletes the answer, and goes offline', async () => {
  const app = await openGallery('proProfile', { account: 'professional' });
  await app.dispatch({
    type: 'featureFlags/setLocalFeatureFlag',
    payload: { featureId: 'professional-profile__answers', value: true },
  });
  const { page } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true });

  // The pills are disabled buttons: a touch on one must still reach the field.
  await page.getByText('Plombier').click({ force: true });
  const picker = page.getByRole('dialog', { name: 'Choisir un métier' });
  await picker.locator('input:focus').waitFor();
  await page.keyboard.type('elec');
  await button('Électricien').click();
  await button('Valider').click();
  await picker.waitFor({ state: 'hidden' });
  await page.getByTestId('Professions').getByText('Électricien').waitFor();

  const review = page.getByTestId(`pro-review-${uuidOf('review of profile professional by host')}`);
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
  await review.getByText('Modifier').click();
  await button('Supprimer').click();
  await review.getByText('Répondre').waitFor();

  await button('Go offline').click();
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
