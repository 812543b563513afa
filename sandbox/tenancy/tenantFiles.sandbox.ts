/*
 * Lets a tenant create, read and edit their file, and lets an owner open it once the tenant has
 * written to them. The owner first trades a conversation for the file's share token, and the token
 * then opens the reader's view. Added and edited persons both pass through `toPerson`, while
 * `placeOfPerson` finds the one to change in the caller's own file. The order of `persons` carries
 * meaning: the first is the main tenant.
 */
import { randomUUID } from 'node:crypto';
import type { Context } from 'hono';
import { bodyOf } from '@sandbox/kit/bodyOf';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { signedIn } from '@sandbox/kit/signedIn';
import { findMember } from '../members/members';
import { demand, isAmong, isText, refusal } from './refusal';
import { mayReadFileOf } from './rentals';
import { findTenantFile, newTenantFile, type Person, SITUATIONS, tenantFileOf, tenantFiles } from './tenantFiles';
import { deliverPackFile } from './tenantPack.sandbox';
import { toTenantProfile } from './toTenantProfile';

const FILE = '/long-term-rentals/public/tenant_profile';
const OTHER_REVENUES = ['annuities', 'social_aid', 'pension', 'scholarship'];
const TENANT_RELATIONS = ['married', 'roommates', 'partners', 'civil_partnership', 'other'];
const GUARANTOR_RELATIONS = ['parent', 'sibling', 'friend', 'visale_guarantee', 'family', 'third_party'];

/** One situation at most, no kind twice, and whole euros. */
function areRevenues(revenues: Person['revenues'] | undefined) {
  // The declared type proves nothing about a request body, so a missing or malformed list is
  // refused before `map` runs on it.
  if (!Array.isArray(revenues)) return false;
  // Every situation becomes the same kind, so two of them count as a duplicate:
  // 'permanent_contract' with 'freelance' gives two kinds but a set of one, and fails.
  // 'permanent_contract' with 'annuities' passes, and so does an empty list.
  const kinds = revenues.map(({ type }) => (SITUATIONS.includes(type) ? 'situation' : type));
  return (
    new Set(kinds).size === kinds.length &&
    kinds.every((kind) => kind === 'situation' || OTHER_REVENUES.includes(kind)) &&
    revenues.every(({ amount }) => Number.isInteger(amount) && amount >= 0)
  );
}

/**
 * Copies the known fields one by one, so anything else in the body is dropped. It throws before
 * returning, which lets callers store the result directly.
 */
function toPerson(sent: Partial<Person>) {
  const { personId, personType, memberId, firstName, lastName, email, phoneNumber, pictureUrl, revenues } = sent;
  // A relationship sent for a tenant is discarded, not refused.
  const relationship = personType === 'guarantor' ? sent.relationship : undefined;
  demand('Cette personne n’a pas pu être enregistrée.', {
    personType: isAmong(['tenant', 'guarantor'], personType),
    memberId: !memberId || !!findMember(memberId),
    firstName: isText(firstName),
    lastName: isText(lastName),
    email: !email || /^\S+@\S+\.\S+$/.test(email),
    relationship: personType !== 'guarantor' || isAmong(GUARANTOR_RELATIONS, relationship),
    revenues: areRevenues(revenues),
  });
  const contact = { email, phoneNumber, pictureUrl };
  return { personId, personType, memberId, firstName, lastName, ...contact, relationship, revenues } as Person;
}

/**
 * Hands back the file's own array along with the index, because the callers replace or remove the
 * entry in place.
 */
function placeOfPerson(c: Context) {
  const { persons } = tenantFileOf(signedIn(c));
  const index = persons.findIndex(({ personId }) => personId === c.req.param('personId'));
  if (index < 0) throw refusal(404, 'Cette personne ne figure pas dans votre dossier.');
  return { persons, index };
}

export default sandboxModule(({ services }) => {
  services.get(FILE, (c) => {
    const member = signedIn(c);
    // Comes before the file is read, so that anything it changes there is part of this answer.
    deliverPackFile(member.uuid);
    return c.json(toTenantProfile(tenantFileOf(member), 'tenant'));
  });

  services.post(FILE, (c) => {
    const member = signedIn(c);
    if (findTenantFile(member.uuid)) throw refusal(409, 'Vous avez déjà un Dossier Locataire.');
    const file = newTenantFile(member);
    tenantFiles.push(file);
    return c.json(toTenantProfile(file, 'tenant'), 201);
  });

  services.put(FILE, async (c) => {
    const file = tenantFileOf(signedIn(c));
    // Leaving the relationship out counts as null, which clears the stored one.
    const { tenantRelationship = null } = await bodyOf<{ tenantRelationship: string | null }>(c);
    demand('Cette relation n’existe pas.', {
      tenantRelationship: tenantRelationship === null || isAmong(TENANT_RELATIONS, tenantRelationship),
    });
    file.tenantRelationship = tenantRelationship;
    return c.body(null, 204);
  });

  services.post(`${FILE}/person`, async (c) => {
    const { persons } = tenantFileOf(signedIn(c));
    // The new id comes after the spread and so wins over any `personId` in the body.
    const person = toPerson({ ...(await bodyOf<Person>(c)), personId: randomUUID() });
    // Only persons linked to a member are compared; those without a `memberId` can be added
    // freely.
    if (person.memberId && persons.some(({ memberId }) => memberId === person.memberId)) {
      throw refusal(409, 'Ce membre figure déjà dans votre dossier.');
    }
    persons.push(person);
    return c.json(person, 201);
  });

  services.put(`${FILE}/person/:personId`, async (c) => {
    // Awaited before the index is looked up. Otherwise another request could remove a person
    // during the wait, and the index would point at the wrong one.
    const sent = await bodyOf<Person>(c);
    const { persons, index } = placeOfPerson(c);
    const { personId, personType, memberId } = persons[index];
    // Id, type and member come from the stored person, so an edit can't turn the main tenant into
    // a guarantor or link a person to someone else.
    persons[index] = toPerson({ ...sent, personId, personType, memberId });
    return c.json(persons[index]);
  });

  services.delete(`${FILE}/person/:personId`, (c) => {
    const { persons, index } = placeOfPerson(c);
    // Keeps the main tenant at the head of the list, where other code expects them.
    if (index === 0) throw refusal(422, 'Le locataire principal ne peut pas être retiré.');
    persons.splice(index, 1);
    return c.body(null, 204);
  });

  services.get(`${FILE}/:id/shareable_token`, (c) => {
    const reader = signedIn(c);
    const file = findTenantFile(c.req.param('id'));
    // An absent file and a reader without the right to it get the same answer.
    if (!file || !mayReadFileOf(file.memberUuid, reader, c.req.query('conversationId'))) {
      throw refusal(403, 'Aucun dossier ne vous a été transmis dans cette conversation.');
    }
    return c.json({ token: file.shareToken });
  });

  services.get('/long-term-rentals/open/tenant_profile', (c) => {
    const file = tenantFiles.find(({ shareToken }) => shareToken === c.req.query('shareableToken'));
    if (!file) throw refusal(403, 'Ce lien ne donne accès à aucun dossier.');
    return c.json(toTenantProfile(file, 'reader'));
  });
});
