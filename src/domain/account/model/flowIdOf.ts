import { queryOf } from '@/links/addresses/query';
import type { Flow } from '@/services/identity/identityAnswers';

/** The id under which the identity server takes the answer to a flow. */
export const flowIdOf = ({ id, ui }: Flow) => queryOf(ui.action).get('flow') ?? id;
