import type { NewClassified, NewClassifiedResponse } from '@/domain/classified/model/records/NewClassified';
import { normalizeNewClassifiedResponse } from '@/domain/classified/model/records/normalizeNewClassifiedResponse';

/** What the servers don't have yet of one ad. */
export interface Backlog {
  /** As of the last change: the member may leave before its turn comes. */
  ad: NewClassified;
  /** The fields changed since the last save left. */
  waiting: string[];
  /** The fields of the saves that failed. */
  failed: string[];
  /** Those of them that the server never got to judge. */
  unjudged: string[];
}

export const backlogs = new Map<string, Backlog>();

export const forgetAllChanges = () => backlogs.clear();

export const union = (...lists: string[][]) => [...new Set(lists.flat())];

/** For an ad that is loaded afresh or put back as it was. */
export const forgetChanges = (uuid: string) => void backlogs.delete(uuid);

export function noteChange(uuid: string, ad: NewClassified, fields: string[]) {
  const backlog = backlogs.get(uuid) ?? { ad, waiting: [], failed: [], unjudged: [] };
  backlogs.set(uuid, Object.assign(backlog, { ad, waiting: union(backlog.waiting, fields) }));
  return backlog;
}

/** The fields of which only this phone knows the present value. */
export function unsavedFields(uuid: string) {
  const { waiting = [], failed = [] } = backlogs.get(uuid) ?? {};
  return union(waiting, failed);
}

/** An answer, without the fields that the member has changed since it was asked for. */
export function withoutChangedFields(
  uuid: string,
  answer: NewClassifiedResponse,
  moreChanged: string[] = [],
): NewClassified {
  const changedFields = [...(backlogs.get(uuid)?.waiting ?? []), ...moreChanged];
  const fields = Object.entries(normalizeNewClassifiedResponse(answer));
  return Object.fromEntries(fields.filter(([name]) => !changedFields.includes(name)));
}
