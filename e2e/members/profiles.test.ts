/*
 * Takes signed-in members through other people's profiles: looking around, sponsoring, reporting,
 * blocking and, for an administrator, standing in for someone. Each scenario starts on the home
 * list through `atHome`, opens profiles by sending links into the page with `follow`, and retraces
 * its steps with `goBack`, which also checks the screen it lands on. The seeded `member` and
 * `host` are looked up once and only read. Since every step back depends on the screens opened
 * before it, the order within a scenario matters.
 */
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { findMember, memberOf } from '@sandbox/members/members';
import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';

const { sandbox, open } = withApp();
const [member, host] = [memberOf('member'), memberOf('host')];

const button = ({ page }: App, name: string) => page.getByRole('button', { name, exact: true }).last();
/**
 * The path may go beyond the member's name: `/comments/received` leads to the reviews and
 * `/endorse` to the sponsoring form.
 */
const follow = (app: App, path: string) =>
  app.page.evaluate(`dispatchEvent(new CustomEvent('url', { detail: '${sandbox.origin}/fr/m/${path}' }))`);

async function atHome(account: Parameters<App['signIn']>[0]) {
  const app = await open();
  await app.signIn(account);
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  return app;
}

/**
 * Settling before the key lets the current screen finish its move, and settling after it leaves
 * the next gesture a screen at rest.
 */
async function goBack(app: App, route: Parameters<App['standsOn']>[0] = 'USER_PROFILE') {
  await app.settles();
  await app.page.keyboard.press('Escape');
  await app.standsOn(route);
  await app.settles();
}

test('a member follows a link to a host’s reviews, and looks around his profile', async () => {
  const app = await atHome('member');
  // A function rather than a value, because the box changes with scrolling and with the profile on
  // top. It gives null when no avatar is visible.
  const avatar = () => app.page.getByTestId('profile_avatar').filter({ visible: true }).last().boundingBox();

  await follow(app, 'personne');
  await app.sees('Ce membre n’existe pas.');
  await goBack(app, 'HOME_CLASSIFIEDS_LIST');

  await app.page.route(`**/v2/members/${host.vanity}*`, (route) => route.abort(), { times: 1 });
  await follow(app, `${host.vanity}/comments/received`);
  await button(app, 'Réessayer').click();
  await eventually(async () => {
    // A precision of -1 allows a gap of less than 5, so the reviews must begin between 95 and 105
    // pixels from the top: the link has scrolled the profile down to them.
    expect((await app.page.getByTestId('profile_reviews').boundingBox())?.y).toBeCloseTo(100, -1);
    // Its middle is that of the header.
    const { y, height } = (await avatar())!;
    // The avatar has shrunk to 40% of its 112 pixels, that is 44.8, give or take half a pixel.
    // With its middle at 28, its top lies near 5.6.
    expect([y + height / 2, height]).toEqual([expect.closeTo(28, 0), expect.closeTo(112 * 0.4, 0)]);
  });

  for (const [name, route] of [
    ['Voir tous ses avis', 'LIST_REVIEWS_SCREEN'],
    ['Voir tout', 'USER_CLASSIFIEDS'],
    ['Voir tous ses parrains', 'ALL_SPONSORS'],
    ['Contacter', 'CONTACT_MEMBER'],
  ] as const) {
    await button(app, name).click();
    await app.standsOn(route);
    await goBack(app);
  }

  // A sponsor's card opens her profile over his. Its arrow goes back, though the header is still unseen.
  await (await app.sees('Sophie Lefèvre')).click();
  await app.sees('12 parrains');
  await app.settles();
  // Her profile opens unscrolled, so the avatar has its full size, not the 44.8 pixels seen on
  // his.
  expect((await avatar())?.height).toBe(112);
  await button(app, 'Retour').click();
  await app.sees('Membre depuis 2014');
  await goBack(app, 'HOME_CLASSIFIEDS_LIST');

  // His only ad is anonymous.
  const { vanity } = memberOf('leakedPassword');
  await follow(app, vanity);
  // The ads must have reached the state first. Otherwise the count of zero below would hold merely
  // because nothing had loaded.
  await eventually(async () => expect((await app.state('userProfile'))[vanity].classifieds.items).not.toEqual([]));
  expect(await app.page.getByText('Piano droit d’étude').filter({ visible: true }).count()).toBe(0);
});

test('a member sponsors someone from a link, then reports and blocks someone else', async () => {
  const app = await atHome('member');
  const [julien, marc] = [findMember('julien-marty')!, findMember('marc-dubois')!];
  async function choose(action: string) {
    await button(app, 'Plus d’actions').click();
    await button(app, action).click();
  }

  await follow(app, `${julien.vanity}/endorse`);
  const relationship = app.page.getByLabel(/^Votre lien avec/);
  await relationship.fill('Voisins de palier');
  await relationship.press('Enter');
  await app.sees('Julien Marty fait partie de vos filleuls\u00a0!');
  await button(app, 'Consulter le profil de Julien').click();
  await button(app, 'Consulter le profil de Julien').waitFor({ state: 'detached' });
  // Waiting for a button that belongs on the profile makes sure it is drawn before the absence of
  // `Parrainer` is taken as meaningful.
  await button(app, 'Contacter').waitFor();
  expect(await button(app, 'Parrainer').count()).toBe(0);
  // Two steps are needed: the first still lands on a profile, the second on the home list.
  await goBack(app);
  await goBack(app, 'HOME_CLASSIFIEDS_LIST');

  await follow(app, marc.vanity);
  await choose('Signaler l’utilisateur');
  await app.standsOn('SUPPORT_MESSAGE');
  // Indexes start at zero: the sixth line of the prepared letter carries the sender's name, the
  // ninth the link to the reported profile.
  const letter = (await app.page.getByRole('textbox').last().inputValue()).split('\n');
  expect([letter[5], letter[8]]).toEqual(['Camille Durand', `${sandbox.origin}/fr/m/${marc.vanity}`]);
  await goBack(app);

  // The refusal applies once. It must leave the member on the profile, whereas the accepted
  // attempt further down takes her home.
  await sandbox.fault({ path: 'blocked_members', status: 403, body: { detail: 'Blocage refusé.' }, times: 1 });
  await choose('Bloquer l’utilisateur');
  await app.sees('Blocage refusé.');
  await app.standsOn('USER_PROFILE');

  await choose('Bloquer l’utilisateur');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  // An exact comparison: one block and no other, so the refused attempt left no trace.
  expect(await sandbox.control('blocks')).toEqual([{ by: member.uuid, blocked: marc.uuid }]);
  await follow(app, marc.vanity);
  await app.sees('Bloqué');
});

test('an administrator stands in for a member from their profile', async () => {
  const app = await atHome('admin');
  const featureId = NewFeaturesEnum.IMPERSONATE_SHORTCUT;
  await app.dispatch(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: true }));
  await follow(app, member.vanity);
  await button(app, 'Plus d’actions').click();
  await button(app, 'Impersonnifier').click();
  await app.sees('Vous allez être sur la session de Camille, attention à ce que vous faites\u00a0!');
  await app.settles();
  // The menu entry and the confirming button share a name. Settling first lets the second press
  // reach the confirmation.
  await button(app, 'Impersonnifier').click();
  await eventually(async () =>
    expect(await app.state('currentUser')).toMatchObject({ isLoggedIn: true, item: { vanity: member.vanity } }),
  );
});
