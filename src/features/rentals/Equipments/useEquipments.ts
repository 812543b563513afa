import { useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';
import { StatusType } from '@/core/StatusType';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { EquipmentsSelectors, EquipmentsSlice } from '@/domain/bookings/store/rlx/EquipmentsSlice';

/** A rental's equipment by category, asked for unless it is held. */
export function useEquipments(uuid: string) {
  const dispatch = useDispatch();
  const status = useTypedSelector((state) => EquipmentsSelectors.statusById(state, uuid));
  const categories = useTypedSelector((state) => EquipmentsSelectors.itemsById(state, uuid));

  const load = () => void dispatch(EquipmentsSlice.actions.fetchEquipments(uuid));
  const loadOnce = useEffectEvent(() => status !== StatusType.RESOLVED && load());
  useLayoutEffect(() => void loadOnce(), [uuid]);

  // Without a status, it is about to be asked for.
  const isLoading = !status || status === StatusType.PENDING;
  return { categories, isLoading, hasFailed: status === StatusType.REJECTED, load };
}
