import { validatePhoneNumber } from '@/forms/rules/phoneChecks';
import { createValidationRules } from '@/forms/rules/RuleSet';
import { validateSirenNumber } from '@/forms/rules/validateSirenNumber';
import { check, validatorText, type ValidatorKey } from '@/forms/rules/ValidationResult';

const messageOf = (key: ValidatorKey) => () => validatorText(key);

export const ProMemberValidators = createValidationRules({
  title: {
    name: 'title',
    required: messageOf('errorProTitle'),
    minLength: { value: 5, message: messageOf('errorProMinLengthTitle') },
  },
  activityCategory: { name: 'activityCategory', required: messageOf('errorProCategory') },
  activityCategoryOther: { name: 'activityCategoryOther', required: messageOf('errorMandatory') },
  companyDescription: { name: 'companyDescription', minLength: { value: 10, message: messageOf('errorProMinLength') } },
  siren: { name: 'siren', validate: { sirenError: check(validateSirenNumber) } },
  phoneNumber: { name: 'phoneNumber', validate: { phoneNumberError: check(validatePhoneNumber) } },
  /** Only under its flag. */
  location: { name: 'location', required: messageOf('errorMandatory') },
  isCharterChecked: { name: 'isCharterChecked', validate: { isChecked: (isChecked: boolean) => isChecked } },
});
