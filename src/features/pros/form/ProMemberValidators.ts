import { validatePhoneNumber } from '@/forms/rules/phoneChecks';
import { createValidationRules } from '@/forms/rules/RuleSet';
import { validateSirenNumber } from '@/forms/rules/validateSirenNumber';
import { check, validatorText, type ValidatorKey } from '@/forms/rules/ValidationResult';

const says = (key: ValidatorKey) => () => validatorText(key);

export const ProMemberValidators = createValidationRules({
  title: {
    name: 'title',
    required: says('errorProTitle'),
    minLength: { value: 5, message: says('errorProMinLengthTitle') },
  },
  activityCategory: { name: 'activityCategory', required: says('errorProCategory') },
  activityCategoryOther: { name: 'activityCategoryOther', required: says('errorMandatory') },
  companyDescription: { name: 'companyDescription', minLength: { value: 10, message: says('errorProMinLength') } },
  siren: { name: 'siren', validate: { sirenError: check(validateSirenNumber) } },
  phoneNumber: { name: 'phoneNumber', validate: { phoneNumberError: check(validatePhoneNumber) } },
  /** Only under its flag. */
  location: { name: 'location', required: says('errorMandatory') },
  isCharterChecked: { name: 'isCharterChecked', validate: { isChecked: (isChecked: boolean) => isChecked } },
});
