import { photo, picturesPage } from '../e2e/creation/picturesPage';
import { inTurns, printRatio } from './report';
import { openAs, type Member, type Stage } from './Stage';

const ROUNDS = 15;
const WORD = 'bonjour ';
const PICTURES = 8;
const [LONG, SHORT] = [1000, 20];
// Long enough for what a change puts off: the frames that follow it, a debounced save.
const AFTERMATH_MS = 700;

/** In the field that has the focus, a frame at least between two keys. The word is then wiped, unmeasured. */
const keystrokeIn = (app: Member) => async () => {
  const { page } = app;
  const cost = await app.costOf(async () => {
    for (const letter of WORD) {
      await page.keyboard.press(letter);
      await page.evaluate('frame()');
    }
    await page.waitForTimeout(AFTERMATH_MS);
  });
  await page.evaluate(`until(() => document.activeElement.value.endsWith('${WORD}'))`);
  for (let left = WORD.length; left; left--) await page.keyboard.press('Backspace');
  await page.evaluate('frame().then(frame)');
  return cost / WORD.length;
};

async function openConversation(stage: Stage, account: 'empty' | 'noPhone', count: number) {
  const post = (text: string, many = 1) =>
    stage.sandbox.control<{ conversationId: string }>('messages', { account: 'host', to: account, text, count: many });
  const { conversationId } = await post('Le dernier.', count);
  const app = await openAs(stage, account);
  await app.dispatch({ type: 'Navigation/NAVIGATE', routeName: 'CONVERSATION_SCREEN', params: { conversationId } });
  await app.sees(`Message ${count - 1}`);
  await app.page.getByRole('textbox').last().focus();
  await app.rests();

  let arrived = 0;
  const arrival = () =>
    app.costOf(async () => {
      const text = `Nouveau message ${++arrived}.`;
      await post(text);
      await app.page.evaluate(`new Promise((resolve) => {
        const messages = document.querySelector('[data-testid="messages"]');
        const look = () => messages.querySelector('[data-testid="message"]').textContent.includes('${text}') ? resolve() : setTimeout(look, 100);
        look();
      })`);
      await app.page.waitForTimeout(AFTERMATH_MS);
    });
  return { app, arrival };
}

export async function conversation(stage: Stage) {
  const both = [await openConversation(stage, 'empty', LONG), await openConversation(stage, 'noPhone', SHORT)];
  const keys = await inTurns(
    ROUNDS,
    both.map(({ app }) => keystrokeIn(app)),
  );
  const arrivals = await inTurns(
    ROUNDS,
    both.map(({ arrival }) => arrival),
  );
  for (const { app } of both) await app.close();

  printRatio(`A keystroke with ${LONG} messages, over ${SHORT}`, keys[0], keys[1], 'ms', 1.2);
  printRatio(`An arriving message with ${LONG}, over ${SHORT}`, arrivals[0], arrivals[1], 'ms', 1.2);
}

/** The overview is the one step that shows both the title and the pictures. */
async function openTitle(stage: Stage, nbPictures: number) {
  const app = await openAs(stage, 'host');
  const { page } = app;
  const classified = {
    ownerType: 'INDIVIDUAL',
    type: 'offering',
    category: 'vacations__rentals',
    title: 'Une belle occasion',
  };
  await app.dispatch({ type: 'ClassifiedCreation/createClassifiedRequest', payload: { classified } });
  await app.sees('Décrivez votre annonce');

  if (nbPictures) {
    const pictures = picturesPage(app, stage.sandbox);
    await pictures.openSheet();
    await pictures.pick(await Promise.all(Array.from({ length: nbPictures }, () => photo('green', 1200, 800))));
    await pictures.press('Valider');
    await page.waitForFunction(`qvl.store.getState().ClassifiedCreation.item.photos?.length === ${nbPictures}`);
  }
  const params = {
    step: { title: 'Récapitulatif', stepName: 'adOverview', isOverviewStep: true },
    initialClassified: (await app.state('ClassifiedCreation')).item,
    navigationOptions: { isClassifiedCreation: true },
  };
  await app.dispatch({ type: 'Navigation/PUSH', routeName: 'AD_CREATION_FLOW', params });
  await app.rests();
  await page
    .getByRole('group', { name: /^Titre/ })
    .last()
    .getByRole('button', { name: 'Modifier' })
    .click();
  await page.getByRole('dialog').last().getByRole('textbox').press('End');
  await app.rests();
  return app;
}

export async function title(stage: Stage) {
  const both = [await openTitle(stage, PICTURES), await openTitle(stage, 0)];
  const [withPictures, without] = await inTurns(ROUNDS, both.map(keystrokeIn));
  for (const app of both) await app.close();

  printRatio(`A keystroke in a title with ${PICTURES} pictures, over none`, withPictures, without, 'ms', 1.2);
}
