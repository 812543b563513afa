import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';

const { openGallery, sandbox } = withApp();

const chooser = (app: App) => (name: string) => app.page.getByRole('button', { name, exact: true }).click();

const hasOpened = (app: App, address: RegExp) =>
  eventually(async () => expect(await app.page.evaluate('qvlPhone.opened?.at(-1)?.url')).toMatch(address));

test('a member unfolds a description, follows its link, finds the way to a car and phones its owner', async () => {
  const app = await openGallery('adBlocks', { account: 'member' });
  const { page } = app;
  const choose = chooser(app);

  await choose('Early access');
  await (await app.sees('Voir plus')).click();
  await (await app.sees('https://example.com/croix-rousse')).click();
  await hasOpened(app, /^https:\/\/example\.com\/croix-rousse$/);
  expect(await page.getByText(/^(Voir plus|Adresse)$/).count()).toBe(0);
  await eventually(async () =>
    expect(JSON.stringify(await sandbox.events())).toMatch(/ad - read more.*"ad_category":"realestate__rent"/),
  );

  await choose('Holidays');
  await choose('Hôte d’Exception');
  await (await app.sees('En savoir plus')).click();
  await hasOpened(app, /\/blog\/favourite$/);
  await page.getByText('Véritable gage de confiance').waitFor({ state: 'hidden' });

  await choose('Car');
  await (await app.sees('Voir l’itinéraire')).click();
  await hasOpened(app, /^geo:0,0\?q=50\.6366,3\.0635$/);

  await choose('Contact sheet');
  await choose('Appeler');
  await hasOpened(app, /^tel:\+33\d{9}$/);
  await choose('Envoyer un SMS');
  await hasOpened(app, /^sms:\+33\d{9}\?body=.*break-familial-premiere-main.*camille/);
  await choose('Envoyer un message');
  await app.standsOn('CONTACT_MEMBER_CLASSIFIED');
});

test('on an iPhone, a priority tenant reads her reduced fee and picks an application for the way', async () => {
  const app = await openGallery('adBlocks', { account: 'english', system: 'ios' });
  const choose = chooser(app);
  await app.plays({ installedApps: ['waze'] });

  await choose('Early access');
  await app.sees('You have early access to this ad for the next 2 days');
  await app.sees('69006 Lyon');
  await choose('Fee for the tenant');
  await app.page.getByText(/a service charge of 230\s€ 201\s€ will apply/).waitFor();

  await choose('Car');
  const sheet = app.page.getByRole('dialog', { name: 'Start directions' });
  for (const answer of ['Cancel', 'Waze']) {
    await (await app.sees('Get directions')).click();
    await choose(answer);
    await sheet.waitFor({ state: 'hidden' });
  }
  await hasOpened(app, /waze.*50\.6366,3\.0635$/);
});
