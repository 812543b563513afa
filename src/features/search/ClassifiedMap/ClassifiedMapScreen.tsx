import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { isIos } from '@/core/flavour';
import { useEffectEvent as useLatestCallback } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedViewedSlice } from '@/domain/classified/store/ClassifiedViewedSlice';
import { SearchClassifiedsSelectors } from '@/domain/classified/store/lists/classifiedListSlices';
import { INITIAL_REGION_FRANCE } from '@/domain/location/model/mapDefaults';
import { hasFiltersBoundingBox, type ActiveFilters } from '@/domain/search/model/filters/ActiveFilters';
import { ClassifiedFiltersSelectors, ClassifiedFiltersSlice } from '@/domain/search/store/ClassifiedFiltersSlice';
import { NavigationActions } from '@/navigation/actions';
import { navigateToFiltersAction } from '@/navigation/destinations/search';
import { useOnNavigate } from '@/navigation/useOnNavigate';
import type { MapHandle } from '@/platform/map/MapProps';
import { MapView } from '@/platform/map/MapView';
import type { MapRegion } from '@/platform/position/Coordinate';
import { toDayKey } from '@/ui/calendar/Period';
import { useIsInFront } from '@/ui/focus/useIsInFront';
import { useAndroidBackButton } from '@/ui/hooks/useAndroidBackButton';
import { useUpdate } from '@/ui/hooks/useUpdate';
import type { ListHandle } from '@/ui/list/List';
import { ScreenFrame } from '@/ui/screen/ScreenFrame';
import { useModal } from '@/ui/sheet/useModal';
import { useRecentSearch } from '../hooks/useRecentSearch';
import { useSearchPath } from '../hooks/useSearchPath';
import { filtersOfAnswers, type VacationAnswers } from '../VacationSheet/VacationAnswers';
import { VacationClassifiedSearchBottomSheet } from '../VacationSheet/VacationClassifiedSearchBottomSheet';
import { ClassifiedMapCardView } from './ClassifiedMapCardView';
import { ClassifiedsListModal } from './ClassifiedsListModal';
import type { CalendarHandle } from './LocationAndDatesInput';
import { HEADER_HEIGHT, MapFiltersHeader } from './MapFiltersHeader';
import { PriceMarkers } from './PriceMarkers';
import { boxOfCorners, filtersOfPlace, getRegionFromLocation, regionOfBox, regionOfSearch } from './searchAreas';
import { useListSheet } from './useListSheet';
import { useMapResultsEvent } from './useMapResultsEvent';

const ROUTE = 'CLASSIFIED_MAP_SCREEN';
const MAP_PADDING = { top: HEADER_HEIGHT, right: 0, bottom: isIos() ? 65 : 100, left: 0 };

const { updateSearchActiveFilters, requestClassifiedsFromMapLocation } = ClassifiedFiltersSlice.actions;

/** The current search on a map. Like the list, it never asks for the first page: the change of the filters has. */
export default function ClassifiedMapScreen() {
  return <ScreenFrame>{useSearchPath(ROUTE) && <MapSearch />}</ScreenFrame>;
}

function MapSearch() {
  const dispatch = useDispatch();
  const map = useRef<MapHandle>(null);
  const list = useRef<ListHandle>(null);
  const calendar = useRef<CalendarHandle>(null);
  const search = useTypedSelector(ClassifiedFiltersSelectors.searchActiveFilters);
  useMapResultsEvent(search);
  useRecentSearch(!!search.location);

  const isCustomLocation = !search.location && hasFiltersBoundingBox(search);
  const [isEverywhereLocation, setIsEverywhereLocation] = useState(false);
  if (isEverywhereLocation && search.location) setIsEverywhereLocation(false);

  function showRegion(region: MapRegion | null, duration?: number) {
    if (region) map.current?.animateToRegion(region, duration);
  }

  // A link may bring another search while the screen is in front.
  const [visits, setVisits] = useState(0);
  useOnNavigate(ROUTE, () => setVisits((count) => count + 1), { onMount: false });
  const isInFront = useIsInFront();
  const showSearch = useLatestCallback(() => showRegion(regionOfSearch(search)));
  useEffect(() => {
    if (isInFront) showSearch();
  }, [isInFront, visits, showSearch]);

  // The card shows the list's own record: its heart follows, and it leaves when the ad does.
  const ads = useTypedSelector(SearchClassifiedsSelectors.items);
  const [selectedUuid, setSelectedUuid] = useState<string>();
  const selectedAd = selectedUuid ? ads?.find(({ uuid }) => uuid === selectedUuid) : undefined;
  if (selectedUuid && !selectedAd) setSelectedUuid(undefined);
  const deselect = () => setSelectedUuid(undefined);
  const sheet = useListSheet({ isCustomLocation, hasCard: !!selectedAd });

  const select = useLatestCallback((uuid: string) => {
    const ad = ads?.find((one) => one.uuid === uuid);
    if (!ad) return;
    setSelectedUuid(uuid);
    if (ad.slug) dispatch(ClassifiedViewedSlice.actions.setIsViewedRequest({ slug: ad.slug }));
    sheet.hide();
  });

  const isDragged = useRef(false);
  function startDrag() {
    isDragged.current = true;
    deselect();
  }

  async function searchDraggedArea() {
    if (!isDragged.current) return;
    isDragged.current = false;
    const area = await map.current?.getMapBoundaries();
    if (area) dispatch(requestClassifiedsFromMapLocation(boxOfCorners(area.southWest, area.northEast)));
  }

  const rewindList = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  useUpdate(rewindList, [search]);

  function goBack() {
    if (sheet.position === 'middle') dispatch(NavigationActions.back());
    else {
      deselect();
      rewindList();
      sheet.moveTo('middle');
    }
    return true;
  }
  useAndroidBackButton(goBack);

  function changeFromHeader(changes: ActiveFilters) {
    dispatch(updateSearchActiveFilters(changes));
    if ('location' in changes && !changes.location && !hasFiltersBoundingBox(changes)) setIsEverywhereLocation(true);
  }

  function changePlace(changes: ActiveFilters) {
    showRegion(changes.location ? getRegionFromLocation(changes.location) : INITIAL_REGION_FRANCE);
    changeFromHeader(changes);
  }

  function widenSearch(changes: ActiveFilters) {
    showRegion(regionOfBox(changes));
    dispatch(updateSearchActiveFilters(changes));
    sheet.moveTo('bottom');
  }

  function planStay(answers: VacationAnswers) {
    const { location } = answers;
    const changes = { ...filtersOfAnswers(answers, toDayKey), ...(location && filtersOfPlace(location)) };
    if (Object.keys(changes).length > 0) dispatch(updateSearchActiveFilters(changes));
    showRegion(getRegionFromLocation(location), 0);
  }

  const openFilters = () => dispatch(navigateToFiltersAction());

  return (
    <>
      <MapView
        ref={map}
        initialRegion={INITIAL_REGION_FRANCE}
        mapPadding={MAP_PADDING}
        onPress={deselect}
        onPanDrag={startDrag}
        onRegionChangeComplete={searchDraggedArea}
        style={StyleSheet.absoluteFill}
      >
        <PriceMarkers selectedUuid={selectedUuid} onSelect={select} />
      </MapView>
      <MapFiltersHeader
        calendarRef={calendar}
        isCustomLocation={isCustomLocation}
        isEverywhereLocation={isEverywhereLocation}
        displayShadow={sheet.position !== 'top'}
        onLocationFilterChange={changePlace}
        onFiltersChanges={changeFromHeader}
        onNavigateToFilters={openFilters}
        onBackAction={goBack}
      />
      {selectedAd && <ClassifiedMapCardView classified={selectedAd} />}
      <ClassifiedsListModal
        sheet={sheet}
        listRef={list}
        onPressChangeDates={() => calendar.current?.open()}
        onPressOpenFilters={openFilters}
        onFiltersChanges={widenSearch}
      />
      <VacationClassifiedMapBottomSheetView onChange={planStay} />
    </>
  );
}

function VacationClassifiedMapBottomSheetView({ onChange }: { onChange(answers: VacationAnswers): void }) {
  const { isVisible, open, handleClose } = useModal();
  useOnNavigate(ROUTE, (params) => params?.shouldOpenVacationRentalSearchWorkflow && open());
  return <VacationClassifiedSearchBottomSheet isVisible={isVisible} onClose={handleClose} onChange={onChange} />;
}
