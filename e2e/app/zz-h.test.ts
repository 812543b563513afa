import { NavigationActions } from '@/navigation/actions';
import { navigateToEditProfileAction } from '@/navigation/destinations/members';
import { navigateToProProfileEdition } from '@/navigation/destinations/professionals';
import { navigateToRLXClassifiedDetail } from '@/navigation/destinations/classifiedDetail';
import type { AccountName } from '@sandbox/accounts';
import { memberOf } from '@sandbox/members/members';
import { profileIdOf } from '@sandbox/pros/profiles';
import { HOUSE } from '@sandbox/reviews/stays';
import { inDays } from '@sandbox/calendars/calendars';
import { keysOfAd } from '@test/keysOfAd';
import { creationFlow } from '../creation/creationFlow';
import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';

const { open, sandbox } = withApp();
const A_NIGHT = 10 * 3600_000;
async function onSite(account: AccountName, method: string, path: string, change?: object, full = true) {
  const headers = { 'X-Session-Token': await sandbox.signIn(account), 'content-type': 'application/json' };
  const url = `${sandbox.origin}/api/v2/${path}`;
  const held = change && full ? ((await (await fetch(url, { headers })).json()) as object) : {};
  const body = change && JSON.stringify({ ...held, ...change });
  const answer = await fetch(url, { method, headers, body });
  const text = await answer.text();
  if (!answer.ok) throw new Error(`${path} ${answer.status} ${text}`);
  return text && JSON.parse(text);
}
const look = (app: App, name: string) => app.page.screenshot({ path: `/tmp/state/looks/h-${name}.png` });
async function as(account: AccountName, values?: Record<string, unknown>) {
  const app = await open();
  await app.signIn(account, values);
  const f = creationFlow(app, sandbox);
  const field = (name: string) => app.page.getByRole('textbox', { name, exact: true });
  return { app, f, field };
}

test('1a profile: greeting saved, site’s description stays', async () => {
  const { app, f, field } = await as('member');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  const { vanity } = memberOf('member');
  await onSite('member', 'PUT', `members/${vanity}`, { description: 'Écrit sur le site.', street: '3 rue du Site' }, false);
  await app.dispatch(navigateToEditProfileAction());
  await field('Préférence de salutation').fill('Chère Camille');
  expect(await field('À propos de moi').inputValue()).toBe('Écrit sur le site.');
  // left open overnight
  await onSite('member', 'PUT', `members/${vanity}`, { description: 'Encore changé.', street: '4 rue du Site' }, false);
  await app.leavesFor(A_NIGHT);
  await eventually(async () => expect(await field('À propos de moi').inputValue()).toBe('Encore changé.'));
  expect(await field('Préférence de salutation').inputValue()).toBe('Chère Camille');
  await look(app, '1a');
  await f.press('Enregistrer');
  await eventually(async () =>
    expect(await onSite('member', 'GET', `members/${vanity}`)).toMatchObject({ greetings: 'Chère Camille', description: 'Encore changé.', street: '4 rue du Site' }));
});

test('1b pro profile', async () => {
  const { app, f, field } = await as('professional');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  const id = profileIdOf('professional');
  await onSite('professional', 'PUT', `profiles/${id}`, { description: 'Texte du site, bien plus long que le précédent.' });
  await app.dispatch(navigateToProProfileEdition({ proProfileId: id }));
  await field('Titre pro (Obligatoire)').fill('Agence du Marais');
  await onSite('professional', 'PUT', `profiles/${id}`, { description: 'Texte de la nuit, lui aussi bien assez long.' });
  await app.leavesFor(A_NIGHT);
  await app.settles();
  expect(await field('Titre pro (Obligatoire)').inputValue()).toBe('Agence du Marais');
  await look(app, '1b');
  await f.press(/^(Enregistrer|Valider|Sauvegarder)/);
  await eventually(async () =>
    expect(await onSite('professional', 'GET', `profiles/${id}`)).toMatchObject({ title: 'Agence du Marais', description: 'Texte de la nuit, lui aussi bien assez long.' }));
});

test('1c new ad offered today’s address and phone', async () => {
  const { app, f } = await as('member');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await onSite('member', 'PUT', `members/${memberOf('member').vanity}`, { street: '9 rue Neuve', zip: '69001', city: 'Lyon', cellphone: '+33699999999' }, false);
  await f.begin('Canapé en velours vert', 'Mobilier & Déco');
  await f.chooseType('Je vends');
  await f.press('Commencer votre annonce');
  await f.isOn('Décrivez votre annonce');
  await app.settles();
  await f.type('Prix', '90').catch(() => {});
  await look(app, '1c-step1');
  for (let i = 0; i < 3; i++) {
    if (await f.button('Suivant').count()) await f.press('Suivant');
    await app.settles();
    await look(app, `1c-step${i + 2}`);
  }
  await app.page.getByText(/9 rue Neuve/).last().waitFor();
});

test('6 lucas is admitted', async () => {
  const { app, f } = await as('pending');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await look(app, '6-before');
  const { slug } = keysOfAd('fauteuil-en-velours');
  await f.link(slug);
  await app.settles();
  await look(app, '6-ad-before');
  await app.dispatch(NavigationActions.back());
  for (const one of ['member', 'seller', 'english'] as const)
    await onSite(one, 'POST', 'referrals', { vanity: memberOf('pending').vanity, confirmed: true, relationship: 'Amis' }, false);
  await app.page.getByRole('tab', { name: /^Messages/ }).click();
  await eventually(async () => expect((await app.state('currentUser')).item.isPending).toBeFalsy());
  await app.page.getByRole('tab', { name: /^Explorer/ }).click();
  await app.settles();
  await look(app, '6-after');
  await f.link(slug);
  await app.settles();
  await look(app, '6-ad-after');
  expect(await app.page.getByText(/réservée aux membres/).filter({ visible: true }).count()).toBe(0);
});

test('7 newcomer admitted from the site goes on', async () => {
  const { app, f } = await as('pending', { isOnboarded: false });
  await app.settles();
  await look(app, '7-before');
  for (const one of ['member', 'seller', 'english'] as const)
    await onSite(one, 'POST', 'referrals', { vanity: memberOf('pending').vanity, confirmed: true, relationship: 'Amis' }, false);
  await app.leavesFor(A_NIGHT);
  await eventually(async () => expect(await f.button('Continuer').isDisabled()).toBe(false));
  await look(app, '7-after');
  await f.press('Continuer');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
});

test('8 calendar overnight', async () => {
  const { app, f } = await as('member');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await app.dispatch(navigateToRLXClassifiedDetail(keysOfAd(HOUSE)));
  await f.press('Vérifier la disponibilité');
  const tomorrow = app.page.getByTestId(`day_${inDays(1)}`).filter({ visible: true });
  await tomorrow.first().waitFor();
  const before = await tomorrow.first().isDisabled();
  await look(app, '8-before');
  await app.leavesFor(48 * 3600_000);
  await app.settles();
  await look(app, '8-after');
  console.log('disabled before/after', before, await tomorrow.first().isDisabled());
});
