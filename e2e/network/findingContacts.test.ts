import { memberOf } from '@sandbox/members/members';
import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';
import { buttonOf, tapTab } from './centre';

const { sandbox, open, openGallery } = withApp();

const cardOf = (account: Parameters<typeof memberOf>[0]) => `suggestion_${memberOf(account).vanity}`;
const tap = async (app: App, text: string) => (await app.sees(text)).click();
const opened = (app: App) => app.page.evaluate<string[]>('(qvlPhone.opened ?? []).map(({ url }) => url)');

test('a newcomer finds possible sponsors in his address book and at Facebook, asks one and hides another', async () => {
  const app = await open();
  await app.signIn('pending');
  await app.plays({ permissions: { contacts: 'denied' } });
  await tapTab(app, 'Membres');

  await tap(app, 'Vos contacts téléphone');
  await tap(app, 'Plus tard');
  await tap(app, 'Vos contacts téléphone');
  expect(await sandbox.requests('contacts/import')).toEqual([]);
  await tap(app, 'Accepter');
  await buttonOf(app, 'Demander', cardOf('member')).click();
  await buttonOf(app, 'Envoyé', cardOf('member')).waitFor();
  await buttonOf(app, 'Masquer Margaux Bennett').click();
  await app.page.getByTestId(cardOf('english')).waitFor({ state: 'detached' });

  await tap(app, 'Vos amis Facebook');
  await app.page.getByTestId(cardOf('outsideEuro')).waitFor();
  await eventually(async () =>
    expect(JSON.parse((await app.stored())['QVL/AppState']).contactSyncTimestamps.facebook).toBeGreaterThan(2),
  );

  await app.start();
  await tapTab(app, 'Membres');
  await app.page.getByTestId(cardOf('outsideEuro')).waitFor();
  expect(await app.page.getByText(/^Dernière synchro: \d+ \S+ à \d\dh\d\d$/).count()).toBe(2);
  expect(await app.page.getByTestId(cardOf('member')).count()).toBe(0);

  await tap(app, 'Voir l’annuaire QVL');
  await app.sees('Consultez l’annuaire de Quorvel');
});

test('a member connects Gmail and Outlook from the pop-up, which closes once her suggestions are fresh', async () => {
  const app = await openGallery('network', { account: 'member' });
  await tap(app, 'Find contacts');

  async function connect(account: string) {
    await tap(app, 'Voir d’autres carnets');
    await tap(app, account);
    await app.standsOn('CONTACT_SETTINGS_POPUP');
    const tab = await app.page.context().newPage();
    await tab.goto((await opened(app)).at(-1)!);
    return tab;
  }
  const google = await connect('Vos contacts Gmail');
  const link = await google.getByText('Autoriser').getAttribute('href');
  await google.close();
  await app.page.evaluate(`dispatchEvent(new CustomEvent('url', { detail: '${link}' }))`);
  await eventually(async () => expect(await sandbox.requests('import/google')).toHaveLength(1));

  const outlook = await connect('Vos contacts Outlook');
  await outlook.getByText('Autoriser').click();
  await outlook.getByText('Contacts importés').waitFor();
  await outlook.close();
  await tap(app, 'Voir d’autres carnets');
  await eventually(async () =>
    expect(await app.page.getByText(/^Dernière recherche le \d\d\/\d\d\/\d{4}$/).count()).toBe(2),
  );
  await app.page.keyboard.press('Escape');
  await app.standsOn('CONTACT_SETTINGS_POPUP');

  await sandbox.fault({ path: '/v2/referrals', status: 403, body: { message: 'Liste indisponible.' }, times: 1 });
  await tap(app, 'Vos contacts téléphone');
  await app.sees('Liste indisponible.');
  await tap(app, 'Vos amis Facebook');
  await app.page.getByText('Vos amis Facebook').waitFor({ state: 'detached' });

  await app.start();
  await tapTab(app, 'Membres');
  await app.sees('Salomé Weber');
  await eventually(async () => {
    const found = JSON.stringify(await app.state('suggestedMembers'));
    for (const account of ['priorityTenant', 'proLight'] as const) expect(found).toContain(memberOf(account).vanity);
  });
});

test('a member’s import, be it of a choice of contacts, refreshes those whom she could sponsor', async () => {
  const app = await open();
  await app.signIn('member');
  await app.plays({ permissions: { contacts: 'limited' } });
  await tapTab(app, 'Membres');
  await app.sees('Salomé Weber');
  await tap(app, 'Vos contacts téléphone');
  await app.page.getByTestId(cardOf('host')).waitFor();
});

test('the contact sheet hands its whole text to each application', async () => {
  const app = await openGallery('network', { account: 'pending', system: 'ios' });
  await tap(app, 'Contact a member');
  await app.sees('Contacter le membre Antoine Girard');
  expect(await app.page.getByText('WhatsApp').count()).toBe(0);

  await app.plays({ installedApps: ['whatsapp'], openableSchemes: ['sms', 'mailto', 'whatsapp'] });
  await app.start({ gallery: 'network' });
  await tap(app, 'Contact a member');
  for (const option of ['Sms', 'WhatsApp', 'Email']) await tap(app, option);

  const text = `Bonjour%20Antoine%2C%0A[^&#]*${memberOf('pending').vanity}[^&#]*%0ALucas$`;
  expect(await opened(app)).toEqual(
    ['^sms:&body=', '^whatsapp://send\\?text=', '^mailto:\\?subject=Peux-tu[^&]*&body='].map((start) =>
      expect.stringMatching(start + text),
    ),
  );
});
