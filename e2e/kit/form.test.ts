/*
 * Fills in whole forms by keyboard and mouse, and checks messages, focus and the values sent.
 * openForm opens a gallery page and returns the app together with helpers tied to one specimen,
 * which can be pointed at a sheet or a dialog instead. Much of the typing goes to whatever holds
 * the focus, so the checks on focus are also preconditions for the keys that follow them.
 */
import type { Locator } from 'playwright-core';
import { eventually } from '../harness/eventually';
import { withApp } from '../harness/withApp';

const { openGallery } = withApp();

async function openForm(specimen: string, options?: Parameters<typeof openGallery>[1], page = 'form') {
  const app = await openGallery(page, options);
  const form = app.page.getByTestId(specimen);
  return {
    ...app,
    form,
    keys: app.page.keyboard,
    // A label can also match elements around the field, so the result is narrowed to real inputs
    // and text areas.
    box: (name: string, within = form) =>
      within.getByLabel(name, { exact: true }).and(app.page.locator('input, textarea')),
    button: (name: string | RegExp, within = form) => within.getByRole('button', { name }),
    dialog: (name: string) => app.page.getByRole('dialog', { name, exact: true }),
    // Compares the complete list in page order: a message too many fails as well, and an empty
    // list means that every message has gone.
    hasErrors: (texts: string[], within = form) =>
      eventually(async () => expect(await within.getByRole('alert').allInnerTexts()).toEqual(texts)),
    isFocusOn: (label: string) =>
      eventually(async () => expect(await app.page.evaluate('document.activeElement.ariaLabel')).toBe(label)),
  };
}

/**
 * An attribute that is absent comes back as null, in the same place as its name.
 */
const attributes = (element: Locator, ...names: string[]) =>
  Promise.all(names.map((name) => element.getAttribute(name)));

test('a form is refused with its messages, filled in by typing, and sent', async () => {
  const { page, form, keys, box, button, dialog, hasErrors, isFocusOn } = await openForm('Checked while typing');
  const required = 'Ce champ est obligatoire';
  await button('Envoyer').click();
  // In order: the e-mail, the password, the date of birth and the subject. The last one stays
  // until a subject is chosen below.
  await hasErrors([required, required, 'Cette date ne semble pas valide.', required]);

  // A refused form puts the focus in its first faulty field, so typing can start without a click.
  await isFocusOn('E-mail');
  await keys.type('camille@exemple');
  await form.getByText('Email invalide').waitFor();
  // The line break is typed as Enter, which must move to the next field rather than send the form.
  await keys.type('.fr\n');
  await isFocusOn('Mot de passe');
  await keys.type('secret');
  await keys.press('Tab');
  // No day of two digits starts with 7, so the day is complete as "07" and the focus moves to the
  // month.
  await keys.type('7');
  await isFocusOn('Mois');
  // In the month, 3 becomes "03" and the focus moves on. The year takes 1, 9 and 8 and drops the
  // x. Three Backspaces empty the year, and the fourth only steps back to the month, whose "03" is
  // still whole.
  await keys.type('31x98');
  for (let press = 0; press < 4; press++) await keys.press('Backspace');
  await isFocusOn('Mois');
  expect(await box('Mois').inputValue()).toBe('03');
  for (let press = 0; press < 2; press++) await keys.press('Backspace');
  // With the month emptied, 1 is kept, 3 is refused because there is no month 13, and 2 completes
  // "12". The year then takes 1985 and drops the extra 5.
  await keys.type('13219855');

  // The number is incomplete at this point, so its message appears during typing, above the one
  // for the subject.
  await box('Téléphone').pressSequentially('0470');
  await hasErrors(['Veuillez entrer un numéro de téléphone valide', required]);
  await keys.type('123456');
  await button('Indicatif, +33').click();
  // The search ignores case here, and accents and hyphens in "etats unis" below.
  await page.getByRole('searchbox').pressSequentially('BELG');
  await button('Belgique (+32)', page.getByRole('dialog')).click();

  await button(/^Pays/).click();
  await dialog('Pays').getByRole('searchbox').pressSequentially('etats unis');
  // Anchored at both ends, so that another country whose name contains these words cannot match.
  await button(/^États-Unis$/, dialog('Pays')).click();
  await button('Sujet, obligatoire').press('Enter');
  await dialog('Sujet').getByRole('radio', { name: 'Autre chose' }).click();
  await hasErrors([]);

  await box('Site').click();
  await keys.type('exemple.fr');
  await form.getByRole('radio', { name: 'Par un appel' }).press('Space');
  await form.getByRole('switch', { name: 'Urgent' }).click();
  await button('Envoyer').click();
  expect(JSON.parse(await form.getByTestId('sent').innerText())).toEqual({
    email: 'camille@exemple.fr',
    password: 'secret',
    birthdate: { day: '07', month: '12', year: '1985' },
    phone: '+32470123456',
    country: 'US',
    topic: 'other',
    site: 'https://exemple.fr',
    answerBy: 'call',
    isUrgent: true,
  });
});

test('a field asks for its keyboard, tells its state, and shows the focus in our own looks', async () => {
  const { page, form, keys, box, hasErrors, isFocusOn } = await openForm('Checked while typing');
  const keyboards = ['E-mail', 'Mot de passe', 'Année', 'Téléphone', 'Site'].map((name) =>
    attributes(box(name), 'type', 'inputmode', 'autocomplete', 'aria-required'),
  );
  expect(await Promise.all(keyboards)).toEqual([
    ['email', null, 'email', 'true'],
    ['password', null, 'current-password', 'true'],
    [null, 'numeric', 'bday-year', 'false'],
    ['tel', null, 'tel-national', 'false'],
    ['url', null, 'url', 'false'],
  ]);

  await box('E-mail').pressSequentially('c');
  await hasErrors(['Email invalide']);
  const [isInvalid, describedBy] = await attributes(box('E-mail'), 'aria-invalid', 'aria-describedby');
  // The message is found through the id that the field itself gives, which proves the link between
  // them. The attribute form also accepts ids with characters that a # selector would need
  // escaped.
  expect([isInvalid, await page.locator(`[id="${describedBy}"]`).innerText()]).toEqual(['true', 'Email invalide']);
  const looks = await box('E-mail').evaluate((it) => [
    getComputedStyle(it).outlineWidth,
    getComputedStyle(it).fontFamily,
  ]);
  // The browser's own outline is off, so the focus mark checked next is what shows where the focus
  // is.
  expect(looks).toEqual(['0px', 'Satoshi-Medium']);
  expect(await form.getByTestId('focus-mark').count()).toBe(1);

  await box('Téléphone').focus();
  for (const next of ['Pays', 'Sujet, obligatoire', 'Site']) {
    await keys.press('Tab');
    await isFocusOn(next);
  }

  const heightOfMessage = async () => (await box('Message').boundingBox())!.height;
  const oneLine = await heightOfMessage();
  await box('Message').pressSequentially('Un\ndeux\ntrois');
  // Three lines must make the field more than twice as high as one, so it grows with its text.
  expect(await heightOfMessage()).toBeGreaterThan(2 * oneLine);
});

test('material fields hand the focus on, and are checked when it leaves them', async () => {
  const { page, keys, button, hasErrors, isFocusOn } = await openForm('Checked on leaving', { locale: 'en-GB' });
  await button('Title').click();
  await button('Ms.', page.getByRole('dialog')).click();
  await isFocusOn('Prénom');
  await keys.press('Tab');
  // 31 fills the day, and 2 can only be February, so the focus is already on the year.
  await keys.type('312');
  await isFocusOn('year');
  // Only the first name, left empty, is reported. The 31st of February is not judged while the
  // focus is still inside the date, and its message comes once Tab leaves the year.
  await hasErrors(['This field is required']);
  await keys.type('1990');
  await keys.press('Tab');
  await hasErrors(['This field is required', 'This date seems invalid.']);
});

test('a rule that changes while someone types takes effect, and costs neither text nor focus', async () => {
  const { form, keys, box, hasErrors } = await openForm('A rule that changes', {}, 'storedForm');
  await box('Numéro ou adresse').pressSequentially('camille');
  await hasErrors(['Veuillez entrer un numéro de téléphone valide']);
  // These keys go to the focused element without a new click, so they would be lost if the change
  // of rule had rebuilt the field. The text is judged as a phone number until the @ makes it an
  // e-mail address.
  await keys.type('@exemple');
  await hasErrors(['Email invalide']);
  await keys.type('.fr');
  await hasErrors([]);
  expect(await box('Numéro ou adresse').inputValue()).toBe('camille@exemple.fr');
  await form.getByText('Has a value').waitFor();
});

test('fields work in a sheet, and their list opens above it', async () => {
  const { page, keys, box, button, dialog, hasErrors, isFocusOn } = await openForm('In a sheet');
  const sheet = dialog('Garant');
  await button('Ajouter un garant').click();
  await isFocusOn('Nom');
  await button('Valider', sheet).click();
  await hasErrors(['Ce champ est obligatoire'], sheet);
  await isFocusOn('Nom');
  await keys.type('Mtin');
  // Three steps left put the caret behind the M, so "ar" turns "Mtin" into "Martin". A field that
  // sent its caret to the end after each key would give "Matinr".
  for (let press = 0; press < 3; press++) await keys.press('ArrowLeft');
  await keys.type('ar');
  expect(await box('Nom', sheet).inputValue()).toBe('Martin');

  await button('Indicatif, +33', sheet).click();
  await button('Afghanistan (+93)', page.getByRole('dialog')).waitFor();
  // Escape must close the list alone. The sheet's own button has to be there again afterwards, and
  // the name typed before lets the sheet be accepted.
  await keys.press('Escape');
  await button('Indicatif, +33', sheet).waitFor();
  await button('Valider', sheet).click();
  await sheet.waitFor({ state: 'detached' });
});
