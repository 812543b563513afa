import type { App } from './withApp';

/** The page in the web view that was opened last. It follows the view from page to page. */
export function webPageOf({ page }: App) {
  const frame = page.getByTestId('web-view').last().frameLocator('iframe');
  const text = (words: string) => frame.getByText(words, { exact: true });
  /** Waits for the end of the load, when the application's scripts go in. */
  const run = <Result>(script: string) =>
    // oxlint-disable-next-line no-eval
    frame.locator('html[data-loaded]').evaluate((_, code) => (0, eval)(code) as Result, script);
  return {
    frame,
    run,
    sees: (words: string) => text(words).waitFor(),
    press: (words: string) => frame.locator('html[data-loaded]').getByText(words, { exact: true }).click(),
  };
}
