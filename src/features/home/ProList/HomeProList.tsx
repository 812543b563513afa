import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Paged } from '@/core/paging';
import { useTypedSelector } from '@/core/useTypedSelector';
import { EmptyProProfileCard } from '@/domain/pros/components/card/EmptyProProfileCard';
import { ProProfileSearchCard } from '@/domain/pros/components/card/ProProfileSearchCard';
import type { ProProfileSearchItem } from '@/domain/pros/model/ProProfileSearch';
import { ProProfileListHomeSelectors, ProProfileListHomeSlice } from '@/domain/pros/store/proSearchSlices';
import { navigateToProProfilePublicScreen } from '@/navigation/destinations/proProfile';
import { SearchEmptyState } from '@/theme/illustrations/illustrations';
import { METRICS } from '@/theme/tokens';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { PagedList } from '@/ui/list/PagedList';
import { LocationFilter } from '../tabs/LocationFilter';
import { useUnderHeader } from '../tabs/useUnderHeader';
import { proQuery, randomOffset, restartProList, selectHomeLocation } from '../tasks/homeLists';
import { homeScreenT as t } from '../texts';

const ROW_HEIGHT = 140;
const NB_PLACEHOLDERS = 10;

const keyOf = ({ profileId }: ProProfileSearchItem) => profileId;
const placeholder = (key?: number) => (
  <EmptyProProfileCard key={key} width="100%" height={ROW_HEIGHT} style={styles.flush} />
);

/** The professionals around the home's place. */
export default function HomeProList() {
  const dispatch = useDispatch();
  const items = useTypedSelector(ProProfileListHomeSelectors.items);
  const nbItems = useTypedSelector(ProProfileListHomeSelectors.nbItems);
  const status = useTypedSelector(ProProfileListHomeSelectors.statusType);
  const { offset, limit } = useTypedSelector(ProProfileListHomeSelectors.queryFilters);
  const location = useTypedSelector(selectHomeLocation);
  const underHeader = useUnderHeader();

  const list = useMemo(
    (): Paged<ProProfileSearchItem> => ({
      items,
      status: items.length ? 'RESOLVED' : status,
      nextStatus: status,
      hasNext: nbItems > offset,
    }),
    [items, status, nbItems, offset],
  );

  function load(which: 'first' | 'next') {
    // A retry asks again for the page that failed; only a pull draws other professionals.
    if (which === 'first' && items.length) {
      for (const action of restartProList(location, randomOffset())) dispatch(action);
    } else {
      dispatch(ProProfileListHomeSlice.actions.getProProfileSearchRequest({ ...proQuery(location, offset), limit }));
    }
  }

  if (!items.length && (status === 'IDLE' || status === 'RESOLVED')) {
    return (
      <View style={[styles.empty, underHeader.contentContainerStyle]}>
        <EmptyContent icon={<SearchEmptyState />} subtitle={t('emptyTitlePro')} description={t('emptyDescription')} />
      </View>
    );
  }

  const card = (proProfile: ProProfileSearchItem) => (
    <ProProfileSearchCard
      proProfile={proProfile}
      onPress={() => dispatch(navigateToProProfilePublicScreen(proProfile.profileId, { trackingOrigin: 'pro list' }))}
      style={styles.card}
    />
  );

  return (
    <PagedList
      {...underHeader}
      testID="home-pros"
      list={list}
      load={load}
      keyOf={keyOf}
      row={(proProfile) => (status === 'PENDING' ? placeholder() : card(proProfile))}
      header={
        <View style={styles.header}>
          <LocationFilter title={t('proSearchTitle')} />
        </View>
      }
      skeleton={Array.from({ length: NB_PLACEHOLDERS }, (_, index) => placeholder(index))}
      onEndReachedThreshold={1}
    />
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: METRICS.SPACING_12 },
  // Cards and placeholders take turns in the same rows: of one height, they move nothing.
  card: { minHeight: ROW_HEIGHT, paddingVertical: METRICS.SPACING_12 },
  flush: { marginTop: 0 },
  empty: { flex: 1, margin: METRICS.SPACING_24 },
});
