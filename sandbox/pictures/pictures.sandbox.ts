import type { Context } from 'hono';
import type { Sharp } from 'sharp';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { type Copy, copyOf, openPicture, servePicture } from './servePicture';

const KEPT_COPIES = 1000;

/** Not seeded: a reset changes no drawing. */
const copies = new Map<string, Promise<Copy>>();

function drawn(name: string) {
  const { drawPicture } = require('./drawPicture') as typeof import('./drawPicture');
  return openPicture(Buffer.from(drawPicture(name)));
}

async function serve(c: Context, open: () => Sharp) {
  const chain = c.req.query('twic');
  const key = `${c.req.path}?${chain}`;
  const copy = copies.get(key) ?? copyOf(open(), chain, c.req.path.endsWith('.png') ? 'png' : 'jpeg');
  if (copies.size >= KEPT_COPIES) copies.clear();
  copies.set(key, copy);
  return servePicture(c, await copy);
}

/** The examples of the photo tips that show what not to do. */
const BAD_EXAMPLE = { property: /step(1-[56]|3-[246])/, home: /step[23]-[24]/ };

function photoTip(folder: string, file: string) {
  const [step, example] = (file.match(/\d/g) ?? []).map(Number);
  const isHome = folder === 'home';
  const isBad = BAD_EXAMPLE[isHome ? 'home' : 'property'].test(file);
  // A bad example spoils the good one before it.
  const view = isBad ? example - 1 : example;
  const picture = drawn(
    isHome ? `tips/fauteuil ${step}-${view}` : `tips/maison ${folder} ${step}-${step === 4 ? view + 2 : view + 1}`,
  );
  return isBad ? picture.blur(5).modulate({ brightness: 0.55, saturation: 0.6 }) : picture;
}

export default sandboxModule(({ site }) => {
  site.get('/pictures/:name{.+}', (c) => serve(c, () => drawn(c.req.param('name').replace(/\.\w+$/, ''))));

  // The faces of the home's babysitting widget lie on the picture host.
  site.get('/uploads/files/:id{babysitter-\\d}/*', (c) => serve(c, () => drawn(`members/${c.req.param('id')}`)));

  site.get('/images/defaults/:file', (c) => serve(c, () => drawn('members/default')));

  site.get('/images/adCreation/picturesTips/:folder/:file', (c) =>
    serve(c, () => photoTip(c.req.param('folder'), c.req.param('file'))),
  );
});
