import { Fragment, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { AnnualIncome } from '@/domain/payments/model/StripeAccount';
import { StripeAccountSelectors } from '@/domain/payments/store/StripeAccountSlice';
import { SupportMessageTopics } from '@/domain/support/model/SupportMessageTopics';
import { openOrTell } from '@/links/outside/openOrTell';
import { navigateToSupportMessageAction } from '@/navigation/destinations/support';
import { IconCheck, IconDownloadRounded } from '@/theme/icons/icons';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { Separator } from '@/ui/layout/Separator';
import { ListLoader } from '@/ui/list/ListLoader';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { Section } from '@/ui/screen/Section';
import { ClickableText } from '@/ui/text/ClickableText';
import { TouchableView } from '@/ui/touch/TouchableView';
import { AnnualIncomesSelectors, AnnualIncomesSlice } from './AnnualIncomesSlice';
import { t } from './texts';

const { getAnnualIncomesRequest } = AnnualIncomesSlice.actions;

/** Only a host whose account is enabled is led here. */
export default function StripeAccountStatusScreen() {
  const dispatch = useDispatch();
  const hasAccount = !!useTypedSelector(StripeAccountSelectors.stripeAccount);
  const userName = useTypedSelector(CurrentUserSelectors.currentUser)?.fullName ?? '';
  useEffect(() => void dispatch(getAnnualIncomesRequest()), [dispatch]);

  const askForChange = () =>
    dispatch(
      navigateToSupportMessageAction({
        defaultTopic: SupportMessageTopics.STRIPE_ACCOUNT,
        defaultMessage: t('modifySupportMessage', { userName }),
      }),
    );

  return (
    <Screen title={t('title')}>
      {hasAccount && (
        <>
          <Section title={t('stripeAccount.title')} style={styles.section}>
            <Text style={styles.text}>{t('stripeAccount.description')}</Text>
            <View style={[styles.row, styles.state]}>
              <IconCheck size={16} color={COLORS.BRAND} />
              <Text style={[styles.text, styles.wide]}>{t('stripeAccount.activated')}</Text>
              <ClickableText fontWeight={600} style={styles.modify} onPress={askForChange}>
                {t('stripeAccount.modifyButton')}
              </ClickableText>
            </View>
          </Section>
          <Separator style={styles.rule} />
          <Section title={t('annualReports.title')} style={styles.section}>
            <Reports />
          </Section>
        </>
      )}
    </Screen>
  );
}

function Reports() {
  const dispatch = useDispatch();
  const incomes = useTypedSelector(AnnualIncomesSelectors.incomes);
  const status = useTypedSelector(AnnualIncomesSelectors.statusType);

  if (incomes?.length) {
    return incomes.map((income, index) => (
      <Fragment key={income.year}>
        {index > 0 && <Separator style={styles.line} />}
        <Report {...income} />
      </Fragment>
    ));
  }
  if (status === 'REJECTED') return <LoadFailure onRetry={() => dispatch(getAnnualIncomesRequest())} />;
  return incomes ? <Text style={[styles.note, styles.empty]}>{t('annualReports.empty')}</Text> : <ListLoader />;
}

function Report({ year, documentUri }: AnnualIncome) {
  const title = t('annualReports.item.title', { year });
  return (
    <View style={styles.row}>
      <View style={styles.wide}>
        <Text fontWeight={600} style={styles.text}>
          {title}
        </Text>
        <Text size="small" style={styles.note}>
          {t('annualReports.item.description')}
        </Text>
      </View>
      <TouchableView
        aria-label={title}
        disableTracking
        hitSlop={METRICS.SPACING_8}
        onPress={() => openOrTell(documentUri)}
      >
        <IconDownloadRounded size={36} />
      </TouchableView>
    </View>
  );
}

const { SPACING_8, SPACING_12, SPACING_16 } = METRICS;

const styles = StyleSheet.create({
  section: { marginTop: SPACING_12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING_8 },
  wide: { flex: 1 },
  text: { lineHeight: 24, color: COLORS.BLACK },
  note: { lineHeight: 20, color: COLORS.NEUTRAL_400 },
  state: { marginTop: SPACING_8 },
  modify: { paddingVertical: SPACING_12, paddingLeft: SPACING_16, color: COLORS.BRAND },
  rule: { marginVertical: SPACING_12 },
  line: { marginVertical: SPACING_16, marginHorizontal: 0 },
  empty: { marginTop: SPACING_16, textAlign: 'center' },
});
