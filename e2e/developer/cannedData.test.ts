import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { NavigationActions } from '@/navigation/actions';
import { adScreen } from '../classified-detail/adScreen';
import { creationFlow } from '../creation/creationFlow';
import { eventually } from '../harness/eventually';
import { signInScreen } from '../harness/signInScreen';
import { withApp, type App } from '../harness/withApp';
import { forcedFlags } from '../harness/forcedFlags';

const { sandbox, open } = withApp();

const HOME = 'HOME_CLASSIFIEDS_LIST';
const { PROFESSIONAL_PROFILE_MVP, MEMBERS__PROFILE_SCREEN_2023 } = NewFeaturesEnum;

async function onCannedData(flags: NewFeaturesEnum[] = []) {
  const app = await open({ settings: { USE_FIXTURES: 'true' } });
  await app.signIn('member', forcedFlags(flags));
  await app.standsOn(HOME);
  const press = async (text: string) => (await app.sees(text)).click();
  const tab = (name: string) => app.page.getByRole('tab', { name }).first().click();
  return { app, press, tab, ad: adScreen(app, sandbox) };
}

/** The flags are not fetched by a worker's client. */
async function expectNothingAskedOfThePlatform() {
  const paths = (await sandbox.requests()).map(({ path }) => path);
  expect(
    paths.filter((path) => /^\/(api|identity|uploads\/base)\//.test(path) && !path.endsWith('/feature_flags')),
  ).toEqual([]);
}

/** A debug build logs the exception of each operation that the canned backend lacks. Any other error still counts. */
function forgiveLackingOperations({ errors }: App) {
  errors.push(...errors.splice(0).filter((error) => !error.includes('Une erreur inconnue est survenue…')));
}

test('a tester goes through the application on canned data', async () => {
  const { app, press, tab, ad } = await onCannedData([PROFESSIONAL_PROFILE_MVP, MEMBERS__PROFILE_SCREEN_2023]);
  await app.page.getByText('Bonjour Étienne').waitFor();
  await app.page.getByLabel('Découvrez nos locations de vacances').first().waitFor();

  await press('Prête vélo de ville pour l’été');
  await app.sees('Ceci est une fausse annonce');
  await ad.press('Alerte de prix');
  const price = ad.sheet('Alerte de prix').getByRole('textbox');
  await eventually(async () => expect(await price.inputValue()).toBe('300'));
  await price.fill('250');
  await ad.press('Créer une alerte de prix');
  await app.page.getByText('Votre alerte de prix a été communiquée').waitFor();
  await price.waitFor({ state: 'hidden' });
  await ad.back(HOME);

  await tab('Messages');
  await app.sees('Baby-sitter pour les sorties d’école');

  // The menu offers it to hosts only, and no canned ad is a holiday rental.
  await app.dispatch(NavigationActions.navigate({ routeName: 'BOOKING_LIST', params: { initialStatus: 'SENT' } }));
  await app.sees('En attente (1)');
  await app.sees('Claire Aubry');
  await app.page.keyboard.press('Escape');

  await tab('Profil');
  await press('Espace');
  await press('Tableau de bord');
  await app.page
    .getByText(/32\s?%/)
    .first()
    .waitFor();
  await ad.back('PRO_PROFILE_MENU');
  await ad.back('SETTINGS');

  const creation = creationFlow(app, sandbox);
  await creation.begin('Studio meublé', /Locations? immobili/);
  await creation.chooseType('Je loue');
  await creation.press('Commencer votre annonce');
  await creation.button('Suivant').waitFor();
  expect(await creation.held()).toMatchObject({ uuid: 'uuid', slug: 'slug' });

  await expectNothingAskedOfThePlatform();
  forgiveLackingOperations(app);
});

test('a holiday rental, an upload and a password fail as usual, and the next screen works', async () => {
  const { app, press, tab, ad } = await onCannedData();
  await app.dispatch(
    NavigationActions.navigate({ routeName: 'RLX_CLASSIFIED_DETAIL', params: { uuid: 'any', slug: 'any' } }),
  );
  await app.sees('Le chargement a échoué');
  await ad.back(HOME);

  await tab('Profil');
  await press('Voir et modifier votre profil');
  await app.sees('Vos parrains (4)');
  await app.sees('Maud Ferrand');
  await ad.press('Modifier votre profil');
  await ad.press('Photo de profil');
  const [chooser] = await Promise.all([app.page.waitForEvent('filechooser'), ad.press('Bibliothèque')]);
  await chooser.setFiles('assets/icon.png');
  await app.sees('Une erreur inconnue est survenue…');
  await ad.back('USER_PROFILE');
  await ad.back('SETTINGS');

  await app.dispatch(CurrentUserSlice.actions.logoutRequest());
  await app.standsOn('LOGIN');
  await signInScreen(app).submit('member');
  await app.sees('Une erreur est survenue…');
  await app.page.getByText(/^Mot de passe oublié/).click();
  await signInScreen(app).button('Envoyer le code de vérification').waitFor();

  await expectNothingAskedOfThePlatform();
  forgiveLackingOperations(app);
});
