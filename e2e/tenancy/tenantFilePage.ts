import type { Locator } from 'playwright-core';
import { forcedFlags } from '../harness/forcedFlags';
import type { App } from '../harness/withApp';

export const ALL_FLAGS = forcedFlags(['reco_rezo', 'reco_rezo_tenant_pack', 'reco_rezo_tenant_pack_v1']);

/** The gestures of the tenant file and its steps. Of several alike, each takes the last unless told which. */
export function tenantFilePage({ page }: Pick<App, 'page'>) {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true });
  const field = (name: string | RegExp, nth = -1) =>
    page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).nth(nth);

  /**
   * The browser's driver scrolls a button into sight and presses it at once. The application would hear of that scroll
   * during the press, and take it for a drag.
   */
  async function tap(target: Locator) {
    await target.click({ trial: true });
    await page.evaluate('new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)))');
    await target.click();
  }
  const press = (name: string | RegExp, nth = -1) => tap(button(name).nth(nth));

  return {
    button,
    field,
    press,
    tap,
    /** Reads an error's toast and closes it. */
    dismiss: (text: string) => page.getByRole('alert').filter({ hasText: text }).getByRole('button').click(),
    search: (text: string) => page.getByRole('searchbox').filter({ visible: true }).last().fill(text),
    shown: (text: string) => page.getByText(text, { exact: true }).filter({ visible: true }),
    async choose(select: string, option: string, nth = -1) {
      // The role lies on a view that lets touches through to the whole input.
      const input = button(new RegExp(`^${select}`)).nth(nth);
      await tap(input.locator('..'));
      await tap(page.getByRole('radio', { name: option, exact: true }));
      await page.getByRole('radiogroup').waitFor({ state: 'detached' });
    },
  };
}
