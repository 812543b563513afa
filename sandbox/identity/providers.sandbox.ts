import { sandboxModule } from '@sandbox/kit/sandboxModule';

// The identity server itself is in `sandbox/identity`: every feature's tests sign in there.
export default sandboxModule(({ site }) => {
  // The page of Google or Facebook. It agrees at once, for the address of `login_hint` or else the first account.
  site.get('/providers/:provider', (c) => {
    const { redirect_uri, state, login_hint = '' } = c.req.query();
    const code = `${c.req.param('provider')}:${login_hint}`;
    return c.redirect(`${redirect_uri}?${new URLSearchParams({ state, code })}`);
  });
});
