import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';

const { openGallery, sandbox } = withApp();

const button = ({ page }: App, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const card = ({ page }: App, name: string) => page.getByRole('group', { name, exact: true });

async function open(app: App, title: string) {
  await app.page.getByRole('dialog').waitFor({ state: 'detached' });
  await card(app, title)
    .getByRole('button', { name: /Ajouter|Modifier/ })
    .click();
  await app.page.getByRole('dialog').waitFor();
  await app.settles();
}

test.each([
  ['new', true, 'Valider la localisation'],
  ['older', false, 'Valider cette localisation'],
])('with the %s picker, a host moves a rental from Lyon to Paris, which wants a number', async (_, isNew, done) => {
  const app = await openGallery('adAddress', { account: 'host' });
  const { page } = app;
  const [address, number] = ['Adresse exacte de votre location', 'Numéro d’enregistrement'];
  const featureId = 'ad-creation__use-new-geolocation-component-april-2023';
  const choosePicker = () =>
    app.dispatch({ type: 'featureFlags/setLocalFeatureFlag', payload: { featureId, value: isNew } });
  const nextIs = (isFree: boolean) =>
    eventually(async () => expect(await button(app, 'Next').isEnabled()).toBe(isFree));
  async function pick(typed: string, row: RegExp) {
    await open(app, address);
    await page.getByRole('searchbox').fill(typed);
    await button(app, row).first().click();
    await eventually(async () => expect(await button(app, row).count()).toBe(0));
    await button(app, done).click();
  }

  await choosePicker();
  // The new picker's precise search offers no town.
  if (isNew) {
    await pick('27 rue des Tilleuls', /^27 Rue des Tilleuls Lyon/i);
    expect((await sandbox.requests('autocomplete')).at(-1)?.path).toMatch('precise-address');
  } else {
    await pick('Lyo', /^Lyon France/);
    await app.sees('Saisissez une adresse précise');
    expect(await card(app, address).getByTestId('map').count()).toBe(0);
  }
  await card(app, number).getByText('Recommandé').waitFor();

  await pick('12 rue Oberkampf', /^12 Rue Oberkampf Paris/i);
  await card(app, address).getByTestId('ad-marker').waitFor();
  await card(app, address)
    .getByText(/approximatif/)
    .waitFor();
  await card(app, number).getByText('Recommandé').waitFor({ state: 'detached' });
  await nextIs(false);

  await button(app, 'En savoir plus').click();
  await page.getByRole('link', { name: 'En savoir plus' }).click();
  await eventually(async () =>
    expect(await page.evaluate('qvlPhone.opened[0].url')).toMatch(/\d\/fr\/tourisme\/.*meubles-de-tourisme$/),
  );
  await page.keyboard.press('Escape');
  await open(app, number);
  await page.keyboard.type('75111529402jd99\n');
  await card(app, number).getByText('75111529402JD').waitFor();
  await nextIs(true);

  await app.start({ gallery: 'adAddress' });
  await card(app, address).waitFor();
  await choosePicker();
  await open(app, address);
  await page.getByRole('searchbox').click();
  await button(app, /^12 Rue Oberkampf/i).waitFor();
});

test('a host reads about online booking, switches it off all the same, and changes a hidden phone number', async () => {
  const app = await openGallery('adSheets', { size: { width: 320, height: 568 } });
  const { page } = app;
  await page.getByRole('radio', { name: 'Filled' }).click();
  await page.getByRole('group').filter({ hasText: 'Gratuit' }).getByRole('button').click();
  await page.getByRole('link', { name: 'En savoir plus' }).click();
  await page.frameLocator('iframe').getByRole('heading').first().waitFor();
  await page.keyboard.press('Escape');
  await page.locator('iframe').waitFor({ state: 'detached' });

  await page.getByRole('switch').click();
  await button(app, 'Valider').click();
  await button(app, 'Désactiver').click();
  await app.sees('Désactivé');

  await open(app, 'Téléphone');
  await page.getByRole('textbox', { name: 'Numéro de mobile' }).fill('0711223344');
  await button(app, 'Valider').click();
  await card(app, 'Téléphone').getByText('+33 7 11 22 33 44').waitFor();
  await app.sees('Numéro non visible sur l’annonce');
});
