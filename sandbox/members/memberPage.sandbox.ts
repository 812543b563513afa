/*
 * Serves a member's public page and the page about becoming verified. The member shown comes from
 * the address, while the user handed to the page's script comes from the visitor, unless an
 * administrator passes for the member shown. An unknown vanity still gets a page, with a title
 * that says so.
 */
import type { Context } from 'hono';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { webPage } from '@sandbox/kit/webPage';
import { webRoute } from '@sandbox/kit/webRoute';
import { visitorOf } from '@sandbox/site/visitorOf';
import type { Member } from './Member';
import { findMember } from './members';

/** Whom the page takes its visitor for. With `asUser` an administrator passes for the member whose page it is. */
function userOf(c: Context, shown?: Member) {
  const visitor = visitorOf(c);
  const asUser = c.req.query('asUser');
  if (asUser === undefined) return visitor;
  if (!visitor?.roles.includes('ROLE_ADMIN')) throw problem(403, 'Cette page est réservée aux administrateurs.');
  // The parameter holds the numeric id as text and must match the page: if the member shown has id
  // 1001, only asUser=1001 is accepted.
  if (!shown || String(shown.id) !== asUser) throw problem(400, 'Cet identifiant n’est pas celui de ce membre.');
  return shown;
}

const memberPage = webRoute('qox_app_member_show', (c, { vanity }) => {
  const shown = findMember(vanity);
  const user = userOf(c, shown);
  // These belong to the user, not to the member shown. A missing token is stored on first use, so
  // later visits get the same one. Without a user the script receives null.
  const credentials = user && {
    appVanity: user.vanity,
    appToken: (user.credentials.appToken ??= `app-token-${user.vanity}`),
  };
  return webPage(c, {
    title: shown ? `${shown.firstName} ${shown.lastName}` : 'Membre introuvable',
    text: shown?.description,
    buttons: [{ text: 'Accueil', to: '/' }],
    script: `window.user = ${JSON.stringify(credentials ?? null)};`,
  });
});

const verificationPage = webRoute('qox_app_become_verified_member', (c) =>
  webPage(c, {
    title: 'Devenir membre',
    text: 'Trois parrainages vous ouvrent tout le réseau.',
    buttons: [{ text: 'Chercher des parrains', to: '/ui/referral-center/directory' }],
  }),
);

export default sandboxModule(({ site }) => {
  // In this order: its address would also pass for a member's.
  site.get('*', verificationPage, memberPage);
});
