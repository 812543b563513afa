import { useTypedSelector } from '@/core/useTypedSelector';
import { BookingStatusHelper, type BookingStatus } from '@/domain/bookings/model/booking/BookingStatus';
import { TripSelectors } from '@/domain/bookings/store/TripSlice';
import { DEFAULT_LOCATION } from '@/domain/location/model/mapDefaults';
import { AddressBlock } from '../../ad/AddressBlock';
import { useRental } from '../useRental';

const isAccepted = (status: BookingStatus) =>
  BookingStatusHelper.isApproved(status) || BookingStatusHelper.isPaid(status);

export function ClassifiedAddressSection() {
  const { uuid, rental } = useRental();
  const location = rental?.location;
  const hasBooked = useTypedSelector((state) =>
    TripSelectors.trips(state).some(({ classified, status }) => classified?.uuid === uuid && isAccepted(status)),
  );
  if (!location) return null;

  const { latitude, longitude } = location;
  // A rental without coordinates stands on the default point, which a map would show as its place.
  const isDefaultPlace = latitude === DEFAULT_LOCATION.latitude && longitude === DEFAULT_LOCATION.longitude;
  return <AddressBlock coordinate={isDefaultPlace ? undefined : location} isAddressHidden={!hasBooked} />;
}
