import { inDays } from '@sandbox/calendars/calendars';
import { eventually } from '../harness/eventually';
import type { App } from '../harness/withApp';

/** The rental's calendar that is open. Days are counted from today. */
export function calendarOf(app: App) {
  const { page } = app;
  const months = page.getByTestId('months').filter({ visible: true });

  /** Scrolls to the day, whose month may not be drawn yet. */
  async function day(count: number) {
    const key = `day_${inDays(count)}`;
    const cell = months.getByTestId(key);
    await months.getByTestId(/^day_/).first().waitFor();
    await eventually(async () => {
      const drawn = await months.getByTestId(/^day_/).first().getAttribute('data-testid');
      // A month just outside the list may leave it again, while the list still finds its own place.
      if (await cell.count()) return cell.scrollIntoViewIfNeeded({ timeout: 1000 });
      await months.hover();
      await page.mouse.wheel(0, key > drawn! ? 700 : -700);
      throw new Error(`${key} is not drawn`);
    });
    return cell;
  }

  const press = async (count: number) => (await day(count)).click();

  /** Presses each day in turn, and waits until the footer has it. */
  async function choose(...days: number[]) {
    for (const count of days) {
      await press(count);
      await app.sees(inDays(count).split('-').reverse().join('/'));
    }
  }

  return { months, day, press, choose };
}
