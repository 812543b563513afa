import type { App } from '../harness/withApp';
import { tenantFilePage } from '../tenancy/tenantFilePage';

/** The pickers of a professional's own forms. */
export function proForm(app: App) {
  const { page } = app;
  const { press, search } = tenantFilePage(app);

  return {
    async pickJobs(...jobs: string[]) {
      await press('Métiers');
      const picker = page.getByRole('dialog', { name: 'Choisir un métier' });
      for (const job of jobs) {
        await picker.locator('input').fill(job.slice(0, 5));
        await press(job);
      }
      await press('Valider');
      await picker.waitFor({ state: 'hidden' });
    },
    /** With a radius one step wider than it was. */
    async pickPlace(typed: string, suggestion: RegExp) {
      await press(/^Localisation/);
      await search(typed);
      await press(suggestion);
      await page.getByRole('slider').press('ArrowRight');
      await press('Valider cette localisation');
    },
  };
}

export function directoryPage(app: App) {
  const { page } = app;
  const { press, tap } = tenantFilePage(app);

  return {
    results: page.getByTestId('pro-results'),
    /** From the home. */
    async searchJob(job: string) {
      await tap(await app.sees('Services & Pros'));
      await press(/Quel Pro recherchez-vous/);
      await page.locator('input:focus').waitFor();
      await app.settles();
      await page.keyboard.type(job.slice(0, 4).toLowerCase());
      await press(job);
    },
    async narrowTo(town: string) {
      await press('Localisation');
      const picker = page.getByRole('dialog');
      await picker.getByRole('searchbox').fill(town);
      await tap(picker.getByRole('button', { name: new RegExp(`^${town}`) }).first());
      await press('Valider la localisation');
      await picker.waitFor({ state: 'detached' });
    },
  };
}
