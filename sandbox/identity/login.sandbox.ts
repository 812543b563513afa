/*
 * Signs members in through flows that are opened by one request and submitted by another. The
 * flow's own query decides whether a submission is a second factor; otherwise its method leads to
 * the password check or to a provider. A refusal describes the same flow again with a message and
 * leaves it open for another try. A success removes the flow and passes the member to `admit` with
 * the level reached.
 */
import type { Context } from 'hono';
import { bodyOf } from '@sandbox/kit/bodyOf';
import type { Member } from '../members/Member';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { admit } from './admit';
import { describeFlow, type Flow, flowOf, flows, openFlow } from './flows';
import { handOver } from './handovers';
import { memberAtAddress, PROVIDERS } from './identities';
import { identityError } from './identityError';
import { inLanguageOf } from './inLanguageOf';
import { holderOf, isAnotherSignedIn, type Session, sessions } from './sessions';

type Submission = Partial<Record<'method' | 'identifier' | 'password' | 'provider' | 'totp_code', string>>;

const refusals = {
  wrongCredentials: { id: 4000006, fr: 'Les identifiants sont incorrects.', en: 'The credentials are invalid.' },
  wrongCode: { id: 4000008, fr: 'Le code saisi n’est pas valide.', en: 'The code is invalid.' },
  unknownMethod: { id: 4010002, fr: 'Méthode de connexion inconnue.', en: 'Unknown sign-in method.' },
  leakedPassword: { id: 4019901, fr: 'Ce mot de passe a fuité.', en: 'This password has leaked.' },
};

function refuse(c: Context, flow: Flow, reason: keyof typeof refusals) {
  const { id, ...texts } = refusals[reason];
  return c.json(describeFlow(flow, { id, text: inLanguageOf(c, texts), type: 'error' }), 400);
}

function accept(c: Context, flow: Flow, member: Member, level: Session['level']) {
  // Removed before the member is admitted, so that a flow serves for one sign-in: submitting it
  // again gives a 404.
  flows.delete(flow.id);
  return admit(c, member, level);
}

/**
 * Throws instead of returning nothing, so callers can use the result without a check of their own.
 */
function firstFactorOf(c: Context) {
  const holder = holderOf(c);
  if (!holder) throw identityError('session_aal1_required');
  return holder;
}

function checkPassword(c: Context, flow: Flow, { method, identifier, password }: Submission) {
  if (method !== 'password') return refuse(c, flow, 'unknownMethod');
  const member = memberAtAddress(identifier);
  // An unknown address and a wrong password get the same answer, which doesn't tell whether the
  // address belongs to a member.
  if (!member || member.credentials.password !== password) return refuse(c, flow, 'wrongCredentials');
  if (isAnotherSignedIn(c, member)) return refuse(c, flow, 'wrongCredentials');
  // Must stay after the password check: only someone who gave the right password learns that it
  // has leaked.
  if (member.credentials.isLeaked) return refuse(c, flow, 'leakedPassword');
  return accept(c, flow, member, 'aal1');
}

function sendToProvider(c: Context, flow: Flow, { provider = '' }: Submission) {
  if (!PROVIDERS.includes(provider)) return refuse(c, flow, 'unknownMethod');
  // Thrown although nothing failed: the client reads the provider's page from
  // `redirect_browser_to` in this 422 answer.
  throw identityError('browser_location_change_required', { redirect_browser_to: handOver(flow, provider) });
}

function checkCode(c: Context, flow: Flow, { method, totp_code }: Submission) {
  const { session, member } = firstFactorOf(c);
  if (method !== 'totp') return refuse(c, flow, 'unknownMethod');
  // The first test matters for a member without a second factor, whose stored code is undefined
  // and would equal a missing `totp_code`.
  if (!totp_code || totp_code !== member.credentials.code) return refuse(c, flow, 'wrongCode');
  // The "aal1" session ends here, since the member goes on at "aal2".
  sessions.delete(session.token);
  return accept(c, flow, member, 'aal2');
}

export default sandboxModule(({ identity, control }) => {
  identity.get('/self-service/login/api', (c) => {
    if (c.req.query('aal') === 'aal2') firstFactorOf(c);
    return c.json(describeFlow(openFlow(c, 'login')));
  });

  identity.post('/self-service/login', async (c) => {
    const flow = flowOf(c, 'login');
    const submission = await bodyOf<Submission>(c);
    if (flow.query.aal === 'aal2') return checkCode(c, flow, submission);
    return submission.method === 'oidc' ? sendToProvider(c, flow, submission) : checkPassword(c, flow, submission);
  });

  control.post('/flows/expire', (c) => {
    // Expired rather than deleted, so that a later submission is told that the flow has expired
    // and not that it is unknown.
    for (const flow of flows.values()) flow.expiresAt = Date.now();
    return c.body(null, 204);
  });
});
