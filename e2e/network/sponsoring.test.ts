import { NavigationActions } from '@/navigation/actions';
import { memberOf, memberUuid } from '@sandbox/members/members';
import { acquaintancesOf } from '@sandbox/network/acquaintances';
import { pendingSponseesOf } from '@sandbox/network/sponsorships';
import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';
import { buttonOf, scrollTo, tapTab } from './centre';

const { sandbox, open } = withApp();

const relationship = (app: App) => app.page.getByLabel(/^Votre lien avec/);
const follow = (app: App, path: string) =>
  app.page.evaluate(`dispatchEvent(new CustomEvent('url', { detail: '${sandbox.origin}${path}' }))`);

async function sponsor(app: App, link: string) {
  await relationship(app).fill(link);
  await relationship(app).press('Enter');
  await app.standsOn('USER_PROFILE');
  await app.dispatch(NavigationActions.back());
}

test('a member answers the requests that wait for her', async () => {
  const app = await open();
  await app.signIn('member');
  await tapTab(app, 'Membres');
  await app.sees('Vous pouvez encore parrainer 2 nouveaux inscrits ce mois-ci.');

  await buttonOf(app, 'Parrainer', 'request_salome-weber').click();
  await relationship(app).fill('Anciennes collègues');
  await sandbox.fault({ path: '/v2/referrals', method: 'POST', status: 422, body: { detail: 'Plus tard.' }, times: 1 });
  await relationship(app).press('Enter');
  await app.sees('Plus tard.');
  expect(await relationship(app).inputValue()).toBe('Anciennes collègues');
  await sponsor(app, 'Anciennes collègues');
  await app.standsOn('POTENTIAL_REFEREES_SCREEN');
  await app.sees('Vous pouvez encore parrainer 1 nouvel inscrit ce mois-ci.');
  expect(await app.page.getByTestId('request_salome-weber').count()).toBe(0);

  await buttonOf(app, 'Parrainer en retour', `request_${memberOf('professional').vanity}`).click();
  await sponsor(app, 'Anciennes collègues');

  await (await app.sees('Pourquoi limiter le parrainage de nouveaux inscrits\u00a0?')).click();
  await app.sees('Comment ça marche\u00a0?');
  await buttonOf(app, 'J’ai compris').click();

  await follow(app, '/ui/referral-center/sponsor-member/gone');
  await app.sees('Cette demande de parrainage n’est plus disponible.');
  await app.standsOn('POTENTIAL_REFEREES_SCREEN');
});

test('a member who ignores a request of the full list still reaches all the others', async () => {
  const app = await open();
  const waiting = pendingSponseesOf(memberOf('member')).map(({ vanity }) => vanity);
  await app.signIn('member');
  await tapTab(app, 'Membres');
  await (await app.sees('Afficher plus de parrainages')).click();
  await app.page.getByTestId('request_list').waitFor();
  const held = async () =>
    (await app.state('PendingSponsorships')).pendingSponsorships.map((one: any) => one.relatedMember.vanity);
  await eventually(async () => expect(await held()).toHaveLength(10));

  const first = app.page.getByTestId('request_list').getByTestId(`request_${waiting[0]}`);
  await first.getByRole('button', { name: 'Ignorer' }).click();
  await first.waitFor({ state: 'detached' });
  await scrollTo(app, `request_${waiting.at(-1)}`);
  expect(await held()).toEqual(waiting.slice(1));
});

test('a member goes through her suggestions, then looks someone up and invites who isn’t there', async () => {
  const app = await open();
  const suggested = acquaintancesOf(memberOf('member')).map(({ member }) => member);
  const [hidden, sponsored] = suggested.slice(-2);
  await app.signIn('member');
  await tapTab(app, 'Membres');
  await app.sees('Salomé Weber');

  await app.settles();
  await app.page.mouse.move(12, 200);
  await app.page.mouse.down();
  await app.page.mouse.move(12, 450, { steps: 10 });
  await app.page.mouse.up();
  await eventually(async () => expect(await sandbox.requests('referee-suggestions')).toHaveLength(2));

  await scrollTo(app, `suggestion_${sponsored.vanity}`);
  await buttonOf(app, `Masquer ${hidden.firstName} ${hidden.lastName}`).click();
  await app.page.getByTestId(`suggestion_${hidden.vanity}`).waitFor({ state: 'detached' });
  await buttonOf(app, 'Parrainer', `suggestion_${sponsored.vanity}`).click();
  await app.sees('Comment connaissez vous…');
  await sponsor(app, 'Voisins');
  expect(await buttonOf(app, 'Déjà parrainé', `suggestion_${sponsored.vanity}`).isDisabled()).toBe(true);

  await tapTab(app, 'Annuaire');
  await app.page.getByRole('searchbox').fill('Lemoine');
  await buttonOf(app, 'Parrainer Martial Lemoine').click();
  await app.sees('Vous avez refusé de parrainer Martial.');
  await sponsor(app, 'Amis de brocante');
  await buttonOf(app, 'Contacter Martial Lemoine').waitFor();

  await app.page.getByRole('searchbox').fill('Zéphyrin');
  await buttonOf(app, 'Invitez un proche').click();
  await (await app.sees('Partager par email')).click();
  await eventually(async () =>
    expect(await app.page.evaluate('qvlPhone.shared')).toMatchObject([
      { title: 'Camille vous invite à rejoindre Quorvel', url: expect.stringContaining('camille-durand') },
    ]),
  );
});

test('a member who has read the directory’s answer to its end looks for someone else', async () => {
  const app = await open({ size: { width: 390, height: 420 } });
  await app.signIn('member');
  await tapTab(app, 'Membres');
  await tapTab(app, 'Annuaire');
  const field = app.page.getByRole('searchbox');
  await field.fill('mar');
  await buttonOf(app, /^(Parrainer|Contacter) /).waitFor();
  // A scroll puts the keyboard away, and the tab bar returns.
  await app.page.mouse.move(200, 300);
  await app.page.mouse.wheel(0, 3000);
  await app.page.getByTestId('tab-bar').waitFor();
  await app.page.mouse.wheel(0, 3000);
  await app.settles();

  // It leaves for the keyboard again, which moves a list that stands at its end.
  await field.click();
  await app.settles();
  await app.page.keyboard.type('c');
  expect(await field.inputValue()).toBe('marc');
});

test('a host at the month’s limit can only ignore a newcomer', async () => {
  const app = await open();
  await app.signIn('host');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await follow(app, `/ui/referral-center/sponsor-member/${memberUuid('emma-barbier')}`);
  await app.sees('Vous avez atteint la limite de parrainage de nouveaux inscrits ce mois-ci.');
  expect(await buttonOf(app, 'Parrainer').isDisabled()).toBe(true);
  await buttonOf(app, 'Ignorer').click();
  await app.standsOn('HOME_CLASSIFIEDS_LIST');

  await tapTab(app, 'Membres');
  await app.page.getByTestId('request_lucie-marot').waitFor();
  expect(await app.page.getByTestId('request_emma-barbier').count()).toBe(0);
});
