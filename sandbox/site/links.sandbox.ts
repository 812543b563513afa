import { sandboxModule } from '@sandbox/kit/sandboxModule';

// The sandbox answers under any name of this machine, so "link.localhost" and the like are hosts of their own.
export default sandboxModule(({ site }) => {
  // A shortener, a campaign's host or a page that has moved. Nested, they make a chain.
  site.get('/go', (c) => c.redirect(c.req.query('to') ?? '/'));

  site.get('/go/round/:turn', (c) => c.redirect(`/go/round/${Number(c.req.param('turn')) + 1}`));

  // The host that counts clicks in e-mails.
  site.get('/click', (c) => {
    const url = c.req.query('to');
    return c.req.header('accept') === 'application/json' ? c.json({ url }) : c.redirect(url ?? '/');
  });
});
