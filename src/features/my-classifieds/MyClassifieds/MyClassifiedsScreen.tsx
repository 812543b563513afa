/*
 * Lists the member's own ads in sections and opens one shared options sheet for the ad that was
 * chosen. The store holds the ads under the member's vanity, `rowsOf` turns them into headings and
 * cards, and the list draws each row by its kind. A load is asked for on focus, after a long
 * absence and by the list itself. Its result comes back through the selector, not from the call.
 */
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { Classified } from '@/domain/classified/model/records/Classified';
import { requestAllOwnAds, UserClassifiedsSelectors } from '@/domain/classified/store/lists/UserClassifiedsSlice';
import { NavigationActions } from '@/navigation/actions';
import { IconMibbleAdsHeart } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { getNavigationType } from '@/ui/focus/navigationType';
import { onLongAbsence } from '@/ui/hooks/onLongAbsence';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { useSubscriptionWhileFocus } from '@/ui/hooks/useSubscriptionWhileFocus';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { AnimatedListItem } from '@/ui/list/AnimatedListItem';
import { PagedList } from '@/ui/list/PagedList';
import { Screen } from '@/ui/screen/Screen';
import { useModal } from '@/ui/sheet/useModal';
import { useCreateAdButton } from '../ownAds';
import { HorizontalClassifiedCardView, LoadingCards } from './HorizontalClassifiedCardView';
import { OptionsSheet } from './OptionsSheet';
import { rowsOf, type Row } from './rowsByStatus';
import { t } from './texts';

const ROW_STEP_MS = 60;

/**
 * An ad's key is its slug and a heading's is its title key, so both stay the same when a reload
 * changes the order or the counts.
 */
const keyOf = ({ key }: Row) => key;
/**
 * Keeps headings and cards apart for recycling, so that a view made for one is not reused for the
 * other.
 */
const kindOf = ({ kind }: Row) => kind;

/** All the member's ads: active ones, drafts and archives. */
export default function MyClassifiedsScreen() {
  const dispatch = useDispatch();
  const vanity = useTypedSelector(CurrentUserSelectors.userVanity);
  const storedAds = useTypedSelector((state) => UserClassifiedsSelectors.paged(state, vanity));
  // Before the first answer there are no items, which gives no rows. The memo spares the grouping
  // on renders where neither the items nor the vanity have changed.
  const rows = useMemo(() => rowsOf(storedAds.items ?? [], vanity), [storedAds.items, vanity]);
  // The text comes after the spread, so it wins over any text the hook may return.
  const createButton = { ...useCreateAdButton(), text: t('createad') };

  // Does nothing until the member's vanity is known.
  const load = () => vanity && dispatch(requestAllOwnAds(vanity));
  // Other screens fill the same record with shorter pages, and it is forgotten with the profile. After a reading that
  // failed, it may say of a paid ad that it awaits its payment.
  const isSound = !!storedAds.items && !storedAds.hasNext && storedAds.status !== 'REJECTED';
  // Coming here in any other way than back reloads even a complete list. Coming back reloads only
  // if the stored list is missing, has a next page or was rejected, so a return from an ad
  // normally costs no request.
  useDidFocus(() => {
    if (getNavigationType() !== NavigationActions.BACK || !isSound) load();
  });

  useSubscriptionWhileFocus(onLongAbsence, load);

  // Turns true once the opening animation time has passed. Rows drawn later, such as those reached
  // by scrolling, then appear at once and do not wait their turn.
  const [hasOpened, setOpened] = useState(false);
  useTimeout(() => setOpened(true), METRICS.ANIMATE_MEDIUM);

  // Stays set after the sheet closes, since closing changes visibility alone. The sheet thus
  // remains mounted with its content. It holds the ad as it was when chosen, so a reload does not
  // change it.
  const [chosenAd, setChosenAd] = useState<Classified>();
  const { isVisible, open, handleClose } = useModal();
  // Keeps its identity as long as `open` does, so the cards are not handed a new callback on each
  // render.
  const showOptions = useCallback(
    (ad: Classified) => {
      setChosenAd(ad);
      open();
    },
    [open],
  );

  // The index is the ad's rank within its section, so the first card under each heading has index
  // 0.
  const drawRow = (row: Row) =>
    row.kind === 'heading' ? (
      <Text role="heading" size="h6" fontWeight={600} style={styles.heading}>
        {t(row.title, { count: row.count })}
      </Text>
    ) : (
      <AnimatedListItem index={row.rank} delay={ROW_STEP_MS} isImmediate={hasOpened}>
        <HorizontalClassifiedCardView classified={row.ad} onOptions={showOptions} />
      </AnimatedListItem>
    );

  // The footer button is left out while there are no rows, because the empty content carries the
  // same button and would show it twice.
  return (
    <Screen
      title={t('title.mine')}
      scrolls={false}
      footer={rows.length > 0 && <FullWidthButton {...createButton} />}
      over={chosenAd && <OptionsSheet classified={chosenAd} isVisible={isVisible} onClose={handleClose} />}
    >
      <PagedList
        // There is no next page, but a part of the ads that a failure left on screen ends in a retry button.
        list={{ ...storedAds, items: rows, hasNext: storedAds.hasNext && storedAds.status === 'REJECTED' }}
        load={load}
        keyOf={keyOf}
        getItemType={kindOf}
        row={drawRow}
        showsVerticalScrollIndicator={false}
        skeleton={<LoadingCards />}
        empty={
          <View style={styles.empty}>
            <EmptyContent
              icon={<IconMibbleAdsHeart size={72} />}
              subtitle={t('empty')}
              description={t('emptydesc')}
              isButtonDisplayed
              {...createButton}
            />
          </View>
        }
      />
    </Screen>
  );
}

const { SPACING_8, SPACING_24 } = METRICS;

const styles = StyleSheet.create({
  heading: { padding: SPACING_24, paddingBottom: SPACING_8, lineHeight: 24, color: COLORS.BLACK },
  empty: { flexGrow: 1, padding: SPACING_24 },
});
