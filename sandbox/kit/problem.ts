import { STATUS_CODES } from 'node:http';
import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

interface Violation {
  text: string;
  /** What the client tells one refusal from another by, such as "urn:uuid:…". */
  type?: string;
}

/** By the refused field's name: the text to show under it, alone or with its type. */
export type Violations = Record<string, string | Violation>;

const common = (status: number, detail: string) => ({ type: 'about:blank', title: STATUS_CODES[status], detail });

const listed = (violations: Violations | undefined, describe: (violation: Violation) => object) =>
  violations &&
  Object.entries(violations).map(([propertyPath, violation]) => ({
    propertyPath,
    ...describe(typeof violation === 'string' ? { text: violation } : violation),
  }));

const bodies = {
  AdvancedApiError: (status: number, detail: string, violations?: Violations) => ({
    ...common(status, detail),
    violations: listed(violations, ({ text, type = 'invalid' }) => ({ title: text, type })),
  }),
  ProServiceApiError: (status: number, detail: string, violations?: Violations) => ({
    ...common(status, detail),
    violations: listed(violations, ({ text, type }) => ({ message: text, type })) ?? [],
  }),
  NotificationServiceApiError: (status: number, detail: string) => ({ ...common(status, detail), status }),
  ApiError: (code: number, message: string) => ({
    code,
    duration: 0,
    format: 'json',
    message,
    message_key: '',
    request: [],
    response: [],
    success: false,
  }),
};

export type ProblemFormat = keyof typeof bodies;

interface Details {
  /** "AdvancedApiError" unless said otherwise. */
  format?: ProblemFormat;
  violations?: Violations;
  /** Laid over the body, for a `type` or a `message_key` that the client looks for. */
  fields?: object;
}

/** To be thrown, from any depth of a handler: `throw problem(404, 'No such ad', { format: 'ApiError' })`. */
export function problem(status: ContentfulStatusCode, detail: string, details: Details = {}) {
  const { format = 'AdvancedApiError', violations, fields } = details;
  const body = { ...bodies[format](status, detail, violations), ...fields };
  return new HTTPException(status, { res: Response.json(body, { status }) });
}
