import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { StatusType } from '@/core/StatusType';
import { useEffectEvent } from '@/core/useEffectEvent';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ClassifiedKeys } from '@/domain/classified/model/records/sharedFields';
import { ClassifiedDetailsSlice } from '@/domain/classified/store/details/ClassifiedDetailsSlice';
import { ClassifiedRentalSubscriptionSelectors as subscriptions } from '@/domain/classified/store/details/relatedRecordSlices';
import { formatDate } from '@/i18n/dates/formatDate';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { IconInformation } from '@/theme/icons/icons';
import { IconMibbleStar } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { CloseButton } from '@/ui/header/CloseButton';
import { useAndroidBackButton } from '@/ui/hooks/useAndroidBackButton';
import { Separator } from '@/ui/layout/Separator';
import { StyledPopover } from '@/ui/row/StyledPopover';
import { t as rowT } from '@/ui/row/texts';
import { Screen } from '@/ui/screen/Screen';
import { t as screenT } from '@/ui/screen/texts';
import { ClickableText } from '@/ui/text/ClickableText';
import { TouchableOpacity } from '@/ui/touch/TouchableOpacity';
import { rentalT as t } from './texts';
import { useConfirmation } from './useConfirmation';

/** A holiday rental's subscription has been paid. */
export default function ClassifiedRLXCreationSuccessScreen() {
  const paidAd = useNavigationParam('ADD_RLX_CREATION_SUCCESS_SCREEN', 'classified');
  const { classified, goToClassified, goToCalendar } = useConfirmation(
    'ClassifiedRLXCreationSuccessScreen',
    true,
    paidAd,
  );
  const { uuid, slug, category } = classified;
  useAndroidBackButton(() => {
    goToClassified();
    return true;
  });

  return (
    <Screen
      header="bar"
      left={null}
      right={<CloseButton onClose={goToClassified} />}
      footer={<FullWidthButton text={t('updateCalendar')} onPress={goToCalendar} />}
    >
      <View style={styles.block}>
        <IconMibbleStar size={120} />
        <Text role="heading" size={22} fontWeight={700} style={styles.title}>
          {t('title')}
        </Text>
        <Text style={styles.text}>{t('description')}</Text>
        {!!uuid && !!slug && category === CategoryEnum.VACATIONS_RENTALS && <NextRenewal uuid={uuid} slug={slug} />}
      </View>
      <Separator style={styles.rule} />
      <View style={styles.block}>
        <Text role="heading" size={18} fontWeight={700} style={styles.text}>
          {t('calendarIncentiveTitle')}
        </Text>
        <Text style={styles.text}>{t('calendarIncentiveDescription')}</Text>
      </View>
    </Screen>
  );
}

function NextRenewal({ uuid, slug }: ClassifiedKeys) {
  const dispatch = useDispatch();
  const status = useTypedSelector((state) => subscriptions.statusType(state, slug));
  const expiredAt = useTypedSelector((state) => subscriptions.rentalSubscription(state, slug)?.expiredAt);
  const request = () => dispatch(ClassifiedDetailsSlice.actions.classifiedRentalSubscriptionRequest({ slug, uuid }));
  // Also when one is held: it was read before the payment.
  const requestAnew = useEffectEvent(request);
  useEffect(() => void requestAnew(), []);

  function renderDate() {
    if (status === StatusType.RESOLVED && expiredAt)
      return <Text style={styles.text}>{formatDate(expiredAt, 'P')}</Text>;
    if (!status || status === StatusType.PENDING) {
      return <ActivityIndicator size="small" color={COLORS.BRAND} accessibilityLabel={screenT('loading')} />;
    }
    // Also without a failure: the service may not have heard of the payment yet.
    return (
      <ClickableText label={TOUCH.RETRY} fontWeight={600} onPress={request} style={styles.retry}>
        {screenT('retry')}
      </ClickableText>
    );
  }

  return (
    <View style={styles.renewal}>
      <View style={styles.row}>
        <Text size={16} fontWeight={700} style={styles.text}>
          {t('nextRenewalTitle')}
        </Text>
        <StyledPopover
          from={
            <TouchableOpacity aria-label={rowT('moreInformation')} hitSlop={METRICS.SPACING_16}>
              <IconInformation color={COLORS.GREY_3} size={16} />
            </TouchableOpacity>
          }
        >
          <Text size={12} fontWeight={700} style={styles.tooltip}>
            {t('nextRenewalTooltip')}
          </Text>
        </StyledPopover>
      </View>
      <View style={styles.date}>{renderDate()}</View>
    </View>
  );
}

const { SPACING_4, SPACING_8, SPACING_12, SPACING_24 } = METRICS;

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: SPACING_12 },
  title: { marginTop: SPACING_12, lineHeight: 28, textAlign: 'center', color: COLORS.BLACK },
  text: { lineHeight: 24, textAlign: 'center', color: COLORS.BLACK },
  rule: { marginVertical: SPACING_24 },
  renewal: { alignItems: 'center', gap: SPACING_4, marginTop: SPACING_12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING_8 },
  date: { minHeight: 24, justifyContent: 'center' },
  retry: { color: COLORS.BRAND },
  tooltip: { lineHeight: 16, color: COLORS.WHITE },
});
