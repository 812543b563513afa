import { isRecord } from '../isRecord';

/** Reads a stored value: gives it back without the fields that it doesn't know, or throws when it doesn't fit. */
export interface Schema<Value = never> {
  (stored: unknown): unknown;
  /** Never set. It makes the compiler refuse a schema that would throw away what its slice can hold. */
  accepts?: (value: Value) => void;
}

function misfit(): never {
  throw new Error('The stored value does not fit');
}

const passing =
  <Value>(test: (stored: unknown) => boolean): Schema<Value> =>
  (stored) =>
    test(stored) ? stored : misfit();

/** The forms of persisted values: `is.listOf(is.text)`. All are read at each start, so they need no library. */
export const is = {
  passing,
  anything: passing<unknown>(() => true),
  text: passing<string>((stored) => typeof stored === 'string'),
  number: passing<number>((stored) => typeof stored === 'number'),
  boolean: passing<boolean>((stored) => typeof stored === 'boolean'),
  oneOf: <const Choice>(...choices: Choice[]) => passing<Choice>((stored) => choices.includes(stored as Choice)),

  optional:
    <Value>(schema: Schema<Value>): Schema<Value | undefined> =>
    (stored) =>
      stored === undefined ? undefined : schema(stored),

  listOf:
    <Item>(item: Schema<Item>): Schema<Item[]> =>
    (stored) =>
      Array.isArray(stored) ? stored.map((one) => item(one)) : misfit(),

  mapOf:
    <Item>(item: Schema<Item>): Schema<Record<string, Item>> =>
    (stored) =>
      isRecord(stored) ? Object.fromEntries(Object.entries(stored).map(([key, one]) => [key, item(one)])) : misfit(),

  record:
    <Value>(fields: NoInfer<{ [Name in keyof Required<Value>]: Schema<Value[Name]> }>): Schema<Value> =>
    (stored) => {
      if (!isRecord(stored)) return misfit();
      const read = Object.entries<Schema>(fields).map(([name, schema]) => [name, schema(stored[name])]);
      return Object.fromEntries(read.filter(([, value]) => value !== undefined));
    },
};
