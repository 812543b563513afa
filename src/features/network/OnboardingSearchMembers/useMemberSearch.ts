import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  SearchMemberRelationsSelectors,
  SearchMemberRelationsSlice,
} from '@/domain/network/store/SearchMemberRelationsSlice';
import { useTimeout } from '@/ui/hooks/useTimeout';

const PAUSE_MS = 500;

const { request, requestSuccess, requestFailure } = SearchMemberRelationsSlice.actions;

const queryIsValid = (query: string) => query.trim().length > 0;

/** What is typed, searched for after a pause or at once by `search`. The last outcome stays until the next. */
export function useMemberSearch() {
  const dispatch = useDispatch();
  const isFetching = useTypedSelector(SearchMemberRelationsSelectors.isFetching);
  const [query, setQuery] = useState('');
  const [isTyping, setTyping] = useState(false);
  // The store may hold the members of another visit: only an answer heard here counts.
  const [stage, setStage] = useState<'initial' | 'answered' | 'failed'>('initial');
  const isValid = queryIsValid(query);

  useActionObserver(requestSuccess, () => isValid && setStage('answered'));
  useActionObserver(requestFailure, () => isValid && setStage('failed'));

  function search() {
    if (!isValid) return;
    dispatch(request({ terms: query }));
    setTyping(false);
  }

  useTimeout(search, isTyping && PAUSE_MS, query);

  function changeQuery(text: string) {
    setQuery(text);
    setTyping(queryIsValid(text));
    if (!queryIsValid(text)) setStage('initial');
  }

  return { query, changeQuery, search, stage, isLoading: isValid && (isTyping || isFetching) };
}
