import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import type { RouteName } from '@/navigation/RouteName';
import type { AccountName } from '@sandbox/accounts';
import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';
import { forcedFlags } from '../harness/forcedFlags';

const { sandbox, open } = withApp();

const FOR_ALL = [NewFeaturesEnum.PROFESSIONAL_PROFILE_MVP, NewFeaturesEnum.RECO_REZO_TENANT_PACK];
const WITH_NEW_MENU = [...FOR_ALL, NewFeaturesEnum.MEMBERS__PROFILE_SCREEN_2023];

const press = async (app: App, text: string) => (await app.sees(text)).click();
const lastOpened = (app: App) => app.page.evaluate('qvlPhone.opened?.at(-1).url');

async function openTab(app: App) {
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await app.page.getByRole('tab', { name: 'Profil' }).click();
  await app.standsOn('SETTINGS');
}

async function onMenu(account: AccountName, flags: NewFeaturesEnum[]) {
  const app = await open();
  await app.signIn(account, forcedFlags(flags));
  await openTab(app);
  return app;
}

/** Opens each entry, and comes back. */
async function visit(app: App, menu: RouteName, entries: Record<string, string>) {
  for (const [title, routeName] of Object.entries(entries)) {
    await press(app, title);
    // A screen with tabs stands on one of them, whose name begins with its own.
    await app.page.waitForFunction(`qvl.route().name.startsWith('${routeName}')`);
    await app.dispatch({ type: 'Navigation/BACK' });
    await app.standsOn(menu);
  }
}

test('a host goes through the new menu, help and about, then logs out', async () => {
  const app = await onMenu('host', WITH_NEW_MENU);
  await app.page.getByTestId('pendingBookingsDot').waitFor();
  await visit(app, 'SETTINGS', {
    'Afficher votre profil': 'MEMBER_PROFILE_SCREEN',
    'Vos favoris': 'FAVORITES_CLASSIFIEDS',
    'Vos voyages': 'TRIP_LIST',
    'Gérer vos annonces': 'MY_CLASSIFIEDS',
    'Gérer vos réservations': 'BOOKING_LIST',
    Paramètres: 'SETTINGS_EDIT_ACCOUNT',
    'Connexion et sécurité': 'SECURITY_SETTINGS_SCREEN',
  });

  await press(app, 'Aide et contact');
  await visit(app, 'HELP', {
    'Comment devenir locataire prioritaire\u00a0?': 'BUY_TENANT_PACK',
    'Comment louer sa location saisonnière\u00a0?': 'CUSTOM_WEBVIEW',
    'Découvrez les Profils Pro': 'PRO_PROFILE_LANDING_PAGE_SCREEN',
    'Autres questions fréquentes': 'QUESTIONS_FREQUENTLY_ASKED',
  });
  await app.page.keyboard.press('Escape');

  await press(app, 'À propos');
  await visit(app, 'ABOUT_SCREEN', {
    'Mentions légales': 'LEGAL_NOTICE',
    'Politique de confidentialité': 'PRIVACY_POLICY',
  });
  await press(app, 'Conditions générales d’utilisation');
  await eventually(async () => expect(await lastOpened(app)).toBe(sandbox.settings.CGU_URL));
  await app.page.getByRole('link', { name: 'Instagram' }).click();
  await eventually(async () => expect(await lastOpened(app)).toBe(sandbox.settings.INSTAGRAM_PAGE_URL));
  await app.plays({ openableSchemes: [] });
  await press(app, 'Conditions générales d’utilisation');
  await app.page
    .getByRole('alertdialog', { name: /pas réussi à ouvrir la page/ })
    .getByText('OK')
    .click();
  await app.page.keyboard.press('Escape');

  await press(app, 'Déconnexion');
  await app.standsOn('LOGIN');
  await app.dispatch({ type: 'Navigation/NAVIGATE', routeName: 'HELP' });
  await app.sees('Autres questions fréquentes');
  expect(await app.page.getByText('Contacter Quorvel').count()).toBe(0);
});

test('a priority tenant uses the older menu, and unlocks developer options that outlive a restart', async () => {
  const app = await onMenu('priorityTenant', FOR_ALL);
  await visit(app, 'SETTINGS', {
    'Voir et modifier votre profil': 'USER_PROFILE',
    'Votre Dossier Locataire': 'TENANT_FILE_SCREEN',
    'Paramètres du compte': 'SETTINGS_EDIT_ACCOUNT',
  });
  await press(app, 'Devenez testeur');
  await eventually(async () => expect(await lastOpened(app)).toBe(sandbox.settings.BETA_PANEL_URL));

  await app.page.getByText(/^Version /).click({ clickCount: 7 });
  await app.page.getByRole('alertdialog', { name: 'Le mode développeur a été activé' }).getByText('OK').click();
  await eventually(async () => expect(JSON.parse((await app.stored())['QVL/AppState']).enabled).toBe(true));
  await app.start();
  await openTab(app);
  await visit(app, 'SETTINGS', { 'Options dev': 'DEV_CONFIG' });
});
