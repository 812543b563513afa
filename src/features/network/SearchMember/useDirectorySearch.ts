import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  SearchMemberRelationsSelectors,
  SearchMemberRelationsSlice,
} from '@/domain/network/store/SearchMemberRelationsSlice';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useTimeout } from '@/ui/hooks/useTimeout';

const PAUSE_MS = 800;
const MIN_LENGTH = 3;

/** What is typed, searched for after a pause or at once by `search`, and what there is to show for it. */
export function useDirectorySearch() {
  const dispatch = useDispatch();
  const memberId = useTypedSelector(CurrentUserSelectors.userUuid);
  const status = useTypedSelector(SearchMemberRelationsSelectors.statusType);
  const hasNoMemberFound = useTypedSelector(SearchMemberRelationsSelectors.hasNoMemberFound);
  const [query, setQuery] = useState('');
  // Until this very text is asked for: the answer to an earlier one must not pass for its own.
  const [isTyping, setTyping] = useState(false);
  const isValid = !!query.trim() && query.length >= MIN_LENGTH;

  function search() {
    if (!isValid) return;
    trackQvlEvent('referral - directory searched', { query });
    dispatch(SearchMemberRelationsSlice.actions.request({ terms: query, memberId }));
    setTyping(false);
  }

  useTimeout(search, isValid && PAUSE_MS, query);

  function changeQuery(text: string) {
    if (text === query) return;
    setTyping(true);
    setQuery(text);
  }

  function stage() {
    if (!isValid) return 'welcome';
    if (isTyping || status === 'PENDING') return 'waiting';
    if (status === 'REJECTED') return 'failed';
    return hasNoMemberFound ? 'nobody' : 'found';
  }

  return { query, changeQuery, search, stage: stage() };
}
