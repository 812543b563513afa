/*
 * Lets a member block another, from the application or from a web page, and report one to the
 * moderators. Both ways of blocking end in `block`, which writes to the shared `blocks` list. The
 * API knows its caller by request headers through `signedIn`, the web pages by `visitorOf`.
 */
import type { Context } from 'hono';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { webPage } from '@sandbox/kit/webPage';
import { webRoute } from '@sandbox/kit/webRoute';
import { keepSession, visitorOf } from '@sandbox/site/visitorOf';
import { supportMessages } from '@sandbox/support/supportMessages';
import { blocks, hasBlocked } from './blocks';
import type { Member } from './Member';
import { askedMember } from './members';

const REPORT_PAGE = '/m/moderation/contact';

/**
 * Compares uuids, not keys, since `key` may be a vanity or an id. Blocking someone twice succeeds
 * and leaves a single row.
 */
function block(by: Member, key?: string) {
  const { uuid } = askedMember(key);
  if (uuid === by.uuid) throw problem(422, 'Vous ne pouvez pas vous bloquer vous-même.');
  if (!hasBlocked(by.uuid, uuid)) blocks.push({ by: by.uuid, blocked: uuid });
}

function senderOf(c: Context) {
  const member = visitorOf(c);
  if (!member) throw problem(401, 'Veuillez vous connecter.');
  return member;
}

const blockPage = webRoute('qox_app_referral_cancel', (c, { vanity }) => {
  const { firstName, lastName } = askedMember(vanity);
  return webPage(c, {
    title: `Bloquer ${firstName} ${lastName}`,
    text: `${firstName} ne pourra plus vous écrire.`,
    buttons: [
      { text: 'Bloquer', submit: c.req.path },
      { text: 'Annuler', to: `/fr/m/${vanity}/comments/received` },
    ],
  });
});

const confirmBlock = webRoute('qox_app_referral_cancel', (c, { vanity }) => {
  block(senderOf(c), vanity);
  return c.redirect(`/fr/m/${vanity}`, 303);
});

export default sandboxModule(({ api, site, control }) => {
  api.post('/v2/membership/blocked_members', async (c) => {
    block(signedIn(c), (await bodyOf<{ memberId: string }>(c)).memberId);
    return c.body(null, 201);
  });
  // These match every path, but `webRoute` passes on whatever isn't its own route, so the report
  // page registered below is still reached.
  site.get('*', blockPage);
  site.post('*', confirmBlock);
  control.get('/blocks', (c) => c.json(blocks));

  site.get(REPORT_PAGE, (c) => {
    // The application opens this page directly, not through the redirect that sets the cookie.
    keepSession(c);
    // The form that the button posts is empty, so the query has to travel in its address: the
    // handler below reads `message` from there.
    return webPage(c, {
      title: 'Signaler un membre',
      text: 'Notre équipe de modération lit chaque signalement.',
      buttons: [{ text: 'Envoyer', submit: REPORT_PAGE + new URL(c.req.url).search }],
    });
  });
  site.post(REPORT_PAGE, (c) => {
    const message = c.req.query('message') ?? '';
    // `senderOf` throws before the push, so a visitor without a session gets a 401 and no message
    // is stored.
    supportMessages.push({ authorUuid: senderOf(c).uuid, topic: 'member-reporting', message });
    return c.redirect('/fr/recherche', 303);
  });
});
