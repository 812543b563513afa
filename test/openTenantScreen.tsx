/*
 * Prepares the application for tests of the tenant's screens and makes mock operations that
 * succeed or fail. openTenantScreen only renders the help route; the caller awaits it and then
 * dispatches the destination.
 */
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import type { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { Text } from '@/theme/Text';
import { renderScreen } from './renderScreen';

type Call = jest.Mock;

/**
 * The mock resolves to the same `data` object at every call, so a change made to it shows in later
 * answers.
 */
export const answering = (data: unknown): Call => jest.fn(async () => ({ ok: true, status: 200, data }));
/**
 * A refusal resolves like a success, with `ok` false: nothing is thrown, and a catch block would
 * not run.
 */
export const failing = (status: number): Call =>
  jest.fn(async () => ({ ok: false, status, problem: 'CLIENT_ERROR', data: { detail: 'Refusé.' } }));

interface Options {
  /** The long-term rentals service. */
  rentals: Partial<Record<'get' | 'post' | 'patch', Call>>;
  /** The same, for whoever holds a token. */
  openRentals?: { get: Call };
  /**
   * These are switched on; the others keep the value they start with.
   */
  flags?: NewFeaturesEnum[];
}

/** The application of the member "me", ready for a destination. Where the tenant's screens lead is left undrawn. */
export function openTenantScreen({ rentals, openRentals, flags = [] }: Options) {
  const elsewhere = () => ({ default: () => <Text>Ailleurs</Text> });
  return renderScreen('HELP', {
    clients: { longTermRentals: rentals, longTermRentalsOpen: openRentals },
    given: [
      CurrentUserSlice.actions.updateProfile({ uuid: 'me', role: 'MEMBER' }),
      CurrentUserSlice.actions.setLoggedIn(undefined),
      ...flags.map((featureId) => FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: true })),
    ],
    rows: {
      hosts: { CLASSIFIEDS: elsewhere },
      screens: { HELP: elsewhere, TENANT_PACK_CREATION_SCREEN: elsewhere, SEARCH_CLASSIFIED_LIST_SCREEN: elsewhere },
    },
  });
}
