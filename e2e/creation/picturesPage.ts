import sharp from 'sharp';
import type { Sandbox } from '@sandbox/launchSandbox';
import { eventually } from '../harness/eventually';
import type { App } from '../harness/withApp';

const COLOURS = { red: [220, 30, 30], green: [30, 200, 30], blue: [30, 30, 220] };
type Colour = keyof typeof COLOURS;

/** A picture is known by its colour wherever it has been. */
export async function photo(colour: Colour, width = 600, height = 400) {
  const [r, g, b] = COLOURS[colour];
  const buffer = await sharp({ create: { width, height, channels: 3, background: { r, g, b } } })
    .png()
    .toBuffer();
  return { name: `${colour}.png`, mimeType: 'image/png', buffer };
}

export const pictureAt = async (address: string) => sharp(Buffer.from(await (await fetch(address)).arrayBuffer()));

/** "red jpeg 600×400" */
export async function describePicture(address: string) {
  const picture = await pictureAt(address);
  const [{ format, width, height }, { channels }] = await Promise.all([picture.metadata(), picture.stats()]);
  const means = channels.slice(0, 3).map(({ mean }) => mean);
  return `${Object.keys(COLOURS)[means.indexOf(Math.max(...means))]} ${format} ${width}×${height}`;
}

/** The card of an ad's pictures and the pages above it, as the host uses it. */
export function picturesPage(app: App, sandbox: Sandbox) {
  const { page } = app;
  const front = page.locator('[role=dialog][aria-modal=true]');
  const button = (name: string) => front.getByRole('button', { name, exact: true });
  const card = page.getByRole('group', { name: 'Photos', exact: true }).last();
  const tile = (position: number) => front.getByRole('group', { name: `Photo ${position}`, exact: true });
  const isInFront = (name: string) => front.and(page.getByRole('dialog', { name, exact: true })).waitFor();

  async function savedPhotos(): Promise<string[]> {
    const { item } = await app.state('ClassifiedCreation');
    const headers = { 'X-Session-Token': await sandbox.signIn('host') };
    const answer = await fetch(`${sandbox.origin}/api/v2/ads/${item.uuid}`, { headers });
    return ((await answer.json()) as { photos: string[] }).photos;
  }

  return {
    page,
    front,
    button,
    card,
    tile,
    isInFront,
    savedPhotos,
    press: (name: string) => button(name).click(),
    openSheet: () => card.getByRole('button', { name: 'Ajouter' }).first().click(),
    async pick(files: Awaited<ReturnType<typeof photo>>[], from = 'À partir de la bibliothèque') {
      const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button(from).click()]);
      await chooser.setFiles(files);
    },
    async option(position: number, name: string) {
      await tile(position).getByRole('button').click();
      await button(name).click();
    },
    async drag(from: number, to: number, meanwhile?: () => Promise<unknown>) {
      await app.settles();
      const [start, end] = await Promise.all([from, to].map(async (one) => (await tile(one).boundingBox())!));
      await page.mouse.move(start.x + 70, start.y + 60);
      await page.mouse.down();
      // A lifted tile grows.
      await eventually(async () => expect((await tile(from).boundingBox())!.width).toBeGreaterThan(start.width + 5));
      await page.mouse.move(end.x + 70, end.y + 60, { steps: 12 });
      await app.settles();
      await meanwhile?.();
      await page.mouse.up();
      await app.settles();
    },
    /** Keeps each upload from leaving until it is let go. */
    async holdUploads() {
      const held: (() => Promise<void>)[] = [];
      await page.route('**/uploads/base/', (route) => void held.push(() => route.continue()));
      return held;
    },
    serverHolds: (...pictures: string[]) =>
      eventually(async () => expect(await Promise.all((await savedPhotos()).map(describePicture))).toEqual(pictures)),
    async eventsNamed(name: string) {
      const events = await sandbox.events<{ name: string; properties: Record<string, unknown> }>();
      return events.filter((event) => event.name === name).map(({ properties }) => properties);
    },
  };
}
