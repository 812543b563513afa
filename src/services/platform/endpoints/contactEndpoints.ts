/*
 * Declares the call that imports Google contacts with an OAuth token.
 */
import { endpoints } from '../../catalogue/endpoints';
import { body } from '../../catalogue/payloads';

export const contactEndpoints = endpoints({
  googleConnect: ['POST v2/contacts/import/google', 'asIs', body<{ oauthToken: string }>()],
});
