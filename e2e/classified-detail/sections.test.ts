/*
 * Checks the sections of an ad that lead out of the app: links in descriptions, directions, calls
 * and text messages. The harness keeps the addresses that the app asks the phone to open, and
 * `hasOpened` compares the latest one. One journey is in French, the other in English on an
 * iPhone.
 */
import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';
import { adScreen } from './adScreen';

const { open, sandbox } = withApp();

const HOME = 'HOME_CLASSIFIEDS_LIST';
const EARLY = 'trois-pieces-sur-jardin-a-la-croix-rousse';
const CAR = 'break-familial-premiere-main';

/**
 * Looks only at the last opened address and retries until it matches, so each check has to follow
 * its own press before another address is opened.
 */
const hasOpened = (app: App, address: RegExp) =>
  eventually(async () => expect(await app.page.evaluate('qvlPhone.opened?.at(-1)?.url')).toMatch(address));

test('a member unfolds a description, follows its link, finds the way to a car and phones its owner', async () => {
  const app = await open();
  await app.signIn('member');
  await app.standsOn(HOME);
  const { page } = app;
  const ad = adScreen(app, sandbox);

  await ad.open(EARLY);
  const offer = ad.sheet('Envie de répondre');
  // This ad opens under a sheet, which must be gone before the description can be pressed.
  await offer.waitFor();
  await page.keyboard.press('Escape');
  await offer.waitFor({ state: 'hidden' });
  await (await app.sees('Voir plus')).click();
  await (await app.sees('https://example.com/croix-rousse')).click();
  await hasOpened(app, /^https:\/\/example\.com\/croix-rousse$/);
  // "Voir plus" goes away once the text is unfolded, and this ad shows no "Adresse" heading
  // either.
  expect(await ad.sections.getByText(/^(Voir plus|Adresse)$/).count()).toBe(0);
  // Searches the events as one string: the name only has to begin with "ad - read more", and the
  // category may come anywhere after it.
  await eventually(async () =>
    expect(JSON.stringify(await sandbox.events())).toMatch(/ad - read more.*"ad_category":"realestate__rent"/),
  );

  await ad.link('maison-de-famille-a-deux-pas-de-l-ocean');
  await app.standsOn('RLX_CLASSIFIED_DETAIL');
  await ad.press('Hôte d’Exception');
  await (await app.sees('En savoir plus')).click();
  await hasOpened(app, /\/blog\/favourite$/);
  await page.getByText('Véritable gage de confiance').waitFor({ state: 'hidden' });

  await ad.open(CAR);
  await (await app.sees('Voir l’itinéraire')).click();
  await hasOpened(app, /^geo:0,0\?q=50\.6366,3\.0635$/);

  await ad.press('Contacter');
  await ad.press('Appeler');
  await hasOpened(app, /^tel:\+33\d{9}$/);
  await ad.press('Envoyer un SMS');
  // The text message already carries a body, in which the ad's slug comes before the member's
  // name.
  await hasOpened(app, /^sms:\+33\d{9}\?body=.*break-familial-premiere-main.*camille/);
  await ad.press('Envoyer un message');
  await app.standsOn('CONTACT_MEMBER_CLASSIFIED');
});

test('on an iPhone, a priority tenant reads her reduced fee and picks an application for the way', async () => {
  const app = await open({ system: 'ios' });
  await app.signIn('english');
  await app.standsOn(HOME);
  const ad = adScreen(app, sandbox);
  // The phone is told which application is installed before the directions sheet has to offer it.
  await app.plays({ installedApps: ['waze'] });

  await ad.open(EARLY);
  await app.sees('You have early access to this ad for the next 2 days');
  await app.sees('69006 Lyon');
  await ad.open('trois-pieces-avec-balcon-aux-chartrons');
  // Both amounts are shown, the full fee of 230 and the reduced 201; `\s` matches the non-breaking
  // space before the euro sign.
  await app.page.getByText(/a service charge of 230\s€ 201\s€ will apply/).waitFor();

  await ad.open(CAR);
  const sheet = app.page.getByRole('dialog', { name: 'Start directions' });
  // Cancelling only closes the sheet, so the directions can be asked for again; the second pass
  // picks the application.
  for (const answer of ['Cancel', 'Waze']) {
    await (await app.sees('Get directions')).click();
    await ad.press(answer);
    await sheet.waitFor({ state: 'hidden' });
  }
  await hasOpened(app, /waze.*50\.6366,3\.0635$/);
});
