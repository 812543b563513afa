/*
 * Gives the journeys one set of gestures for an ad's screen: following a link, pressing buttons,
 * finding sheets, setting feature flags, going back and checking recorded events. It drives the
 * page through Playwright and reads the app's store and route through `qvl` expressions evaluated
 * inside that page.
 */
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { eventually } from '../harness/eventually';
import type { App } from '../harness/withApp';

/** What journeys do on an ad's screen. */
export function adScreen(app: App, sandbox: { origin: string; events(): Promise<unknown[]> }) {
  const { page } = app;
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
  // Only dispatches the event and waits for nothing, so it also suits ads that fail to load or
  // land on another route, where `open` would time out.
  const link = (slug: string) =>
    page.evaluate(`void dispatchEvent(new CustomEvent('url', { detail: '${sandbox.origin}/fr/annonce/${slug}' }))`);
  const sections = page.getByTestId('ad-sections').filter({ visible: true });

  return {
    button,
    sections,
    press: (name: string | RegExp) => button(name).click(),
    sheet: (name: string) => page.getByRole('dialog', { name }),
    link,
    flag: (name: keyof typeof NewFeaturesEnum, value: boolean) =>
      app.dispatch(FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId: NewFeaturesEnum[name], value })),
    /** Follows a link to the ad, and waits for its sections. */
    async open(slug: string) {
      await link(slug);
      // The route is awaited first, then the record stored under the same slug, so a previous ad's
      // data cannot satisfy the wait.
      await page.waitForFunction(`qvl.route().params?.classified?.slug === '${slug}'`);
      await page.waitForFunction(
        `qvl.store.getState().ClassifiedDetails.bySlug?.['${slug}']?.NewClassifiedDetails?.item`,
      );
      await app.settles();
      await sections.last().waitFor();
    },
    async back(to: Parameters<App['standsOn']>[0]) {
      await page.keyboard.press('Escape');
      await app.standsOn(to);
    },
    // Polls the events seen so far; properties that the caller leaves out are ignored, and an
    // earlier matching event counts too.
    recorded: (name: string, properties: object = {}) =>
      eventually(async () =>
        expect(await sandbox.events()).toContainEqual(
          expect.objectContaining({ name, properties: expect.objectContaining(properties) }),
        ),
      ),
  };
}
