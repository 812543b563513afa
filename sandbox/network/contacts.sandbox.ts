/*
 * Matches an uploaded address book with the sandbox's members by e-mail address or phone number,
 * and keeps those found as the owner's acquaintances. The answer lists the `recordID` of each
 * entry that matched.
 */
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import type { Member } from '@sandbox/members/Member';
import { members } from '@sandbox/members/members';
import { addAcquaintances } from './acquaintances';

interface Contact {
  recordID: string;
  emailAddresses?: { email?: string }[];
  phoneNumbers?: { number?: string }[];
}

function contactsIn(text: unknown): Contact[] {
  try {
    // The spread throws on JSON that can't be iterated, such as `{}`, so it gets the same 400 as
    // broken JSON or a missing field.
    return [...JSON.parse(String(text))];
  } catch {
    throw problem(400, 'Ce carnet d’adresses est illisible.', { format: 'ApiError' });
  }
}

/** A number without its country is taken for a French one. */
const internationalOf = (number = '') =>
  number
    .replace(/[^\d+]/g, '')
    .replace(/^00/, '+')
    .replace(/^0/, '+33');

/**
 * The member's side is compared as stored, so it must be lower case and international: "01 23 45
 * 67 89" becomes "+33123456789" before the comparison.
 */
const isEntryOf = (member: Member, { emailAddresses = [], phoneNumbers = [] }: Contact) =>
  emailAddresses.some(({ email }) => email?.trim().toLowerCase() === member.email) ||
  phoneNumbers.some(({ number }) => internationalOf(number) === member.cellphone);

export default sandboxModule(({ api }) => {
  api.post('/contacts/import', async (c) => {
    const owner = signedIn(c, 'ApiError');
    const others = members.filter((member) => member !== owner && !member.isDeleted);
    const matches = contactsIn((await c.req.parseBody()).contacts).flatMap((contact) => {
      const member = others.find((other) => isEntryOf(other, contact));
      return member ? [{ member, recordID: contact.recordID }] : [];
    });
    // Two entries for one person both have their `recordID` returned, while `addAcquaintances`
    // drops the repeated member.
    const found = matches.map(({ member }) => member);
    addAcquaintances(owner, found, 'phone');
    return c.json({ response: matches.map(({ recordID }) => recordID) });
  });
});
