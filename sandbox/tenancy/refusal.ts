import { problem, type Violations } from '@sandbox/kit/problem';

const TITLES = { 403: 'Accès refusé', 404: 'Introuvable', 409: 'Déjà fait', 422: 'Demande refusée' };

/** This service's titles are shown to members, above the detail. */
export const refusal = (status: keyof typeof TITLES, detail: string, violations?: Violations) =>
  problem(status, detail, { violations, fields: { title: TITLES[status] } });

/** By field: whether it is as it should be. Answers 422 with those that aren't. */
export function demand(detail: string, checks: Record<string, boolean>) {
  const failed = Object.keys(checks).filter((field) => !checks[field]);
  if (failed.length === 0) return;
  throw refusal(422, detail, Object.fromEntries(failed.map((field) => [field, 'Cette valeur n’est pas valide.'])));
}

export const isText = (value: unknown, least = 1, most = Infinity): value is string =>
  typeof value === 'string' &&
  value.trim().length >= Math.min(least, 1) &&
  value.length >= least &&
  value.length <= most;

export const isAmong = (values: string[], value: unknown) => values.some((one) => one === value);
