/*
 * Turns what is known of a member into a form with its checks. The defaults decide whether names
 * and email are asked for, and that decision in turn switches their rules on or off. The caller
 * gets the form, the bound fields and the decision together.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import type { PayoutMember } from '@/domain/payments/model/payoutReadiness';
import { useField } from '@/forms/binding/useField';
import { rules } from '@/forms/rules/rules';
import type { RuleSet } from '@/forms/rules/RuleSet';
import { defaultsOf, isPostalCodeOf, type IdentityValues } from './identityValues';
import { t } from './texts';

const COUNTRY: RuleSet = { name: 'country', required: () => t('errors.mandatory') };
/**
 * Boolean fails an unticked box with a plain false, so sending is held back without a message of
 * its own.
 */
const ACKNOWLEDGE: RuleSet = { name: 'acknowledge', validate: { isTicked: Boolean } };

/** The fields are bound here and not in the sheet's content, so that their messages too outlive a closing. */
export function useIdentityForm(knownMember: PayoutMember) {
  // Computed once, on the first render: a member who changes later neither resets the fields nor
  // alters asksNames.
  const [defaultValues] = useState(() => defaultsOf(knownMember));
  // One missing value is enough to ask for all three.
  const asksNames = !defaultValues.firstName || !defaultValues.lastName || !defaultValues.email;
  // Messages change at a submit, not while typing.
  const form = useForm<IdentityValues>({ defaultValues, reValidateMode: 'onSubmit' });

  const ifNamesAsked = (set: RuleSet) => (asksNames ? set : undefined);
  // Reads the country at the time of the check: 64000 passes with FR, but gives the message with
  // BE or with no country.
  const fitsCountry = (code?: string) =>
    isPostalCodeOf(form.getValues('country')?.iso, code) || t('errors.postalCodeIncorrect');

  const fields = {
    firstName: useField({ form, name: 'firstName', rules: ifNamesAsked(rules.firstName) }),
    lastName: useField({ form, name: 'lastName', rules: ifNamesAsked(rules.lastName) }),
    email: useField({ form, name: 'email', rules: ifNamesAsked(rules.email) }),
    birthdate: useField({ form, name: 'birthdate', rules: rules.birthdate }),
    address: useField({ form, name: 'address', rules: rules.address }),
    postalCode: useField({ form, name: 'postalCode', rules: { name: 'postalCode', validate: { fitsCountry } } }),
    city: useField({ form, name: 'city', rules: rules.city }),
    country: useField({ form, name: 'country', rules: COUNTRY }),
    acknowledge: useField({ form, name: 'acknowledge', rules: ACKNOWLEDGE }),
  };
  return { form, fields, asksNames };
}
