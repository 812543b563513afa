/*
 * Tests the form of a professional profile, from its creation in two steps to its edition and its
 * deactivation. `formOf` adds to the app the ways to find fields and buttons, to check where the
 * form has scrolled, and to read the profile held in the store; `signedIn` returns that object
 * once the account's profiles are known. Refusals, cuts and delays are planted just before the
 * press that meets them, and each story ends by comparing the saved profile with what was typed.
 * Input has to survive every failure on the way, so fields are not filled again unless their value
 * was refused.
 */
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { profileIdOf } from '@sandbox/pros/profiles';
import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';
import type { AccountName } from '@sandbox/accounts';
import { proForm } from './proPages';

const { open, sandbox } = withApp();

/**
 * Reading and saving share this path, so each fault below also names its method; without it a
 * fault meant for a save could be used up by a read.
 */
const SAVE = 'v2/profiles';
const TITLE = 'Titre pro (Obligatoire)';

function formOf(app: App) {
  const { page } = app;
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  const press = (name: string | RegExp) => button(name).click();

  return {
    ...app,
    ...proForm(app),
    button,
    field,
    press,
    goTo: (routeName: string, params?: object) => app.dispatch({ type: 'Navigation/NAVIGATE', routeName, params }),
    /** Waits until the page has brought this label to 50 points under the bar. */
    scrollsTo: (label: string) =>
      eventually(async () => {
        // Both boxes are taken in the same try, since the form may still be moving. With the
        // form's top at 100, a label at 148 passes, as it is 2 points off the expected 150, and
        // one at 153 does not.
        const form = page.getByTestId('pro-profile-form');
        const [frame, box] = await Promise.all([
          form.boundingBox(),
          form.getByText(label, { exact: true }).boundingBox(),
        ]);
        expect(Math.abs(box!.y - frame!.y - 50)).toBeLessThan(3);
      }),
    // Reads the first profile of the account from the store, which requires that one exists: for a
    // new member, not before the creation has succeeded.
    async heldProfile() {
      const [id] = (await app.state('currentUser')).proProfileUuidList;
      return (await app.state('ProProfile')).byProProfileId[id].profile.item;
    },
  };
}

async function signedIn(account: AccountName) {
  const app = formOf(await open());
  await app.signIn(account);
  await eventually(async () => expect(await app.state('currentUser')).toHaveProperty('proProfileUuidList'));
  return app;
}

test('a member becomes a professional in two steps, through a refused title, a refused place and a lost server', async () => {
  const { page, field, press, button, ...app } = await signedIn('member');
  const featureId = NewFeaturesEnum.PRO_PROFILE__JOB_AD_SHADOW;
  await app.dispatch({ type: 'featureFlags/setLocalFeatureFlag', payload: { featureId, value: true } });
  await app.goTo('PRO_CREATION_SCREEN');
  await field(TITLE).fill('Plom');
  // It is the missing activity that blocks the button here, not the short title: once an activity
  // is chosen, the same "Plom" can be submitted and gets its message.
  expect(await button('Suivant').isDisabled()).toBe(true);
  await press(/^Activité/);
  // Typed without its accent, the word must still find "Bâtiment et travaux".
  await page.getByPlaceholder('Entrez votre recherche').fill('batiment');
  await press('Bâtiment et travaux');
  await press('Suivant');
  await app.sees('Votre titre doit contenir 5 caractères minimum.');
  // This title is long enough for the first step to let it pass. Its refusal comes after the
  // second step, and must lead back to the first.
  await field(TITLE).fill('Écrivez à camille@example.com');

  const jobs = ['Plombier', 'Jardinier', 'Menuisier', 'Électricien', 'Déménageur'];
  await app.pickJobs(...jobs);
  await press('Suivant');
  await app.standsOn('PRO_CREATION_LOCATION_SCREEN');

  // The system's back closes the map first, then returns to the first step.
  await press(/^Localisation/);
  await page.getByRole('searchbox').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('searchbox').waitFor({ state: 'hidden' });
  await app.sees('Étape 2 sur 2');
  await page.keyboard.press('Escape');
  await app.sees('Étape 1 sur 2');
  await press('Suivant');

  await app.pickPlace('Genè', /^Genève/);
  await press('Suivant');
  await app.standsOn('PRO_CREATION_INFORMATION_SCREEN');
  await app.sees('Un titre professionnel ne contient ni adresse e-mail ni lien.');
  await field(TITLE).fill('Tous vos petits travaux');
  // This press merely leaves the first step. The refusal of Geneva appears without another
  // submission, so it must have been kept from the answer that refused the title.
  await press('Suivant');
  await app.sees('L’annuaire est réservé aux professionnels installés en France.');

  await app.pickPlace('Lyo', /^Lyon/);
  await sandbox.fault({ path: SAVE, method: 'POST', status: 403, body: { detail: 'Revenez demain.' }, times: 1 });
  await press('Suivant');
  await app.sees('Revenez demain.');

  await sandbox.fault({ path: SAVE, method: 'POST', delay: 300, times: 1 });
  // Two clicks within one call in the page leave no time for a redraw between them, and the delay
  // keeps the first request open. Playwright's own `click` would wait for the button to be ready
  // each time.
  await button('Suivant').evaluate((element: any) => [element.click(), element.click()]);
  await app.standsOn('PRO_PROFILE');
  // The second step was submitted with Geneva, then with Lyon against the 403, then by the double
  // click. Three requests in all mean that the double click sent one.
  expect((await sandbox.requests(SAVE)).filter(({ method }) => method === 'POST')).toHaveLength(3);
  // One welcome after the other.
  await page.getByRole('dialog', { name: /^Félicitations/ }).waitFor();
  await app.settles();
  expect(await page.getByRole('dialog').count()).toBe(1);
  await press('Voir votre page Pro');
  await press('Découvrir mon espace professionnel');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  // Arrays are compared in full by `toMatchObject`, so the five jobs must all be there, in the
  // order in which they were picked.
  expect(await app.heldProfile()).toMatchObject({
    title: 'Tous vos petits travaux',
    activityCategory: 'construction__work',
    jobs: jobs.map((label) => ({ label })),
    location: { city: 'Lyon', radius: 20 },
    areaType: 'local',
  });
});

test('a professional edits every field, is led to each error, and keeps her input when the server is gone', async () => {
  const { page, field, press, ...app } = await signedIn('professional');
  // The form opens at the field named by the route, and the scroll position is checked before
  // anything is typed that could move it.
  await app.goTo('PRO_PROFILE_EDITION', { fieldToFocus: 'phoneNumber' });
  await field(TITLE).waitFor();
  await app.scrollsTo('Numéro de téléphone');
  await field('Numéro de téléphone').fill('0639981234');
  // Four characters, one under the minimum, and the SIREN below is too short as well. With two
  // errors in the form, the save must lead to the upper one, the title.
  await field(TITLE).fill('Lyon');
  await field('Description').fill('Estimation offerte.');
  await press(/^Activité/);
  await press('Autre');
  await field('SIREN').fill('123');
  await press('Enregistrer');
  await app.scrollsTo(TITLE);

  await field(TITLE).fill('Voir https://sophie.example.com');
  await field('Autre activité (Obligatoire)').fill('Recherche de biens');
  await app.pickPlace('Nant', /^Nantes/);
  await page.getByRole('switch').click();
  // This number is refused because another profile has it, at the same time as the link in the
  // title. Again the form must go to the title, though the SIREN's message is shown too.
  await field('SIREN').fill('000000026');
  await field('Lien du site web').fill('https://sophie.example.com');
  await field('Nom de l’entreprise').fill('Sophie cherche');
  await field('Dénomination sociale').fill('');
  await field('Informations complémentaires').fill('Seule à bord depuis 2020.');
  await press('Enregistrer');
  await app.sees('Ce numéro SIREN est déjà celui d’un autre profil.');
  await app.scrollsTo(TITLE);

  await field(TITLE).fill('Chasseuse de biens');
  await field('SIREN').fill('732 829 320');
  // The request is cut in the browser, before it reaches the sandbox. The slash at the end of the
  // pattern limits it to addresses below `profiles/`, and after one cut the route lets the next
  // save through.
  await page.route(/v2\/profiles\//, (route) => route.abort(), { times: 1 });
  await press('Enregistrer');
  await page.getByRole('button', { name: /^Une erreur est survenue/ }).click();
  // Nothing is typed between the failed save and this one, so the comparison below also proves
  // that the form kept its input.
  await press('Enregistrer');
  await app.standsOn('PRO_PROFILE');
  // Values are held in a normal form: "0639981234" loses its leading 0 to the +33, and "732 829
  // 320" loses its spaces.
  expect(await app.heldProfile()).toMatchObject({
    phoneNumber: { countryCode: '+33', number: '639981234' },
    title: 'Chasseuse de biens',
    activityDescription: 'Estimation offerte.',
    activityCategory: 'other',
    activityCategoryOther: 'Recherche de biens',
    location: { city: 'Nantes' },
    visibilityProSearch: 'hidden',
    siren: '732829320',
    website: 'https://sophie.example.com',
    companyName: 'Sophie cherche',
    legalName: '',
    companyDescription: 'Seule à bord depuis 2020.',
  });
});

test('a professional edits what the site has changed, and a slow save takes nothing that she does next', async () => {
  const { page, field, press, button, ...app } = await signedIn('professional');
  const id = profileIdOf('professional');
  const token = await sandbox.signIn('professional');
  // Plays the part of the website: it reads the whole record, and with changes sends it back
  // merged. A change set to `undefined` removes the key, because `JSON.stringify` leaves such keys
  // out.
  async function onSite(changes?: object) {
    const send = (init?: object) =>
      fetch(`${sandbox.origin}/api/v2/profiles/${id}`, {
        headers: { 'x-session-token': token, 'content-type': 'application/json' },
        ...init,
      }).then((answer) => answer.json());
    const record = await send();
    return changes ? send({ method: 'PUT', body: JSON.stringify({ ...record, ...changes }) }) : record;
  }
  await onSite({ title: 'Votre agence à Lyon', website: undefined });

  // The first read fails, so the form has to offer a retry. The title it then shows must be the
  // one changed on the site.
  await sandbox.fault({ path: SAVE, method: 'GET', abort: true, times: 1 });
  await app.goTo('PRO_PROFILE_EDITION');
  await press('Réessayer');
  await field(TITLE).waitFor();
  expect(await field(TITLE).inputValue()).toBe('Votre agence à Lyon');
  await field('Description').fill('Estimation offerte.');

  await sandbox.fault({ path: SAVE, method: 'PUT', delay: 3000, times: 1 });
  await press('Enregistrer');
  // Leaves the form while its save is held back for three seconds, then opens it again and types
  // before the answer has come.
  await page.keyboard.press('Escape');
  await app.goTo('PRO_PROFILE_EDITION');
  await field('Nom de l’entreprise').fill('Lefèvre');
  expect(await field('Description').inputValue()).toBe('Estimation offerte.');
  await app.settles();
  // The answer to the first save has arrived by now. It must neither close the form that was
  // opened since nor wipe the company name typed in it.
  await app.standsOn('PRO_PROFILE_EDITION');
  await press('Enregistrer');
  await app.standsOn('PRO_PROFILE');
  expect(await onSite()).toMatchObject({
    title: 'Votre agence à Lyon',
    activityDescription: 'Estimation offerte.',
    companyName: 'Lefèvre',
  });
  // Two saves from the app have gone by, and neither may bring back the website that was removed
  // on the site.
  expect(await onSite()).not.toHaveProperty('website');
});

test('a professional comes back online, saves an untouched form, and goes offline again', async () => {
  const { page, press, ...app } = await signedIn('proUnpublished');
  const locked = page.getByRole('dialog', { name: 'Profil Pro désactivé' });
  await app.goTo('PRO_PROFILE_EDITION');
  await press('Réactiver');
  await app.sees('Désactiver votre Profil Pro');
  // Taken after the reactivation and before the save, as the reference for a form in which nothing
  // was touched.
  const before = await app.heldProfile();
  // Guards the comparison below: were the phone number already missing here, an equal profile
  // afterwards would not show that saving keeps it.
  expect(before.phoneNumber.number).toBeTruthy();
  await press('Enregistrer');
  await app.standsOn('PRO_PROFILE');
  expect(await app.heldProfile()).toMatchObject({ ...before, status: 'published' });

  // The parameter opens the confirmation along with the form, so "Désactiver" can be pressed at
  // once.
  await app.goTo('PRO_PROFILE_EDITION', { shouldOpenDeactivateModal: true });
  await press('Désactiver');
  await locked.waitFor();
  await press('Retour à l’accueil');
  await app.standsOn('SETTINGS');
});
