/*
 * Translates what the service says of a host's readiness to be paid, and decides from it how a
 * booking gets approved. The answer's status passes through a normalizer that admits known values
 * only; the three predicates at the end then split those values between them, without overlap. A
 * new status needs a place in exactly one predicate.
 */
import { fromHundredths } from '@/core/hundredths';
import { oneOf } from '@/core/wireEnum';

/** What a host must still provide to be paid. Not the account's own `StripeAccountStatus`. */
export const StripeAccountStatusEnum = {
  Account_Required: 'account_required',
  Account_Incomplete: 'account_incomplete',
  Account_Ready: 'account_ready',
  /** Served by the older flow. */
  Account_Incompatible: 'account_incompatible',
  Account_Missing_Iban: 'account_missing_iban',
} as const;
export type StripeAccountStatusEnum = (typeof StripeAccountStatusEnum)[keyof typeof StripeAccountStatusEnum];

/**
 * 'unknown' exists only on the wire: normalizing turns it into 'account_incompatible', so the
 * app's own type has no such case.
 */
type StripeAccountStatusResponseEnum = StripeAccountStatusEnum | 'unknown';

type OptionalTexts<Name extends string> = Partial<Record<Name, string>>;

type PayoutMemberResponse = { uuid: string } & OptionalTexts<
  'firstName' | 'lastName' | 'email' | 'birthDate' | 'street' | 'zip' | 'city' | 'country'
>;

/** What the service knows of the host. */
export type PayoutMember = PayoutMemberResponse & OptionalTexts<'birthdate' | 'address' | 'postalCode'>;

/** The same, once the host has completed it. */
export type PayoutIdentity = Required<Omit<PayoutMember, 'birthDate' | 'street' | 'zip'>>;

/**
 * The raw answer, with the amount in hundredths.
 */
export interface StripeAccountValidationStatusResponse {
  status: StripeAccountStatusResponseEnum;
  member?: PayoutMemberResponse;
  payoutAmountWaiting100: number;
  allowedCountryCodes?: string[];
}

export interface StripeAccountValidationStatus {
  status: StripeAccountStatusEnum;
  member?: PayoutMember;
  payoutAmountWaiting: number;
  allowedCountryCodes?: string[];
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    getStripeAccountValidationStatus: StripeAccountValidationStatusResponse;
  }
}

/**
 * The second argument is the fallback: 'unknown', an empty text or a status added later by the
 * service becomes 'account_incompatible' and takes the older flow.
 */
export const normalizeStripeAccountStatusResponseEnum = oneOf(
  StripeAccountStatusEnum,
  StripeAccountStatusEnum.Account_Incompatible,
);

/**
 * The member keeps the service's fields and gains the form's names for three of them: with zip
 * '75011', both zip and postalCode hold '75011'. An absent member stays undefined, and the amount
 * is converted from hundredths.
 */
export const normalizeStripeAccountValidationStatusResponse = ({
  status,
  member,
  payoutAmountWaiting100,
  allowedCountryCodes,
}: StripeAccountValidationStatusResponse): StripeAccountValidationStatus => ({
  status: normalizeStripeAccountStatusResponseEnum(status),
  member: member && { ...member, birthdate: member.birthDate, address: member.street, postalCode: member.zip },
  payoutAmountWaiting: fromHundredths(payoutAmountWaiting100),
  allowedCountryCodes,
});

/** A booking can be approved at once. */
export const isDirectAcceptance = (readiness?: StripeAccountStatusEnum) =>
  readiness === 'account_ready' || readiness === 'account_missing_iban';

/** The identity form comes before the approval. */
export const isIbanModalRequired = (readiness?: StripeAccountStatusEnum) =>
  readiness === 'account_required' || readiness === 'account_incomplete';

/**
 * Also true for a status the app doesn't recognize, because of the fallback above. While the
 * readiness is undefined, this and the two other predicates are all false, so no road is taken too
 * early.
 */
export const isOldWorkflowRequired = (readiness?: StripeAccountStatusEnum) => readiness === 'account_incompatible';
