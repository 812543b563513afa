import { webPageOf } from '../harness/webPageOf';
import { withApp } from '../harness/withApp';
import { creationFlow } from './creationFlow';

const { open, sandbox } = withApp();
const look = (app: any, name: string) => app.page.screenshot({ path: `/tmp/state/looks/c2-${name}.png` });

test('rename and refusal', async () => {
  const app = await open({ pixelRatio: 1 });
  const flow = creationFlow(app, sandbox);
  await flow.signIn('seller');
  const ad = await flow.onServer('seller', 'fauteuil-en-velours');
  const current = await flow.onServer('seller', ad.uuid);
  const headers = { 'X-Session-Token': await sandbox.signIn('seller'), 'content-type': 'application/json' };
  const answer = await fetch(`${sandbox.origin}/api/v2/ads/${ad.uuid}`, { method: 'PUT', headers, body: JSON.stringify({ ...current, visibility: ['members', 'friends'] }) });
  console.log(answer.status, (await flow.onServer('seller', ad.uuid)).visibility);
  await flow.open('fauteuil-en-velours');
  await flow.press(/^Modifier/);
  await flow.type('Titre', 'Fauteuil en velours bleu');
  await flow.press('Aperçu');
  await app.page.getByTestId('ad-preview').waitFor();
  await sandbox.fault({ path: '/publish', method: 'PUT', status: 422, body: { violations: [{ propertyPath: 'location', title: 'Ce lieu n’est pas desservi.' }] }, times: 1 });
  await flow.press('Publier l’annonce');
  await new Promise((r) => setTimeout(r, 1500));
  await look(app, 'refused-preview');
  await flow.press('Retour');
  await new Promise((r) => setTimeout(r, 1500));
  await look(app, 'refused');
  const after = await flow.onServer('seller', ad.uuid);
  console.log(after.title, after.visibility);
});

test('the banner', async () => {
  const app = await open({ pixelRatio: 1 });
  const flow = creationFlow(app, sandbox);
  const site = webPageOf(app);
  await flow.signIn('member');
  const { ClassifiedFiltersSlice } = await import('@/domain/search/store/ClassifiedFiltersSlice');
  await app.dispatch(ClassifiedFiltersSlice.actions.setSearchActiveFilters({ category: 'realestate__rent', type: 'offering' } as any));
  const { NavigationActions } = await import('@/navigation/actions');
  await app.dispatch(NavigationActions.navigate({ routeName: 'SEARCH_CLASSIFIED_LIST_SCREEN' }));
  await app.settles();
  await look(app, 'banner-before');
  await app.page.getByTestId('results').getByRole('link').first().click();
  await app.standsOn('BUY_TENANT_PACK');
  await site.press('Souscrire');
  await sandbox.fault({ path: 'camille-durand', abort: true, times: 2 });
  await site.press('Payer');
  await app.standsOn('SEARCH_CLASSIFIED_LIST_SCREEN');
  await app.page.getByText(/est activé/).waitFor();
  await look(app, 'banner-after');
});
