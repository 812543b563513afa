/*
 * Lets a signed-in member change their addresses, password and linked provider accounts. Each
 * request first has its session checked against the flow's member; a submission also needs a
 * recent sign-in. The submitted method then picks a change, which either returns a refusal or
 * alters the member and returns nothing. Both outcomes answer with the same form, rebuilt from the
 * member's state after the attempt, and differ in message and status.
 */
import type { Context } from 'hono';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import type { Member } from '../members/Member';
import { describeFlow, type Flow, type FlowMessage, flowOf, openFlow } from './flows';
import {
  describeIdentity,
  identityOf,
  isAddress,
  memberAtAddress,
  memberLinkedTo,
  plainAddress,
  PROVIDERS,
} from './identities';
import { identityError } from './identityError';
import { inLanguageOf } from './inLanguageOf';
import { addressAtProvider } from './memberAtProvider';
import { setPassword } from './passwords';
import { holderOf, memberOfSession, PRIVILEGED_FOR } from './sessions';
import { sendVerificationLink } from './verificationLinks';

interface Submission {
  method: string;
  traits: { emails?: string[] };
  password: string;
  link: string;
  unlink: string;
  id_token: string;
}

/** Gives the message of its refusal, or makes the change. */
type Change = (member: Member, submission: Partial<Submission>) => Refusal | undefined;
/**
 * The number tells clients the kind of refusal and may be shared by several; the texts tell them
 * apart.
 */
type Refusal = { id: number; fr: string; en: string };

const refusals = {
  unknownMethod: { id: 4010004, fr: 'Cette modification est inconnue.', en: 'Unknown settings method.' },
  badAddress: { id: 4000001, fr: 'Cette adresse n’est pas valide.', en: 'This address is not valid.' },
  mainAddress: { id: 4000001, fr: 'L’adresse principale doit rester.', en: 'The main address must stay.' },
  takenAddress: { id: 4000001, fr: 'Cette adresse est déjà utilisée.', en: 'This address is already in use.' },
  badToken: { id: 4000001, fr: 'Le jeton du fournisseur est refusé.', en: 'The provider’s token is refused.' },
  takenAccount: { id: 4000007, fr: 'Ce compte est déjà lié.', en: 'This account is already linked.' },
  notLinked: { id: 4000001, fr: 'Ce compte n’est pas lié.', en: 'This account is not linked.' },
};

const REFRESH = { fr: 'Confirmez votre identité pour continuer.', en: 'Confirm your identity to continue.' };

/**
 * The submission holds the whole list that should remain, not a difference: an address left out is
 * removed. All checks come before the first write, so a refusal changes nothing.
 */
const changeAddresses: Change = (member, { traits }) => {
  // Without any list this is empty, passes the format check and is then refused for lacking the
  // main address.
  const addresses = traits?.emails?.map(plainAddress) ?? [];
  if (!addresses.every(isAddress)) return refusals.badAddress;
  if (!addresses.includes(member.email)) return refusals.mainAddress;
  // An address is taken if it appears earlier in the list or belongs to someone else. For [a, b,
  // a], the last one has index 2 but is first found at 0, so the list is refused. The member's own
  // addresses pass.
  const isTaken = (address: string, index: number) =>
    addresses.indexOf(address) < index || (memberAtAddress(address) ?? member) !== member;
  if (addresses.some(isTaken)) return refusals.takenAddress;

  const identity = identityOf(member);
  // Keeps the existing entries by address, so that one which stays keeps its `verified` mark,
  // while a new one starts unverified and gets a link.
  const known = new Map(identity.otherAddresses.map((address) => [address.value, address]));
  const others = addresses.filter((address) => address !== member.email);
  identity.otherAddresses = others.map((value) => known.get(value) ?? { value, verified: false });
  others.filter((address) => !known.has(address)).forEach(sendVerificationLink);
  return undefined;
};

const changePassword: Change = (member, { password = '' }) => {
  const text = setPassword(member, password);
  // The reason exists in English only, so both languages get it.
  return text ? { id: 4000005, fr: text, en: text } : undefined;
};

const changeLink: Change = (member, { link, unlink, id_token }) => {
  // `link` wins if both are given; with neither, the empty name is no known provider and is
  // refused.
  const provider = link ?? unlink ?? '';
  if (!PROVIDERS.includes(provider)) return refusals.unknownMethod;
  const { links } = identityOf(member);
  // Three outcomes: a text is the account to link, `false` asks to unlink, and undefined means
  // that the token isn't from this provider. For "google", the token "google:" followed by an
  // address gives that address, while "apple:" gives undefined.
  const address = link ? addressAtProvider(link, id_token) : false;
  if (address === undefined) return refusals.badToken;
  if (address && (memberLinkedTo(provider, address) ?? member) !== member) return refusals.takenAccount;
  if (!address && !links[provider]) return refusals.notLinked;
  // Unlinking stores `false` instead of deleting the entry, because a provider sign-in fills in a
  // missing link by itself with `??=`, which leaves `false` alone.
  links[provider] = address;
  return undefined;
};

const changes = new Map([
  ['profile', changeAddresses],
  ['password', changePassword],
  ['oidc', changeLink],
]);

function describeSettings(flow: Flow, member: Member, ...messages: FlowMessage[]) {
  const form = describeFlow(flow, ...messages);
  // Each provider gets one node, named after the submission field that would change its present
  // state.
  const nodes = PROVIDERS.map((value) => ({
    group: 'oidc',
    attributes: { name: identityOf(member).links[value] ? 'unlink' : 'link', value },
    messages: [],
  }));
  return { ...form, ui: { ...form.ui, nodes }, identity: describeIdentity(member) };
}

/** A session that owes its second factor may only use the flow that its recovery gave it. */
function ownerOf(c: Context, flow?: Flow) {
  const holder = holderOf(c);
  if (!holder) throw identityError('session_inactive');
  // Checked before the second factor, so another member's flow is refused even if it comes from a
  // recovery.
  if (flow && flow.memberUuid !== holder.member.uuid) throw identityError('security_identity_mismatch');
  if (!flow?.isRecovery && !memberOfSession(holder.session.token)) throw identityError('session_aal2_required');
  return holder;
}

export default sandboxModule(({ identity }) => {
  identity.get('/self-service/settings/api', (c) => {
    // No flow is passed, so a session that still owes its second factor can't open a new settings
    // flow.
    const { member } = ownerOf(c);
    return c.json(describeSettings(openFlow(c, 'settings', { memberUuid: member.uuid }), member));
  });

  identity.get('/self-service/settings/flows', (c) => {
    const flow = flowOf(c, 'settings', 'id');
    return c.json(describeSettings(flow, ownerOf(c, flow).member));
  });

  identity.post('/self-service/settings', async (c) => {
    const flow = flowOf(c, 'settings');
    const { session, member } = ownerOf(c, flow);
    // Counts from the sign-in, not from the last use: at 15 minutes exactly the change is already
    // refused, and the member must sign in again.
    if (Date.now() - Date.parse(session.authenticatedAt) >= PRIVILEGED_FOR) {
      return c.json({ error: { id: 'session_refresh_required', code: 403, message: inLanguageOf(c, REFRESH) } }, 403);
    }

    const submission = await bodyOf<Submission>(c);
    const change = changes.get(submission.method ?? '');
    const refusal = change ? change(member, submission) : refusals.unknownMethod;
    // The flow isn't removed, so it can serve for further changes.
    if (!refusal) return c.json(describeSettings(flow, member, { id: 1050001, text: 'Saved.', type: 'info' }));
    const message = { id: refusal.id, text: inLanguageOf(c, refusal), type: 'error' } as const;
    return c.json(describeSettings(flow, member, message), 400);
  });
});
