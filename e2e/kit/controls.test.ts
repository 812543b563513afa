/*
 * Operates the gallery's smaller controls as a user would and reads their state through roles and
 * names, so that what assistive technology hears is tested along with the behaviour. Many
 * specimens write what they were told in a "Heard:" or "Value:" text, which the tests wait for
 * after each action. Where movement or layout matters, boxes are measured instead, and polled
 * while an animation may still be running.
 */
import type { Locator } from 'playwright-core';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { openGallery } = withApp();

/**
 * An element that is not displayed has no box, and reading a coordinate from the result then
 * throws. Inside eventually that is one more failed attempt.
 */
const boxOf = async (element: Locator) => (await element.boundingBox())!;

test('switches, check boxes and chips tell their state, and answer the mouse and the keyboard', async () => {
  const { page, screenshot } = await openGallery('toggles');
  await screenshot('toggles');
  // The state is part of the lookup, so each line first waits for the result of the line before:
  // off, then on after the click, then off again after Space.
  await page.getByRole('switch', { name: 'Annonces urgentes', checked: false }).click();
  await page.getByRole('switch', { name: 'Verrouillé', checked: true, disabled: true }).waitFor();
  await page.getByRole('switch', { name: 'Annonces urgentes', checked: true }).press('Space');
  await page.getByRole('switch', { name: 'Annonces urgentes', checked: false }).waitFor();

  await page.getByRole('checkbox', { name: 'J’accepte la charte', checked: false }).press('Space');
  await page.getByRole('checkbox', { name: 'J’accepte la charte', checked: true }).waitFor();

  await page.getByRole('button', { name: 'Chalet', pressed: false }).click();
  await page.getByRole('button', { name: 'Supprimer Lyon' }).click();
  await page.getByText('Lyon').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Chalet', pressed: true }).waitFor();
});

test('the search bar and the stepper', async () => {
  const { page, sees, screenshot } = await openGallery('inputs');
  await screenshot('inputs');
  // Nothing is clicked first, so the digits arrive only if the page has put the focus in the field
  // by itself.
  await page.keyboard.type('120');
  await sees('Value: 120');
  await page.getByTestId('Typed').getByRole('button', { name: 'Augmenter', disabled: true }).waitFor();
  // Text that is no number must clear the value, not leave the earlier 120 in place.
  await page.getByRole('textbox', { name: 'nuits' }).fill('abc');
  await sees('Value: undefined');

  const travellers = page.getByRole('group', { name: 'voyageurs' });
  // Two clicks in quick succession must count as two steps.
  await travellers.getByRole('button', { name: 'Augmenter' }).click({ clickCount: 2 });
  await travellers.getByText('2').waitFor();

  const editable = page.getByTestId('Editable');
  // Clicks near the left end of the bar, away from its centre, and this must be enough to put the
  // focus in the text field.
  await editable.click({ position: { x: 26, y: 24 } });
  await page.keyboard.type('Marie Curie');
  expect(await editable.getByRole('searchbox', { name: 'Rechercher' }).inputValue()).toBe('Marie Curie');
  await editable.getByRole('button', { name: 'Effacer la recherche' }).click();
  expect(await editable.getByRole('searchbox').inputValue()).toBe('');

  const readOnly = page.getByTestId('Read-only');
  // The bar is pressed once by mouse and once by keyboard. The clear button goes first in each
  // round, so that the text "press" from the first round cannot satisfy the second.
  for (const press of [(bar: Locator) => bar.click(), (bar: Locator) => bar.press('Enter')]) {
    await readOnly.getByRole('button', { name: 'Effacer la recherche' }).click();
    await sees('Heard: clear');
    await press(readOnly.getByRole('button', { name: 'Rechercher, Vélo' }));
    await sees('Heard: press');
  }
});

test('cards', async () => {
  const { page, sees, screenshot } = await openGallery('cards', { size: 'tablet' });
  await screenshot('cards-tablet');
  for (const [role, name, heard] of [
    ['link', 'En savoir plus', 'link'],
    ['button', 'Retrouver mes contacts', 'card'],
    ['button', 'Trouver un parrain', 'action'],
    ['button', 'Créer une alerte', 'empty'],
  ] as const) {
    await page.getByRole(role, { name }).click();
    await sees(`Heard: ${heard}`);
  }
  await page.getByRole('button', { name: 'Fermer' }).click();
  await page.getByText('Vous êtes hors ligne').waitFor({ state: 'detached' });
});

test('the carousel snaps to a slide, and the accordion unfolds its whole content', async () => {
  const { page, sees, screenshot } = await openGallery('carousel');
  await screenshot('carousel');
  const strip = page.getByTestId('Scrolling');
  // The wheel acts on whatever lies under the pointer, so the pointer must be over the strip
  // first.
  await strip.getByText('Carte 1').hover();
  await page.mouse.wheel(220, 0);
  // Slides are counted from 0 here and from 1 in their labels, so slide 1 is "Page 2 sur 4".
  await sees('Heard: 0 to 1');
  await strip.getByRole('img', { name: 'Page 2 sur 4' }).waitFor();
  const second = await boxOf(strip.getByText('Carte 2').locator('..'));
  // Although the wheel turns by 220 pixels, the second slide must come to rest on the strip's left
  // edge, give or take one pixel.
  expect(Math.abs(second.x - (await boxOf(strip)).x)).toBeLessThanOrEqual(1);
  await page.mouse.wheel(2000, 0);
  // A scroll far past the end is reported as one move, to the last of the four slides.
  await sees('Heard: 1 to 3');
  expect(await page.getByTestId('Fitting').getByRole('img').count()).toBe(0);

  const section = page.getByTestId('Closed at first');
  // Tab must jump from the closed section to the button after it, and so pass over the "Lire"
  // button folded inside.
  await section.getByRole('button', { expanded: false, name: 'Quand suis-je débité ?' }).press('Tab');
  await page.getByRole('button', { name: 'Conseils' }).and(page.locator(':focus')).waitFor();
  await section.getByRole('button').click();
  await section.getByRole('button', { expanded: true }).waitFor();
  await eventually(async () => {
    // The unfolding is over when the last button has its full height and ends exactly where the
    // section ends. A content height measured too small would cut it off.
    const [whole, last] = [await boxOf(section), await boxOf(section.getByRole('button', { name: 'Lire' }))];
    expect(last.height).toBeCloseTo(32, 0);
    expect(last.y + last.height).toBeCloseTo(whole.y + whole.height, 0);
  });
});

test('the bar fills from the left, and the error slides in and out', async () => {
  const { page, sees, screenshot } = await openGallery('progress');
  const bar = page.getByRole('progressbar').nth(1);
  await (await sees('Avancer')).click();
  await eventually(async () => {
    const track = await boxOf(bar);
    // Position and height must equal those of the track and the width must be half of it, which
    // places the filled part on the left.
    expect(await boxOf(bar.locator('div'))).toEqual({ ...track, width: track.width / 2 });
  });
  await page.getByRole('progressbar', { name: '6 jours restants' }).waitFor();

  // While the banner is out of sight it may be hidden from the accessibility tree, which a lookup
  // by role skips unless told otherwise.
  const banner = page.getByRole('alert', { includeHidden: true }).filter({ hasText: 'Erreur' });
  // The banner rests at -85, above the window, and at 0 once it is shown.
  const isAt = (y: number) => eventually(async () => expect((await boxOf(banner)).y).toBe(y));
  await isAt(-85);
  await (await sees('Erreur longue')).click();
  await isAt(0);
  await screenshot('progress');
  await banner.getByRole('button').click();
  await isAt(-85);
});
