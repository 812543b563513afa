/*
 * Gives a screen the stored record of an ad, its loading status and a function to request it.
 * While the record is held, the hook also declares it in use.
 */
import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { LegacyClassifiedDetailSlice } from '@/domain/classified/store/details/LegacyClassifiedDetailSlice';
import {
  NewClassifiedDetailsByIdSelectors,
  NewClassifiedDetailSlice,
} from '@/domain/classified/store/details/NewClassifiedDetailSlice';

const { addClassifiedDetailsUsage, clearClassifiedDetails } = LegacyClassifiedDetailSlice.actions;

/** What is held of an ad. The caller says when to `load` it. */
export function useRentalAd(uuid: string | undefined, slug = '') {
  const dispatch = useDispatch();
  const classified = useTypedSelector((state) => NewClassifiedDetailsByIdSelectors.item(state, uuid));
  const status = useTypedSelector((state) => NewClassifiedDetailsByIdSelectors.statusType(state, uuid));
  // Stable while uuid and slug are unchanged, so a caller can list it in an effect. Without a uuid
  // it does nothing.
  const load = useCallback(() => {
    if (uuid) dispatch(NewClassifiedDetailSlice.actions.requestNewClassified({ uuid, slug }));
  }, [dispatch, uuid, slug]);

  // Unused, the record would age out under this screen.
  const storedSlug = classified?.slug;
  // Use starts once a record with a slug is stored. If the slug changes, the cleanup releases the
  // old one before the new one is declared.
  useEffect(() => {
    if (!storedSlug) return;
    dispatch(addClassifiedDetailsUsage({ slug: storedSlug }));
    return () => void dispatch(clearClassifiedDetails({ slug: storedSlug }));
  }, [dispatch, storedSlug]);

  return { classified, status, load };
}
