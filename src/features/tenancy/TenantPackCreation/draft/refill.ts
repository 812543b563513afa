import { isDeepEqual } from '@/core/isDeepEqual';
import type { TenantPerson } from '@/domain/tenancy/model/TenantPerson';
import { isBeingCreated, toPersonDraft, type PersonDraft } from './PersonDraft';

/** A creation answers with no id: the person is recognised in the file by what was sent. */
const isCreatedFrom = (sent: TenantPerson, stored: TenantPerson) =>
  sent.personType === stored.personType &&
  (sent.memberId
    ? sent.memberId === stored.memberId
    : sent.firstName.trim() === stored.firstName.trim() && sent.lastName.trim() === stored.lastName.trim());

function follow(entry: PersonDraft, known: TenantPerson): PersonDraft {
  if (entry.isEdited || entry.isRemoved) {
    return { ...entry, known, identity: { ...entry.identity, personId: known.personId } };
  }
  return isDeepEqual(entry.known, known) ? entry : { ...toPersonDraft(entry.key, known), known };
}

/** The entries after a read of the file: it brings ids, newcomers and departures, and leaves what was typed. */
export function refill(entries: PersonDraft[], stored: TenantPerson[]): PersonDraft[] {
  const heldIds = entries.map(({ identity }) => identity.personId);
  const unclaimed = stored.filter(({ personId }) => !heldIds.includes(personId));
  const next: PersonDraft[] = [];
  let afterLastHeld = 0;

  for (const entry of entries) {
    const { personId } = entry.identity;
    if (personId) {
      const person = stored.find((one) => one.personId === personId);
      if (person) afterLastHeld = next.push(follow(entry, person));
    } else {
      const index = isBeingCreated(entry) ? unclaimed.findIndex((one) => isCreatedFrom(entry.known!, one)) : -1;
      next.push(index < 0 ? entry : follow(entry, unclaimed.splice(index, 1)[0]));
    }
  }

  const newcomers = unclaimed.map((known) => ({ ...toPersonDraft(`person ${known.personId}`, known), known }));
  next.splice(afterLastHeld, 0, ...newcomers);
  return next;
}
