import type { Context } from 'hono';
import { bodyOf } from '../bodyOf';
import type { Member } from '../members/Member';
import { findMember, members } from '../members/members';
import { sandboxModule } from '../sandboxModule';
import { describeSession } from './describeSession';
import { describeFlow, type Flow, flowOf, flows, openFlow } from './flows';
import { identityError } from './identityError';
import { openSession, type Session, sessions } from './sessions';

type Submission = Partial<Record<'method' | 'identifier' | 'password' | 'totp_code', string>>;

const refusals = {
  wrongCredentials: { id: 4000006, fr: 'Les identifiants sont incorrects.', en: 'The credentials are invalid.' },
  wrongCode: { id: 4000008, fr: 'Le code saisi n’est pas valide.', en: 'The code is invalid.' },
  unknownMethod: { id: 4010002, fr: 'Méthode de connexion inconnue.', en: 'Unknown sign-in method.' },
  leakedPassword: { id: 4019901, fr: 'Ce mot de passe a fuité.', en: 'This password has leaked.' },
};

function refuse(c: Context, flow: Flow, reason: keyof typeof refusals) {
  const { id, fr, en } = refusals[reason];
  const text = c.req.header('accept-language')?.startsWith('en') ? en : fr;
  return c.json(describeFlow(flow, { id, text, type: 'error' }), 400);
}

function admit(c: Context, flow: Flow, member: Member, level: Session['level']) {
  flows.delete(flow.id);
  const session = openSession(member, level);
  return c.json({ session_token: session.token, session: describeSession(session, member) });
}

function firstFactorOf(c: Context) {
  const session = sessions.get(c.req.header('x-session-token') ?? '');
  const member = findMember(session?.memberUuid);
  if (!session || !member) throw identityError('session_aal1_required');
  return { session, member };
}

function checkPassword(c: Context, flow: Flow, { method, identifier, password }: Submission) {
  if (method !== 'password') return refuse(c, flow, 'unknownMethod');
  const member = members.find(({ email }) => email.toLowerCase() === identifier?.trim().toLowerCase());
  if (!member || member.credentials.password !== password) return refuse(c, flow, 'wrongCredentials');
  if (member.credentials.isLeaked) return refuse(c, flow, 'leakedPassword');
  return admit(c, flow, member, 'aal1');
}

function checkCode(c: Context, flow: Flow, { method, totp_code }: Submission) {
  const { session, member } = firstFactorOf(c);
  if (method !== 'totp') return refuse(c, flow, 'unknownMethod');
  if (!totp_code || totp_code !== member.credentials.code) return refuse(c, flow, 'wrongCode');
  sessions.delete(session.token);
  return admit(c, flow, member, 'aal2');
}

export default sandboxModule(({ identity, control }) => {
  identity.get('/self-service/login/api', (c) => {
    if (c.req.query('aal') === 'aal2') firstFactorOf(c);
    return c.json(describeFlow(openFlow(c, 'login')));
  });

  identity.post('/self-service/login', async (c) => {
    const flow = flowOf(c, 'login');
    const check = flow.query.aal === 'aal2' ? checkCode : checkPassword;
    return check(c, flow, await bodyOf<Submission>(c));
  });

  control.post('/flows/expire', (c) => {
    for (const flow of flows.values()) flow.expiresAt = Date.now();
    return c.body(null, 204);
  });
});
