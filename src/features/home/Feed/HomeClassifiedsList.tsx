/*
 * Draws the home feed: a two-column list of ads under a stack of sections, some of them shown on a
 * condition. The ads come from ClassifiedsSlice through useListPages, and the slugs already viewed
 * are read from the store and handed to the list. Two refs tie the parts together: one gives the
 * renewal hook its hold on the list, the other lets the button of the empty feed open the location
 * filter, which sits in the Title section.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ClassifiedViewedSelectors } from '@/domain/classified/store/ClassifiedViewedSlice';
import { ClassifiedsSlice } from '@/domain/classified/store/lists/classifiedListSlices';
import { ClassifiedsList, type ListSection } from '@/domain/classified-cards/components/list/ClassifiedsList';
import { useListPages } from '@/domain/classified-cards/components/list/useListPages';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { navigateToSponsorCenter } from '@/navigation/destinations/sponsorship';
import { device } from '@/platform/device/device';
import { CoeurMibble } from '@/theme/illustrations/CoeurMibble';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import type { ListHandle } from '@/ui/list/List';
import { LocationFilter } from '../tabs/LocationFilter';
import { useUnderHeaderProps } from '../tabs/useUnderHeaderProps';
import { homeScreenT as t } from '../texts';
import { useBabysitting } from '../useBabysitting';
import { BabysittingWidgetView } from './sections/BabysittingWidgetView';
import { CategoryShortcutView } from './sections/CategoryShortcutView';
import { HomeBannerCarouselHighlight } from './sections/HomeBannerCarouselHighlight';
import { ICON_TYPES, PendingCard } from './sections/PendingCard';
import { useFeedRenewal } from './useFeedRenewal';
import { useFeedVisits } from './useFeedVisits';

/** A phone's window ends within the first row. */
const NB_PLACEHOLDERS = device.isTablet ? 4 : 2;

/** The latest ads around the home's place, below the shortcuts and the banner. */
export default function HomeClassifiedsList() {
  const dispatch = useDispatch();
  const { list, load } = useListPages(ClassifiedsSlice);
  const viewedSlugs = useTypedSelector(ClassifiedViewedSelectors.classifiedsViewedSlugRecord);
  // Without a current user this is false, and the referral card stays hidden.
  const isPending = useTypedSelector((state) => !!CurrentUserSelectors.currentUser(state)?.isPending);
  const babysitting = useBabysitting(NewFeaturesEnum.BABYSITTING__HOME_WIDGET);
  const underHeaderProps = useUnderHeaderProps();
  const locationFilter = useRef<{ open(): void }>(null);

  // This screen is loaded late, at times after the first answer: held ads or a failure count too.
  const isStarted = list.status !== 'IDLE';
  // It is told whether the list has left IDLE, and runs even while this component draws nothing.
  useFeedVisits(isStarted);
  const feed = useRef<ListHandle>(null);
  // It gets the ref and not the handle, which is still null here: the list mounts only once
  // isStarted is true.
  useFeedRenewal(feed);
  // React needs the same hooks in the same order at each render, so a new hook has to go above
  // this return.
  if (!isStarted) return null;

  // A section that is off stays in the array with isDisplayed false, so the keys and their order
  // are the same at every render.
  const sections: ListSection[] = [
    {
      key: 'PendingMember',
      isDisplayed: isPending,
      render: () => (
        <PendingCard
          text={t('findReferralText')}
          icon={ICON_TYPES.TIPS}
          actionText={t('findReferralButton')}
          actionLabel={TOUCH.COMPLETE_PROFILE}
          actionFunction={() => dispatch(navigateToSponsorCenter())}
        />
      ),
    },
    { key: 'CategoriesRender', isDisplayed: true, render: renderCategories },
    { key: 'Banner', isDisplayed: true, render: () => <HomeBannerCarouselHighlight /> },
    {
      key: 'Babysitting',
      isDisplayed: babysitting.isOffered,
      // One hook result decides both whether the widget shows and what its press does.
      render: () => <BabysittingWidgetView onPress={babysitting.open} />,
    },
    {
      key: 'Title',
      isDisplayed: true,
      // This section also fills the ref that the empty feed's button uses: hide it, and that
      // button does nothing.
      render: () => <LocationFilter ref={locationFilter} title={t('latestAdsTitle')} />,
    },
  ];

  // The header's props are spread first, so a prop named below wins over one of the same name
  // among them.
  return (
    <ClassifiedsList
      {...underHeaderProps}
      ref={feed}
      testID="home-feed"
      list={list}
      load={load}
      numColumns={2}
      sections={sections}
      nbPlaceholders={NB_PLACEHOLDERS}
      classifiedsViewedSlugRecord={viewedSlugs}
      disableIsViewedIfAuthor
      emptyContent={{
        subtitle: t('emptyTitle'),
        description: t('emptyDescription'),
        isButtonDisplayed: true,
        text: t('emptyCTA'),
        // The ref is read at the press, not at the render, when the filter may not be mounted yet.
        onPress: () => locationFilter.current?.open(),
      }}
      endList={renderEndOfList}
    />
  );
}

/**
 * Kept outside the component, so it is the same function at every render. The title is still
 * looked up when the section is drawn, not when the module loads.
 */
const renderCategories = () => (
  <>
    <Text role="heading" size={18} fontWeight={600} style={styles.title}>
      {t('bestCategoriesTitle')}
    </Text>
    <CategoryShortcutView />
  </>
);

/**
 * Handed over as a function, so the list decides when the heart and its words are built.
 */
const renderEndOfList = () => (
  <View style={styles.end}>
    <CoeurMibble style={styles.heart} />
    <Text style={styles.endText}>{t('endlist')}</Text>
  </View>
);

const styles = StyleSheet.create({
  title: { marginBottom: METRICS.SPACING_12, paddingHorizontal: METRICS.SPACING_24, color: COLORS.BLACK },
  end: { alignItems: 'center', gap: METRICS.SPACING_8 },
  heart: { width: METRICS.GRID_64, height: METRICS.GRID_64 },
  endText: { lineHeight: 24, textAlign: 'center', color: COLORS.NEUTRAL_400 },
});
