/*
 * Supplies the messaging scenarios with files to attach and with the gestures of the inbox.
 * `inboxOf` binds one app to a set of locators and actions, borrowing the general ones from
 * `tenantFilePage` and adding those that need rows, messages or the writing field. Locators are
 * resolved at each use, so one set serves as screens change. `send` and `attach` expect a
 * conversation to be open already.
 */
import sharp from 'sharp';
import type { App } from '../harness/withApp';
import { tenantFilePage } from '../tenancy/tenantFilePage';

export type PickedFile = { name: string; mimeType: string; buffer: Buffer };

/**
 * Holds nothing but the opening marker of a PDF, so tests tell these files apart by name.
 */
export const pdf = (name: string): PickedFile => ({
  name,
  mimeType: 'application/pdf',
  buffer: Buffer.from('%PDF-1.4'),
});

/**
 * A plain picture, twice as wide as high, named after its colour: `teal` gives `teal.jpg`. The
 * argument must be a colour that sharp can read.
 */
export async function photo(background: string): Promise<PickedFile> {
  const buffer = await sharp({ create: { width: 400, height: 200, channels: 3, background } })
    .jpeg()
    .toBuffer();
  return { name: `${background}.jpg`, mimeType: 'image/jpeg', buffer };
}

/** The gestures of the list of conversations, and of the conversation that lies on it. */
export function inboxOf(app: App) {
  const { page } = app;
  const { button, press, tap, dismiss, shown } = tenantFilePage(app);
  const row = (id: string) => page.getByTestId(`conversation-${id}`);
  const messages = page.getByTestId('messages').filter({ visible: true });
  const field = page.getByRole('textbox').filter({ visible: true }).last();

  return {
    ...{ button, press, tap, dismiss, shown, row, messages, field },
    message: (text: string) => messages.getByTestId('message').filter({ hasText: text }),
    async openList() {
      await page
        .getByRole('tab', { name: /^Messages/ })
        .first()
        .click();
      await app.standsOn('CONVERSATION_LIST_SCREEN');
    },
    async open(id: string) {
      await tap(row(id));
      await app.standsOn('CONVERSATION_SCREEN');
      await field.waitFor();
    },
    async send(text: string) {
      await field.fill(text);
      await press('Envoyer');
    },
    async attach(source: string, files: PickedFile[]) {
      await press('Ajouter une pièce jointe');
      await app.settles();
      // Listening starts together with the press, so that the chooser cannot open unnoticed.
      const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(source)]);
      await chooser.setFiles(files);
    },
    /** Turns the wheel over the middle of the screen until this shows. */
    async wheelUntil(step: number, hasArrived: () => Promise<unknown>) {
      await page.mouse.move(195, 400);
      for (let turns = 0; !(await hasArrived()); turns++) {
        // Arrival is checked before each turn, so nothing moves if the goal is already met. After
        // 201 turns, at least 12 seconds of pauses, it gives up with an error instead of looping
        // on.
        if (turns > 200) throw new Error('The wheel never got there');
        await page.mouse.wheel(0, step);
        await page.waitForTimeout(60);
      }
    },
  };
}
