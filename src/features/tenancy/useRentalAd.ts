import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  NewClassifiedDetailsByIdSelectors,
  NewClassifiedDetailSlice,
} from '@/domain/classified/store/details/NewClassifiedDetailSlice';

/** What is held of an ad. The caller says when to `load` it. */
export function useRentalAd(uuid: string | undefined, slug = '') {
  const dispatch = useDispatch();
  const classified = useTypedSelector((state) => NewClassifiedDetailsByIdSelectors.item(state, uuid));
  const status = useTypedSelector((state) => NewClassifiedDetailsByIdSelectors.statusType(state, uuid));
  const load = useCallback(() => {
    if (uuid) dispatch(NewClassifiedDetailSlice.actions.requestNewClassified({ uuid, slug }));
  }, [dispatch, uuid, slug]);
  return { classified, status, load };
}
