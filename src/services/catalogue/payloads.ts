/** A record that a feature's model writes in the service's own form, and that is passed through unread. */
export type ApiForm = Record<string, any>;

export interface Page {
  /** From 1. */
  page?: number;
  itemsPerPage?: number;
}

/** The older lists of members and ads name the size otherwise. */
export interface OlderPage {
  page?: number;
  perPage?: number;
}

interface Shaping<Name> {
  /** The fields of the argument that are sent: all of them unless said, those of the path too. */
  only?: Name[];
  without?: string[];
  /** Fixed values that the caller's fields replace. */
  before?: object;
  /** Fixed values that replace the caller's fields. */
  after?: object;
}

/** Where an operation's argument travels, and in which shape. */
export interface Payload<Fields = unknown> {
  as: 'query' | 'body';
  shape(record: object): object;
  /** Never set: it only carries the type of the argument to the builder. */
  fields?: Fields;
}

const payload =
  (as: Payload['as']) =>
  <Fields = unknown>({ only, without, before, after }: Shaping<keyof Fields> = {}): Payload<Fields> => ({
    as,
    shape(record) {
      const sent = Object.entries(record).filter(
        ([name, value]) =>
          value !== undefined && (only?.includes(name as keyof Fields) ?? true) && !without?.includes(name),
      );
      return { ...before, ...Object.fromEntries(sent), ...after };
    },
  });

export const query = payload('query');
export const body = payload('body');
