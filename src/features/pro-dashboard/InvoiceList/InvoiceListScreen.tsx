import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { Paged } from '@/core/paging';
import { useTypedSelector } from '@/core/useTypedSelector';
import { proTracking } from '@/domain/pros/model/proTracking';
import { profileProSelectors } from '@/domain/pros/store/profile/profileProSelectors';
import { navigateToProProfilePlanWebviewScreen } from '@/navigation/destinations/payments';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { failureText } from '@/services/answers/failureText';
import { FoxDigging } from '@/theme/illustrations/illustrations';
import { Text } from '@/theme/Text';
import { COLORS, METRICS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { Separator } from '@/ui/layout/Separator';
import { ErrorMessageWithRetryButton } from '@/ui/list/ErrorMessageWithRetryButton';
import { PagedList } from '@/ui/list/PagedList';
import { Screen } from '@/ui/screen/Screen';
import { isKnownType, type Invoice } from '../model/Invoice';
import { InvoicesSelectors, requestInvoices } from '../store/InvoicesSlice';
import { PaymentHistoryItem } from './PaymentHistoryItem';
import { t } from './texts';

const Rule = () => <Separator style={styles.rule} />;

export default function InvoiceListScreen() {
  const dispatch = useDispatch();
  const proProfileId = useNavigationParam('INVOICES_LIST_SCREEN', 'proProfileId') ?? '';
  const proProfile = useTypedSelector((state) => profileProSelectors.proProfileItem(state, proProfileId));
  const items = useTypedSelector(InvoicesSelectors.items);
  const currentPage = useTypedSelector(InvoicesSelectors.currentPage);
  const nextPage = useTypedSelector(InvoicesSelectors.nextPage) ?? currentPage;
  const status = useTypedSelector(InvoicesSelectors.status) ?? 'IDLE';
  const problem = useTypedSelector(InvoicesSelectors.error);

  useEffect(() => void dispatch(requestInvoices(proProfileId)), [dispatch, proProfileId]);
  useEffect(() => {
    trackQvlEvent('pro - invoices page viewed', { ...proTracking(proProfile), id_pro: proProfileId });
  }, [proProfile, proProfileId]);

  // One status serves both: what was asked for last tells which page to try again.
  const [lastAsked, setLastAsked] = useState<'first' | 'next'>('first');
  const shownInvoices = useMemo(() => items.filter(isKnownType), [items]);
  const hasReloadFailed = status === 'REJECTED' && lastAsked === 'first' && shownInvoices.length > 0;
  const hasNext = currentPage < nextPage && !hasReloadFailed;
  const error = problem && failureText(problem, 'detail');
  const list = useMemo<Paged<Invoice>>(
    () => ({ items: shownInvoices, status, hasNext, error: shownInvoices.length ? undefined : error }),
    [shownInvoices, status, hasNext, error],
  );

  function load(which: 'first' | 'next') {
    setLastAsked(which);
    dispatch(requestInvoices(proProfileId, which === 'next' ? nextPage : 1));
  }

  return (
    <Screen title={t('title')} scrolls={false}>
      <PagedList
        list={list}
        load={load}
        keyOf={({ id }) => id}
        row={(invoice) => <PaymentHistoryItem invoice={invoice} />}
        separator={Rule}
        header={
          hasReloadFailed ? (
            <ErrorMessageWithRetryButton onRetryPress={() => load('first')}>{error}</ErrorMessageWithRetryButton>
          ) : undefined
        }
        empty={<NoInvoice isUnsubscribed={!!proProfile && !proProfile.activeSubscriptionId} />}
        contentContainerStyle={styles.content}
      />
    </Screen>
  );
}

function NoInvoice({ isUnsubscribed }: { isUnsubscribed: boolean }) {
  const dispatch = useDispatch();
  return (
    <View style={styles.empty}>
      <FoxDigging />
      <Text role="heading" size={18} fontWeight={600} style={styles.emptyTitle}>
        {t('empty.title')}
      </Text>
      <Text style={styles.emptyText}>{t(isUnsubscribed ? 'empty.content' : 'empty.subscribed')}</Text>
      {isUnsubscribed && (
        <FullWidthButton text={t('empty.button')} onPress={() => dispatch(navigateToProProfilePlanWebviewScreen())} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: METRICS.SPACING_24, paddingHorizontal: METRICS.SPACING_24, paddingBottom: METRICS.SPACING_64 },
  rule: { marginVertical: METRICS.SPACING_16, marginHorizontal: 0 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: METRICS.SPACING_12 },
  emptyTitle: { color: COLORS.BLACK },
  emptyText: { marginBottom: METRICS.SPACING_12, lineHeight: 24, textAlign: 'center', color: COLORS.GREY_3 },
});
