/*
 * Signs members up by form or through Apple, and lets a signed-in member connect Facebook or
 * import Google contacts. Both sign-ups go through `enrol`, which adds a pending member to the
 * shared `members` list, and then open a session whose token is the answer. The form's fields must
 * pass `check` first, as `enrol` looks for no duplicate address. No handler awaits anything once
 * the body is read, so two requests for one address can't both pass the lookup.
 */
import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { idOf } from '@sandbox/kit/idOf';
import { problem, type Violations } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { slugOf } from '@sandbox/kit/slugOf';
import { sendConfirmationLink } from '../members/confirmationLinks';
import type { Member } from '../members/Member';
import { findMember, members } from '../members/members';
import { importContactsAt } from '../network/providerContacts';
import { identityOf, isAddress, memberAtAddress, memberLinkedTo, plainAddress } from './identities';
import { inLanguageOf } from './inLanguageOf';
import { addressAtProvider } from './memberAtProvider';
import { openSession } from './sessions';

type Newcomer = Record<'email' | 'firstName' | 'lastName' | 'birthdate' | 'password' | 'locale', string>;
type Link = Record<'provider' | 'authorizationCode' | 'accessToken' | 'locale', string>;

const ALREADY_USED = 'urn:uuid:c7551b9a-99e2-4395-8926-85455ba54b06';
/**
 * In milliseconds, with years of 365 days: 5,475 days, leap days not counted.
 */
const FIFTEEN_YEARS = 15 * 365 * 24 * 3_600_000;

const texts = {
  badAddress: { fr: 'Cette adresse e-mail n’est pas valide.', en: 'This email address is not valid.' },
  taken: { fr: 'Cette adresse e-mail est déjà utilisée.', en: 'This email address is already in use.' },
  noName: { fr: 'Indiquez votre prénom et votre nom.', en: 'Please give your first and last name.' },
  tooYoung: { fr: 'Il faut avoir au moins 15 ans.', en: 'You must be at least 15 years old.' },
  shortPassword: { fr: 'Ce mot de passe est trop court.', en: 'This password is too short.' },
  badToken: { fr: 'Le jeton du fournisseur est refusé.', en: 'The provider’s token is refused.' },
  takenAccount: { fr: 'Ce compte est déjà celui d’un membre.', en: 'This account already belongs to a member.' },
};

const say = (c: Context, key: keyof typeof texts) => inLanguageOf(c, texts[key]);

function check(c: Context, { email, firstName, lastName, birthdate = '', password = '' }: Partial<Newcomer>) {
  const violations: Violations = {};
  if (!isAddress(email)) violations.email = say(c, 'badAddress');
  // Runs after the format check because it overwrites the same key: a taken address shows this
  // message alone, with the type that the client knows it by.
  if (memberAtAddress(email)) violations.email = { text: say(c, 'taken'), type: ALREADY_USED };
  if (!firstName?.trim()) violations.firstName = say(c, 'noName');
  if (!lastName?.trim()) violations.lastName = say(c, 'noName');
  // The negated `>=` also refuses an absent or unreadable date: that parses to NaN, for which a
  // plain `<` would be false and raise no violation.
  if (!(Date.now() - Date.parse(birthdate) >= FIFTEEN_YEARS)) violations.birthdate = say(c, 'tooYoung');
  if (password.length < 6) violations.password = say(c, 'shortPassword');

  // Fields keep the order in which they were checked, so a bad birthdate and a short password give
  // the text about age as the detail, and both in the list.
  const [first] = Object.values(violations);
  if (first) throw problem(422, typeof first === 'string' ? first : first.text, { violations });
}

/** A pending member, without picture, town or sponsor. */
function enrol({
  email,
  firstName = '',
  lastName = '',
  birthdate,
  password = randomUUID(),
  locale,
}: Partial<Newcomer>) {
  const uuid = randomUUID();
  const slug = slugOf(`${firstName} ${lastName}`) || 'membre';
  let vanity = slug;
  // The first member gets the bare slug and the next ones count from 2: `zoe-martin`,
  // `zoe-martin-2`, `zoe-martin-3`. An await before the push below would let two members take one
  // name.
  for (let rank = 2; findMember(vanity); rank++) vanity = `${slug}-${rank}`;

  // An unreadable birthdate would throw here, but `check` has refused it before; Apple's path
  // gives none, and it stays empty. `en_US` is kept, any other `en…` becomes `en_GB`, and the
  // rest, a missing locale included, becomes `fr`.
  const member: Member = {
    uuid,
    id: idOf(uuid),
    vanity,
    firstName,
    lastName,
    birthdate: birthdate ? new Date(birthdate).toISOString().slice(0, 10) : '',
    locale: locale === 'en_US' ? locale : locale?.startsWith('en') ? 'en_GB' : 'fr',
    email: plainAddress(email),
    isEmailVerified: false,
    country: 'FR',
    category: 'INDIVIDUAL',
    badge: 'APPLICANT',
    roles: [],
    sponsorUuids: [],
    signedUpAt: new Date().toISOString(),
    analyticsId: randomUUID(),
    credentials: { password },
  };
  members.push(member);
  return member;
}

function signUpWithApple(c: Context, { authorizationCode, locale }: Partial<Link>) {
  const email = addressAtProvider('apple', authorizationCode);
  if (!email) throw problem(400, say(c, 'badToken'));
  if (memberAtAddress(email) || memberLinkedTo('apple', email)) throw problem(409, say(c, 'takenAccount'));

  // Until the client sends better ones: "zoe.martin@…" is Zoe Martin.
  const words = email.split('@')[0].match(/[a-z]+/g) ?? [];
  // Words after the second are dropped. `zoe@…` leaves the last name empty, and `42@…` leaves both
  // empty, so that `enrol` falls back on the slug `membre`.
  const [firstName, lastName] = words.map((word) => word[0].toUpperCase() + word.slice(1));
  const member = enrol({ email, firstName, lastName, locale });
  member.isEmailVerified = true;
  identityOf(member).links.apple = email;
  return c.json({ appVanity: member.vanity, accountsSessionToken: openSession(member).token }, 201);
}

function connectFacebook(c: Context, { accessToken }: Partial<Link>) {
  const member = signedIn(c);
  const address = addressAtProvider('facebook', accessToken);
  if (!address) throw problem(400, say(c, 'badToken'));
  // Depends on the address alone, so a second member who brings the same Facebook address gets the
  // same id and meets the 409. The member's own record is skipped, so connecting again succeeds.
  const facebookId = String(idOf(`facebook ${address}`));
  if (members.some((other) => other !== member && other.facebookId === facebookId)) {
    throw problem(409, say(c, 'takenAccount'));
  }
  member.facebookId = facebookId;
  importContactsAt('facebook', member);
  return c.json({ appVanity: member.vanity });
}

export default sandboxModule(({ api }) => {
  api.post('/v2/membership/members', async (c) => {
    const newcomer = await bodyOf<Newcomer>(c);
    check(c, newcomer);
    const member = enrol(newcomer);
    sendConfirmationLink(member);
    return c.json({ vanity: member.vanity, accountsSessionToken: openSession(member).token }, 201);
  });

  api.post('/v2/members/oauth-link', async (c) => {
    const link = await bodyOf<Link>(c);
    // Whatever isn't `apple`, a missing provider included, takes the Facebook path and so needs a
    // session.
    return link.provider === 'apple' ? signUpWithApple(c, link) : connectFacebook(c, link);
  });

  api.post('/v2/contacts/import/google', async (c) => {
    const member = signedIn(c, 'ApiError');
    const { oauthToken } = await bodyOf<{ oauthToken: string }>(c);
    if (!addressAtProvider('google', oauthToken)) throw problem(400, say(c, 'badToken'), { format: 'ApiError' });
    importContactsAt('google', member);
    return c.json({ success: true });
  });
});
