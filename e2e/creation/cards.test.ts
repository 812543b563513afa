/*
 * Fills in an ad's fields through cards, each opening a sheet where a value is chosen or typed.
 * `openCards` opens a named gallery page at a small phone's size and returns the locators and
 * steps both tests share. A field follows one path: open its card, answer in the sheet, then read
 * the value back from the card once the sheet is gone.
 */
import type { Locator } from 'playwright-core';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { openGallery } = withApp();
const SMALL_PHONE = { width: 320, height: 568 };

async function openCards(name: string) {
  const app = await openGallery(name, { size: SMALL_PHONE });
  const { page } = app;
  const card = (title: string) => page.getByRole('group', { name: title, exact: true });
  const sheet = page.getByRole('dialog').last();

  return {
    page,
    card,
    sheet,
    keys: page.keyboard,
    confirmButton: sheet.getByRole('button', { name: 'Valider' }),
    async open(title: string) {
      await card(title).getByRole('button').click();
      await page.getByRole('dialog', { name: title }).waitFor();
      // The sheet has to stop moving before keys are typed or positions measured.
      await app.settles();
    },
    /** Once the sheet has gone. */
    async shows(title: string, value: string) {
      await page.getByTestId('sheet').waitFor({ state: 'detached' });
      await card(title).getByText(value, { exact: true }).waitFor();
    },
    isInSight: (element: Locator) =>
      eventually(async () => {
        // The whole element must lie within the 568 pixels of height: a button 48 high fits at
        // 520, since 520 + 48 = 568, but not at 521.
        const { y, height } = (await element.boundingBox())!;
        expect([y >= 0, y + height <= SMALL_PHONE.height]).toEqual([true, true]);
      }),
  };
}

test('on a small phone, a member chooses and types the fields of an ad through their cards', async () => {
  const { card, sheet, keys, confirmButton, open, shows, isInSight } = await openCards('adCards');
  const availability = 'Date de disponibilité du logement';
  // The availability card exists only once a property type is chosen, and it goes away again when
  // that choice is cleared at the end.
  expect(await card(availability).count()).toBe(0);
  await open('Type de bien');
  await sheet.getByRole('radio', { name: 'Maison' }).click();
  await shows('Type de bien', 'Maison');

  await open(availability);
  // The digits spread over the three fields as 31, 2 and 2031. There is no 31 February, so the
  // date is refused; changing the day to 3 gives 03/02/2031.
  await keys.type('3122031');
  await confirmButton.click();
  await sheet.getByText('Cette date ne semble pas valide.').waitFor();
  await sheet.getByLabel('jour').fill('3');
  await confirmButton.click();
  await shows(availability, '03/02/2031');

  await open('Surface');
  // Enter on an empty field submits it, and the sheet stays open with its message, ready for
  // typing.
  await keys.press('Enter');
  await sheet.getByText('Ce champ est obligatoire').waitFor();
  // The line break acts as Enter. The space and the unit are dropped from the entry, leaving 1234,
  // and the card adds its own m².
  await keys.type('1 234 m\n');
  await shows('Surface', '1234 m²');

  await open('Équipements et services');
  await isInSight(confirmButton);
  await sheet.getByText('Climatisation').click();
  // Ticking an amenity must not scroll the sheet's heading out of sight.
  await isInSight(sheet.getByRole('heading'));
  await sheet.getByRole('checkbox', { name: 'Piscine' }).click();
  await confirmButton.click();
  // The card does not follow the order of the presses: Climatisation was ticked first but is
  // listed second.
  await shows('Équipements et services', 'Piscine - Climatisation');

  await open('Taille & pointure');
  // `nth` counts from zero, so this is the 55th choice over all the groups in the sheet.
  await sheet.getByRole('radio').nth(54).click();
  await eventually(async () => expect(await card('Taille & pointure').innerText()).toContain('Pointure 40'));

  await open('Type de bien');
  // Pressing the choice that is already selected clears it, so the card goes back to "Non
  // renseigné".
  await sheet.getByRole('radio', { name: 'Maison' }).click();
  await shows('Type de bien', 'Non renseigné');
  expect(await card(availability).count()).toBe(0);
});

test('a sheet refuses a short title and 91 nights, and a description is continued where it ends', async () => {
  const { page, sheet, keys, confirmButton, open, shows, isInSight } = await openCards('adSheets');
  await open('Titre');
  // "Vélo bleu" has 9 characters, one short of the 10 named in the message. The sheet keeps the
  // text, so the next typing continues it to "Vélo bleu ciel", 14 characters.
  await keys.type('Vélo bleu\n');
  await sheet.getByRole('alert').getByText(/10/).waitFor();
  await keys.type('  ciel\n');
  await shows('Titre', 'Vélo bleu ciel');

  const nights = 'Nombre de nuits minimum par défaut';
  await open(nights);
  await keys.type('91');
  await sheet.getByText('91 nuits minimum').waitFor();
  expect(await confirmButton.isDisabled()).toBe(true);
  // One step down takes 91 to 90, which the sheet accepts, and the button can be pressed again.
  await sheet.getByRole('button', { name: 'Diminuer' }).click();
  await confirmButton.click();
  await shows(nights, '90 nuits');

  await page.getByRole('radio', { name: 'Filled' }).click();
  await open('Description');
  await keys.type(`${'\n'.repeat(30)}Merci`);
  // The added lines must follow the existing text, so the caret starts at its end. The `s` flag
  // lets the dot cross line breaks, and exactly 30 of them must be kept.
  expect(await sheet.getByRole('textbox').inputValue()).toMatch(/^Cadre.*canal\.\n{30}Merci$/s);
  // Even with 30 more lines in the field, the confirm button has to stay on the small screen.
  await isInSight(confirmButton);
});
