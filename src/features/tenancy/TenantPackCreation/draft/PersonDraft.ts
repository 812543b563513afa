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
  /** The member tried to move on: what a new guarantor lacks now shows as an error. */
  isChecked?: boolean;
}

export function toPersonDraft(key: string, person: TenantPerson): PersonDraft {
  const { revenues, ...identity } = TenantPersonApiToTenantPersonFormModel(person);
  const revenueRows = oneOf(TENANT_REVENUE_TYPE)(revenues[0]?.type) ? revenues : [{}, ...revenues];
  return { key, identity, revenues: revenueRows.map((row, index) => ({ ...row, key: `${key} ${index}` })) };
}

export const isGuarantor = ({ identity }: PersonDraft) => identity.personType === TENANT_TYPE.GUARANTOR;

export const isBeingCreated = ({ known, identity }: PersonDraft) => !!known && !identity.personId;

function errorOf(ruleSet: RuleSet, value: unknown) {
  const verdict = applyRules(ruleSet, value);
  return verdict === true ? undefined : verdict || '';
}

const containsError = (errors: object) => Object.values(errors).some((error) => error !== undefined);

/** A new guarantor may stay wholly blank. One who is begun would be dropped without a name. */
const isPartlyFilled = ({ personId, firstName, lastName, relationship, email, phoneNumber }: Identity) =>
  !!personId || [firstName, lastName, relationship, email, phoneNumber].some((value) => value?.trim());

/** Of a guarantor. */
function identityErrors({ firstName, lastName, relationship, email, phoneNumber }: Identity, mustBeComplete: boolean) {
  const requiredError = (ruleSet: RuleSet, value?: string) =>
    mustBeComplete ? errorOf(ruleSet, value?.trim()) : undefined;
  return {
    firstName: requiredError(rules.TenantPersonFirstName, firstName),
    lastName: requiredError(rules.TenantPersonLastName, lastName),
    relationship: requiredError(rules.TenantPersonRelationship, relationship),
    email: errorOf(rules.TenantPersonEmail, email?.trim()),
    phoneNumber: errorOf(rules.TenantPersonPhone, phoneNumber),
  };
}

/** What a guarantor's fields show: a new one is being typed, and lacks nothing until the member tries to move on. */
export const visibleErrors = ({ identity, isChecked }: PersonDraft) =>
  identityErrors(identity, !!identity.personId || (!!isChecked && isPartlyFilled(identity)));

/** An optional income is asked for only once it is begun. */
export function revenueErrors({ type, amount }: RevenueDraft, isOptional = false) {
  const isRequired = !isOptional || !!type || amount !== undefined;
  return {
    type: isRequired ? errorOf(rules.TenantPersonRevenueType, type) : undefined,
    amount: isRequired ? errorOf(rules.TenantPersonRevenueAmount, amount) : undefined,
  };
}

/** Whether one of the fields that its step shows for this person is in error. */
export function hasErrors(entry: PersonDraft) {
  const { identity, revenues } = entry;
  // A guarantor may have no income of their own: a parent at home, an organisation.
  const lacksRevenue = revenues.some((row, index) => containsError(revenueErrors(row, isGuarantor(entry) && !index)));
  if (!isGuarantor(entry)) return lacksRevenue;
  return containsError(identityErrors(identity, isPartlyFilled(identity))) || (!!identity.personId && lacksRevenue);
}

/** The site, or a phone's keyboard, may have left blanks around the address. */
const withTrimmedEmail = (identity: Identity) =>
  identity.email ? { ...identity, email: identity.email.trim() } : identity;

/** The person to create, once the entry holds enough to exist. */
export function personToCreate(entry: PersonDraft): TenantPerson | undefined {
  const { identity, known, isRefused } = entry;
  if (known || isRefused) return;
  const isFilled = identity.firstName.trim() && identity.lastName.trim() && identity.relationship;
  if (!isGuarantor(entry) || (isFilled && !hasErrors(entry))) return { ...withTrimmedEmail(identity), revenues: [] };
}

/** The person to save. A tenant goes only when every row is complete, a guarantor with the rows that are. */
export function personToSave(entry: PersonDraft): TenantPerson | undefined {
  const { identity } = entry;
  if (!identity.personId) return;
  const revenues = entry.revenues.flatMap(({ type, amount }) => (type && amount ? [{ type, amount }] : []));
  const person = TenantPersonFormToApiModel({ ...withTrimmedEmail(identity), revenues });
  if (!isGuarantor(entry)) return hasErrors(entry) ? undefined : person;

  const hasBadAmount = entry.revenues.some(
    (row) => row.amount !== undefined && revenueErrors(row).amount !== undefined,
  );
  if (hasBadAmount || containsError(identityErrors(identity, true))) return;
  return { ...person, revenues: person.revenues.filter(({ amount }) => amount !== 0) };
}
