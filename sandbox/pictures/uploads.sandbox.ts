/*
 * Stands in for the upload service: it keeps posted files in memory under random ids and serves
 * them back. Originals are stored as they came, and the steps of `twic` are applied anew at each
 * request.
 */
import { randomUUID } from 'node:crypto';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';
import { type Copy, copyOf, openPicture, servePicture } from './servePicture';

const LARGEST_FILE = 10 * 1024 * 1024;

const files = seeded(() => new Map<string, Copy>());

export default sandboxModule(({ site }) => {
  site.post('/uploads/base/', async (c) => {
    const { UPLOADCARE_PUB_KEY, ...fields } = await c.req.parseBody();
    if (!UPLOADCARE_PUB_KEY) return c.text('UPLOADCARE_PUB_KEY is required.', 403);

    const ids: Record<string, string> = {};
    for (const [name, file] of Object.entries(fields)) {
      // Text fields are passed over; only files get an id.
      if (typeof file === 'string') continue;
      if (file.size > LARGEST_FILE) return c.text('The file is too large.', 413);
      // The answer is keyed by the form's field names, so a file sent as `file` is found under
      // `file`.
      ids[name] = randomUUID();
      files.set(ids[name], { type: file.type, content: Buffer.from(await file.arrayBuffer()) });
    }
    return Object.keys(ids).length ? c.json(ids) : c.text('The request holds no file.', 400);
  });

  site.get('/uploads/files/:id/*', async (c) => {
    const file = files.get(c.req.param('id'));
    if (!file) return c.text('No such file.', 404);
    const chain = c.req.query('twic');
    // What is no picture stays as it came.
    return servePicture(c, chain ? await copyOf(openPicture(file.content), chain).catch(() => file) : file);
  });
});
