import { eventually } from '../harness/eventually';
import type { App } from '../harness/withApp';

export const tapTab = ({ page }: App, name: string) => page.getByRole('tab', { name }).click();

/** A button of the screen in front, or of one of its rows or cards. */
export const buttonOf = ({ page }: App, name: string | RegExp, testId?: string) =>
  (testId ? page.getByTestId(testId).filter({ visible: true }).last() : page)
    .getByRole('button', { name, exact: true })
    .last();

/** Turns the wheel until this row or card is drawn. */
export async function scrollTo({ page }: App, testId: string, step = 400) {
  await page.mouse.move(200, 400);
  await eventually(async () => {
    await page.mouse.wheel(0, step);
    expect(await page.getByTestId(testId).last().isVisible()).toBe(true);
  });
}
