import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { oneOf } from '@/core/wireEnum';
import { TripListStatusType } from '@/domain/bookings/model/booking/BookingStatus';
import { BookingCreationSelectors } from '@/domain/bookings/store/BookingCreationSlice';
import { NavigationActions } from '@/navigation/actions';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { tellFailure } from '@/services/answers/askAndTell';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { useTrackShown } from '@/ui/hooks/useTrackShown';
import { ListScreen } from '../lists/ListScreen';
import { mostRelevantTripTab } from '../lists/tabRules';
import { t } from './texts';
import { useTripList } from './useTripList';

const toKnownTab = oneOf(TripListStatusType, TripListStatusType.INVITE);
const routeOf = (tab: TripListStatusType) => `TRIP_LIST_${tab}` as const;

/** A guest's own bookings. The asked tab stays; without one, the most relevant shows once they have loaded. */
export default function TripListScreen() {
  const dispatch = useDispatch();
  const initialStatus = useNavigationParam('TRIP_LIST', 'initialStatus');
  const { tripsByStatus, isWhole, fetchingStatus, load } = useTripList();
  const notFoundError = useTypedSelector(BookingCreationSelectors.notFoundError);
  const isInFront = useIsInFront();

  useTrackShown('vacation booking - my trips', {});
  useEffect(() => {
    if (!notFoundError) return;
    dispatch(tellFailure({ toast: 'booking not found', text: t('bookingCreationNotFoundToastMessage') }));
  }, [dispatch, notFoundError]);
  // At each return too: a draft or an invitation may have been paid meanwhile.
  useEffect(() => {
    if (isInFront) load();
  }, [isInFront, load]);

  // The list of an earlier visit chooses at once, and its tab may be empty once the new one has come.
  const chosenTab = useRef<TripListStatusType>(undefined);
  const isListNew = useRef(false);
  const hasGuestChosen = useRef(false);
  // Just after it is drawn, Android's pager may report the first tab by itself, and then the chosen one: as the guest's
  // choice, that tab counts only while it shows. A list that was answered meanwhile then chooses.
  const [isOnFirstTab, setIsOnFirstTab] = useState(false);
  function followGuest(route: string) {
    const hasLeftChosen = route !== routeOf(chosenTab.current ?? TripListStatusType.INVITE);
    const isFirst = route === routeOf(TripListStatusType.INVITE);
    setIsOnFirstTab(hasLeftChosen && isFirst);
    hasGuestChosen.current ||= hasLeftChosen && !isFirst;
  }
  // Showing a tab closes whatever covers the list, so a late answer waits for the guest's return.
  useEffectOnce(() => {
    isListNew.current ||= fetchingStatus === 'PENDING';
    if (hasGuestChosen.current) return true;
    if (isOnFirstTab || !isInFront || (!initialStatus && fetchingStatus !== 'RESOLVED')) return false;
    if (!chosenTab.current || !tripsByStatus[chosenTab.current].length) {
      chosenTab.current = initialStatus ? toKnownTab(initialStatus) : mostRelevantTripTab(tripsByStatus);
      dispatch(NavigationActions.navigate({ routeName: routeOf(chosenTab.current) }));
    }
    return initialStatus || isListNew.current;
  });

  return (
    <ListScreen
      title={t('title')}
      onTabChange={followGuest}
      tabs={Object.values(TripListStatusType).map((tab) => ({
        route: routeOf(tab),
        label: t(`status.${tab}`),
        count: isWhole ? tripsByStatus[tab].length : undefined,
      }))}
    />
  );
}
