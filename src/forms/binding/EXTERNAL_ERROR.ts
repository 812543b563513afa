/** The type of a field's error that comes from the server, not from its rules. */
export const EXTERNAL_ERROR = 'ExternalError';
