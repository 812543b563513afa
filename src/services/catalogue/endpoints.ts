import type { ApiResponse } from '@/core/ApiResponse';
import { enforceResponseData } from '../answers/enforceResponseData';
import type { ProblemFormat } from '../answers/problemFormats';
import { fillPath, type PathValues } from '../http/path';
import { api } from '../platform/api';
import type { AnswerOf } from './Answers';
import type { Payload } from './payloads';

type Route = `${'GET' | 'POST' | 'PUT' | 'DELETE'} ${string}`;
type Call = (...args: any[]) => Promise<ApiResponse>;

/**
 * One operation: its route on the platform API, or a function for what no route can say; the format of the failure
 * that stands in for a missing body, unless the answer is handed on as it is; and what it sends.
 */
type Row = readonly [request: Route | Call, format: ProblemFormat | 'asIs', payload?: Payload];

type OneRecord<Fields> = keyof Fields extends never ? [] : {} extends Fields ? [record?: Fields] : [record: Fields];
type FieldsOf<Sent> = Sent extends Payload<infer Fields> ? Fields : unknown;

type Operation<Name, One extends Row> = One[0] extends (...args: infer Args) => Promise<ApiResponse<infer Data>>
  ? (...args: Args) => Promise<ApiResponse<AnswerOf<Name, Data>>>
  : (...args: OneRecord<PathValues<One[0]> & FieldsOf<One[2]>>) => Promise<ApiResponse<AnswerOf<Name>>>;

const callOf =
  (route: Route, payload?: Payload): Call =>
  (record = {}) => {
    const [method, template] = route.split(' ');
    const sent = payload && { [payload.as === 'query' ? 'params' : 'data']: payload.shape(record) };
    return api.send({ method, url: fillPath(template, record), ...sent });
  };

function operationOf([request, format, payload]: Row) {
  const call = typeof request === 'string' ? callOf(request, payload) : request;
  return format === 'asIs' ? call : enforceResponseData(call, format);
}

/** Turns rows into operations. A route's operation takes one record: the values of its path and what it sends. */
export const endpoints = <const Rows extends Record<string, Row>>(rows: Rows) =>
  Object.fromEntries(Object.entries(rows).map(([name, row]) => [name, operationOf(row)])) as {
    -readonly [Name in keyof Rows]: Operation<Name, Rows[Name]>;
  };
