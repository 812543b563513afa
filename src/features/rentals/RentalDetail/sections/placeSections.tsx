/*
 * Draws the parts of the page that tell of the place: its equipments, its description and its
 * address. Each takes the uuid or the record from `useRental` and returns null when it has nothing
 * to show, so that no title or separator is left alone. Equipments have a request of their own,
 * with their own loading and failure, apart from the rental's. The address also looks at the
 * member's trips, to know whether a booking has been accepted.
 */
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BookingStatusHelper, type BookingStatus } from '@/domain/bookings/model/booking/BookingStatus';
import { rentalAdT as t } from '@/domain/bookings/model/rental/texts';
import { TripSelectors } from '@/domain/bookings/store/TripSlice';
import { DEFAULT_LOCATION } from '@/domain/location/model/mapDefaults';
import { navigateToEquipments } from '@/navigation/destinations/classifiedDetail';
import { METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Column } from '@/ui/layout/Column';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { AddressBlock, Description } from '../../ad/blocks';
import { SectionFailure } from '../../ad/SectionFailure';
import { EquipmentList, EquipmentsSkeleton, hasWords, sortByPosition } from '../../Equipments/equipmentRows';
import { useEquipments } from '../../Equipments/useEquipments';
import { SectionTitle, Separator } from '../../sectionLayout';
import { useRental } from '../useRental';

/**
 * The list is cut at this number, and the button appears only beyond it: at 7 equipments, not at
 * 6.
 */
const NB_EQUIPMENTS_SHOWN = 6;

/**
 * Approved and paid both count: a stay remains accepted when its status moves from one to the
 * other.
 */
const isAccepted = (status: BookingStatus) =>
  BookingStatusHelper.isApproved(status) || BookingStatusHelper.isPaid(status);

export function Equipments() {
  const dispatch = useDispatch();
  const { uuid } = useRental();
  const { categories, isLoading, hasFailed, load } = useEquipments(uuid);
  // One list across all categories, sorted after flattening, so that the first six are the first
  // of the whole and not of one category.
  const all = sortByPosition(categories.flatMap(({ equipments }) => equipments));
  // Waits for the end of loading and for the absence of failure, or the skeleton and the retry
  // block could never show. An empty list fails `some` and hides the section as well.
  if (!isLoading && !hasFailed && !all.some(hasWords)) return null;

  return (
    <>
      {isLoading && <EquipmentsSkeleton />}
      {hasFailed && <SectionFailure title={t('equipments.title')} onRetry={load} />}
      {all.length > 0 && (
        <Column gap={METRICS.SPACING_24}>
          <EquipmentList title={t('equipments.title')} equipments={all.slice(0, NB_EQUIPMENTS_SHOWN)} />
          {all.length > NB_EQUIPMENTS_SHOWN && (
            <FullWidthButton
              type="secondary"
              size="medium"
              text={t('equipments.seeMore')}
              onPress={() => dispatch(navigateToEquipments({ uuid }))}
            />
          )}
        </Column>
      )}
      <Separator />
    </>
  );
}

/**
 * Three cases: a description shows at once, even during a reload; none yet while loading shows the
 * skeleton; none after loading shows nothing.
 */
export function ClassifiedDescriptionSection() {
  const { rental, isLoading } = useRental();
  const description = rental?.description;
  if (!description && !isLoading) return null;

  // The skeleton copies the shape of the text: a title, six full lines and a short last one.
  return (
    <>
      {description ? (
        <Column gap={14}>
          <SectionTitle>{t('description.title')}</SectionTitle>
          <Description text={description} />
        </Column>
      ) : (
        <Skeleton gap={METRICS.SPACING_12}>
          <Bone width="40%" height={22} />
          {Array.from({ length: 6 }, (_, line) => (
            <Bone key={line} />
          ))}
          <Bone width="20%" />
        </Skeleton>
      )}
      <Separator />
    </>
  );
}

export function ClassifiedAddressSection() {
  const { uuid, rental } = useRental();
  const location = rental?.location;
  // One accepted trip for this rental is enough, whatever the others are. A trip without a
  // classified compares undefined with a string and so never matches. The hook stands before the
  // early return to keep the order of hooks stable.
  const hasStay = useTypedSelector((state) =>
    TripSelectors.trips(state).some(({ classified, status }) => classified?.uuid === uuid && isAccepted(status)),
  );
  // Covers both a rental not yet there and a record without a location.
  if (!location) return null;

  const { latitude, longitude } = location;
  // A rental without coordinates stands on the default point, which a map would show as its place.
  const isDefault = latitude === DEFAULT_LOCATION.latitude && longitude === DEFAULT_LOCATION.longitude;
  // Both coordinates must equal the default for the point to be withheld: a rental that shares
  // only its latitude keeps its place. The address is still to come until a stay is accepted.
  return <AddressBlock coordinate={isDefault ? undefined : location} isAddressToCome={!hasStay} />;
}
