import { useMemo, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Paged } from '@/core/paging';
import { useEffectEvent as useLatestCallback } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { SearchClassifiedsSelectors } from '@/domain/classified/store/lists/classifiedListSlices';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { METRICS } from '@/theme/tokens';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { ScreenSize } from '@/ui/layout/ScreenSize';
import type { SheetHandle } from '@/ui/sheet/SheetHandle';
import { HEADER_HEIGHT } from './MapFiltersHeader';

const POSITIONS = ['bottom', 'middle', 'top'] as const;
type Position = (typeof POSITIONS)[number];

/** The card has faded by then. */
const RETURN_DELAY_MS = 300;

/** During a drag's search, and after it has failed, the store holds the former ads: they are for the markers only. */
function useListedAds(): Paged<Classified> {
  const storedList = useTypedSelector(SearchClassifiedsSelectors.paged);
  const error = useTypedSelector(SearchClassifiedsSelectors.error);
  const isLoading = storedList.status === 'PENDING';
  const [isOutdated, setIsOutdated] = useState(false);
  if (isOutdated !== (isLoading || (isOutdated && !!error))) setIsOutdated(!isOutdated);
  return useMemo(
    () => (isOutdated ? { ...storedList, items: undefined, error } : storedList),
    [storedList, isOutdated, error],
  );
}

/** What the first page brought; nothing while it loads. */
function outcomeOf({ items, error }: Paged<Classified>) {
  if (error) return 'failure';
  return items && (items.length > 0 ? 'ads' : 'nothing');
}

export type ListSheet = ReturnType<typeof useListSheet>;

/** Where the sheet of results stands: it leaves for a card, sinks for the map's own searches, rises to tell of no result. */
export function useListSheet({ isCustomLocation, hasCard }: { isCustomLocation: boolean; hasCard: boolean }) {
  const ref = useRef<SheetHandle>(null);
  const hasRisen = useRef(false);
  /** None while it is hidden. */
  const [position, setPosition] = useState<Position | undefined>('middle');
  const hasAds = useTypedSelector((state) => !!SearchClassifiedsSelectors.items(state)?.length);
  const hasExtended = !!useFeatureFlag(NewFeaturesEnum.SEARCH_CLASSIFIED_EXTENDED_RESULTS_RADIUS_50KM)?.isUsed;

  // The stops don't move while a search loads.
  const list = useListedAds();
  const outcome = outcomeOf(list);
  const [lastOutcome, setLastOutcome] = useState(outcome);
  if (outcome && outcome !== lastOutcome) setLastOutcome(outcome);
  const hasMessage = lastOutcome === 'nothing' || lastOutcome === 'failure';
  const isShort = lastOutcome === 'nothing' && !hasExtended;

  // The root view's size tells nobody that it changed.
  useWindowDimensions();
  const room = ScreenSize.get().height - HEADER_HEIGHT;
  const { top } = useSafeAreaInsets();
  const snapPoints = useMemo(
    // At the top its edge slips into the white that closes the header, clear of the chips.
    () =>
      isShort ? [120, 350] : [120, room / 2 + (hasMessage ? METRICS.SPACING_44 : 0), room - top + METRICS.SPACING_4],
    [isShort, hasMessage, room, top],
  );

  function moveTo(next: Position) {
    setPosition(next);
    ref.current?.snapToIndex(POSITIONS.indexOf(next));
  }

  function hide() {
    setPosition(undefined);
    hasRisen.current = false;
    ref.current?.dismiss();
  }

  useUpdate(() => {
    if (!position) return;
    if (outcome && hasMessage) moveTo('middle');
    else if (isCustomLocation && hasAds && position !== 'bottom') moveTo('bottom');
  }, [outcome]);
  useTimeout(() => moveTo(outcome && hasMessage ? 'middle' : 'bottom'), !position && !hasCard && RETURN_DELAY_MS);

  const onChange = useLatestCallback((index: number) => {
    if (index < 0 || !position) return;
    // A sheet that isn't laid out yet ignores its `ref`, and a quick answer comes before that.
    if (!hasRisen.current && position !== POSITIONS[index]) moveTo(position);
    else setPosition(POSITIONS[index]);
    hasRisen.current = true;
  });

  return { list, position, hasExtended, moveTo, hide, sheetProps: { ref, index: 1, snapPoints, onChange } };
}
