/*
 * Reviews are written from both sides of a stay, and then from a web page that carries a ready
 * rating and comment. The first test runs two apps at once, guest and host, over one sandbox, so
 * what one submits reaches the other. Its order matters: the guest's review waits for the host's,
 * the reply needs the review to be there, and the guest sees the reply only after a day away. The
 * second test sends a seller through the embedded site and back to the host's profile.
 */
import { navigateToRLXClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import { navigateToMemberReviewWebview } from '@/navigation/destinations/reviews';
import { memberOf } from '@sandbox/members/members';
import { HOUSE, stayUuid } from '@sandbox/reviews/stays';
import { keysOfAd } from '@test/keysOfAd';
import { eventually } from '../harness/eventually';
import { webPageOf } from '../harness/webPageOf';
import { withApp } from '../harness/withApp';
import { control, openLink } from './steps';

const world = withApp();
const { sandbox } = world;
const host = memberOf('host');

const GUEST_TEXT = 'Un séjour lumineux, à deux pas de la plage : nous reviendrons au printemps.';
const HOST_TEXT = 'Des locataires discrets et soigneux, que je recommande à tous les hôtes.';
const REPLY = 'Merci Camille ! La maison vous attend, et le jardin sera en fleurs.';

test('a guest reviews a stay from its link; the host reviews back, which publishes both, and replies', async () => {
  const guest = await openLink(world, 'member', `/ui/reviews/create?bookingId=${stayUuid('unreviewed')}&rating=3`);
  // This box is left alone until the form has complained: it stands for the question that was
  // passed over.
  const firstAnswer = control(guest, 'Bien équipé', 'checkbox');
  await firstAnswer.waitFor();
  // The `rating=3` of the link must arrive as the chosen radio button, whose label begins with
  // that number.
  expect(await guest.page.getByRole('radio', { checked: true }).getAttribute('aria-label')).toMatch(/^3/);
  await control(guest, 'Belle vue', 'checkbox').click();
  await guest.page.getByRole('link', { name: /^Comment bien rédiger/ }).click();
  const advice = await guest.sees('Commencez par décrire les points forts de votre séjour que vous avez sélectionnés.');
  await guest.page.keyboard.press('Escape');
  await advice.waitFor({ state: 'hidden' });
  await control(guest, 'Rédigez un avis public', 'textbox').fill(GUEST_TEXT);
  // The checkbox and its text field share the name "Autre", so the role tells them apart.
  await control(guest, 'Autre', 'checkbox').click();
  await control(guest, 'Autre', 'textbox').fill('Très drôle');

  // The question that was passed over lies under the bar by now: it must come back into sight.
  const placeOfFirst = async () => (await firstAnswer.boundingBox())!.y;
  // Positions are relative to the viewport, so a question scrolled up gets a small or negative
  // `y`. Checking this first proves that the later move above 56 was the form's doing.
  expect(await placeOfFirst()).toBeLessThan(56);
  await control(guest, 'Suivant').click();
  await eventually(async () => expect(await placeOfFirst()).toBeGreaterThan(56));
  // With the missing answer given, the next "Suivant" gets as far as sending the review.
  await firstAnswer.click();

  const body = { title: 'Service indisponible' };
  // `times: 1` makes only the first POST fail. The same button is then pressed again without
  // refilling anything, so the form must have kept its answers after the error.
  await sandbox.fault({ path: '/membership/public/reviews', method: 'POST', status: 422, body, times: 1 });
  await control(guest, 'Suivant').click();
  await guest.page.getByText(body.title).waitFor();
  await control(guest, 'Suivant').click();
  await guest.sees('Celui-ci sera publié lorsque Antoine aura également rédigé un avis à votre sujet.');
  await control(guest, 'Voir votre avis').click();
  await guest.standsOn('RLX_CLASSIFIED_DETAIL');

  const app = await openLink(world, 'host', `/fr/m/${host.vanity}/comments/received`);
  await control(app, 'Voir tous ses avis').click();
  await app.standsOn('LIST_REVIEWS_SCREEN');
  await app.sees('Avis authentiques');
  // The review was created a moment ago and its id isn't known here, so the card is found by the
  // guest's text. The lookup is repeated at each use, which lets the same locator serve before and
  // after the host's own review.
  const card = app.page
    .getByTestId(/^review-/)
    .filter({ hasText: GUEST_TEXT, visible: true })
    .last();
  await card.getByText('Rédiger un avis en retour').click();
  await control(app, 'Ponctualité', 'checkbox').click();
  await control(app, 'Rédigez un avis public', 'textbox').fill(HOST_TEXT);
  await control(app, 'Suivant').click();
  await app.sees('Camille a également rédigé un avis à votre sujet.');
  await app.page.keyboard.press('Escape');
  await app.standsOn('LIST_REVIEWS_SCREEN');

  // The reply comes after the host's review in return, on the same card.
  await card.getByRole('button', { name: 'Répondre' }).click();
  await control(app, 'Répondre à l’avis', 'textbox').fill(REPLY);
  await control(app, 'Envoyer').click();
  await app.standsOn('LIST_REVIEWS_SCREEN');
  await card.getByText(REPLY).last().waitFor();

  // The guest, whose page still says that hers will be published later, looks again the next day.
  await guest.leavesFor(24 * 3600_000);
  await guest.dispatch(navigateToRLXClassifiedDetail(keysOfAd(HOUSE)));
  await guest.sees(REPLY);
});

test('a report’s review opens on the site with its rating and comment, and ends on the profile', async () => {
  const app = await world.open();
  await app.signIn('seller');
  // The ampersand and angle brackets would be lost or altered if the text were cut as a URL
  // parameter or read as markup on its way through the site.
  const comment = 'Rendez-vous manqué & <aucune> excuse.';
  await app.dispatch(
    navigateToMemberReviewWebview({ memberId: host.uuid, rating: 1, comment, shouldNavigateToSeeReview: true }),
  );
  const site = webPageOf(app);
  expect(await site.frame.getByRole('combobox').inputValue()).toBe('1');
  // Nothing is typed on the page: rating and comment both come from the navigation call.
  await site.press('Publier');
  await app.standsOn('USER_PROFILE');
  await app.sees(comment);
});
