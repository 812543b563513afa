import type { Problem } from '@/core/ApiResponse';
import { isRecord } from '@/core/isRecord';
import { serverTextOf } from '@/services/answers/serverTextOf';
import type { FlowMessage } from '@/services/identity/identityAnswers';
import { CREDENTIALS_LEAKED } from './CREDENTIALS_LEAKED';
import { authT } from './texts';

const PASSWORD_REFUSED = '4000005';

/** The server refuses all passwords under one id: only its English words tell why. The first that fits counts. */
const PASSWORD_FAULTS = [
  ['found in data breaches', 'breach'],
  ['too similar', 'similar_identifier'],
  ['length must be at least', 'length'],
] as const;

function translate(id: string | number | undefined, serverText?: string) {
  const text = serverTextOf(serverText);
  if (String(id) === CREDENTIALS_LEAKED) return CREDENTIALS_LEAKED;
  if (String(id) === PASSWORD_REFUSED) {
    const fault = PASSWORD_FAULTS.find(([words]) => text.toLowerCase().includes(words));
    return authT(`errors.error_4000005.${fault?.[1] ?? 'default'}`);
  }
  const key = `errors.error_${id}`;
  return authT.exists(key) ? authT(key, { defaultValue: text }) : text;
}

const listOf = <Item>(items?: Item[]) => (Array.isArray(items) ? items.filter(Boolean) : []);
const translateAll = (messages: FlowMessage[]) =>
  messages
    .map(({ id, text }) => translate(id, text))
    .filter(Boolean)
    .join('\n');

function generalTextOf({ error, id, message, ui }: Problem) {
  if (error?.id || error?.message) return translate(error.id, error.message);
  return message ? translate(id, message) : translateAll(listOf(ui?.messages));
}

function fieldsTextOf({ ui }: Problem) {
  const messages = listOf(ui?.nodes).flatMap((node) => listOf(node.messages));
  return translateAll(messages.filter(({ type }) => type === 'error'));
}

/** One text for any failed answer of the identity server, whatever its body. */
export function extractErrorMessage(body: unknown, status?: number) {
  const problem: Problem = isRecord(body) ? body : {};
  const text = generalTextOf(problem) || fieldsTextOf(problem);
  if (!text) return status ? authT('errors.unknownServerError', { errorCode: status }) : authT('errors.unknown');

  const reason = serverTextOf((problem.error ?? problem).reason);
  return reason ? `${text}\n${reason}` : text;
}
