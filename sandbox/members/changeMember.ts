/*
 * Checks a member's edits against one table of rules, then writes them onto the live record.
 * Checking ends before any assignment begins, so a refusal leaves the member untouched. The old
 * zip and names are read beforehand, because what follows from an edit depends on whether they
 * really changed.
 */
import { isDay } from '@sandbox/kit/isDay';
import { problem } from '@sandbox/kit/problem';
import { places } from '@sandbox/places/places';
import type { Member } from './Member';

/**
 * Judges the form alone: http or https, then no white space up to the end. Nothing is fetched.
 */
export const isPictureAddress = (text: string) => /^https?:\/\/\S+$/.test(text);

type Rule = [accepts: RegExp | ((text: string) => unknown), refusal: string];
const upTo = (length: number, what: string): Rule => [
  (text) => text.length <= length,
  `${what} dépasse ${length} caractères.`,
];

/** All that a member may change. */
const RULES = {
  firstName: [/^\p{L}[\p{L} '’.-]{1,49}$/u, 'Ce prénom n’est pas valide.'],
  lastName: [/^\p{L}[\p{L} '’.-]{0,49}$/u, 'Ce nom n’est pas valide.'],
  civility: [/^(ms|mr|miss|)$/, 'Cette civilité n’existe pas.'],
  greetings: upTo(100, 'Votre salutation'),
  birthdate: [isDay, 'Cette date de naissance n’est pas valide.'],
  description: upTo(2000, 'Votre présentation'),
  street: upTo(200, 'Votre adresse'),
  zip: upTo(10, 'Votre code postal'),
  city: upTo(100, 'Votre ville'),
  country: [/^[A-Z]{2}$/, 'Ce pays n’existe pas.'],
  cellphone: [/^(\+[1-9]\d{6,14})?$/, 'Ce numéro de téléphone n’est pas valide.'],
  locale: [/^(fr|en_GB|en_US)$/, 'Cette langue n’est pas proposée.'],
  twitter: [/^\w{0,15}$/, 'Ce compte Twitter n’est pas valide.'],
  webpage: upTo(200, 'L’adresse de votre site'),
  viadeo: upTo(200, 'L’adresse de votre profil Viadeo'),
  imageUrl: [(text) => !text || isPictureAddress(text), 'Cette photo est introuvable.'],
} satisfies Record<string, Rule>;

type Changes = Partial<Record<keyof typeof RULES, string>>;

/** A field that is absent stays as it is; null empties it. */
function checked(body: Record<string, unknown>): Changes {
  // Walks the table, not the body, so a key without a rule, such as roles, is dropped without an
  // error.
  const given = Object.entries<Rule>(RULES).filter(([field]) => body[field] !== undefined);
  return Object.fromEntries(
    given.map(([field, [accepts, refusal]]) => {
      const text = body[field] ?? '';
      // Null arrives here as an empty text, so it passes only where the rule takes one: cellphone
      // does, country is refused.
      const isValid = typeof text === 'string' && (accepts instanceof RegExp ? accepts.test(text) : accepts(text));
      if (!isValid) throw problem(400, refusal, { format: 'ApiError' });
      return [field, text];
    }),
  );
}

/** Saves all of the changes or none. */
export function changeMember(member: Member, body: Record<string, unknown>) {
  const { imageUrl, ...fields } = checked(body);
  const { firstName, lastName, zip } = member;
  Object.assign(member, fields, imageUrl && { picture: imageUrl });
  // An emptied number is stored as absent, not as an empty text.
  member.cellphone ||= undefined;

  // A zip that matches no known place clears both coordinates, so that the former town's do not
  // linger.
  if (member.zip !== zip) {
    const town = Object.values(places).find((place) => place.zip === member.zip);
    Object.assign(member, { latitude: town?.latitude, longitude: town?.longitude });
  }
  // The sponsors vouched for the former name.
  if (member.firstName !== firstName || member.lastName !== lastName) {
    member.verifiedAt = undefined;
    member.badge = 'APPLICANT';
  }
}
