import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ProProfileList } from '@/domain/pros/components/card/ProProfileList';
import { ProProfileListHomeSelectors, ProProfileListHomeSlice } from '@/domain/pros/store/proSearchSlices';
import { SearchEmptyState } from '@/theme/illustrations/illustrations';
import { METRICS } from '@/theme/tokens';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { LocationFilter } from '../tabs/LocationFilter';
import { useUnderHeaderProps } from '../tabs/useUnderHeaderProps';
import { proQuery, randomOffset, restartProList, selectHomeLocation } from '../tasks/homeLists';
import { homeScreenT as t } from '../texts';

/** The professionals around the home's place. */
export default function HomeProList() {
  const dispatch = useDispatch();
  const list = useTypedSelector(ProProfileListHomeSelectors.paged);
  const { items = [], status } = list;
  const { offset, limit } = useTypedSelector(ProProfileListHomeSelectors.queryFilters);
  const location = useTypedSelector(selectHomeLocation);
  const underHeaderProps = useUnderHeaderProps();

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
      // On a small phone the header leaves too little room for it.
      <ScrollView contentContainerStyle={[styles.filling, underHeaderProps.contentContainerStyle]}>
        <View style={styles.empty}>
          <EmptyContent icon={<SearchEmptyState />} subtitle={t('emptyTitlePro')} description={t('emptyDescription')} />
        </View>
      </ScrollView>
    );
  }

  return (
    <ProProfileList
      {...underHeaderProps}
      testID="home-pros"
      trackingOrigin="pro list"
      list={list}
      load={load}
      header={
        <View style={styles.header}>
          <LocationFilter title={t('proSearchTitle')} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  header: { paddingVertical: METRICS.SPACING_12 },
  filling: { flexGrow: 1 },
  empty: { flexGrow: 1, padding: METRICS.SPACING_24 },
});
