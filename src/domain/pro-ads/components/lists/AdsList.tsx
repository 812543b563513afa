/*
 * Shows the first few ads of a profile, in one form for its owner and another for visitors. The
 * page hook gives the list and its loader, and the store gives the total. The loading status then
 * decides between placeholders, an empty state, cards and a retry line. The owner also gets a
 * button to create an ad, and cards wrapped in the sheets that act on them, whose changes come
 * back here as a reload of the first page.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import { CARD_HEIGHT } from '@/domain/classified-cards/components/card/cardSizes';
import { ClassifiedCard } from '@/domain/classified-cards/components/ClassifiedCard';
import { EmptyClassifiedCardView } from '@/domain/classified-cards/components/EmptyClassifiedCardView';
import { ProSectionTitle } from '@/domain/pros/components/ProSectionTitle';
import { proProfileClassifiedsSelector } from '@/domain/pros/store/profile/ProProfileClassifiedsSlice';
import { proT } from '@/domain/pros/texts';
import { navigateToClassifiedSelectTypeScreenAction } from '@/navigation/destinations/classifiedManagement';
import { navigateToProProfileClassifiedList } from '@/navigation/destinations/professionals';
import { navigateToMyProClassifiedsAction } from '@/navigation/destinations/proProfile';
import { IconPlus } from '@/theme/icons/icons';
import { AdsEmptyState } from '@/theme/illustrations/illustrations';
import { COLORS, METRICS } from '@/theme/tokens';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { EmptyContent } from '@/ui/card/EmptyContent';
import { Bone, Skeleton } from '@/ui/skeleton/Skeleton';
import { useProfileAdPages } from '../../hooks/useAdPages';
import { CLASSIFIEDS_COUNT_TO_LOAD, LATEST_ADS_COUNT } from '../../model/pageSizes';
import { AdSheets } from '../card/AdSheets';
import { ClassifiedLargeCard, ClassifiedLargeCardSkeleton } from '../card/ClassifiedLargeCard';
import { InlineFailure } from '../InlineFailure';

interface Props {
  proProfileId: string;
  ownerId: string;
  isMyProfile?: boolean;
  /** The screen asks for the ads itself. */
  isClassifiedsAlreadyLoaded?: boolean;
  onCreateAdPressed?(): void;
  /** The owner is back from editing or archiving an ad. The list reloads by itself. */
  onAdChanged?(): void;
}

/** A profile's latest ads, within a page that scrolls and gives the margins: large cards for its owner. */
export function AdsList(props: Props) {
  const { proProfileId, ownerId, isMyProfile, isClassifiedsAlreadyLoaded, onCreateAdPressed, onAdChanged } = props;
  const dispatch = useDispatch();
  // A visitor's first page is also that of the whole list, which goes on from it.
  const pageSize = isMyProfile ? LATEST_ADS_COUNT : CLASSIFIEDS_COUNT_TO_LOAD;
  const { list, load } = useProfileAdPages(proProfileId, ownerId, pageSize);
  const total = useTypedSelector((state) =>
    proProfileClassifiedsSelector.getProClassifiedsTotalItems(state, proProfileId),
  );
  // `items` is missing until a page has come, and the default lets the code below count and slice
  // without a check.
  const { items = [], status } = list;
  // IDLE counts as loading because the first render comes before the effect has asked for
  // anything. Without it a failed or empty look could flash first.
  const isLoading = status === 'IDLE' || status === 'PENDING';

  // Lets the effect call the current `load` without having it as a dependency, so a new function
  // at each render doesn't start a new request.
  const loadFirst = useEffectEvent(() => load('first'));
  // Runs again when the profile changes, and also if the screen stops loading the ads itself.
  useEffect(() => {
    if (!isClassifiedsAlreadyLoaded) loadFirst();
  }, [isClassifiedsAlreadyLoaded, proProfileId]);

  function createAd() {
    onCreateAdPressed?.();
    dispatch(navigateToClassifiedSelectTypeScreenAction());
  }

  // Loads this list afresh, then tells the parent, which may have figures of its own to renew.
  function reload() {
    load('first');
    onAdChanged?.();
  }

  const seeAll = () =>
    dispatch(
      isMyProfile
        ? navigateToMyProClassifiedsAction(proProfileId)
        : navigateToProProfileClassifiedList({ ownerId, proProfileId }),
    );

  // While a page is loading, placeholders stand in for the cards, on a reload too. A failure that
  // left no items falls through to an empty list of cards, and the retry line above is then all
  // there is.
  function rows() {
    if (isLoading) {
      return Array.from({ length: LATEST_ADS_COUNT }, (_, index) =>
        isMyProfile ? (
          <ClassifiedLargeCardSkeleton key={index} />
        ) : (
          <EmptyClassifiedCardView key={index} style={styles.placeholder} />
        ),
      );
    }
    // The status is checked as well as the length, so that a failed load isn't presented as a
    // profile without ads.
    if (status === 'RESOLVED' && !items.length) {
      return (
        <EmptyContent icon={<AdsEmptyState />} subtitle={proT(isMyProfile ? 'youHaveNoAdYet' : 'proHasNoAdYet')} />
      );
    }
    const Card = isMyProfile ? ClassifiedLargeCard : ClassifiedCard;
    // A page may hold more ads than this block shows, hence the cut.
    return items.slice(0, LATEST_ADS_COUNT).map((ad) => <Card key={ad.uuid} classified={ad} />);
  }

  // A visitor's title has three cases: a known total is shown even during a load, an unknown one
  // gives a bone while loading, and after a failure there is no title. The last button compares
  // the larger of the total and the loaded count with the limit, so a total that hasn't come
  // counts as 0 and the items decide.
  return (
    <View style={styles.block}>
      {isMyProfile ? (
        <>
          <ProSectionTitle size="h4">{proT('ads')}</ProSectionTitle>
          <FullWidthButton text={proT('createAd')} icon={<IconPlus color={COLORS.WHITE} />} onPress={createAd} />
        </>
      ) : total === undefined ? (
        isLoading && (
          <Skeleton>
            <Bone width={160} height={26} />
          </Skeleton>
        )
      ) : (
        <ProSectionTitle>{proT('proAdsNumber', { number: total })}</ProSectionTitle>
      )}
      {status === 'REJECTED' && <InlineFailure onRetry={() => load('first')} />}
      {isMyProfile ? (
        <AdSheets profileId={proProfileId} onAdChanged={reload}>
          {rows()}
        </AdSheets>
      ) : (
        rows()
      )}
      {Math.max(total ?? 0, items.length) > LATEST_ADS_COUNT && (
        <FullWidthButton type="secondary" text={proT(isMyProfile ? 'seeAllMyAds' : 'seeAll')} onPress={seeAll} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: METRICS.SPACING_24 }, placeholder: { height: CARD_HEIGHT } });
