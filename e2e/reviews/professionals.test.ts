/*
 * Reviews of a professional are exercised from her side and from a customer's. She answers a
 * review, pages through the full list and requests new ones, while the member creates, edits,
 * deletes and recreates a single review. Both tests enter through a link and read the `ProProfile`
 * state where the screen alone wouldn't prove that data was loaded or counted. They share one
 * profile id and the action that switches answers on.
 */
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import {
  navigateToProProfileAddReviewScreen,
  navigateToProProfileAllReviewList,
} from '@/navigation/destinations/professionals';
import { profileIdOf } from '@sandbox/pros/profiles';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { control, openLink } from './steps';

const world = withApp();
const { sandbox } = world;
const id = profileIdOf('professional');

/**
 * This action is dispatched into the app's store once it is running, so each test that needs
 * answers has to send it itself.
 */
const ALLOW_ANSWERS = {
  type: 'featureFlags/setLocalFeatureFlag',
  payload: { featureId: NewFeaturesEnum.PRO_PROFILE_ANSWERS, value: true },
};

test('a professional opens her hub by its link, answers and reads her reviews, and asks a sponsor and a customer', async () => {
  const app = await openLink(world, 'professional', `/ui/profiles/${id}/review-hub`);
  const { page } = app;
  await app.sees('Voir plus d’avis');
  // The hub shows just three reviews; the longer list is behind "Voir plus d’avis".
  expect(await page.getByTestId(/^pro-review-/).count()).toBe(3);
  await app.dispatch(ALLOW_ANSWERS);
  const newest = page.getByTestId(/^pro-review-/).first();
  await newest.getByText('Répondre').click();
  await control(app, 'Votre réponse', 'textbox').fill('Merci de votre confiance !');
  await control(app, 'Valider').click();
  await newest.getByText('Merci de votre confiance !').first().waitFor();
  // The reply dialog must be gone before the next button is pressed.
  await page.getByRole('dialog').waitFor({ state: 'hidden' });

  await control(app, 'Voir plus d’avis').click();
  await control(app, 'Demander un avis').waitFor();
  // Wheel events go to whatever lies under the pointer, so it has to rest over the list before
  // scrolling.
  await page.mouse.move(200, 400);
  // Each try scrolls further and then reads the store. Pages load as the end of the list comes
  // near, so the loop goes on until the third page is recorded.
  await eventually(async () => {
    await page.mouse.wheel(0, 2000);
    expect(await app.state('ProProfile')).toMatchObject({ byProProfileId: { [id]: { reviews: { currentPage: 3 } } } });
  });
  await page.keyboard.press('Escape');
  await app.standsOn('PRO_PROFILE_MANAGE_REVIEW');

  const ask = page.getByRole('button', { name: /^Demander un avis à/ }).first();
  // The label is kept because `ask` means the first such button at the time of use: once this
  // person has been asked, it would point to the next one. The label goes on naming the same
  // person.
  const asked = (await ask.getAttribute('aria-label'))!;
  await ask.click();
  const message = control(app, 'Message', 'textbox');
  await message.fill('Un mot sur mon travail ?');
  const body = { detail: 'Réessayez plus tard.' };
  // The first request fails and the second goes through. In between, the message must still be in
  // its field, so that nothing has to be typed again.
  await sandbox.fault({ path: '/v2/review_requests', method: 'POST', status: 422, body, times: 1 });
  await control(app, 'Envoyer').click();
  await app.sees(body.detail);
  expect(await message.inputValue()).toBe('Un mot sur mon travail ?');
  await control(app, 'Envoyer').click();
  await control(app, asked).waitFor({ state: 'hidden' });

  await control(app, 'Voir plus de proches').click();
  await app.standsOn('CURRENT_USER_PRO_PROFILE_RELATIVES_LIST');
  await control(app, /^Demander un avis à/).waitFor();
  // The line above waits for some relative to be listed; without it, a count of zero would also
  // pass on an empty screen.
  expect(await control(app, asked).count()).toBe(0);
  await page.keyboard.press('Escape');
  await app.standsOn('PRO_PROFILE_MANAGE_REVIEW');

  await control(app, 'Demander des avis').click();
  // The search field takes the focus by itself, and the test types into whichever input has it.
  await page.locator('input:focus').waitFor();
  await page.locator('input:focus').fill('bertrand');
  await control(app, 'Demander un avis').click();
  await control(app, 'Envoyer').click();
  await app.sees('Avis demandé');
});

test('a member writes, edits, deletes and writes again her review of a professional', async () => {
  const app = await openLink(world, 'member', `/ui/profiles/${id}/reviews`);
  const comment = control(app, 'Votre commentaire (obligatoire)', 'textbox');
  // A month of last year is past whatever today is, whereas March of this year would still lie
  // ahead in January.
  const lastYear = new Date().getFullYear() - 1;
  // Presses the button, waits for the form to leave the page, then polls the store for the number
  // of reviews. Creating gives 13, editing leaves 13, deleting gives 12 and writing again gives
  // 13.
  async function leaveBy(button: string, total: number) {
    await control(app, button).click();
    await comment.waitFor({ state: 'detached' });
    const byProProfileId = { [id]: { profile: { item: { reviewStats: { total } } } } };
    await eventually(async () => expect(await app.state('ProProfile')).toMatchObject({ byProProfileId }));
  }

  await comment.fill('Écrivez-lui à sophie@example.com');
  await control(app, /^Date de la prestation/).click();
  await control(app, 'Année précédente').click();
  await control(app, 'mars', 'radio').click();
  await control(app, 'Valider').click();
  // The date picker and the form both have a "Valider" button, and `control` takes the last
  // visible one. The picker must therefore be closed before the form is submitted.
  await app.page.getByRole('dialog').waitFor({ state: 'hidden' });
  await control(app, 'Valider').click();
  await app.sees('Ce texte ne peut contenir ni adresse e-mail ni lien.');
  // The refusal leaves the form open with its date, so only the comment is replaced.
  await comment.fill('Un travail soigné, livré à l’heure.');
  await leaveBy('Valider', 13);

  // From the link again, with nothing held: it must find the review, not offer a second one.
  await app.start({ link: `${sandbox.origin}/ui/profiles/${id}/reviews` });
  // The month chosen earlier, such as "mars 2024" for a run in 2025, shows that the saved review
  // has been loaded before its text is changed.
  await control(app, new RegExp(`mars ${lastYear}`)).waitFor();
  await comment.fill('Un travail très soigné.');
  await leaveBy('Valider', 13);
  await app.dispatch(navigateToProProfileAddReviewScreen(id));
  await leaveBy('Supprimer', 12);
  await app.dispatch(navigateToProProfileAddReviewScreen(id));
  // After the deletion the form still offers the last text, so it can be submitted again as it
  // stands.
  expect(await comment.inputValue()).toBe('Un travail très soigné.');
  await leaveBy('Valider', 13);

  await app.dispatch(ALLOW_ANSWERS);
  await app.dispatch(navigateToProProfileAllReviewList(id));
  await app.page
    .getByTestId(/^pro-review-/)
    .first()
    .waitFor();
  // Even with answers switched on, a member who reads someone else's profile gets neither of the
  // owner's buttons. The first review is awaited above because `count()` doesn't wait.
  expect(await control(app, /^(Demander un avis|Répondre)$/).count()).toBe(0);
});
