import { navigateToTenantFileScreen } from '@/navigation/destinations/longTermRentals';
import { memberUuid } from '@sandbox/members/members';
import { shareTokenOf } from '@sandbox/tenancy/tenantFiles';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { ALL_FLAGS, tenantFilePage } from './tenantFilePage';

const { sandbox, open } = withApp();
const PRAISE = 'Sophie est une voisine attentive, qui règle tout en avance et de bonne humeur.';

const refuseOnce = (path: string, method: string, detail: string) =>
  sandbox.fault({ path, method, status: 422, body: { title: 'Demande refusée', detail }, times: 1 });

test('a tenant asks her sponsee for a recommendation, receives it and chooses who sees it', async () => {
  const tenant = await open();
  const { dismiss, press, search, field, shown } = tenantFilePage(tenant);
  const openFile = async () => {
    await tenant.standsOn('HOME_CLASSIFIEDS_LIST');
    await tenant.dispatch(navigateToTenantFileScreen(memberUuid('professional')));
  };
  await tenant.signIn('professional', ALL_FLAGS);
  await openFile();
  await press('Demander des recommandations');
  await tenant.sees('Demande envoyée');
  await search('ines');
  await shown('Demande envoyée').waitFor({ state: 'detached' });
  await press(/^Demander une recommandation à Inès/);
  const letter = field('Demander une recommandation à Inès');
  expect(await letter.inputValue()).toMatch(/^Bonjour Inès,\n\n[^]*,\nSophie$/);
  await letter.fill('Un mot sur moi, s’il te plaît ?');
  await refuseOnce('/recommendation_requests', 'POST', 'Réessayez demain.');
  await press('Envoyer');
  await dismiss('Réessayez demain.');
  await press('Envoyer');
  await tenant.sees('Demande envoyée');

  const author = await open();
  const hers = tenantFilePage(author);
  const { link = '' } = (await sandbox.mails()).at(-1)!;
  await author.storeSession('secondFactor', ALL_FLAGS);
  await author.start({ link });
  await author.sees('Un mot sur moi, s’il te plaît ?');
  await hers.field('Votre recommandation').fill('Trop bref.');
  await hers.press('Envoyer');
  await author.sees('Votre message est trop court');
  await hers.field('Votre recommandation').fill(PRAISE);
  await hers.press('Qui verra votre recommandation\u00a0?');
  await author.sees('Votre recommandation ne sera visible que par Sophie et le recruteur.');
  await author.page.keyboard.press('Escape');
  await refuseOnce('/recommendations/', 'PATCH', 'Pas maintenant.');
  await hers.press('Envoyer');
  await hers.dismiss('Pas maintenant.');
  await hers.press('Envoyer');
  await author.sees('Merci pour votre recommandation');
  await hers.press('Fermer');
  await author.standsOn('HOME_CLASSIFIEDS_LIST');

  await tenant.start();
  await openFile();
  await tenant.sees(PRAISE);
  await press(/^Cacher, Inès/);
  await press(/^Afficher, Inès/);
  await eventually(async () =>
    expect((await sandbox.requests('/visibility')).map(({ body }) => body)).toEqual([
      { visibility: 'hidden' },
      { visibility: 'visible' },
    ]),
  );
});

test('an owner reads a file from its link, and nothing without the right token', async () => {
  const app = await open();
  const { button, press, shown } = tenantFilePage(app);
  const tenant = memberUuid('english');
  const follow = (query: string) =>
    app.start({ link: `${sandbox.origin}/fr/ui/tenant-pack/files/${tenant}/public${query}` });
  await app.storeSession('professional', ALL_FLAGS);

  await follow(`?shareableToken=${shareTokenOf(tenant)}`);
  await app.sees('Baptiste Delmas');
  await app.sees('Dossier locataire');
  await press('Lire la suite');
  expect(await app.page.getByText('ses fêtes sont restées célèbres').count()).toBe(0);
  expect(await button(/^(Éditer|Cacher|Demander)/).count()).toBe(0);

  await follow('?shareableToken=faux');
  await app.sees('Réessayer');
  await follow('');
  await app.sees('Ce dossier ne vous a pas été transmis');
  expect(await shown('Les locataires').count()).toBe(0);
  expect(await sandbox.requests('/public/tenant_profile')).toEqual([]);
  await press('Retour');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
});
