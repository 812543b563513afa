import { isVacationRental } from '@/core/isVacationRental';
import { NavigationActions, StackActions } from '../actions';
import { destination } from '../destination';
import type { Refined } from '../FeatureTypes';
import { PendingMember } from '../guards';
import { resetOverMainTabs } from '../resetOverMainTabs';
import type { RouteParams } from '../RouteParams';

/** A link knows an ad's slug alone: the detail screens load the rest. */
export type OpenedAd = Refined<
  'Classified',
  Partial<Record<'slug' | 'uuid' | 'title' | 'category' | 'type', string | null>>
>;
/** An ad in the form that the creation edits and the newer screens read. */
export type NewAd = Refined<'NewClassified', object>;
type TrackingParams = Refined<'ClassifiedTrackingParams', object>;
type Rental = { uuid: string; slug: string };
type Options = { isCalendarDisplayed?: boolean; shouldScrollToReviews?: boolean; replaceRoute?: boolean };

declare module '../RouteParams' {
  interface RouteParams {
    CLASSIFIED_DETAIL: Omit<Options, 'replaceRoute'> & {
      classified: OpenedAd;
      trackingParams?: TrackingParams;
      isBoosterSheetOpen?: boolean;
    };
    RLX_CLASSIFIED_DETAIL: Rental &
      Options & {
        trackingParams?: TrackingParams;
        /** The card that was tapped, to be shown while the rental loads. */
        classified?: OpenedAd;
      };
    RLX_OWNER_CLASSIFIED_DETAIL: Rental & Pick<Options, 'shouldScrollToReviews'>;
    RLX_CHANGE_CALENDAR_DEFAULT_SCREEN: Rental;
    RLX_EQUIPMENTS_SCREEN: { uuid: string };
  }
}

/** Laid under the parameters, so that an open detail doesn't greet its next ad as it did the last. */
const NO_OPTIONS = { isCalendarDisplayed: undefined, shouldScrollToReviews: undefined, trackingParams: undefined };

const rentalOf = ({ uuid, slug }: OpenedAd): Rental => ({ uuid: uuid ?? '', slug: slug ?? '' });
const isKnownRental = (ad: OpenedAd) => isVacationRental(ad) && !!ad.uuid;
const chooseMove = (replaceRoute?: boolean) => (replaceRoute ? StackActions.replace : NavigationActions.navigate);

export const navigateToRLXClassifiedDetail = (params: RouteParams['RLX_CLASSIFIED_DETAIL']) =>
  PendingMember(
    chooseMove(params.replaceRoute)({ routeName: 'RLX_CLASSIFIED_DETAIL', params: { ...NO_OPTIONS, ...params } }),
  );

export const navigateToRLXClassifiedDetailAction = destination('RLX_CLASSIFIED_DETAIL', {
  by: 'push',
  params: 'asGiven',
  guard: PendingMember,
});

/** Only from a screen that lies on a rental: that one shows again, with the parameters that it has. */
export const navigateBackToRLXClassifiedDetail = destination('RLX_CLASSIFIED_DETAIL');

export const navigateToEquipments = destination('RLX_EQUIPMENTS_SCREEN', { by: 'push', params: 'asGiven' });

export const navigateToRLXOwnerClassifiedDetail = destination('RLX_OWNER_CLASSIFIED_DETAIL', {
  params: (given: RouteParams['RLX_OWNER_CLASSIFIED_DETAIL']) => ({ shouldScrollToReviews: undefined, ...given }),
});

export const navigateToChangeCalendarDefault = destination('RLX_CHANGE_CALENDAR_DEFAULT_SCREEN', {
  by: 'push',
  params: 'asGiven',
});

export function navigateToClassifiedDetail(
  classified: OpenedAd,
  { isCalendarDisplayed = false, shouldScrollToReviews, replaceRoute }: Options = {},
) {
  const options = { isCalendarDisplayed, shouldScrollToReviews };
  if (isKnownRental(classified)) {
    return navigateToRLXClassifiedDetail({ ...rentalOf(classified), ...options, replaceRoute });
  }
  const params = { ...NO_OPTIONS, isBoosterSheetOpen: undefined, classified, ...options };
  return PendingMember(chooseMove(replaceRoute)({ routeName: 'CLASSIFIED_DETAIL', params }));
}

/** Pushes: an ad that is opened from another ad, or from a message that is being written, lies on it. */
export const navigateToClassifiedDetailAction = (
  classified: OpenedAd,
  trackingParams?: TrackingParams,
  isCalendarDisplayed?: boolean,
) => {
  const options = { classified, trackingParams, isCalendarDisplayed };
  return isVacationRental(classified)
    ? navigateToRLXClassifiedDetailAction({ ...rentalOf(classified), ...options })
    : PendingMember(StackActions.push({ routeName: 'CLASSIFIED_DETAIL', params: options }));
};

/** Also for a vacation rental, whose own screens have no booster sheet. */
export const navigateToClassifiedDetailWithBooster = destination('CLASSIFIED_DETAIL', {
  params: (classified: OpenedAd) => ({ ...NO_OPTIONS, classified, isBoosterSheetOpen: true }),
  guard: PendingMember,
});

export const navigateToOwnerClassifiedDetail = (classified: OpenedAd) =>
  isKnownRental(classified)
    ? navigateToRLXOwnerClassifiedDetail(rentalOf(classified))
    : navigateToClassifiedDetailAction(classified);

/** `key` is that of the navigator around the creation flow. */
export const leaveClassifiedCreationFlowAndNavigateToClassifiedDetail = (classified: OpenedAd, key?: string) =>
  isVacationRental(classified)
    ? resetOverMainTabs({ routeName: 'RLX_OWNER_CLASSIFIED_DETAIL', params: rentalOf(classified) }, key)
    : resetOverMainTabs({ routeName: 'CLASSIFIED_DETAIL', params: { classified } }, key);
