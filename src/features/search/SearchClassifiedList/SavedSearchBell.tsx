/*
 * Draws the bell of the results header, which either saves the current search or opens the options
 * of its saved entry. Which of the two applies depends on the list of saved searches, so a press
 * made before that list is known is held until it is. While a save, a change of the entry or the
 * list itself is pending, a spinner takes the bell's place.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useTypedSelector } from '@/core/useTypedSelector';
import { SavedSearchSelectors, type SavedSearchEntry } from '@/domain/search/store/SavedSearchSlice';
import { IconBell, IconBellOutline } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { usePressOnceKnown } from '@/ui/hooks/useKnown';
import { useModal } from '@/ui/sheet/useModal';
import { BackgroundRippleColor } from '@/ui/touch/BackgroundRippleColor';
import { RipplePressable } from '@/ui/touch/RipplePressable';
import { BottomSheetSavedSearchOptions } from '../components/BottomSheetSavedSearchOptions';
import { useSavedSearchesKnown } from '../hooks/useSavedSearch';
import { resultsT } from '../texts';
import { bellT as t } from './texts';

interface Props {
  /** The one that stands for the current search. */
  savedSearch: SavedSearchEntry | undefined;
  /**
   * Not called if the list, once known, turns out to hold the current search.
   */
  onSave(): void;
}

/** Outlined, it saves the search; filled, it opens the options of the saved one. */
export function SavedSearchBell({ savedSearch, onSave }: Props) {
  const { isVisible, open, handleClose } = useModal();
  const statusTypeSave = useTypedSelector(SavedSearchSelectors.statusTypeSave);
  // After a failed request the bell is back, though nothing is known yet: a press then waits for
  // the next answer, and an empty list lets the save go ahead.
  const known = useSavedSearchesKnown();
  // Whoever presses before that is known wants the search saved, and may find that it is.
  const save = usePressOnceKnown(known, () => !savedSearch && onSave());
  // The spinner replaces the button, so none of these states can be met with a second press.
  const isWaiting =
    statusTypeSave === 'PENDING' ||
    savedSearch?.statusType === 'PENDING' ||
    known.status === 'PENDING' ||
    save.isWaiting;

  // The sheet stands outside the condition, so it stays mounted while the spinner and the bell
  // change places.
  return (
    <>
      {isWaiting ? (
        <ActivityIndicator accessibilityLabel={t('waiting')} color={COLORS.BRAND} />
      ) : (
        <RipplePressable
          aria-label={savedSearch ? t('saved') : resultsT('saveSearch')}
          backgroundRippleColor={BackgroundRippleColor.WHITE}
          android_ripple={{ borderless: true, radius: 24 }}
          hitSlop={{ left: 12, right: 12 }}
          onPress={savedSearch ? open : save.press}
          style={styles.bell}
        >
          {savedSearch ? (
            <IconBell size={24} color={COLORS.BRAND} backgroundColor={COLORS.BRAND} />
          ) : (
            <IconBellOutline size={24} color={COLORS.BLACK} />
          )}
        </RipplePressable>
      )}
      <BottomSheetSavedSearchOptions savedSearch={savedSearch} isVisible={isVisible} onClose={handleClose} />
    </>
  );
}

/**
 * With the hit slop of 12 on either side, a bell 44 wide answers to presses over a width of 68.
 */
const styles = StyleSheet.create({
  bell: {
    width: METRICS.GRID_44,
    height: METRICS.GRID_44,
    borderRadius: METRICS.GRID_24,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
