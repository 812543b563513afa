import { eventually } from '../harness/eventually';
import type { App } from '../harness/withApp';

/** The home, as a member handles it. */
export function homeOf(app: App) {
  const { page } = app;
  const list = (tab: 'feed' | 'pros') => page.getByTestId(`home-${tab}`);
  const opacityOf = (testId: string) =>
    page.evaluate<number>(`+getComputedStyle(document.querySelector('[data-testid="${testId}"]')).opacity`);

  async function scroll(distance: number) {
    await page.mouse.move(12, 600);
    await page.mouse.wheel(0, distance);
  }

  return {
    list,
    scroll,
    opacityOf,
    button: (name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true }).last(),
    tab: (name: string) => page.getByRole('tab', { name, exact: true }),
    back: () => app.dispatch({ type: 'Navigation/BACK' }),
    params: () => page.evaluate('qvl.route().params'),
    /** Scrolls on until this holds. */
    scrollUntil: (holds: () => Promise<unknown>) =>
      eventually(async () => {
        await scroll(2500);
        expect(await holds()).toBeTruthy();
      }, Date.now() + 40_000),
    async pull() {
      await page.mouse.move(12, 330);
      await page.mouse.down();
      await page.mouse.move(12, 520, { steps: 5 });
      await page.mouse.up();
    },
    /** Sideways from the middle of this box. It starts in one go: a pointer that rests for a moment is pressing. */
    async swipe({ x, y, width, height }: Record<'x' | 'y' | 'width' | 'height', number>) {
      const send = (steps: [string, number][]) =>
        page.evaluate(`for (const [type, shift] of ${JSON.stringify(steps)}) {
          const at = { clientX: ${x + width / 2} + shift, clientY: ${y + height / 2} };
          const event = new MouseEvent(type, { ...at, bubbles: true, buttons: type === 'mouseup' ? 0 : 1 });
          document.elementFromPoint(at.clientX, at.clientY).dispatchEvent(event);
        }`);
      // prettier-ignore
      await send([['mousedown', 0], ['mousemove', -90]]);
      // prettier-ignore
      await send([['mouseup', -90], ['click', -90]]);
    },
    /** In the open picker. */
    async pick(typed: string, row: RegExp) {
      const picker = page.getByRole('dialog');
      await picker.getByRole('searchbox').fill(typed);
      await picker.getByRole('button', { name: row }).last().click();
      await picker.getByRole('button', { name: 'Valider la localisation' }).click();
      await picker.waitFor({ state: 'detached' });
    },
  };
}
