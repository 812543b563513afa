import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ProJob } from '@/domain/members/model/pro/ProProfile';
import type { ProProfileSearchFilters } from '@/domain/pros/model/ProProfileSearch';
import { JobsSelectors, JobsSlice } from '@/domain/pros/store/JobsSlice';
import { ProProfileSearchSelectors, ProProfileSearchSlice } from '@/domain/pros/store/proSearchSlices';
import { DEFAULT_PRO_SEARCH_LIMIT as limit } from '@/links/routeMap/generateAppFiltersFromPath';
import { Keyboard } from '@/platform/input/Keyboard';
import { textEntry } from '@/platform/input/textEntry';
import { METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { TrackedBackButton } from '@/ui/header/TrackedBackButton';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { SearchBar } from '@/ui/input/SearchBar';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { AutoCompleteList } from '../jobs/AutoCompleteList';
import { ProProfileSearchResult } from './ProProfileSearchResult';
import { ProSearchFilterList } from './ProSearchFilterList';
import { t } from './texts';

const { clearProProfileResults, getProProfileSearchRequest } = ProProfileSearchSlice.actions;
const { getJobsRequest, resetJobs } = JobsSlice.actions;

/** The directory of professionals. It opens on the last search, and runs none until the member asks. */
export default function ProSearchScreen() {
  const dispatch = useDispatch();
  const filters = useTypedSelector((state) => ProProfileSearchSelectors.queryFilters(state).filters);
  const jobs = useTypedSelector(JobsSelectors.items);
  const [text, setText] = useState(filters.keywords);
  // A link may bring another search while the screen is open.
  useUpdate(() => setText(filters.keywords), [filters.keywords]);

  // The professions' picker reads the same suggestions.
  useEffect(() => () => void dispatch(resetJobs()), [dispatch]);

  function search(changes: Partial<ProProfileSearchFilters>) {
    dispatch(clearProProfileResults());
    dispatch(resetJobs());
    dispatch(getProProfileSearchRequest({ filters: { ...filters, keywords: text, ...changes }, offset: 0, limit }));
  }

  function changeText(label: string) {
    setText(label);
    if (!label) dispatch(resetJobs());
    else if (label !== filters.keywords) dispatch(getJobsRequest({ label }));
  }

  function pickJob({ label }: ProJob) {
    setText(label);
    search({ keywords: label });
    trackQvlEvent('search - pro search job autocomplete selected', { job: label });
    Keyboard.dismiss();
  }

  return (
    <Screen header="bar" title={t('titlePro')} left={<TrackedBackButton />} scrolls={false}>
      <View style={styles.field}>
        <SearchBar
          autoFocus
          placeholder={t('searchbar_placeholderPro')}
          value={text}
          onChangeText={changeText}
          onTextCleared={() => changeText('')}
          onSubmitEditing={() => search({})}
          onBlur={() => dispatch(resetJobs())}
        />
      </View>
      {jobs.length ? (
        <ScreenScrollView contentContainerStyle={styles.suggestions}>
          <View {...textEntry.keepFocusProps}>
            <AutoCompleteList data={jobs} currentQuery={text} onPress={pickJob} />
          </View>
        </ScreenScrollView>
      ) : (
        <>
          <ProSearchFilterList filters={filters} onFiltersChange={search} />
          <ProProfileSearchResult />
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  field: { paddingTop: METRICS.SPACING_16, paddingHorizontal: METRICS.SPACING_24 },
  suggestions: { paddingVertical: METRICS.SPACING_8 },
});
