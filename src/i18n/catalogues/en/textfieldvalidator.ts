export const textfieldvalidator = {
  errorDateEventPast: 'The date should not be in the past',
  errorMandatory: 'This field is required',
  errorFirstName: 'Your first name is incorrect',
  errorLastName: 'Your last name is incorrect',
  errorProTitle: 'Help members understand your business in one sentence',
  errorProMinLengthTitle: 'Your title must contain at least five characters.',
  errorProMinLength: 'Your review must have at least 10 characters.',
  errorInvalid: 'This date does not appear to be valid.',
  errorTooLongAgo: 'Please choose a more recent date.',
  errorIsInTheFuture: 'Please choose an earlier date.',
  errorProCategory: 'Select a category to aid searches',
  errorProSiren: 'Please enter a valid SIREN number (9 digits)',
  errorMailFormat: 'Invalid email address',
  errorZip: 'There is an error in your zip/post code',
  errorPasswordMinLength: 'Your password must contain at least six characters',
  errorReferralLinkMinLength: 'The referral link needs to contain at last three characters',
  errorPhoneOnlyDigit: 'Please enter a valid phone number',
  errorPhoneNumberEmpty: 'Your phone number cannot be blank',
  errorPhoneCountryEmpty: 'The country is mandatory',
  errorYearNotValid: 'The value must be between 1900 and {year}',
  errorYearFuture: 'Please enter a previous year',
  errorNotANumber: 'Please enter a number',
  classifiedCreation: {
    titleMaxLength:
      'The title may contain a maximum of {count, plural, =0 {# characters} one {# character} other {# characters}}',
    titleMinLength:
      'The title must contain at least {count, plural, =0 {# characters} one {# character} other {# characters}}',
    descriptionMinLength:
      'The description must contain at least {count, plural, =0 {# characters} one {# character} other {# characters}}',
  },
  errorSupoortMessageMinLength: 'Your message is too short',
  errorSupoortMessageMaxLength: 'Your message is too long',
  reviews: {
    errorMinLength: 'Your review must have at least {minNumber} characters.',
  },
  classifiedCreateProProfileTitle: {
    errorMinLength: 'Your title must contain at least {minNumber} characters.',
  },
  errorRegistrationNumberFormat:
    'This registration number is not valid, it must contain 13 characters (letters and numbers)',
  errorRegistrationNumberMissing:
    'This field is mandatory for your local authority. The registration number is made up of 13 characters (letters and numbers). Example: 52749529402JD',
};
