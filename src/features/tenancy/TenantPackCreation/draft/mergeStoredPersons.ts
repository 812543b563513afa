import { isDeepEqual } from '@/core/isDeepEqual';
import type { TenantPerson } from '@/domain/tenancy/model/TenantPerson';
import { isBeingCreated, toPersonDraft, type PersonDraft } from './PersonDraft';

/** A creation answers with no id: the person is recognised in the file by what was sent. */
const isCreatedFrom = (sent: TenantPerson, stored: TenantPerson) =>
  sent.personType === stored.personType &&
  (sent.memberId
    ? sent.memberId === stored.memberId
    : sent.firstName.trim() === stored.firstName.trim() && sent.lastName.trim() === stored.lastName.trim());

function updateEntry(entry: PersonDraft, known: TenantPerson): PersonDraft {
  if (entry.isEdited || entry.isRemoved) {
    return { ...entry, known, identity: { ...entry.identity, personId: known.personId } };
  }
  return isDeepEqual(entry.known, known) ? entry : { ...toPersonDraft(entry.key, known), known };
}

/** The entries after a read of the file: it brings ids, newcomers and departures, and leaves what was typed. */
export function mergeStoredPersons(entries: PersonDraft[], stored: TenantPerson[]): PersonDraft[] {
  const entryIds = entries.map(({ identity }) => identity.personId);
  const unmatched = stored.filter(({ personId }) => !entryIds.includes(personId));
  const merged: PersonDraft[] = [];
  let afterLastStored = 0;

  for (const entry of entries) {
    const { personId } = entry.identity;
    if (personId) {
      const person = stored.find((one) => one.personId === personId);
      if (person) afterLastStored = merged.push(updateEntry(entry, person));
    } else {
      const index = isBeingCreated(entry) ? unmatched.findIndex((one) => isCreatedFrom(entry.known!, one)) : -1;
      merged.push(index < 0 ? entry : updateEntry(entry, unmatched.splice(index, 1)[0]));
    }
  }

  const newcomers = unmatched.map((known) => ({ ...toPersonDraft(`person ${known.personId}`, known), known }));
  merged.splice(afterLastStored, 0, ...newcomers);
  return merged;
}
