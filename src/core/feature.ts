import type { Action, Middleware, Reducer } from '@reduxjs/toolkit';
import type { Binding, Clients } from './bindings';
import type { User } from './member/User';
import type { PersistedRow } from './persistence/lens';

/** A slice, several slices joined under one key, or a query cache: whatever lives under one key of the store. */
interface Mounted {
  name: string;
  reducer: Reducer<any, any>;
}

/** The rows that draw: `navigation` adds `screens` and `hosts`, `app` adds `overlays`. @public */
export interface ViewRows {}

/** All that a feature, or a room with state of its own, hands to the application. */
export interface Feature<Slices extends readonly Mounted[] = readonly Mounted[]> extends ViewRows {
  slices?: Slices;
  /** Slices that share the state of a lower folder's slice, which can't import them. They bear its name. */
  guestSlices?: Mounted[];
  bindings?: Binding[];
  /** For a query cache. It sees every action: whatever can be a binding is one. */
  middleware?: Middleware[];
  /** The values that survive a restart, by their key in the snapshot. */
  persisted?: Record<string, PersistedRow>;
  /** Dispatched at start, before the snapshot is restored. */
  requestsAtStart?: () => Action[];
  /** Dispatched once a snapshot has been restored, before the first screen is chosen. */
  requestsAfterRestore?: () => Action[];
  /** Started, and not waited for, once the process has a first screen: also when that is the no-connection screen. */
  afterFirstScreen?: (clients: Clients) => void;
  /** Runs after each sign-in, sign-up and reconnection, side by side with those of the other features. */
  onSignIn?: () => void;
  /** Dispatched once every `onSignIn` has ended. */
  requestsAfterSignIn?: (member: User) => Action[];
  /** What may be waiting to be opened in place of a first screen. `open` is a worker that returns whether it navigated. */
  pendingDestination?: { open: () => void; isForVisitorsToo?: boolean };
}

type RouteIn<Kind extends 'screens' | 'hosts'> = keyof NonNullable<ViewRows[Kind]>;

/** `drawn` is never set: it tells the compiler which routes the feature has rows for. */
export const feature = <
  const Slices extends readonly Mounted[] = [],
  Screen extends RouteIn<'screens'> = never,
  Host extends RouteIn<'hosts'> = never,
>(
  rows: Feature<Slices> & { screens?: Record<Screen, object>; hosts?: Record<Host, object> },
): Feature<Slices> & { drawn?: { screens: Screen; hosts: Host } } => rows;

export type StateOf<Features extends readonly Feature[]> = {
  [One in NonNullable<Features[number]['slices']>[number] as One['name']]: ReturnType<One['reducer']>;
};

/** Joins the features' tables of one kind. Two rows under one key are a mistake that would hide one of them. */
export function joinRows<Row>(features: readonly Feature[], rowsOf: (one: Feature) => Record<string, Row> | undefined) {
  const joined: Record<string, Row> = {};
  for (const [key, row] of features.flatMap((one) => Object.entries(rowsOf(one) ?? {}))) {
    if (Object.hasOwn(joined, key)) throw new Error(`Two features hand over a row named "${key}"`);
    joined[key] = row;
  }
  return joined;
}
