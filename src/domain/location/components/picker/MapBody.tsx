/*
 * Turns the typed text into suggestions, and a pick into either a selected place or the end of the
 * picking. A suggestion first needs its details, which `picks.resolve` waits for, and then becomes
 * the selection in the context. A recent place or "everywhere" goes straight to `onSubmit`. Recent
 * places and "everywhere" show only while the field is empty; a text without suggestions leads to
 * a notice once the search has ended.
 */
import { View } from 'react-native';
import { Keyboard } from '@/platform/input/Keyboard';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { GeolocationServiceQVLLocation } from '../../geocoding/GeolocationServiceQVLLocation';
import type { LocationSelection } from '../../model/LocationValue';
import type { Prediction } from '../../model/Prediction';
import { useAutoComplete } from '../search/useAutoComplete';
import { useBusyKey } from '../search/useBusyKey';
import { useGoogleSession } from '../search/useGoogleSession';
import { ListSection } from './ListSection';
import { EverywhereListItem, RecentLocationListItem, SuggestedLocationListItem } from './locationRows';
import { useMapContext } from './MapContext';
import { MapEmptyState, PreciseLocationHint } from './pickerNotices';
import { SelectedPlace, type SelectedPlaceProps } from './SelectedPlace';
import { t } from './texts';

/**
 * The helper `type` in the picker's test moves the clock by 300 ms to get its suggestions, so a
 * longer delay has to be followed there.
 */
const DEBOUNCE = { debounceDelay: 300, debounceMaxWait: 600 };

export interface MapBodyProps extends SelectedPlaceProps {
  /**
   * Counts as true when left out. The row submits without a selection, and as it shows only while
   * no place is selected, `onChange` gets undefined.
   */
  isEverywhereOptionEnable?: boolean;
}

/** The selected place, or the lists to choose one from. It has its own side margins, and doesn't scroll. */
export function MapBody({ isEverywhereOptionEnable = true, ...selectedProps }: MapBodyProps) {
  const { searchText, provider, searchTypes, autoCompleteType, picks, ...picker } = useMapContext();
  const { recentLocationSearchList: recents = [] } = picker;
  const { sessionToken, getGoogleDetails } = useGoogleSession();
  const search = useAutoComplete(searchText, { ...DEBOUNCE, provider, sessionToken, searchTypes, autoCompleteType });
  // The id of the suggestion whose details are on their way; its row shows the spinner. A second
  // press on the same row meanwhile makes no second request.
  const [pickedId, runOnce] = useBusyKey<string>();

  // Typing brings the lists back although a place is still selected. This return has to stay below
  // the hooks, which must run in the same order on every render.
  if (picker.selectedLocationInfo && !searchText) return <SelectedPlace {...selectedProps} />;

  // The text goes only once the place has come: after a failure the member picks again without typing.
  async function pickSuggestion(prediction: Prediction) {
    // Ends before the keyboard is closed. The providers that remain each have their own request
    // for the details.
    if (prediction.provider === 'local') return;
    Keyboard.dismiss();
    const place = await picks.resolve(
      prediction.provider === 'google'
        ? getGoogleDetails(prediction)
        : GeolocationServiceQVLLocation.getLocationDetails(prediction.rawInfos, { enableGeoJson: false }),
    );
    // Without a place the text and the suggestions stay as they were.
    if (!place) return;
    // `searchText` is the text at the time of the press. If "L" was there and still is, it is
    // emptied, since it would hide the selected place. If it has become "Li" meanwhile, it stays,
    // and so do its suggestions.
    picker.setSearchText((typed) => (typed === searchText ? '' : typed));
    picker.setSelectedLocationInfo(place);
  }

  // The stored selection is already complete, so it goes out with its own radius and without a
  // request for details.
  function pickRecent(selection: LocationSelection) {
    Keyboard.dismiss();
    picker.onSubmit(selection);
  }

  const hasSuggestions = search.state.length > 0;
  // True only once the search has ended with nothing to show, so neither notice flashes up while
  // it is loading.
  const isFruitless = !!searchText && !search.isLoading && !hasSuggestions;
  // Decides between the two notices, which therefore exclude each other: with a `retry` the
  // failure is shown, without one the empty state.
  const retry = isFruitless && search.retry;
  const isEmpty = isFruitless && !retry;

  return (
    <View>
      {hasSuggestions && (
        <ListSection title={t('suggestions')} isLoading={search.isLoading}>
          {search.state.map((prediction) => (
            <SuggestedLocationListItem
              key={prediction.id}
              item={prediction}
              matchingText={searchText}
              isLoading={prediction.id === pickedId}
              onPress={() => runOnce(prediction.id, () => pickSuggestion(prediction))}
            />
          ))}
        </ListSection>
      )}
      {!searchText && isEverywhereOptionEnable && (
        <ListSection>
          <EverywhereListItem onPress={() => picker.onSubmit()} />
        </ListSection>
      )}
      {!searchText && recents.length > 0 && (
        <ListSection title={t('recentLocation')}>
          {recents.map((selection) => (
            <RecentLocationListItem
              key={`${selection.locationValue.id}-${selection.radius}`}
              item={selection}
              onPress={pickRecent}
              onDelete={() => picker.onDeleteRecentLocationSearchRequest?.(selection)}
            />
          ))}
        </ListSection>
      )}
      {retry && <LoadFailure onRetry={retry} />}
      {isEmpty && <MapEmptyState searchText={searchText} />}
      {selectedProps.preciseLocationRequired && !hasSuggestions && !isEmpty && !retry && <PreciseLocationHint />}
    </View>
  );
}
