export const errorService = {
  NOT_UNIQUE_ERROR: 'A search has already been saved under this name. Enter a different name.',
  INVALID_PHONE_NUMBER: 'Invalid phone number',
  EXPRESSION_FAILED_ERROR: 'This value is not correct',
  INVALID_REFERRAL_LINK: 'The referral link is not valid',
  REGEX_FAILED_ERROR: 'The value entered is not in the right format',
};
