import { accounts, type AccountName } from '@sandbox/accounts';
import { eventually } from '../harness/eventually';
import { creationFlow } from '../creation/creationFlow';
import { picturesPage, type photo } from '../creation/picturesPage';
import { signInScreen } from '../harness/signInScreen';
import { webPageOf } from '../harness/webPageOf';
import type { withApp } from '../harness/withApp';
import { inboxOf } from '../messaging/inboxOf';
import { tenantFilePage } from '../tenancy/tenantFilePage';

type World = ReturnType<typeof withApp>;
type Name = string | RegExp;
export type Person = Awaited<ReturnType<typeof visitor>>;

/** Someone with a phone of their own, who has nothing but their fingers: no dispatch, no stored session. */
export async function visitor({ open, sandbox }: World) {
  const app = await open({ pixelRatio: 1 });
  const { page, sees, standsOn, settles } = app;
  const gestures = tenantFilePage(app);
  const { tap, press } = gestures;
  const tab = (name: string) => tap(page.getByRole('tab', { name: new RegExp(`^${name}`) }).last());
  // Whether the application asks for a rating depends on how long the life has lasted.
  const rating = page.getByRole('dialog', { name: /^Vous aimez QVL/ });
  await page.addLocatorHandler(rating, () => rating.getByRole('button', { name: 'Plus tard' }).click());

  return {
    ...{ app, page, sees, standsOn, settles, tab, ...gestures },
    form: signInScreen(app),
    /** The screens that write an ad. */
    ad: creationFlow(app, sandbox),
    pictures: picturesPage(app, sandbox),
    inbox: inboxOf(app),
    site: webPageOf(app),
    reads: (text: Name) => page.getByText(text).filter({ visible: true }).last().waitFor(),
    /** The system's back, as often as it takes to see the tab bar. */
    async backToTabs() {
      const publishTab = page.getByRole('tab', { name: 'Publier' });
      await eventually(async () => {
        await settles();
        if (await publishTab.isVisible()) return;
        // A key press doesn't call the handler above, and the request for a rating keeps the system's back to itself.
        // A click does call it, and then finds its button gone.
        if (await rating.isVisible()) await rating.getByRole('button', { name: 'Plus tard' }).click({ timeout: 1000 });
        else await page.keyboard.press('Escape');
        throw new Error('The tab bar is still covered');
      });
    },
    /** Taps the link of the last mail to this address, which brings the application to the front. */
    async opensMail(address: string) {
      const { link } = (await sandbox.mails()).findLast(({ to }) => to === address)!;
      await page.evaluate(`void dispatchEvent(new CustomEvent('url', { detail: ${JSON.stringify(link)} }))`);
    },
    /** From the home, up to the results. */
    async search(terms: string) {
      await press(/^Rechercher, /);
      await standsOn('SEARCH_SCREEN');
      await gestures.search(terms);
      await page.keyboard.press('Enter');
      await standsOn('SEARCH_CLASSIFIED_LIST_SCREEN');
    },
    /** From the tab bar, an entry of the profile's menu. */
    menu: (entry: Name) => tab('Profil').then(() => press(entry)),
    result: (title: string) =>
      page
        .getByTestId('results')
        .getByTestId(/^card_/)
        .filter({ hasText: title }),
  };
}

/** From the landing to the home. */
export async function signedIn(world: World, account: AccountName) {
  const person = await visitor(world);
  await person.form.open();
  await person.form.submit(account);
  await person.standsOn('HOME_CLASSIFIEDS_LIST');
  return { ...person, email: accounts[account].email };
}

export interface NewAd {
  title: string;
  /** Among those suggested for the title. */
  category: Name;
  type?: string;
  /** What is filled in on each step. Only homes and rentals have `more`. */
  details(): Promise<unknown>;
  more?(): Promise<unknown>;
  place?(): Promise<unknown>;
  contact?(): Promise<unknown>;
}

/** From the tab bar to the press on "Publier l’annonce": what follows depends on the ad. */
export async function publish({ ad }: Person, { title, category, type, details, more, place, contact }: NewAd) {
  await ad.begin(title, category);
  if (type) await ad.chooseType(type);
  await ad.press('Commencer votre annonce');
  await ad.isOn('Décrivez votre annonce');
  await details();
  if (more) await ad.next('Dites-nous en plus').then(more);
  await ad.next('Gérez la visibilité').then(place);
  await ad.next('Précisez vos coordonnées').then(contact);
  await ad.next('Récapitulatif');
  await ad.press('Publier l’annonce');
}

export async function addPhotos({ pictures }: Person, files: Awaited<ReturnType<typeof photo>>[]) {
  await pictures.openSheet();
  await pictures.pick(files);
  await pictures.tile(files.length).waitFor();
  await pictures.press('Valider');
}
