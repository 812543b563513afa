import { oneOf } from '@/core/wireEnum';
import {
  TENANT_REVENUE_TYPE,
  TENANT_TYPE,
  type TenantPerson,
  type TenantRevenue,
} from '@/domain/tenancy/model/TenantPerson';
import {
  TenantPersonApiToTenantPersonFormModel,
  TenantPersonFormToApiModel,
} from '@/domain/tenancy/model/TenantPersonFormModel';
import { applyRules } from '@/forms/rules/applyRules';
import { rules } from '@/forms/rules/rules';
import type { RuleSet } from '@/forms/rules/RuleSet';

export interface RevenueDraft {
  key: string;
  type?: TenantRevenue['type'];
  /** As typed. Absent until something is. */
  amount?: string;
  /** The member tried to move on: what the row lacks now shows as an error. */
  isChecked?: boolean;
}

export type Identity = Omit<TenantPerson, 'revenues'>;

/** A person in the steps. The key stays the same when the service gives them their id. */
export interface PersonDraft {
  key: string;
  identity: Identity;
  /** The first is the professional situation, and is always there. */
  revenues: RevenueDraft[];
  /** What the entry was filled from or, while it has no id, what was sent to create it. */
  known?: TenantPerson;
  /** Since then. No read of the file overwrites it. */
  isEdited?: boolean;
  /** Out of sight, but kept: the service may refuse. */
  isRemoved?: boolean;
  /** Its creation was refused, and isn't tried again at each letter. */
  isRefused?: boolean;
}

export function toPersonDraft(key: string, person: TenantPerson): PersonDraft {
  const { revenues, ...identity } = TenantPersonApiToTenantPersonFormModel(person);
  const rows = oneOf(TENANT_REVENUE_TYPE)(revenues[0]?.type) ? revenues : [{}, ...revenues];
  return { key, identity, revenues: rows.map((row, index) => ({ ...row, key: `${key} ${index}` })) };
}

export const isGuarantor = ({ identity }: PersonDraft) => identity.personType === TENANT_TYPE.GUARANTOR;

export const isBeingCreated = ({ known, identity }: PersonDraft) => !!known && !identity.personId;

function errorOf(ruleSet: RuleSet, value: unknown) {
  const verdict = applyRules(ruleSet, value);
  return verdict === true ? undefined : verdict || '';
}

const hasAny = (errors: object) => Object.values(errors).some((error) => error !== undefined);

/** Of a guarantor. An entry that isn't created yet may stay blank. */
export function identityErrors({ personId, firstName, lastName, relationship, email, phoneNumber }: Identity) {
  const onceCreated = (ruleSet: RuleSet, value?: string) => (personId ? errorOf(ruleSet, value?.trim()) : undefined);
  return {
    firstName: onceCreated(rules.TenantPersonFirstName, firstName),
    lastName: onceCreated(rules.TenantPersonLastName, lastName),
    relationship: onceCreated(rules.TenantPersonRelationship, relationship),
    email: errorOf(rules.TenantPersonEmail, email),
    phoneNumber: errorOf(rules.TenantPersonPhone, phoneNumber),
  };
}

export const revenueErrors = ({ type, amount }: RevenueDraft) => ({
  type: errorOf(rules.TenantPersonRevenueType, type),
  amount: errorOf(rules.TenantPersonRevenueAmount, amount),
});

/** Whether one of the fields that its step shows for this person is in error. */
export function hasErrors(entry: PersonDraft) {
  const lacksRevenue = entry.revenues.some((row) => hasAny(revenueErrors(row)));
  if (!isGuarantor(entry)) return lacksRevenue;
  return hasAny(identityErrors(entry.identity)) || (!!entry.identity.personId && lacksRevenue);
}

/** The person to create, once the entry holds enough to exist. */
export function toCreate(entry: PersonDraft): TenantPerson | undefined {
  const { identity, known, isRefused } = entry;
  if (known || isRefused) return;
  const isFilled = identity.firstName.trim() && identity.lastName.trim() && identity.relationship;
  if (!isGuarantor(entry) || (isFilled && !hasErrors(entry))) return { ...identity, revenues: [] };
}

/** The person to save. A tenant goes only when every row is complete, a guarantor with the rows that are. */
export function toSave(entry: PersonDraft): TenantPerson | undefined {
  const { identity } = entry;
  if (!identity.personId) return;
  const revenues = entry.revenues.flatMap(({ type, amount }) => (type && amount ? [{ type, amount }] : []));
  const person = TenantPersonFormToApiModel({ ...identity, revenues });
  if (!isGuarantor(entry)) return hasErrors(entry) ? undefined : person;

  const hasBadAmount = entry.revenues.some(
    (row) => row.amount !== undefined && revenueErrors(row).amount !== undefined,
  );
  if (hasBadAmount || hasAny(identityErrors(identity))) return;
  return { ...person, revenues: person.revenues.filter(({ amount }) => amount !== 0) };
}
