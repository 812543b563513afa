/*
 * Lets a member who lost their password set a new one, in two ways. In the application, a recovery
 * flow mails a code and keeps it with the member's uuid; the right code opens a session and a
 * settings flow where the password can be changed. From the back office, a mailed link opens a web
 * page that changes the password itself, with the link's token kept in `links`. Both ways pick the
 * member by the same rule and mail nothing when there is none.
 */
import { randomInt, randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { origin } from '@sandbox/kit/origin';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';
import { sendMail } from '@sandbox/kit/sendMail';
import { webPage } from '@sandbox/kit/webPage';
import { findMember } from '../members/members';
import { describeFlow, type Flow, flowOf, flows, openFlow } from './flows';
import { memberAtAddress, plainAddress } from './identities';
import { identityError } from './identityError';
import { setPassword } from './passwords';
import { isAnotherSignedIn, openSession } from './sessions';

const SUBJECT = 'Récupérez votre compte';
/**
 * The form has no `action`, so the browser posts it to the page's own address, with the token
 * still in the query.
 */
const FORM = `<form method="post" style="display: grid; gap: 12px">
  <input type="password" name="password" aria-label="Nouveau mot de passe" style="padding: 12px; font: inherit" />
  <button>Enregistrer</button></form>`;

/** The member of each mailed link, by its token. */
const links = seeded(() => new Map<string, string>());

/** Callers answer alike whether or not there is one, so that nobody learns who is a member. */
function recoverableAt(c: Context, email: unknown) {
  const member = memberAtAddress(email);
  // A locked member, or one other than whoever is signed in, is treated just like an unknown
  // address.
  return member && !member.credentials.isLocked && !isAnotherSignedIn(c, member) ? member : undefined;
}

/** An expired flow is refused with a successor, for which the code already mailed still holds. */
function recoveryFlowOf(c: Context) {
  const flow = flows.get(c.req.query('flow') ?? '');
  // Only an expired recovery flow goes further; a missing flow, another kind or one still running
  // is left to `flowOf`.
  if (flow?.kind !== 'recovery' || flow.expiresAt > Date.now()) return flowOf(c, 'recovery');
  flows.delete(flow.id);
  const successor = openFlow(c, 'recovery', { memberUuid: flow.memberUuid, code: flow.code });
  throw identityError('self_service_flow_expired', { use_flow_id: successor.id });
}

function mailCode(c: Context, flow: Flow, email: unknown) {
  // The upper bound is excluded, so codes run from 100000 to 999999: six digits, never a leading
  // zero.
  const code = String(randomInt(100_000, 1_000_000));
  // Each request overwrites the flow's member and code, so an earlier code stops working. When
  // nobody is recoverable, `memberUuid` becomes undefined, no mail leaves, and the answer below
  // stays the same.
  Object.assign(flow, { memberUuid: recoverableAt(c, email)?.uuid, code });
  if (flow.memberUuid) sendMail({ to: plainAddress(email), subject: SUBJECT, text: `Votre code : ${code}`, code });
  return c.json(describeFlow(flow, { id: 1060003, text: 'A recovery code has been sent.', type: 'info' }));
}

function checkCode(c: Context, flow: Flow, code: string) {
  const member = findMember(flow.memberUuid);
  if (!member || code !== flow.code) {
    // Sent with status 200, unlike a refused sign-in: the client must look at the message, not the
    // status. The flow stays open for another try.
    return c.json(describeFlow(flow, { id: 4060006, text: 'The recovery code is invalid.', type: 'error' }));
  }
  flows.delete(flow.id);
  // `isRecovery` lets the session opened below use this settings flow even if the member still
  // owes a second factor.
  const settings = openFlow(c, 'settings', { memberUuid: member.uuid, isRecovery: true });
  const continue_with = [
    { action: 'set_ory_session_token', ory_session_token: openSession(member, 'aal1').token },
    { action: 'show_settings_ui', flow: { id: settings.id } },
  ];
  return c.json({ ...describeFlow(flow), continue_with });
}

export default sandboxModule(({ identity, site }) => {
  identity.get('/self-service/recovery/api', (c) => c.json(describeFlow(openFlow(c, 'recovery'))));

  identity.post('/self-service/recovery', async (c) => {
    const flow = recoveryFlowOf(c);
    const { email, code } = await bodyOf<{ email: string; code: string }>(c);
    // A submission with a code is checked even if it also carries an address; without one, it asks
    // for a mail.
    return code ? checkCode(c, flow, code) : mailCode(c, flow, email);
  });

  identity.post('/backoffice/recovery', async (c) => {
    const { email } = await bodyOf<{ email: string }>(c);
    const member = recoverableAt(c, email);
    if (member) {
      const token = randomUUID();
      links.set(token, member.uuid);
      const link = `${origin()}/new-password?authenticatedViaRecoveryFlow=1&token=${token}`;
      sendMail({ to: plainAddress(email), subject: SUBJECT, text: `Ouvrez ce lien : ${link}`, link });
    }
    // The same empty answer whether or not a mail was sent.
    return c.body(null, 204);
  });

  site.on(['GET', 'POST'], '/new-password', async (c) => {
    const token = c.req.query('token') ?? '';
    const member = findMember(links.get(token));
    if (!member) return webPage(c, { title: 'Lien non valide', text: 'Ce lien a expiré ou a déjà servi.' });

    const askForPassword = (text?: string) => webPage(c, { title: 'Nouveau mot de passe', text, body: FORM });
    if (c.req.method === 'GET') return askForPassword();
    // A missing field becomes an empty password, which is refused for its length.
    const refusal = setPassword(member, String((await c.req.parseBody()).password ?? ''));
    if (refusal) return askForPassword(refusal);
    // Used up only once the password is accepted, so that after a refusal the same link still
    // works.
    links.delete(token);
    return webPage(c, { title: 'Mot de passe modifié', text: 'Vous pouvez vous connecter dans l’application.' });
  });
});
