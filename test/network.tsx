/*
 * Sets up tests of the member network: it builds answers and relations, then opens a route for a
 * signed-in member. openNetwork merges the test's platform operations over default ones, renders
 * the app, and returns readers for toasts, analytics events and limit requests. A test passes
 * heldOperation as one of those operations when it must look at the screen while a request is
 * pending.
 */
import type { Action } from '@reduxjs/toolkit';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import type { ApiResponse } from '@/core/ApiResponse';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import type { MemberRelation, RelationDirection } from '@/domain/network/model/MemberRelation';
import { FeatureFlagSlice } from '@/flags/FeatureFlagSlice';
import type { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { navigationRef } from '@/navigation/navigationRef';
import type { RouteName } from '@/navigation/RouteName';
import { Text } from '@/theme/Text';
import { analytics } from '@/tracking/analytics';
import { renderScreen } from '@test/renderScreen';

type Directions = Partial<Record<'inward' | 'outward', Partial<RelationDirection>>>;

/**
 * relationWith lays the test's fields over this for both directions. With inward {
 * referralRequestSent: true }, inward keeps status 'OTHER' and its two nulls, and outward stays
 * exactly as here.
 */
const NO_TIE = { status: 'OTHER', relationship: null, motivation: null, referralRequestSent: false } as const;

export const ok = (data: unknown): ApiResponse<any> => ({ ok: true, data });
export const refused = (data: object, status = 422): ApiResponse<any> => ({
  ok: false,
  problem: 'CLIENT_ERROR',
  status,
  data,
});

/** The relation with a member whose first name and vanity are `name`. */
export const relationWith = (name: string, { inward, outward }: Directions = {}, status = 'CONFIRMED') =>
  ({
    id: `me_${name}-id`,
    relatedMember: {
      id: `${name}-id`,
      vanity: name,
      firstName: name,
      lastName: 'Roux',
      gender: 'male',
      status,
      gamificationStatus: 'CAPTAIN',
      nbReferrers: 3,
      nbReferees: 7,
    },
    inward: { ...NO_TIE, ...inward },
    outward: { ...NO_TIE, ...outward },
    nbCommonFriends: 2,
  }) as MemberRelation;

/**
 * Only builds the action: the flag changes once it is dispatched, for example through `given`.
 */
export const flagOff = (featureId: NewFeaturesEnum) =>
  FeatureFlagSlice.actions.setLocalFeatureFlag({ featureId, value: false });

/** An operation that answers when the test says so, the oldest call first. */
export function heldOperation() {
  // Resolvers of the calls still pending, in call order.
  const waiting: ((answer: ApiResponse) => void)[] = [];
  const operation = jest.fn((..._: any[]) => new Promise<any>((answer) => waiting.push(answer)));
  // After two calls, the first `answer` settles call one and the second settles call two. With no
  // call pending, `shift` yields undefined and `answer` rejects.
  return Object.assign(operation, { answer: (answer: ApiResponse) => act(async () => waiting.shift()!(answer)) });
}

export const routeInFront = () => navigationRef.getCurrentRoute();

/**
 * getByRole throws on several matches, so buttons that share a name need the testID of their
 * container.
 */
export const button = (name: string, testID?: string) =>
  (testID ? within(screen.getByTestId(testID)) : screen).getByRole('button', { name });
export const press = (name: string, testID?: string) => act(async () => fireEvent.press(button(name, testID)));

interface Options {
  platform?: Record<string, (...args: any[]) => Promise<unknown>>;
  /** The answer to the request for the month's limit. */
  limit?: ApiResponse;
  member?: Partial<User>;
  given?: Action[];
}

/** A route as Camille sees it. Whatever the test doesn't answer itself is an empty list. */
export async function openNetwork(route: RouteName, { platform, limit, member, given = [] }: Options = {}) {
  // Spying on a method that is already spied returns the same spy, so mockClear is what drops the
  // events of an earlier opening.
  const recorded = jest.spyOn(analytics, 'recordEvent').mockClear();
  const nobody = async () => ok([]);
  const elsewhere = () => ({ default: () => <Text>Ailleurs</Text> });
  const getLimit = jest.fn(async () => limit ?? ok({ sponsorshipCount: 0, sponsorshipLimit: 2 }));
  const camille = { uuid: 'me', vanity: 'camille', firstName: 'Camille', gender: 'female', role: 'MEMBER' } as const;

  const app = await renderScreen(route, {
    given: [CurrentUserSlice.actions.updateProfile({ ...camille, ...member }), ...given],
    clients: {
      membership: { get: getLimit as any },
      platform: {
        getPendingSponsorships: nobody,
        getRefereeSuggestions: nobody,
        getPotentialSponsors: nobody,
        // Refused by default, unlike its neighbours, with status 422 and empty data. `platform` is
        // spread after it, so a test can still answer it.
        getReferralRequestStats: async () => refused({}),
        ...platform,
      },
    },
    rows: { hosts: { CLASSIFIEDS: elsewhere }, screens: { HELP: elsewhere, USER_PROFILE: elsewhere } },
  });
  await app.dispatch();

  // events looks for the name anywhere in the serialised event, so a name contained in a longer
  // one brings back both.
  return {
    ...app,
    getLimit,
    toasts: () => app.store.getState().Toast.messages.map(({ text }) => text),
    /** The properties of each "referral - …" event of this name. */
    events: (name: string) =>
      recorded.mock.calls.filter(([event]) => JSON.stringify(event).includes(name)).map(([, properties]) => properties),
  };
}
