/*
 * Turns a named failure into an exception that already carries its whole JSON answer, so a handler
 * or helper can abort from any depth by throwing it, with the status and text taken from one
 * table.
 */
import { HTTPException } from 'hono/http-exception';

const errors = {
  browser_location_change_required: [422, 'The browser must visit another address.'],
  session_inactive: [401, 'No active session was found in this request.'],
  session_aal1_required: [401, 'A first factor must be completed before a second one.'],
  session_aal2_required: [403, 'The session must be completed with a second factor.'],
  security_identity_mismatch: [403, 'The flow belongs to another identity.'],
  self_service_flow_not_found: [404, 'The flow could not be found.'],
  self_service_flow_expired: [410, 'The flow has expired, please start again.'],
} as const;

/** To be thrown: a failure of the identity server that belongs to no form. */
export function identityError(id: keyof typeof errors, fields?: object) {
  const [code, message] = errors[id];
  // `fields` land beside `error`, not inside it: `{ use_flow_id }` gives `{ error: { id, code,
  // message }, use_flow_id }`.
  return new HTTPException(code, { res: Response.json({ error: { id, code, message }, ...fields }, { status: code }) });
}
