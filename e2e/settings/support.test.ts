import { navigateToSupportMessageAction } from '@/navigation/destinations/support';
import { ads } from '@sandbox/ads/ads';
import { memberOf } from '@sandbox/members/members';
import type { SupportMessage } from '@sandbox/support/supportMessages';
import { withApp, type App } from '../harness/withApp';

const { sandbox, open } = withApp();

const HOME = 'HOME_CLASSIFIEDS_LIST';

const received = () => sandbox.control<SupportMessage[]>('support-messages');

/** Controls are found as a person finds them: by their role and their name. */
const supportForm = ({ page }: App) => ({
  topic: page.getByRole('button', { name: /^Sujet de votre message/ }),
  topics: page.getByRole('dialog', { name: 'Sujet de votre message' }).getByRole('button'),
  message: page.getByRole('textbox', { name: 'Message', exact: true }),
  send: page.getByRole('button', { name: 'Envoyer' }),
});

test('a member writes to the moderators, through a message that is too short and a lost connection', async () => {
  const app = await open();
  const form = supportForm(app);
  await app.signIn('member');
  await app.standsOn(HOME);
  await app.page.getByRole('tab', { name: 'Profil' }).click();
  for (const entry of ['Aide et contact', 'Contacter Quorvel']) await (await app.sees(entry)).click();
  await form.send.and(app.page.locator(':disabled')).waitFor();

  await form.message.fill('Aide');
  await app.sees('Votre message est trop court');
  await form.send.click();
  const missingTopic = await app.sees('Ce champ est obligatoire');

  await form.topic.click();
  await form.topics.getByText('Autre').waitFor();
  expect(await form.topics.getByText('Stripe').count()).toBe(0);
  await form.topics.getByText('Mes parrainages').click();
  await missingTopic.waitFor({ state: 'hidden' });

  const message = 'Bonjour,\nma filleule n’a pas reçu mon parrainage.';
  await form.message.fill(message);
  await sandbox.fault({ path: 'support_messages', abort: true, times: 1 });
  await form.send.click();
  const failure = await app.sees('Erreur - Message non envoyé');
  await app.sees('Problème de connexion Internet. Veuillez réessayer ultérieurement.');
  expect(await form.message.inputValue()).toBe(message);

  await form.send.click();
  await app.sees('Votre message a bien été envoyé');
  await failure.waitFor({ state: 'hidden' });
  await app.standsOn(HOME);
  expect(await received()).toEqual([{ authorUuid: memberOf('member').uuid, topic: 'sponsorship', message }]);
});

test('a member completes the letter of a report, is refused once, and returns to where they were', async () => {
  const app = await open();
  const form = supportForm(app);
  const ad = ads.find(({ owner, status }) => status === 'published' && owner.uuid === memberOf('host').uuid)!;
  const letter = 'Cher modérateur,\n\nCette annonce me paraît inconvenante.';
  await app.signIn('member');
  await app.standsOn(HOME);
  await app.dispatch({ type: 'Navigation/NAVIGATE', routeName: 'HELP' });
  await app.dispatch(
    navigateToSupportMessageAction({
      defaultTopic: 'classified',
      defaultMessage: letter,
      reportedClassifiedId: ad.uuid,
    }),
  );
  expect(await form.message.inputValue()).toBe(letter);
  expect([await form.topic.isDisabled(), await form.send.isDisabled()]).toEqual([true, true]);

  await form.message.fill(letter.repeat(100));
  await form.send.click();
  await app.sees('Votre message dépasse 5000 caractères.');

  const message = `${letter} Ses photos viennent d’un autre site.`;
  await form.message.fill(message);
  await form.send.click();
  await app.standsOn('HELP');
  expect(await received()).toMatchObject([{ topic: 'classified', classified: ad.uuid, message }]);
});
