import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ClassifiedsSlice, SearchClassifiedsSlice } from '@/domain/classified/store/lists/classifiedListSlices';
import { tellFailure, withdrawFailure } from '@/services/answers/askAndTell';
import { useOutcome } from '@/ui/hooks/useOutcome';

const REFRESH_TOAST = { toast: 'failed pull of ads' };

/** The `list` and `load` of the home feed or of a search's results. */
export function useListPages({ actions, selectors }: typeof ClassifiedsSlice | typeof SearchClassifiedsSlice) {
  const dispatch = useDispatch();
  const list = useTypedSelector((state) => selectors.paged(state));
  const currentPage = useTypedSelector((state) => selectors.currentPage(state));
  const error = useTypedSelector((state) => selectors.error(state));

  // The list shows its other failures, but after a failed pull it only has its old rows again.
  const lastLoad = useRef<'first' | 'next'>(undefined);
  useOutcome(list.status, {
    rejected() {
      if (lastLoad.current !== 'first' || !list.items?.length || !error) return;
      dispatch(tellFailure({ ...REFRESH_TOAST, text: error }));
    },
  });

  function load(which: 'first' | 'next') {
    lastLoad.current = which;
    // An error stays until it is closed, and would outlive the pull that succeeds.
    if (which === 'first') dispatch(withdrawFailure(REFRESH_TOAST));
    dispatch(actions.requestClassifieds({ page: which === 'first' ? 1 : currentPage + 1 }));
  }
  return { list, load };
}
