import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { isIos } from '@/core/flavour';
import { useTypedSelector } from '@/core/useTypedSelector';
import { ReviewAppSelectors, ReviewAppSlice } from '@/domain/support/store/ReviewAppSlice';
import { checkAndOpenURL } from '@/links/outside/checkAndOpenURL';
import { storeReview } from '@/platform/appStore/storeReview';
import { buildSettings } from '@/platform/settings/buildSettings';
import { IconRatingStar } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS, scale } from '@/theme/tokens';
import { TrackedTouchableOpacity } from '@/ui/touch/TrackedTouchableOpacity';
import { AlertModal } from './AlertModal';
import { t } from './texts';

const { setAcceptDate, setLastDeclineDate } = ReviewAppSlice.actions;

const APP_STORE_URL = {
  ANDROID: buildSettings.ANDROID_STORE_URL ?? '',
  IOS: buildSettings.IOS_STORE_URL ?? '',
  IOS_7_OR_LATER_REVIEWS: buildSettings.IOS_STORE_REVIEWS_URL ?? '',
};

async function openReview() {
  if (!isIos()) await checkAndOpenURL(APP_STORE_URL.ANDROID, { isOwn: true });
  else if (await storeReview.isAvailable()) await storeReview.request();
}

/** Asks for a rating in the store. Once raised it stays until it is answered: the system's back is no answer. */
export default function StoreReviewModalView() {
  const dispatch = useDispatch();
  const isRaised = useTypedSelector(ReviewAppSelectors.shouldDisplayReviewModal);
  const [isVisible, setIsVisible] = useState(false);
  if (isRaised && !isVisible) setIsVisible(true);

  function answer(isAccepted: boolean) {
    // It can still be touched while it fades.
    if (!isVisible) return;
    dispatch(isAccepted ? setAcceptDate() : setLastDeclineDate());
    setIsVisible(false);
    if (isAccepted) openReview().catch(() => {});
  }

  return (
    <AlertModal visible={isVisible} aria-label={t('title')} onDismiss={() => answer(false)} onRequestClose={() => {}}>
      <Text role="heading" size="regular" style={styles.title}>
        {t('title')}
      </Text>
      <View aria-hidden style={styles.stars}>
        {[1, 2, 3, 4, 5].map((star) => (
          <View key={star} style={styles.star}>
            <IconRatingStar size={scale(32)} color={COLORS.BRAND} />
          </View>
        ))}
      </View>
      <View style={styles.buttons}>
        <TrackedTouchableOpacity onPress={() => answer(false)} style={styles.button}>
          <Text style={styles.later}>{t('later')}</Text>
        </TrackedTouchableOpacity>
        <TrackedTouchableOpacity onPress={() => answer(true)} style={styles.button}>
          <Text fontWeight={600} style={styles.review}>
            {t('review')}
          </Text>
        </TrackedTouchableOpacity>
      </View>
    </AlertModal>
  );
}

const styles = StyleSheet.create({
  title: { margin: METRICS.SPACING_24, lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
  stars: { flexDirection: 'row', justifyContent: 'center', marginBottom: METRICS.SPACING_24 },
  star: { width: scale(40), alignItems: 'center' },
  buttons: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: COLORS.GREY_1 },
  button: { flex: 1, minHeight: METRICS.GRID_56, justifyContent: 'center', padding: METRICS.SPACING_8 },
  later: { textAlign: 'center', color: COLORS.BLACK },
  review: { textAlign: 'center', color: COLORS.BRAND },
});
