import { StatusType } from '@/core/StatusType';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedsSelectors } from '@/domain/bookings/store/rlx/ClassifiedsSlice';
import { ProfileInfoSelectors } from '@/domain/members/store/ProfileInfoSlice';
import { useNavigationParam } from '@/navigation/useNavigationParam';

/** The rental of the screen. While it loads, `rental` is absent, or the poorer record of a list. */
export function useRental() {
  const uuid = useNavigationParam('RLX_CLASSIFIED_DETAIL', 'uuid') ?? '';
  const rental = useTypedSelector((state) => ClassifiedsSelectors.selectItemById(state, uuid));
  const status = useTypedSelector((state) => ClassifiedsSelectors.selectStatusById(state, uuid));
  return { uuid, rental, status, isLoading: status === StatusType.PENDING };
}

/** The host, once a record has named them, and their summary. */
export function useOwner() {
  const owner = useRental().rental?.owner;
  const id = owner?.id ?? '';
  const profileInfo = useTypedSelector((state) => ProfileInfoSelectors.profileInfo(state, { id }));
  const profileStatus = useTypedSelector((state) => ProfileInfoSelectors.requestProfileInfoStatus(state, { id }));
  return { owner: id ? owner : undefined, profileInfo, profileStatus };
}
