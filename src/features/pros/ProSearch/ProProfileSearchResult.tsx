import { memo, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ProProfileList } from '@/domain/pros/components/card/ProProfileList';
import { ProSectionTitle } from '@/domain/pros/components/ProSectionTitle';
import { ProProfileSearchSelectors, ProProfileSearchSlice } from '@/domain/pros/store/proSearchSlices';
import { useLanguage } from '@/i18n/useLanguage';
import { IconClassified } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { useUpdate } from '@/ui/hooks/useUpdate';
import type { ListHandle } from '@/ui/list/List';
import { resultT as t } from './texts';

const { clearProProfileResults, getProProfileSearchRequest } = ProProfileSearchSlice.actions;

/** What the stored search has found. It takes no props, so that typing doesn't redraw it. */
export const ProProfileSearchResult = memo(function ProProfileSearchResult() {
  useLanguage();
  const dispatch = useDispatch();
  const list = useTypedSelector(ProProfileSearchSelectors.paged);
  const status = useTypedSelector(ProProfileSearchSelectors.statusType);
  const nbItems = useTypedSelector(ProProfileSearchSelectors.nbItems);
  const query = useTypedSelector(ProProfileSearchSelectors.queryFilters);

  const trackFirstPage = useEffectEvent(() => {
    if (query.offset !== query.limit) return;
    trackQvlEvent('search - pro search page viewed', {
      nb_results_total: nbItems,
      search_terms: query.filters.keywords,
      search_location: query.filters.location?.locationValue.name,
      source: 'pro tab',
    });
  });
  useEffect(() => {
    if (status === 'RESOLVED') trackFirstPage();
  }, [status]);

  const listRef = useRef<ListHandle>(null);
  const isStarting = status === 'PENDING' && !query.offset;
  useUpdate(() => {
    if (isStarting) listRef.current?.scrollToOffset({ offset: 0, animated: false });
  }, [isStarting]);

  function load(which: 'first' | 'next') {
    if (which === 'first') dispatch(clearProProfileResults());
    dispatch(getProProfileSearchRequest(which === 'first' ? { ...query, offset: 0 } : query));
  }

  if (status === 'IDLE' && !list.items?.length) return null;

  return (
    <ProProfileList
      ref={listRef}
      testID="pro-results"
      trackingOrigin="pro list"
      list={list}
      load={load}
      header={
        <View style={styles.title}>
          {nbItems > 0 && <ProSectionTitle size="h4">{t('resultTitle', { nbItems })}</ProSectionTitle>}
        </View>
      }
      empty={
        <View style={styles.empty}>
          <EmptyContent icon={<IconClassified size={72} color={COLORS.GREY_2} />} subtitle={t('emptyTitle')} />
        </View>
      }
    />
  );
});

const styles = StyleSheet.create({
  // Its room is kept, so that the cards come where their placeholders stood.
  title: { minHeight: METRICS.SPACING_36, justifyContent: 'center', paddingHorizontal: METRICS.SPACING_24 },
  empty: { flexGrow: 1, padding: METRICS.SPACING_24, paddingBottom: METRICS.SPACING_64 * 2 },
});
