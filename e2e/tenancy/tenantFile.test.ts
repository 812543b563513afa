import { navigateToTenantFileScreen } from '@/navigation/destinations/longTermRentals';
import { memberUuid } from '@sandbox/members/members';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';
import { ALL_FLAGS, tenantFilePage } from './tenantFilePage';

const { sandbox, open } = withApp();
const INCOME = 'Revenus mensuels nets';
const SITUATION = 'Situation professionnelle';

test('a member builds her file on a slow server, and nothing that she types is lost', async () => {
  const app = await open();
  const { button, tap, press, search, field, choose, shown } = tenantFilePage(app);
  const openFile = async () => {
    await app.standsOn('HOME_CLASSIFIEDS_LIST');
    await app.dispatch(navigateToTenantFileScreen(memberUuid('member')));
  };
  await app.signIn('member', ALL_FLAGS);
  await openFile();

  await app.sees('Antoine Girard');
  // A double tap goes one step further, not two.
  await button('Suivant').dblclick();
  await app.sees('1 locataire');
  await sandbox.fault({ path: '/person', delay: 700 });
  await press('Ajouter un locataire');
  await search('AWA');
  await shown('Antoine Girard').waitFor({ state: 'detached' });
  await press('Ajouter Awa Diallo');
  await app.sees('Ajouté');

  await press('Ajouter un locataire manuellement');
  await field('Nom').fill('Roche');
  await press('Ajouter un locataire');
  await app.sees('Ce champ est obligatoire');
  await field('Prénom').fill('Léo');
  await press('Ajouter une photo');
  const [chooser] = await Promise.all([app.page.waitForEvent('filechooser'), press('Bibliothèque')]);
  await chooser.setFiles({ name: 'leo.png', mimeType: 'image/png', buffer: await app.page.screenshot() });
  await app.sees('Modifier');
  await press('Ajouter un locataire');
  await shown('Ajouter un nouveau locataire').waitFor({ state: 'detached' });
  await app.page.keyboard.press('Escape');
  await app.sees('3 locataires');
  await tap(app.page.getByRole('radio', { name: 'Colocataires' }));
  await press('Suivant');

  for (const [nth, situation] of ['CDD', 'Étudiant', 'Sans emploi'].entries()) await choose(SITUATION, situation, nth);
  await field(INCOME, 0).pressSequentially('2 100');
  await press('Suivant');
  await app.sees('Veuillez entrer un chiffre');
  for (const [nth, amount] of ['2100', '650', '0'].entries()) await field(INCOME, nth).fill(amount);
  await press('Suivant');

  // The first letter of the last field creates a guarantor. She validates before the second has been answered.
  await app.sees('Garant n°1');
  await field('Nom').fill('Durand');
  await choose('Relation avec le garant', 'Parent');
  await field('Prénom').pressSequentially('Martine');
  await choose(SITUATION, 'Retraité');
  await field(INCOME).pressSequentially('1900');
  await press('Ajouter un garant');
  await app.sees('Garant n°2');
  await field('Nom').fill('Weber');
  await choose('Relation avec le garant', 'Ami');
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await app.page.route('**/person', (route) => released.then(() => route.continue()), { times: 1 });
  // A guarantor who is begun isn't dropped in silence. One without an income holds nothing up.
  await press('Valider');
  await app.sees('Ce champ est obligatoire');
  await field('Prénom').pressSequentially('Salomé');
  await press('Valider');
  await app.sees('Votre Dossier Locataire est prêt\u00a0!');
  release();
  await press('Accéder à mon dossier');

  const seesAll = async () => {
    for (const text of ['Salomé Weber', 'Martine Durand', 'Colocataires', 'Léo Roche', 'Étudiant'])
      await app.sees(text);
    for (const amount of [/^2\s100\s€$/, /^650\s€$/, /^0\s€$/, /^1\s900\s€$/])
      await app.page.getByText(amount).waitFor();
  };
  await seesAll();
  const [, leo] = await sandbox.requests('/person');
  expect(leo.body).toMatchObject({ firstName: 'Léo', email: '', pictureUrl: expect.stringContaining('/uploads/') });

  await press('Retour');
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await app.start();
  await openFile();
  await seesAll();
});

test('a tenant edits each part of her file, and what the server refuses is told and undone', async () => {
  const app = await open();
  const { button, dismiss, press, field, shown } = tenantFilePage(app);
  const refuse = (method: string) => sandbox.fault({ path: '/person', method, status: 422, body: {}, times: 1 });
  await app.signIn('english', ALL_FLAGS);
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await app.dispatch(navigateToTenantFileScreen(memberUuid('english')));
  await app.sees('Married');

  await press('Edit, Financial situation');
  await refuse('PUT');
  await field('Net monthly income', 0).fill('3500');
  await dismiss('An error occurred while updating tenant information.');
  expect(await field('Net monthly income', 0).inputValue()).toBe('3500');
  await press('Delete this source of income');
  await press('Validate');
  await app.page.getByText(/^3\s500\s€$/).waitFor();
  expect(await shown('Annuities').count()).toBe(0);

  // An error holds the step even from inside a section that was folded again.
  await press('Edit, Guarantors');
  await press('Françoise Delmas');
  await field('Email', 0).fill('francoise@');
  await press('Françoise Delmas');
  await press('Validate');
  await app.page.getByRole('button', { name: 'Françoise Delmas', expanded: true }).waitFor();
  await app.sees('Invalid email address');
  await field('Email', 0).fill('francoise@example.org');
  await press('Delete this guarantor');
  await press('Validate');
  await app.standsOn('TENANT_FILE_SCREEN');
  await eventually(async () => {
    expect(await shown('Françoise Delmas').count()).toBe(1);
    expect(await shown('Baptiste Delmas').count()).toBe(0);
  });

  await press('Edit, Tenants');
  await refuse('POST');
  await press('Add a tenant');
  await press('Add Antoine Girard');
  await dismiss('An error has occurred while adding a tenant');
  await button('Add Antoine Girard').waitFor();
  await app.page.keyboard.press('Escape');
  await refuse('DELETE');
  await press('Delete Bennett Oliver');
  await press('Delete tenant');
  await dismiss('An error occurred while deleting the tenant');
  await app.sees('2 tenants');
  await press('Delete Bennett Oliver');
  await press('Delete tenant');
  await app.sees('1 tenant');
  await press('Validate');
  await app.standsOn('TENANT_FILE_SCREEN');
  await shown('Married').waitFor({ state: 'detached' });
  expect(await shown('Oliver Bennett').count()).toBe(0);
});

test('a member who has read her relatives to their end searches them again', async () => {
  const app = await open({ size: { width: 390, height: 560 } });
  const { press, shown } = tenantFilePage(app);
  await app.signIn('member', ALL_FLAGS);
  await app.standsOn('HOME_CLASSIFIEDS_LIST');
  await app.dispatch(navigateToTenantFileScreen(memberUuid('member')));
  await press('Suivant');
  await press('Ajouter un locataire');
  await shown('Antoine Girard').last().hover();
  await app.page.mouse.wheel(0, 3000);
  await app.settles();

  // The sheet makes room for the keyboard, and the browser moves a list that stands at its end.
  const field = app.page.getByRole('searchbox').filter({ visible: true }).last();
  await field.click();
  await app.settles();
  await app.page.keyboard.type('mar');
  expect(await field.inputValue()).toBe('mar');
});
