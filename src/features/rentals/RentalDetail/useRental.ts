import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import { normalizeLabelsFromGenericClassifed } from '@/domain/bookings/model/rental/normalizeRlxClassified';
import { ClassifiedsSelectors } from '@/domain/bookings/store/rlx/ClassifiedsSlice';
import { isOwnedBy } from '@/domain/classified/model/records/isOwnedBy';
import { ProfileInfoSelectors } from '@/domain/members/store/ProfileInfoSlice';
import { useNavigationParam } from '@/navigation/useNavigationParam';

/** The rental of the screen. While it loads, `rental` is absent, or the poorer record of a list. */
export function useRental() {
  const uuid = useNavigationParam('RLX_CLASSIFIED_DETAIL', 'uuid') ?? '';
  const rental = useTypedSelector((state) => ClassifiedsSelectors.selectItemById(state, uuid));
  const status = useTypedSelector((state) => ClassifiedsSelectors.selectStatusById(state, uuid));
  // Without a status, it is about to be asked for.
  return { uuid, rental, status, isLoading: !status || status === StatusType.PENDING };
}

/**
 * What the member has just seen of the rental, until its own record comes. Only for what is looked at, and never a price:
 * whatever acts waits for the rental.
 */
export function useOpenedCard() {
  const { uuid } = useRental();
  const card = useNavigationParam('RLX_CLASSIFIED_DETAIL', 'classified');
  const member = useTypedSelector(CurrentUserSelectors.currentUser);
  // An open screen that another rental reaches keeps the former card. And from their own, hosts are led on to their page.
  if (!card || card.uuid !== uuid || (member && isOwnedBy(member, card))) return undefined;

  const { title, thumbnail, hasDiscount, city, country, attributes } = card;
  return {
    title,
    coverPhoto: thumbnail,
    labels: normalizeLabelsFromGenericClassifed(card),
    hasDiscount,
    location: { city, countryCode: country },
    details: { nbSleepingPlaces: attributes?.nbSleepingPlaces, nbBedrooms: attributes?.nbBedrooms },
  };
}

/** The host, once a record has named them, and their summary. */
export function useOwner() {
  const owner = useRental().rental?.owner;
  const id = owner?.id ?? '';
  const profileInfo = useTypedSelector((state) => ProfileInfoSelectors.profileInfo(state, { id }));
  const profileStatus = useTypedSelector((state) => ProfileInfoSelectors.requestProfileInfoStatus(state, { id }));
  return { owner: id ? owner : undefined, profileInfo, profileStatus };
}
