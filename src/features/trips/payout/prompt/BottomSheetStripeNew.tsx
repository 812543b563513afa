/*
 * Builds the newer sheet from the readiness alone. One group of readinesses gets the invitation to
 * create an account with its advantages, a missing IBAN gets the request for it with an
 * explanation of the payment partner, and both keep the same title and button.
 */
import { StyleSheet } from 'react-native';
import { isIbanModalRequired, StripeAccountStatusEnum } from '@/domain/payments/model/payoutReadiness';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Accordion } from '@/ui/carousel/Accordion';
import { NoticeSheet } from '@/ui/sheet/NoticeSheet';
import { Advantages } from './Advantages';
import { creationButton, type PayoutPromptProps } from './creationButton';
import { Paragraph } from './Paragraph';
import { readinessT as t } from './texts';

interface Props extends PayoutPromptProps {
  /**
   * Required, whereas the older sheet's account is optional: StripeAccountModal renders this sheet
   * once a readiness is known.
   */
  stripeAccountStatus: StripeAccountStatusEnum;
}

/** The newer prompt, which asks for what the host must still provide. */
export function BottomSheetStripeNew({ stripeAccountStatus, ...prompt }: Props) {
  // The two conditional blocks are independent. A readiness that matches neither, such as
  // account_ready, leaves the title and the creation button with nothing between them.
  return (
    <NoticeSheet
      isVisible={prompt.isVisible}
      onClose={prompt.onClose}
      title={t('title')}
      buttons={[creationButton(t('create'), prompt)]}
    >
      {isIbanModalRequired(stripeAccountStatus) && (
        <>
          <Paragraph>{t('creationDescription')}</Paragraph>
          <Advantages
            title={t('advantages.title')}
            texts={[t('advantages.advantage1'), t('advantages.advantage2'), t('advantages.advantage3')]}
          />
        </>
      )}
      {stripeAccountStatus === StripeAccountStatusEnum.Account_Missing_Iban && (
        <>
          <Paragraph>{t('giveIbanDescription')}</Paragraph>
          <Paragraph actionsById={{ stripeLink() {} }}>{t('explanation')}</Paragraph>
          <Accordion label={t('explanationAccordion.title')} hitSlop={METRICS.SPACING_12} contentStyle={styles.folded}>
            <Text size="small" style={styles.answer}>
              {t('explanationAccordion.body')}
            </Text>
          </Accordion>
        </>
      )}
    </NoticeSheet>
  );
}

/**
 * Keeps the unfolded answer apart from its label.
 */
const styles = StyleSheet.create({
  folded: { paddingTop: METRICS.SPACING_12 },
  answer: { lineHeight: 20, color: COLORS.BLACK },
});
