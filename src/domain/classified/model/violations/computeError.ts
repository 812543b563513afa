import { violationCodes, type ViolationCode } from './violationCodes';

const UUID_START = 'urn:uuid:'.length;
const UUID_LENGTH = 36;

/** The name of the constraint that a violation's `type` stands for, when it is a known one. */
export function computeError(type?: string | null) {
  const id = type?.slice(UUID_START, UUID_START + UUID_LENGTH) ?? '';
  return (Object.keys(violationCodes) as ViolationCode[]).find((code) => violationCodes[code].includes(id));
}
