/*
 * Gives journeys the gestures for writing an ad, on top of what adScreen offers for the same app
 * and sandbox. Opening a card brings up a sheet; filling in its text or choosing a radio closes
 * it, and the gesture ends once the sheet has left the page. Drafts can be begun by hand or
 * through the store, and steps are recognised by their heading. What results can be read from the
 * store or, with a session of its own, from the server.
 */
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedCreationSlice } from '@/domain/classified/store/creation/ClassifiedCreationSlice';
import type { Sandbox } from '@sandbox/launchSandbox';
import type { AccountName } from '@sandbox/accounts';
import { adScreen } from '../classified-detail/adScreen';
import { eventually } from '../harness/eventually';
import type { App } from '../harness/withApp';

/** What journeys do on the screens that write an ad. */
export function creationFlow(app: App, sandbox: Sandbox) {
  const { page } = app;
  const ad = adScreen(app, sandbox);
  const { button, press } = ad;
  // Locators search again at each use, so cards and the sheet can be named before they exist. With
  // several matches, the last in the page counts.
  const card = (name: string | RegExp) => page.getByRole('group', { name, exact: true }).last();
  const sheet = page.getByRole('dialog').last();
  const sheetGone = () => page.getByTestId('sheet').first().waitFor({ state: 'detached' });
  const isOn = (title: string) => page.getByRole('heading', { name: title, exact: true }).last().waitFor();

  async function openCard(name: string | RegExp) {
    await card(name)
      .getByRole('button', { name: /^(Ajouter|Modifier)$/ })
      .click();
    await sheet.waitFor();
  }
  async function write(text: string) {
    await sheet.getByRole('textbox').first().fill(text);
    await sheet.getByRole('button', { name: 'Valider' }).click();
    await sheetGone();
  }
  // A choice needs no “Valider”: the click closes the sheet. Without a name, the first radio is
  // taken.
  async function pick(name?: string | RegExp) {
    await sheet.getByRole('radio', { name }).first().click();
    await sheetGone();
  }

  return {
    ...ad,
    card,
    sheet,
    sheetGone,
    isOn,
    openCard,
    async signIn(account: AccountName) {
      await app.signIn(account);
      await app.standsOn('HOME_CLASSIFIEDS_LIST');
    },
    /** From the publish tab, up to the category. */
    async begin(title: string, suggestion: string | RegExp) {
      await page.getByText('Publier', { exact: true }).last().click();
      await press(/Titre de votre annonce/);
      await write(title);
      await press(/Catégorie/);
      await pick(suggestion);
    },
    /** Straight to the first step of a new offer. */
    async draft(fields: NewClassified) {
      // The given fields come last and win over the defaults: `ownerType: 'PRO'` replaces
      // 'INDIVIDUAL'.
      const classified = { ownerType: 'INDIVIDUAL', type: 'offering', title: 'Une belle occasion', ...fields } as const;
      await app.dispatch(ClassifiedCreationSlice.actions.createClassifiedRequest({ classified }));
      await isOn('Décrivez votre annonce');
    },
    async chooseType(name: string) {
      await press(/Type d’annonce/);
      await pick(name);
    },
    type: (name: string | RegExp, text: string) => openCard(name).then(() => write(text)),
    choose: (name: string, option?: string | RegExp) => openCard(name).then(() => pick(option)),
    /** The first suggestion of this name, in either picker. */
    async pickPlace(cardName: string, typed: string, name: RegExp, done = 'Valider cette localisation') {
      const row = page.getByRole('button', { name });
      await openCard(cardName);
      await app.settles();
      await page.getByRole('searchbox').fill(typed);
      await row.first().click();
      // The suggestions must have gone before the choice is confirmed.
      await eventually(async () => expect(await row.count()).toBe(0));
      await press(done);
      await sheetGone();
    },
    next: (title: string) => press('Suivant').then(() => isOn(title)),
    isBlocked: (name: string) => eventually(async () => expect(await button(name).isDisabled()).toBe(true)),
    // Reads the store once, without waiting; callers that expect a change poll it with
    // `eventually`.
    held: async () => (await app.state('ClassifiedCreation')).item,
    async onServer(account: AccountName, uuid: string) {
      const headers = { 'X-Session-Token': await sandbox.signIn(account) };
      return (await fetch(`${sandbox.origin}/api/v2/ads/${uuid}`, { headers })).json() as Promise<any>;
    },
  };
}
