import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ClassifiedsSlice, SearchClassifiedsSlice } from '@/domain/classified/store/lists/classifiedListSlices';
import { useOutcome } from '@/ui/hooks/useOutcome';

const uuid = 'failed pull of ads';

/** The `list` and `load` of the home feed or of a search's results. */
export function useListPages({ actions, selectors }: typeof ClassifiedsSlice | typeof SearchClassifiedsSlice) {
  const dispatch = useDispatch();
  const list = useTypedSelector((state) => selectors.paged(state));
  const currentPage = useTypedSelector((state) => selectors.currentPage(state));
  const error = useTypedSelector((state) => selectors.error(state));

  // The list shows its other failures, but after a failed pull it only has its old rows again.
  const lastAsked = useRef<'first' | 'next'>(undefined);
  useOutcome(list.status, {
    rejected() {
      if (lastAsked.current !== 'first' || !list.items?.length || !error) return;
      dispatch(ToastSlice.actions.pushError({ message: { text: error }, uuid }));
    },
  });

  function load(which: 'first' | 'next') {
    lastAsked.current = which;
    // An error stays until it is closed, and would outlive the pull that succeeds.
    if (which === 'first') dispatch(ToastSlice.actions.removeMessage({ uuid }));
    dispatch(actions.requestClassifieds({ page: which === 'first' ? 1 : currentPage + 1 }));
  }
  return { list, load };
}
