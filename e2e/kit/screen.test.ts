/*
 * Checks how a screen's parts move around its content: the large title and the bar, a toast above
 * the footer, a focused field and the header's sheet. Positions are read from bounding boxes and
 * polled, because most of these parts are animated. barShows combines the two signs of a scrolled
 * bar, its title and its shadow, and is shared by the tests for a plain screen and for a list.
 */
import type { Locator } from 'playwright-core';
import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';

const { open, openGallery } = withApp();

const BAR_HEIGHT = 54;
const button = ({ page }: App, name: string) => page.getByRole('button', { name, exact: true });

async function edgesOf(element: Locator) {
  const { y, height } = (await element.boundingBox())!;
  return { top: y, bottom: y + height, height };
}

/** Scrolls whatever scrolls around the element. */
const scrollTo = (element: Locator, top: number) =>
  element.evaluate((inner, offset) => {
    let view = inner;
    while (getComputedStyle(view).overflowY !== 'auto') view = view.parentElement!;
    view.scrollTop = offset;
  }, top);

const barShows = ({ page }: App, expected: { title: boolean; shadow: number }) =>
  eventually(async () => {
    const shadow = await page.getByTestId('bar-shadow').evaluate((view) => Number(getComputedStyle(view).opacity));
    expect(shadow).toBeCloseTo(expected.shadow, 2);
    // The bar's title is in place at 0 and waits 100 pixels lower while the large title is in
    // view.
    expect((await edgesOf(page.getByTestId('bar-title'))).top).toBeCloseTo(expected.title ? 0 : 100, 0);
  });

test('the large title slides under the bar with a growing shadow, and nothing is drawn again for it', async () => {
  const app = await open();
  const { page } = app;
  // React tells its developer tools of every commit, in a release too.
  await page.addInitScript(`globalThis.commits = 0;
    globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
      supportsFiber: true, renderers: new Map(), inject: () => 1, onCommitFiberUnmount() {},
      onCommitFiberRoot() { commits++; },
    };`);
  // The app starts only now because the hook must exist before React loads and looks for it.
  await app.start({ gallery: 'screen' });
  const content = button(app, 'Next screen');
  await content.waitFor();
  await app.settles();
  // The scroll offsets below are shares of this height, so they follow the title if its size
  // changes.
  const { height } = await edgesOf(page.getByRole('heading', { name: 'Contactez-nous' }));

  async function slide() {
    // The shadow grows with the scroll until half the title's height, from 0.08 at a quarter to
    // 0.16 at a half, and then stays at 0.16 even at three times the height.
    for (const [name, share, expected] of [
      ['top', 0, { title: false, shadow: 0 }],
      ['quarter', 0.25, { title: false, shadow: 0.08 }],
      ['half', 0.5, { title: false, shadow: 0.16 }],
      ['past', 3, { title: true, shadow: 0.16 }],
    ] as const) {
      await scrollTo(content, Math.floor(height * share));
      await barShows(app, expected);
      await app.screenshot(`screen-title-${name}`);
    }
  }

  // Start-up may still be drawing during a first round.
  await eventually(async () => {
    const before = await page.evaluate<number>('commits');
    // Proves that the hook is being called. Otherwise an unchanged count of 0 would pass for a
    // screen that is not drawn again.
    expect(before).toBeGreaterThan(0);
    await slide();
    // An equal count after the whole slide means that React committed nothing while the title, the
    // bar and the shadow moved.
    expect(await page.evaluate('commits')).toBe(before);
  });
});

test('the title follows a list too, and stands above what replaces the list', async () => {
  const app = await openGallery('screenList');
  const title = app.page.getByRole('heading', { name: /parrainés/ });
  const liesUnderTitle = (element: Locator) =>
    eventually(async () => {
      const { top, bottom } = await edgesOf(title);
      // The large title starts right where the bar ends, and the element may overlap its lower
      // edge by one pixel at most, for rounding.
      expect(top).toBeCloseTo(BAR_HEIGHT, 0);
      expect((await edgesOf(element)).top).toBeGreaterThanOrEqual(bottom - 1);
    });

  const firstRow = await app.sees('Membre 1');
  await liesUnderTitle(firstRow);
  await app.screenshot('screen-list');
  await scrollTo(firstRow, 5000);
  await barShows(app, { title: true, shadow: 0.16 });
  await app.sees('Membre 100');

  await button(app, 'Fail').click();
  // The list was scrolled to its end, so the title must come back into place when the error
  // replaces it, and the bar must lose its own title and shadow.
  await liesUnderTitle(await app.sees('La liste est indisponible'));
  await barShows(app, { title: false, shadow: 0 });
});

test('a toast sits just above an open footer, and comes down when it shuts or the screen is left', async () => {
  const app = await openGallery('screen');
  const toastRestsOn = (line: number) =>
    eventually(async () => {
      // The gap is measured from the toast's lower edge up to the given line. A negative one would
      // mean that the toast covers the footer or leaves the window.
      const gap = line - (await edgesOf(app.page.getByRole('alert'))).bottom;
      expect(gap).toBeGreaterThanOrEqual(0);
      expect(gap).toBeLessThan(20);
    });
  const windowBottom = app.page.viewportSize()!.height;
  // The footer's upper edge is taken to be 16 pixels above its button.
  const footerTop = (await edgesOf(button(app, 'Envoyer'))).top - 16;

  await button(app, 'Envoyer').click();
  await toastRestsOn(footerTop);
  await app.screenshot('screen-toast-footer');

  // Each row starts from the state that the row before it left: footer shut, open again, another
  // screen, and back. The same toast has to stay up through all four.
  for (const [name, line] of [
    ['Toggle the footer', windowBottom],
    ['Toggle the footer', footerTop],
    ['Next screen', windowBottom],
    ['Retour', footerTop],
  ] as const) {
    // After a move to another screen, both may hold a button of the same name, and the last in the
    // page is taken.
    await button(app, name).last().click();
    await toastRestsOn(line);
  }
});

test('a focused field stays in sight when the room shrinks, as it does for a keyboard', async () => {
  const app = await openGallery('screen');
  const field = app.page.getByLabel('Message', { exact: true });
  await field.click();
  // The field is focused before the window shrinks, so it must be brought back into sight without
  // any new action.
  await app.page.setViewportSize({ width: 390, height: 480 });
  await eventually(async () => {
    const footer = await edgesOf(button(app, 'Envoyer'));
    expect(footer.bottom).toBeLessThan(480);
    expect((await edgesOf(field)).bottom).toBeLessThan(footer.top - 16);
  });
});

test('choosing a header option closes its sheet, and acts', async () => {
  const app = await openGallery('screen');
  await button(app, 'Plus d’options').click();
  await button(app, 'Modifier').click();
  // This option belongs to the same sheet, so its disappearance shows that the sheet has closed.
  await button(app, 'Supprimer').waitFor({ state: 'hidden' });
  await app.page.getByRole('alert').getByText('Modifier').waitFor();
});
