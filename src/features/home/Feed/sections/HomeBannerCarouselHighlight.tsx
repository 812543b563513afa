/*
 * Shows the marketing banners of the home feed as a horizontal pager. It asks for them if the
 * slice is still IDLE, and again when the member's locale changes; it draws a skeleton while the
 * answer is awaited, then the remote banners or a single built-in one. A press is tracked, its
 * address is resolved into an action, and that action is dispatched, marked with its origin if it
 * navigates.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { logger } from '@/core/logger';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BannerSelectors, BannerSlice } from '@/domain/promotions/store/BannerSlice';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { useLanguage } from '@/i18n/useLanguage';
import { addQueryParamsToUrl } from '@/links/addresses/addQueryParamsToUrl';
import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { getActionFromUrl } from '@/links/resolution/getActionFromUrl';
import { getQvlRouteForLanguage } from '@/links/routes/getQvlRouteForLanguage';
import { isNavigationAction } from '@/navigation/actions';
import { homeBanners } from '@/theme/illustrations/pictures';
import { METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { HOME_COLUMN } from '../../tabs/homeLayout';
import { BannerHighlightListItem, ImageSkeleton } from './BannerHighlightListItem';
import { bannerT as t } from './texts';

/**
 * The locale picks the picture and the language picks the route. Any locale but 'fr' gets the
 * English picture. The link leads to vacation rentals on offer for the term 'ski'.
 */
const fallbackBanner = (locale: string, language: string) => ({
  uuid: 'FALLBACK_BANNER_UUID',
  imageSrc: locale === 'fr' ? homeBanners.homeBannerFr : homeBanners.homeBannerEn,
  imageAlt: t('fallback.alt'),
  url: addQueryParamsToUrl(buildQvlURL(getQvlRouteForLanguage('next__ui__results', language)), {
    onlineBookingActivated: true,
    category: CategoryEnum.VACATIONS_RENTALS,
    type: 'offering',
    terms: 'ski',
  }),
});

/** The service's banners, one to a page, or else the built-in one. */
export const HomeBannerCarouselHighlight = memo(function HomeBannerCarouselHighlight() {
  const dispatch = useDispatch();
  const status = useTypedSelector(BannerSelectors.status);
  const remoteBanners = useTypedSelector(BannerSelectors.banners);
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  const language = useLanguage();
  const isRemoteAllowed = useFeatureFlag(NewFeaturesEnum.HOME_PAGE_CLASSIFIED_MARKETING_BANNER)?.isUsed;
  // Paging steps by the scroll view's own width, so a page has to be just as wide: the window, up
  // to the limit of the home's column.
  const width = Math.min(useWindowDimensions().width, HOME_COLUMN.maxWidth);

  useEffectOnce(() => {
    // Any other status means that a request was already made, so mounting again sends no second
    // one.
    if (status === 'IDLE') dispatch(BannerSlice.actions.requestGetBanner());
    return true;
  }, []);
  // Their words are part of their pictures, which go by the member's record: it changes after the texts do.
  useUpdate(() => void dispatch(BannerSlice.actions.requestGetBanner()), [locale]);

  // The caller drops the promise, so a failure to resolve or dispatch has to end in the catch
  // here, or it would become an unhandled rejection.
  async function followLink(url: string) {
    trackQvlEvent('home page - marketing banner clicked');
    try {
      const action = await getActionFromUrl(url);
      // An address that gives no action leaves the member on the home, though the press has
      // already been tracked.
      if (!action) return;
      // Not every action has params; spreading undefined adds nothing, and the origin then stands
      // alone.
      const params = 'params' in action ? (action.params as object) : undefined;
      // The origin comes last and replaces one from the link: { page: 2 } becomes { page: 2,
      // origin: 'homepage_banner' }. An action that doesn't navigate goes out unchanged.
      dispatch(isNavigationAction(action) ? { ...action, params: { ...params, origin: 'homepage_banner' } } : action);
    } catch (error) {
      logger.error('The link of a banner was not resolved', error);
    }
  }

  // While a new request is PENDING, the skeleton also takes the place of banners that the store
  // already holds.
  if (status === 'IDLE' || status === 'PENDING') {
    return (
      <View style={styles.page}>
        <ImageSkeleton />
      </View>
    );
  }

  // The flag being off, a REJECTED request or an empty answer each lead to the built-in banner, so
  // there is always at least one page. With a single page, scrolling is turned off.
  const banners =
    isRemoteAllowed && status !== 'REJECTED' && remoteBanners.length
      ? remoteBanners
      : [fallbackBanner(locale, language)];
  return (
    <ScrollView horizontal pagingEnabled scrollEnabled={banners.length > 1} showsHorizontalScrollIndicator={false}>
      {banners.map(({ uuid, imageSrc, imageAlt, url }) => (
        <View key={uuid} style={[styles.page, { width }]}>
          <BannerHighlightListItem src={imageSrc} alt={imageAlt} onCardPress={() => void followLink(url)} />
        </View>
      ))}
    </ScrollView>
  );
});

/**
 * The padding lies within the page's width, so it sets a margin on both sides of a banner without
 * upsetting the paging.
 */
const styles = StyleSheet.create({ page: { paddingHorizontal: METRICS.SPACING_24 } });
