import type { Action } from '@reduxjs/toolkit';

/** The clients that a binding can hand to its worker, by name. `services` fills this in. */
export interface Clients {}

type Kind = 'latest' | 'every' | 'first' | 'quiet';
type Creator = { type: string; (...args: never[]): Action };
type Handed<Names extends readonly (keyof Clients)[]> = { [Index in keyof Names]: Clients[Names[Index]] };

/** All actions whose type begins in one way. Each family is tested on every action: keep them few. */
export interface Family<Member extends Action = Action> {
  prefix: string;
  /** Never set: it only carries the type of the actions to the worker. */
  member?: Member;
}
export const family = <Member extends Action = Action>(prefix: string): Family<Member> => ({ prefix });

type ActionOf<On> = On extends Creator ? ReturnType<On> : On extends Family<infer Member> ? Member : never;

/** One row of the root task table: on these actions run this worker, in this way, with these clients. */
export interface Binding {
  on: (Creator | Family)[];
  kind: Kind;
  worker: (...args: unknown[]) => void;
  clients: readonly (keyof Clients)[];
  /** So for all that are handed a client: a late answer would bring one member's data to the next. */
  endsAtLogout: boolean;
  /** What an action is about. Runs about different things leave each other alone. */
  keyOf?: (action: Action) => unknown;
  /** The row passes over the other actions. */
  isWanted?: (action: Action) => boolean;
}

const bindAs =
  (kind: Kind) =>
  <On extends Creator | Family, const Names extends readonly (keyof Clients)[] = []>(
    on: On | On[],
    // `void` keeps the compiler from looking into the worker, which may select from the state that these rows define.
    worker: NoInfer<(...args: [...Handed<Names>, ActionOf<On>]) => void>,
    ...clients: Names
  ): Binding => ({
    on: Array.isArray(on) ? on : [on],
    kind,
    worker: worker as Binding['worker'],
    clients,
    endsAtLogout: clients.length > 0,
  });

/** A new action cancels the run that an earlier one started. */
export const latest = bindAs('latest');
/** Each action runs its own worker. */
export const every = bindAs('every');
/** Actions that arrive during a run are dropped. */
export const first = bindAs('first');
/** Runs with the last action, once 600 ms have passed without another. */
export const quiet = bindAs('quiet');

const bindEachAs =
  (kind: Kind) =>
  <On extends Creator | Family, const Names extends readonly (keyof Clients)[] = []>(
    on: On | On[],
    keyOf: NoInfer<(action: ActionOf<On>) => string | number | null | undefined>,
    worker: NoInfer<(...args: [...Handed<Names>, ActionOf<On>]) => void>,
    ...clients: Names
  ): Binding => ({ ...bindAs(kind)<On, Names>(on, worker, ...clients), keyOf: keyOf as Binding['keyOf'] });

/** The key of actions that name what they are about in one field of their payload. */
export const by =
  <Field extends string>(field: Field) =>
  ({ payload }: { payload: { [Name in Field]?: string } }) =>
    payload[field];

/** `latest` for each ad, member or booking: `latestFor(request, by('slug'), worker, 'platform')`. */
export const latestFor = bindEachAs('latest');
/** `first` for each key. */
export const firstFor = bindEachAs('first');

/** For a row of many actions, of which few matter: a worker's start is most of what an action costs. */
export const onlyFor = (isWanted: Binding['isWanted'], binding: Binding): Binding => ({ ...binding, isWanted });

/** For the few workers with a client that must go on when the member has left. */
export const outlivingLogout = (binding: Binding): Binding => ({ ...binding, endsAtLogout: false });
