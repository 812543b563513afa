import { StyleSheet } from 'react-native';
import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { useNavigation } from '@/navigation/useNavigation';
import { METRICS } from '@/theme/tokens';
import { TrackedBackButton } from '@/ui/header/TrackedBackButton';
import { WebPageScreen } from '@/webview/WebPageScreen';
import { t } from './texts';

/** The site takes the payment, then goes to the professional's ads. What follows is up to whoever opened this. */
export default function BoosterPackPaymentWebview() {
  const order = useNavigation<'BOOSTER_PACK_PAYMENT_WEBVIEW_SCREEN'>().state.params;
  const url =
    order &&
    WEBVIEWS.PRO_PRODUCT_PAYMENT({
      profileId: order.profileId,
      productId: order.selectedPackId,
      isBoostFunnel: order.isBoostFunnel,
    });

  return (
    <WebPageScreen
      url={url}
      title={t('title')}
      left={<TrackedBackButton />}
      style={styles.page}
      ends={[{ on: 'next__ui__profiles__profileId__my-classifieds', isRepeated: true, act: () => order?.onSuccess() }]}
    />
  );
}

const styles = StyleSheet.create({ page: { marginTop: METRICS.SPACING_24 } });
