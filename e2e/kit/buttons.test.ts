/*
 * Presses the gallery's buttons with a real pointer and keyboard, then reads the outcome from the
 * page. Both tests wait for the page's press counter to show an exact number, so a press that is
 * lost or counted twice makes them fail.
 */
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { openGallery } = withApp();

test('a button fades, vibrates and acts; a loading one still acts, a disabled one does nothing', async () => {
  const app = await openGallery('buttons');
  const button = (name: string) => app.page.getByTestId('primary').getByRole('button', { name });
  // The counter has to replace the vibration before the first press. Two presses act below but one
  // pulse is expected, so the loading button acts without vibrating.
  await app.page.evaluate('globalThis.pulses = 0; void (navigator.vibrate = () => ++pulses)');

  await button('Valider').hover();
  await app.page.mouse.down();
  await eventually(async () => expect(await button('Valider').evaluate((it) => it.style.opacity)).toBe('0.2'));
  await app.page.mouse.up();
  await app.sees('Presses: 1');

  // Without force, Playwright would wait for the disabled button to become enabled.
  await button('Inactif').click({ force: true });
  await button('Envoi').click();
  await app.sees('Presses: 2');
  expect(await app.page.evaluate('pulses')).toBe(1);
});

test('every control has a role, a name and its state, and the keyboard presses it', async () => {
  const app = await openGallery('buttons');
  const primary = app.page.getByTestId('primary');
  expect((await primary.ariaSnapshot()).split('\n')).toEqual([
    '- button "Valider"',
    '- button "Envoi"',
    '- button "Inactif" [disabled]',
  ]);
  expect(await primary.locator('[aria-busy=true]').innerText()).toBe('Envoi');
  expect(await app.page.getByTestId('gallery-buttons').ariaSnapshot()).not.toMatch(/- button(?! ")/);

  await app.page.getByRole('button', { name: 'TrackedPressable' }).focus();
  // Enter, Space and Enter press three neighbouring controls, and each Tab moves to the next one:
  // 3 presses.
  for (const key of ['Enter', 'Tab', 'Space', 'Tab', 'Enter']) await app.page.keyboard.press(key);
  await app.sees('Presses: 3');
});
