import { useDispatch } from 'react-redux';
import type { RentalSubscription } from '@/domain/classified/model/details/RentalSubscription';
import { ClassifiedPaymentStatus } from '@/domain/classified/model/statuses/ClassifiedPaymentStatus';
import { ClassifiedStatusType } from '@/domain/classified/model/statuses/ClassifiedStatusType';
import { formatDate } from '@/i18n/dates/formatDate';
import { navigateToRentalSubscriptionWebview } from '@/links/destinations/webViews';
import { IconCheck } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import type { InfoCardProps } from '@/ui/card/InfoCard';
import type { ClassifiedContextValue } from '../ClassifiedContext';
import { classifiedDetailT as t } from '../texts';

/** The card that tells where an ad stands: a payment that is due, else the service's word, else its subscription. */
export function useStatusNotice(
  { classified, newClassified: ad }: ClassifiedContextValue,
  subscription?: RentalSubscription,
): InfoCardProps | undefined {
  const dispatch = useDispatch();
  if (ad?.paymentStatus === ClassifiedPaymentStatus.PENDING) return { text: t('warningCard.paymentRequired') };

  const { type, label } = classified?.statusDetails ?? {};
  if (label && type !== ClassifiedStatusType.PREVALIDATED && !classified?.isBlockedUntilMessagesAnswered) {
    return { text: label };
  }

  return (
    subscription && {
      icon: <IconCheck size={16} color={COLORS.BRAND} />,
      title: t('warningCard.rentalSubscriptionTitle'),
      text: t('warningCard.rentalSubscriptionDescription', { date: formatDate(subscription.expiredAt, 'P') }),
      linkText: t('warningCard.rentalSubscriptionLink'),
      onPressLink() {
        if (ad?.slug) dispatch(navigateToRentalSubscriptionWebview(ad.slug));
      },
    }
  );
}
