import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { ProProfileOptionsSlice } from '@/domain/pros/store/ProProfileOptionsSlice';

/** Loads what a professional has left of their options: it decides whether a job ad must be paid for. */
export function useProProfileOptions(proProfileId: string | undefined) {
  const dispatch = useDispatch();
  useEffect(() => {
    if (proProfileId) dispatch(ProProfileOptionsSlice.actions.getProProfileOptionsRequest({ proProfileId }));
  }, [dispatch, proProfileId]);
}
