import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { HandledByEnum } from '@/domain/classified/model/records/sharedFields';
import { ClassifiedPublicationStatus } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { useClassifiedDetailContext } from '@/domain/classified-sections/components/ClassifiedDetailContext';
import { carouselHeightOf } from '@/domain/classified-sections/components/ImagesCarousel';
import { useLeaveAd } from '@/domain/classified-sections/components/useLeaveAd';
import { useLanguage } from '@/i18n/useLanguage';
import { navigateToClassifiedOverviewScreen } from '@/navigation/destinations/classifiedCreation';
import { IconEdit, IconShare } from '@/theme/icons/icons';
import { METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { DEFAULT_HEADER_HEIGHT } from '@/ui/header/Header';
import { HeaderAnimated } from '@/ui/header/HeaderAnimated';
import { TrackedPressable } from '@/ui/touch/TrackedPressable';
import { RETURN_TO_AD } from './RETURN_TO_AD';
import { t } from './texts';

const RIPPLE = { borderless: true, radius: 24 };

/** Transparent over the pictures, and solid once they have passed under it. `animatedValue` is the page's offset. */
export function ClassifiedHeader({ animatedValue }: { animatedValue: SharedValue<number> }) {
  const { classified } = useClassifiedContext();
  const isPendingMember = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPending);
  const picturesHeight = carouselHeightOf(useWindowDimensions());
  const { top } = useSafeAreaInsets();
  const leave = useLeaveAd();

  return (
    <HeaderAnimated
      animatedValue={animatedValue}
      isAlwaysVisible={!classified?.nbImages}
      scrollHeight={picturesHeight - (top + DEFAULT_HEADER_HEIGHT)}
      smoothness={1}
      goBackAction={leave}
      rightHeader={(color) => !isPendingMember && <RightHeader color={color} />}
    />
  );
}

const RightHeader = memo(function RightHeader({ color }: { color: string }) {
  useLanguage();
  const dispatch = useDispatch();
  const { newClassified: ad, isMyClassified } = useClassifiedContext();
  const { modalManager, onHandleTenantPackAction } = useClassifiedDetailContext();

  return (
    <View style={styles.row}>
      {isMyClassified && ad && ad.handledBy !== HandledByEnum.PRO && (
        <TrackedPressable
          aria-label={t('edit')}
          label={TOUCH.EDIT_CLASSIFIED}
          android_ripple={RIPPLE}
          hitSlop={{ left: METRICS.SPACING_2 }}
          onPress={() => dispatch(navigateToClassifiedOverviewScreen(ad, RETURN_TO_AD))}
          style={styles.button}
        >
          <IconEdit size={20} color={color} />
        </TrackedPressable>
      )}
      {ad?.publicationStatus === ClassifiedPublicationStatus.PUBLISHED && (
        <TrackedPressable
          aria-label={t('share')}
          label={TOUCH.SHARE}
          android_ripple={RIPPLE}
          hitSlop={{ right: METRICS.SPACING_2 }}
          onPress={() => onHandleTenantPackAction?.(modalManager?.open, 'share')}
          style={styles.button}
        >
          <IconShare size={20} color={color} />
        </TrackedPressable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-end' },
  // Padding rather than `hitSlop`, which ends at the row's edge and which a browser doesn't know.
  button: { paddingVertical: 14, paddingHorizontal: METRICS.SPACING_12 },
});
