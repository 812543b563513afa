import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { PriceAlert } from '@/domain/classified/model/details/PriceAlert';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { BaseCardView } from '@/domain/members/components/card/BaseCardView';
import { UserCardViews } from '@/domain/members/components/card/UserCardViews';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { formatIntlPriceOr } from '@/i18n/money/formatIntlPrice';
import { navigateToContactWebviewAction } from '@/navigation/destinations/messaging';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { BottomSheetModal } from '@/ui/sheet/BottomSheetModal';
import type { SheetBinding } from '../sheets/SheetBinding';
import { tenantFeeTracking } from '../tenantFeeTracking';
import { useTenantFeeRequest } from '../useTenantFeeRequest';
import { AlertsHeading } from './AlertsHeading';
import { ownerT as t } from './texts';

/** From the first digit to the last, with their separators and without the currency. */
const FIGURES = /(\d(?:.*\d)?)/;

/** Who would take the owner's offer, and at which price. */
export function BottomSheetPriceAlertOwner({
  priceAlerts = [],
  ...sheet
}: SheetBinding & { priceAlerts?: PriceAlert[] }) {
  const { newClassified } = useClassifiedContext();
  const hasTenantMatching = !!useFeatureFlag(NewFeaturesEnum.TENANT_MATCHING_MVP)?.isUsed;
  // For the event of a contact.
  useTenantFeeRequest(newClassified, sheet.isVisible && hasTenantMatching);
  const title = t('title', { count: priceAlerts.length });
  const alertsWithUser = priceAlerts.flatMap(({ user, ...alert }) => (user ? [{ ...alert, user }] : []));

  return (
    <BottomSheetModal {...sheet} aria-label={title} showsScrollIndicator={false}>
      <View style={styles.body}>
        <AlertsHeading title={title} />
        {alertsWithUser.map((alert, index) => (
          <View key={alert.uuid} style={[styles.entry, index > 0 && styles.ruled]}>
            <Alert {...alert} />
          </View>
        ))}
      </View>
    </BottomSheetModal>
  );
}

function Alert({ user, price, sentAt }: PriceAlert & { user: User }) {
  const dispatch = useDispatch();
  const { classified, newClassified } = useClassifiedContext();
  const locale = useTypedSelector(CurrentUserSelectors.locale);
  const sentence = t('added', { price: formatIntlPriceOr('')(price, locale, classified?.currency) });
  const [before, figures, after] = sentence.split(FIGURES);

  function contact() {
    trackQvlEvent('ad owner contacted', {
      ad_id: classified?.id,
      ad_category: classified?.category,
      ad_contact_origin: 'price_alert',
      ...tenantFeeTracking(newClassified),
    });
    dispatch(navigateToContactWebviewAction({ firstName: user.firstName || t('contact'), vanity: user.vanity }));
  }

  // The button lies beside the card's link rather than in it, where a screen reader wouldn't reach it.
  return (
    <>
      <BaseCardView user={user} android_ripple={null} activeOpacity={1} style={styles.card}>
        <UserCardViews.FullName />
        <Text size="small" style={styles.sentence}>
          {before}
          <Text size="small" fontWeight={600} style={styles.sentence}>
            {figures}
          </Text>
          {after}
        </Text>
        <Text size="small" style={styles.date}>
          {sentAt}
        </Text>
      </BaseCardView>
      <FullWidthButton size="medium" text={t('contact')} label={TOUCH.CONTACT_MEMBER} onPress={contact} />
    </>
  );
}

const styles = StyleSheet.create({
  body: { paddingTop: METRICS.SPACING_24, paddingHorizontal: METRICS.SPACING_24 },
  entry: { gap: METRICS.SPACING_16, paddingVertical: METRICS.SPACING_24 },
  ruled: { borderTopWidth: 1, borderTopColor: COLORS.GREY_1 },
  card: { paddingVertical: 0 },
  sentence: { color: COLORS.BLACK },
  date: { color: COLORS.PAPER_1 },
});
