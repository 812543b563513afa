/*
 * Drives the image picker from its sheet to the browser's file chooser, and checks what comes
 * back: converted pictures, silence after a cancel, or a message after a failure. The last test
 * plays a phone's permission system through a global object that the page reads, and goes through
 * a table of answers for each system. Nearly every step goes through press and chooserAfter, which
 * click buttons by their exact names, in order.
 */
import type { FileChooser } from 'playwright-core';
import type { playedPhone } from '@/platform/playedPhone';
import { eventually } from '../harness/eventually';
import { withApp, type App } from '../harness/withApp';

const { openGallery } = withApp();

const [LIBRARY, CAMERA] = ['Bibliothèque', 'Prendre une photo'];
const [YES, LATER] = ['Avec plaisir\u00a0!', 'Plus tard'];
const FAILURE = 'Une erreur inconnue est survenue… Veuillez réessayer.';

async function press({ page }: App, ...names: string[]) {
  for (const name of names) await page.getByRole('button', { name, exact: true }).click();
}

async function chooserAfter(app: App, ...names: string[]) {
  // The wait for the chooser starts before the clicks, because the event could otherwise pass
  // before anyone listens.
  const [chooser] = await Promise.all([app.page.waitForEvent('filechooser'), press(app, ...names)]);
  return chooser;
}

/**
 * Sends the event that a browser fires on the file input when its chooser is closed without a
 * choice.
 */
const cancel = (chooser: FileChooser) => chooser.element().dispatchEvent('cancel');

/** A real picture of 600 by 300 pixels: the top of the page. */
async function photo({ page }: App, name: string) {
  // The clip is in CSS pixels, so the page must be open at a pixel ratio of 2 to give 600 by 300.
  const buffer = await page.screenshot({ clip: { x: 0, y: 0, width: 300, height: 150 } });
  return { name, mimeType: 'image/png', buffer };
}

test('files are cropped, scaled down or kept as they are', async () => {
  const app = await openGallery('camera', { pixelRatio: 2 });
  const files = [await photo(app, 'a.png'), await photo(app, 'b.png'), await photo(app, 'c.png')];

  await (await chooserAfter(app, 'several', LIBRARY)).setFiles(files);
  // Three files go in and two are kept. Each is scaled to fit 256 pixels: 600×300 times 256/600
  // gives 256×128.
  await app.sees('b.png image/jpeg 256×128');
  expect(await app.page.getByTestId('Picked').count()).toBe(2);

  const camera = await chooserAfter(app, 'square', CAMERA);
  expect(await camera.element().getAttribute('capture')).toBe('environment');
  await camera.setFiles('assets/icon.png');
  await app.sees('icon.png image/jpeg 800×800 with data');

  await (await chooserAfter(app, 'Choisir une image', LIBRARY)).setFiles(files[0]);
  const logo = app.page.getByRole('img', { name: 'Image choisie' });
  // A width of 600 shows that this picture was not scaled. It reads 0 until the image has loaded,
  // hence the polling.
  await eventually(async () => expect(await logo.evaluate((image: HTMLImageElement) => image.naturalWidth)).toBe(600));
  await app.settles();
  await app.screenshot('camera-picked');
  await press(app, 'Supprimer l’image');
  await app.sees('Choisir une image');
});

test('leaving the sheet or the picker says nothing, a picker that fails says so, and the next pick works', async () => {
  const app = await openGallery('camera');
  await press(app, 'square', 'Annuler');
  await cancel(await chooserAfter(app, 'square', LIBRARY));
  await app.page.locator('input[type=file]').waitFor({ state: 'detached' });

  const chooser = await chooserAfter(app, 'square', LIBRARY);
  // Checked while the second chooser is still open, so that the message awaited below can come
  // from the broken file alone and not from the cancel.
  expect(await app.page.getByText(FAILURE).count()).toBe(0);
  await chooser.setFiles({ name: 'broken.png', mimeType: 'image/png', buffer: Buffer.from('no picture') });
  await app.sees(FAILURE);
  expect(await app.page.getByTestId('Picked').count()).toBe(0);
  await app.settles();
  await app.screenshot('camera-failed');

  await (await chooserAfter(app, 'square', LIBRARY)).setFiles('assets/icon.png');
  await app.sees('icon.png image/jpeg 800×800 with data');
});

type Played = Required<ReturnType<typeof playedPhone>>;
/**
 * One row of the table: the permission before the press, what the system prompt answers if it is
 * shown, the buttons to press once the sheet is open, the system screens expected in order, and
 * whether a file chooser opens at the end.
 */
type Step = [
  status: Played['permissions']['photos'],
  promptAnswer: Played['promptAnswers']['photos'],
  buttons: string[],
  systemScreens: Played['systemScreens'],
  opens: boolean,
];

/**
 * Rows run in order on one page. On Android both "blocked" and "never" refuse, but only "blocked"
 * leads on to the settings. On iOS "limited" still opens the chooser, after the system's own photo
 * selection.
 */
const STEPS: Record<'android' | 'ios', Step[]> = {
  android: [
    ['denied', undefined, [CAMERA, LATER], [], false],
    ['denied', 'denied', [CAMERA, YES], ['camera prompt'], false],
    ['denied', 'blocked', [LIBRARY, YES], ['photos prompt', 'settings'], false],
    ['denied', 'never', [CAMERA, YES], ['camera prompt'], false],
    ['denied', 'granted', [CAMERA, YES], ['camera prompt'], true],
  ],
  ios: [
    ['blocked', undefined, [CAMERA, YES], ['settings'], false],
    ['limited', undefined, [LIBRARY, 'Sélectionner plus de photos'], ['photo selection'], true],
    ['unavailable', undefined, [CAMERA], [], false],
    ['denied', 'limited', [LIBRARY], ['photos prompt', 'photo selection'], true],
  ],
};

test.each(['android', 'ios'] as const)('what each answer of %s leads to', async (system) => {
  const app = await openGallery('camera', { system });
  const { page } = app;
  // Camera and photos get the same value, so a row means the same whichever source its buttons
  // choose.
  const both = (value?: string) => ({ camera: value, photos: value });

  for (const [status, answer, buttons, screens, opens] of STEPS[system]) {
    const played = { permissions: both(status), promptAnswers: both(answer), systemScreens: [] };
    // The whole object is replaced for each row, so the list of screens starts empty and holds
    // nothing from the row before.
    await page.evaluate(`globalThis.qvlPhone = ${JSON.stringify(played)}`);
    // chooserAfter would wait in vain where no chooser opens, so the refused rows press the
    // buttons without it.
    if (opens) await cancel(await chooserAfter(app, 'square', ...buttons));
    else await press(app, 'square', ...buttons);

    await eventually(async () => expect(await page.evaluate('qvlPhone.systemScreens')).toEqual(screens));
    // The sheet must be gone before the next row opens it again, and neither a file input nor a
    // dialog may be left behind.
    await page.getByTestId('sheet').waitFor({ state: 'detached' });
    expect(await page.locator('input[type=file], dialog').count()).toBe(0);
  }
});
