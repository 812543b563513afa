import { randomUUID } from 'node:crypto';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';

const LARGEST_FILE = 10 * 1024 * 1024;

const files = seeded(() => new Map<string, { type: string; content: ArrayBuffer }>());

export default sandboxModule(({ site }) => {
  site.post('/uploads/base/', async (c) => {
    const { UPLOADCARE_PUB_KEY, ...fields } = await c.req.parseBody();
    if (!UPLOADCARE_PUB_KEY) return c.text('UPLOADCARE_PUB_KEY is required.', 403);

    const ids: Record<string, string> = {};
    for (const [name, file] of Object.entries(fields)) {
      if (typeof file === 'string') continue;
      if (file.size > LARGEST_FILE) return c.text('The file is too large.', 413);
      ids[name] = randomUUID();
      files.set(ids[name], { type: file.type, content: await file.arrayBuffer() });
    }
    return Object.keys(ids).length ? c.json(ids) : c.text('The request holds no file.', 400);
  });

  // The picture as it came, whatever size is asked for.
  site.get('/uploads/files/:id/*', (c) => {
    const file = files.get(c.req.param('id'));
    return file ? c.body(file.content, 200, { 'content-type': file.type }) : c.notFound();
  });
});
