/*
 * A host works through the list of reviews he has received: he unfolds two of them, reads the
 * explanation, reports one and starts a reply to the other. Both reviews come from the sandbox's
 * seed data, so their cards are found by id. The sandbox is also the witness of what the app sent,
 * through its recorded requests and support messages.
 */
import { memberOf, memberUuid } from '@sandbox/members/members';
import { reviews } from '@sandbox/reviews/reviews';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { control, openLink } from './steps';

const world = withApp();
const { sandbox } = world;

const reviewBy = (vanity: string) => reviews.find(({ authorUuid }) => authorUuid === memberUuid(vanity))!;

test('the host unfolds long texts, learns how reviews work, reports one and goes to answer another', async () => {
  const app = await openLink(world, 'host', `/fr/m/${memberOf('host').vanity}/comments/received`);
  await control(app, 'Voir tous ses avis').click();
  await app.standsOn('LIST_REVIEWS_SCREEN');
  await app.sees('Avis authentiques');
  await app.settles();
  const { page } = app;
  const [long, answered] = [reviewBy('elise-fournier'), reviewBy('marc-dubois')];
  // The locator is looked up afresh at each use, so it goes on finding the card after the list
  // reloads. Screens left behind may hold the same review, hence the last visible one.
  const card = ({ id }: { id: string }) => page.getByTestId(`review-${id}`).filter({ visible: true }).last();
  // Nothing matches yet, as a folded card offers no reply. It is pressed only at the end of the
  // test, after the long text was unfolded.
  const respond = card(long).getByRole('button', { name: 'Répondre' });

  for (const review of [long, answered]) {
    const showMore = card(review).getByRole('button', { name: 'Lire la suite' });
    await showMore.waitFor();
    // `count()` doesn't wait, so this zero means something only because the card was awaited just
    // before.
    expect(await card(review).getByText('Répondre').count()).toBe(0);
    const folded = (await card(review).boundingBox())!.height;
    await showMore.click();
    // The height is read again only once the button has gone, or the folded card might be measured
    // twice.
    await showMore.waitFor({ state: 'hidden' });
    expect((await card(review).boundingBox())!.height).toBeGreaterThan(folded);
  }

  await control(app, 'En savoir plus sur les avis').click();
  const information = page.getByRole('dialog', { name: 'Avis authentiques' });
  await information.waitFor();
  await app.settles();
  await page.keyboard.press('Escape');
  await information.waitFor({ state: 'hidden' });

  await card(answered).getByRole('button', { name: 'Options de l’avis de Marc Dubois' }).click();
  await page.getByRole('dialog', { name: 'Avis de Marc Dubois' }).getByText('Signaler l’avis').click();
  const message = page.getByRole('textbox', { name: 'Message', exact: true });
  const letter = await message.inputValue();
  // The draft must end with the signature, a blank line, one line of free text and the id of the
  // review. A dot doesn't match a line break, so exactly one line fits between.
  expect(letter).toMatch(new RegExp(`Bien cordialement,\nAntoine \\S+\n\n.*\n${answered.id}$`));
  // Only the placeholder reason is replaced, which leaves the id at the end of the message.
  await message.fill(letter.replace('Autre motif de signalement', 'Le chauffe-eau fonctionnait.'));

  // Only GETs count as loads of the list, since reviews are also posted to this path.
  const loads = async () =>
    (await sandbox.requests('/membership/public/reviews')).filter(({ method }) => method === 'GET').length;
  const before = await loads();
  await page.getByRole('button', { name: 'Envoyer' }).click();
  await app.standsOn('LIST_REVIEWS_SCREEN');
  expect(await sandbox.control('support-messages')).toMatchObject([{ topic: 'review-report', review: answered.id }]);
  // The list may ask for its reviews after the screen has appeared, so the count is polled until
  // it is one higher than before the report.
  await eventually(async () => expect(await loads()).toBe(before + 1));

  await respond.click();
  await app.standsOn('REPLY_REVIEW_SCREEN');
});
