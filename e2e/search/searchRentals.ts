import type { App } from '../harness/withApp';
import { tenantFilePage } from '../tenancy/tenantFilePage';

/** From the home to the map of a town's holiday rentals, for two guests and without dates. */
export async function searchRentals(app: Pick<App, 'page' | 'standsOn'>, town: string) {
  const { press } = tenantFilePage(app);
  const sheets = app.page.getByRole('dialog');
  await press(/^Rechercher, /);
  await app.standsOn('SEARCH_SCREEN');
  await press('Location de vacances');
  await app.standsOn('CLASSIFIED_MAP_SCREEN');
  await sheets.last().getByRole('searchbox').fill(town.slice(0, 4));
  for (const name of [new RegExp(`^${town} \\(`), 'Suivant', 'Passer', 'Valider']) await press(name);
  await sheets.first().waitFor({ state: 'detached' });
}
