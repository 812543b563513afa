/*
 * Exercises conversations between seeded members. The first scenario runs two apps side by side
 * against one sandbox, and checks that what one member does shows up for the other. The second
 * stays with a single inbox and goes through failed sends, deletions and long scrolling. `signIn`
 * leaves each app on the list of conversations, and the gestures of `inboxOf` do the rest.
 */
import { seededConversationId as idOf } from '@sandbox/messaging/conversations.seed';
import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';
import { inboxOf, pdf, photo } from './inboxOf';

const { open, sandbox } = withApp();

const FAILED = 'Échec d’envoi. Appuyez pour réessayer.';

/**
 * The gestures are spread beside `app`, so a caller writes `camille.open(id)` for the conversation
 * and `camille.app` for the app itself.
 */
async function signIn(account: Parameters<App['signIn']>[0]) {
  const app = await open({ pixelRatio: 1 });
  await app.signIn(account);
  const inbox = inboxOf(app);
  await inbox.openList();
  return { app, ...inbox };
}

test('Camille and Inès write to each other, with pictures and a document', async () => {
  const id = idOf('responseAwaited');
  const [camille, ines] = await Promise.all([signIn('member'), signIn('secondFactor')]);
  await camille.open(id);
  await camille.press('Annuler la demande');
  // The row has to be there before its label is awaited as gone; on a list still loading, the
  // label would be missing anyway.
  await ines.row(id).waitFor();
  await ines.row(id).getByText('Réponse demandée').waitFor({ state: 'detached' });

  // Filled but not sent: the text alone must make the other side show that Camille is writing.
  await camille.field.fill('Demain');
  await ines.row(id).getByText('Camille est en train d’écrire…').waitFor();
  await camille.tap(camille.app.page.getByRole('switch'));
  // The tags must arrive as plain characters. The message is looked up by its visible text, so it
  // would not be found if they were turned into bold type.
  await camille.send('Demain <b>midi</b> ?');
  await camille.message('Demain <b>midi</b> ?').getByText('envoyé').waitFor();
  await ines.row(id).getByText('Réponse demandée').waitFor();

  await ines.open(id);
  // `exact` matters for so short a word, which could otherwise match inside a longer text.
  await camille.message('Demain <b>midi</b> ?').getByText('lu', { exact: true }).waitFor();
  await ines.press('Marquer comme répondu');
  await camille.button('Annuler la demande').waitFor({ state: 'detached' });

  await ines.attach('Galerie photos', [await photo('teal'), await photo('tomato')]);
  // `nth` counts from zero, so this waits for the second picture to be attached before the
  // document is added.
  await ines.button('Retirer la pièce jointe').nth(1).waitFor();
  await ines.attach('Documents', [pdf('Facture.pdf')]);
  await ines.shown('Facture.pdf').waitFor();
  await ines.send('Le voici.');
  await eventually(async () => expect(await camille.messages.locator('img[src*="/attachments/"]').count()).toBe(2));
  // One copy on each side: the sender's own message must not appear again when the server's
  // version comes in.
  for (const side of [camille, ines]) {
    for (const text of ['midi', 'Le voici.', 'Facture.pdf']) expect(await side.message(text).count()).toBe(1);
  }

  const document = camille.messages.locator('[aria-busy="false"]', { hasText: 'Facture.pdf' });
  const downloads = async () => (await sandbox.requests('/attachments/')).filter(({ method }) => method === 'GET');
  await camille.app.settles();
  const before = (await downloads()).length;
  // The document is viewed twice but fetched once: the second tap has to use the file already
  // downloaded, hence `before + 1` below.
  for (const times of [1, 2]) {
    await camille.tap(document);
    await camille.app.page.waitForFunction(`globalThis.qvlPhone?.viewedFiles?.length === ${times}`);
  }
  expect(await downloads()).toHaveLength(before + 1);

  await camille.tap(camille.message('Le voici.').getByRole('button', { name: 'Photo' }));
  await camille.app.standsOn('IMAGES_VIEWER_SCREEN');
});

test('Camille reads back two years, sends through an outage, and tidies her inbox', async () => {
  const { app, ...inbox } = await signIn('member');
  const { page } = app;
  // Gives a check for `wheelUntil` to repeat. The count comes first because `boundingBox()` would
  // wait for a row that is not in the list yet. The row's top must lie between 150 and 650 pixels,
  // well inside the screen, before it is tapped.
  const isHere = (name: Parameters<typeof idOf>[0]) => async () => {
    const box = (await inbox.row(idOf(name)).count()) && (await inbox.row(idOf(name)).boundingBox());
    return box && box.y > 150 && box.y < 650;
  };

  await inbox.row(idOf('unread')).getByText('3', { exact: true }).waitFor();
  await inbox.open(idOf('unread'));
  await eventually(async () => expect(await sandbox.requests('mark_as_read')).not.toHaveLength(0));

  // The failed message must outlive leaving the conversation: the list reports it, and it can be
  // sent again from there on return.
  await sandbox.fault({ path: '/messages', method: 'POST', status: 503, times: 1 });
  await inbox.send('Samedi, parfait.');
  await app.sees(FAILED);
  await inbox.press('Retour');
  await inbox.row(idOf('unread')).getByText('Échec d’envoi', { exact: true }).waitFor();
  await inbox.row(idOf('unread')).getByText('3', { exact: true }).waitFor({ state: 'detached' });
  await app.settles();
  await inbox.open(idOf('unread'));
  await app.settles();
  await inbox.press(FAILED);
  await inbox.button(FAILED).waitFor({ state: 'detached' });
  await inbox.shown('envoi…').waitFor({ state: 'detached' });
  // Sending again must reuse the failed message, not add a second one next to it.
  expect(await inbox.message('Samedi, parfait.').count()).toBe(1);

  await inbox.attach('Galerie photos', [await photo('teal')]);
  await inbox.send('La voici vue de côté.');
  await inbox.message('La voici vue de côté.').getByText('envoyé').waitFor();

  await sandbox.fault({ path: '/attachments/', method: 'PUT', status: 413 });
  await inbox.attach('Documents', [pdf('Plan.pdf')]);
  await inbox.shown('Plan.pdf').waitFor();
  await inbox.press('Envoyer');
  await app.sees('Échec de l’envoi de la pièce jointe');
  await inbox.dismiss('code 413');
  // The refused document must not pass for sent once the error is dismissed.
  expect(await inbox.message('Plan.pdf').getByText('envoyé').count()).toBe(0);

  await inbox.press('Plus d’options');
  await app.standsOn('CONVERSATION_DETAILS_SCREEN');
  await app.settles();
  await inbox.press('Supprimer la conversation');
  await page.getByRole('alertdialog').getByText('Supprimer', { exact: true }).click();
  await app.standsOn('CONVERSATION_LIST_SCREEN');
  await inbox.row(idOf('unread')).waitFor({ state: 'detached' });
  await app.settles();

  await inbox.wheelUntil(200, isHere('long'));
  await inbox.open(idOf('long'));
  await app.settles();
  const introduction = inbox.messages.getByText(/^Discutez en toute sécurité avec Charlotte/);
  // Negative steps scroll up towards older messages. Two things must hold: the introduction's top
  // is below 60 pixels, and a day label older than 725 days is present. `hasOldestDay` can be used
  // before its declaration because function declarations are hoisted.
  await inbox.wheelUntil(-700, async () => (await introduction.boundingBox())!.y > 60 && (await hasOldestDay()));
  async function hasOldestDay() {
    const days = await inbox.messages.getByText(/^\d\d\/\d\d\/\d{4}$/).allTextContents();
    // Labels read day/month/year. Reversing the parts gives year-month-day, which `Date.parse`
    // understands, and the age is compared in milliseconds, 86,400,000 to a day.
    return days.some((day) => Date.now() - Date.parse(day.split('/').reverse().join('-')) > 725 * 86_400_000);
  }
  await inbox.press('Retour');
  await app.settles();

  await inbox.wheelUntil(200, isHere('deactivated'));
  await inbox.open(idOf('deactivated'));
  await app.sees('Cette conversation est désactivée');
  // A deactivated conversation shows none of its messages and takes no new ones; deleting it is
  // still possible.
  expect(await inbox.messages.getByTestId('message').count()).toBe(0);
  expect(await inbox.field.isEditable()).toBe(false);
  await inbox.tap(await app.sees('Supprimer la conversation'));
  await page.getByRole('alertdialog').getByText('Supprimer', { exact: true }).click();
  await inbox.row(idOf('deactivated')).waitFor({ state: 'detached' });
  await app.settles();

  // The oldest of all, on the last page.
  await inbox.wheelUntil(700, () => inbox.shown('De 1932, et entoilé.').count());
});
