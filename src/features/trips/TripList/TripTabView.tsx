import { useRoute } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import type { TripListStatusType } from '@/domain/bookings/model/booking/BookingStatus';
import { ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { navigateToSearchClassifiedListAction } from '@/navigation/destinations/search';
import { IconMibbleIsland } from '@/theme/illustrations/illustrations';
import { TabList } from '../lists/TabList';
import { t } from './texts';
import { TripCard } from './TripCard';
import { useTripList } from './useTripList';

const { setSearchActiveFilters } = ClassifiedFiltersSlice.actions;

/** Any of the guest's tabs: its route tells which. */
export default function TripTabView() {
  const dispatch = useDispatch();
  const tab = useRoute().name.replace('TRIP_LIST_', '') as TripListStatusType;
  const { tripsByStatus, isWhole, fetchingStatus, load } = useTripList();

  function searchRentals() {
    dispatch(setSearchActiveFilters({ category: CategoryEnum.VACATIONS_RENTALS, type: 'offering' }));
    dispatch(navigateToSearchClassifiedListAction());
  }

  return (
    <TabList
      bookings={tripsByStatus[tab]}
      status={fetchingStatus}
      isWhole={isWhole}
      load={load}
      card={(booking) => <TripCard booking={booking} />}
      rowDelay={60}
      empty={{
        icon: <IconMibbleIsland size={80} />,
        subtitle: t('noBookingTitle'),
        description: t('noBookingDescription'),
        isButtonDisplayed: true,
        text: t('buttonLabel'),
        onPress: searchRentals,
      }}
    />
  );
}
