import type { ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { AutoCompleteRecentLocationType } from '@/forms/location/AutoCompleteRecentLocationType';
import { textEntry } from '@/platform/input/textEntry';
import type { Coordinate } from '@/platform/position/Coordinate';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { PAGE_COLUMN } from '@/ui/layout/PAGE_COLUMN';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { GeolocationServiceQVLLocation } from '../../geocoding/GeolocationServiceQVLLocation';
import { placeAt, type Geocoding } from '../../geocoding/placeAt';
import { getRadius, viewportOfBox } from '../../model/geometry';
import type { LocationValue } from '../../model/LocationValue';
import type { BoundingBox, PlaceInfos } from '../../model/PlaceInfos';
import type { Prediction } from '../../model/Prediction';
import { useAutoComplete } from '../search/useAutoComplete';
import { useBusyKey } from '../search/useBusyKey';
import { useGoogleSession } from '../search/useGoogleSession';
import type { Picks } from '../search/usePicks';
import { homeLocationOf, useShownRecents, type RecentLocations } from './ownPlaces';
import { GeolocationInfoItem, LocationInfoItem, LocationInfoType } from './suggestionRows';
import { autoCompleteSuggestionT as t } from './texts';

const DEBOUNCE = { debounceDelay: 600, debounceMaxWait: 2000 };
const DEFAULT_BOX: BoundingBox = [0, 0.1, 0, 0.1];

export interface SuggestionSources extends Geocoding {
  context?: AutoCompleteRecentLocationType;
  recentLocations?: RecentLocations;
  picks: Picks;
}

interface Props extends SuggestionSources {
  searchedString: string;
  onPicked(location: LocationValue): void;
}

/** The map draws the place's true size, which its details don't give. */
async function getSizedDetails(place: PlaceInfos) {
  const result = await GeolocationServiceQVLLocation.getLocationDetails(place);
  const radius = getRadius(viewportOfBox(place.boundingBox ?? DEFAULT_BOX));
  return result.ok ? { ...result, value: { ...result.value, radius } } : result;
}

/** What the map's search field offers while it has the focus. */
export function AutoCompleteSuggestionView(props: Props) {
  const { searchedString, provider, searchTypes, recentLocations, picks, onPicked } = props;
  const { context = AutoCompleteRecentLocationType.OTHER } = props;
  const isForAd = context === AutoCompleteRecentLocationType.OTHER;
  const showsOwnPlaces = context !== AutoCompleteRecentLocationType.PRO_EDITION;

  const isAdmin = useTypedSelector(CurrentUserSelectors.isAdmin) && isForAd;
  const home = homeLocationOf(useTypedSelector(CurrentUserSelectors.currentUser));
  const recents = useShownRecents(recentLocations?.list, searchedString, provider);
  const { sessionToken, getGoogleDetails } = useGoogleSession();
  const search = useAutoComplete(searchedString, { ...DEBOUNCE, provider, searchTypes, sessionToken });
  const retry = !search.state.length && search.retry;
  const isFruitless = !search.state.length && search.isAnswered;
  const [busyKey, runOnce] = useBusyKey<string>();

  function pickLocation(location?: LocationValue) {
    if (!location) return;
    picks.cancelPick();
    if (isForAd && location.provider !== 'local') recentLocations?.onSave?.(location);
    onPicked(location);
  }

  const rowProps = (key: string, find: () => Promise<LocationValue | undefined>) => ({
    isLoading: busyKey === key,
    onPress: () => runOnce(key, async () => pickLocation(await find())),
  });
  const geocode = (coordinate: Coordinate) => placeAt(coordinate, { provider, searchTypes });

  async function fetchDetails(prediction: Prediction) {
    if (prediction.provider === 'google') return picks.resolve(getGoogleDetails(prediction));
    if (prediction.provider === 'qvl') return picks.resolve(getSizedDetails(prediction.rawInfos));
  }

  if (!recents.length && !search.state.length && !home) {
    if (!search.isLoading && !isFruitless && !retry) return null;
    return (
      <View {...textEntry.keepFocusProps} style={styles.panel}>
        {search.isLoading && <ActivityIndicator color={COLORS.BRAND} />}
        {isFruitless && <Text style={styles.none}>{t('nosuggestion')}</Text>}
        {retry && <LoadFailure onRetry={retry} />}
      </View>
    );
  }

  return (
    <ScreenFrame statusBar={null}>
      <ScrollView {...textEntry.keepFocusProps} keyboardShouldPersistTaps="always" contentContainerStyle={styles.list}>
        <GeolocationInfoItem {...rowProps('position', () => picks.locate(geocode))} />
        {showsOwnPlaces && home && (
          <TitledList title={t('yourHome')}>
            <LocationInfoItem
              type={LocationInfoType.HOME}
              locationInfo={home}
              {...rowProps('home', () => picks.resolve(geocode(home.coordinate)))}
            />
          </TitledList>
        )}
        {showsOwnPlaces && recents.length > 0 && (
          <TitledList title={t('recentSearch')}>
            {recents.map((location) => (
              <LocationInfoItem
                key={location.id}
                type={LocationInfoType.SAVED}
                locationInfo={location}
                onPress={() => pickLocation(location)}
                onDelete={() => recentLocations?.onDelete(location)}
              />
            ))}
          </TitledList>
        )}
        {search.state.length > 0 && (
          <TitledList title={t('suggestedSearch')}>
            {search.state.map((prediction) => (
              <LocationInfoItem
                key={prediction.id}
                type={LocationInfoType.NEW}
                locationInfo={prediction}
                isAdmin={isAdmin}
                {...rowProps(prediction.id, () => fetchDetails(prediction))}
              />
            ))}
          </TitledList>
        )}
        {isFruitless && <Text style={[styles.none, styles.belowOwn]}>{t('nosuggestion')}</Text>}
        {retry && <LoadFailure onRetry={retry} />}
      </ScrollView>
    </ScreenFrame>
  );
}

function TitledList({ title, children }: { title: string; children: ReactNode }) {
  return (
    <>
      <Text role="heading" size="tiny" fontWeight={700} style={styles.title}>
        {title.toUpperCase()}
      </Text>
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  panel: { minHeight: 150, justifyContent: 'center', backgroundColor: COLORS.WHITE },
  belowOwn: { padding: METRICS.SPACING_24 },
  none: { textAlign: 'center', color: COLORS.NEUTRAL_400 },
  list: { ...PAGE_COLUMN, paddingVertical: METRICS.SPACING_8 },
  title: {
    paddingTop: METRICS.SPACING_16,
    paddingBottom: METRICS.SPACING_4,
    paddingHorizontal: METRICS.SPACING_16,
    letterSpacing: 0.5,
    color: COLORS.NEUTRAL_400,
  },
});
