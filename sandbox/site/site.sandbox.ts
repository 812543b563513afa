/*
 * Opens a visitor's session on the way to a page of the site, and puts a placeholder page where a
 * browser would otherwise get a 404.
 */
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { webPage } from '@sandbox/kit/webPage';
import { keepSession } from './visitorOf';

/** "/ui/legal-notices" is "Legal notices". */
function titleOf(path: string) {
  const words = path.split('/').findLast(Boolean)?.replaceAll(/[-_]/g, ' ') ?? 'Quorvel';
  return words[0].toUpperCase() + words.slice(1);
}

export default sandboxModule(({ site }) => {
  site.get('/webview-redirect', (c) => {
    keepSession(c);
    const target = c.req.query('redirect') ?? '';
    // Two slashes, or a slash and a backslash, would be read as the start of a host: `//host/x`
    // goes to `/`.
    return c.redirect(/^\/(?![/\\])/.test(target) ? target : '/');
  });

  // Every page that nobody else serves.
  site.get('*', async (c, next) => {
    await next();
    if (c.res.status !== 404 || c.error || !c.req.header('accept')?.includes('text/html')) return;
    // Hono copies the headers of the response in place onto its successor, unless it is emptied
    // first.
    c.res = undefined;
    c.res = await webPage(c, {
      title: titleOf(c.req.path),
      text: 'Cette page tient la place de celle du site.',
      buttons: [{ text: 'Accueil', to: '/' }],
    });
  });
});
