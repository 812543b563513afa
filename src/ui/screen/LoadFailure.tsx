import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTypedSelector } from '@/core/useTypedSelector';
import { NetworkSelectors } from '@/services/connectivity/NetworkSlice';
import { IconMibbleTristoune } from '@/theme/illustrations/illustrations';
import { METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { useIsInFront } from '../focus/useIsInFront';
import { useAnnouncement } from '../hooks/useAnnouncement';
import { PAGE_COLUMN } from '../layout/PAGE_COLUMN';
import { Notice } from '../sheet/Notice';
import { withoutMarkup } from '../text/xmlParser';
import { PageMarginContext } from './ScreenScrollView';
import { t } from './texts';

interface Props {
  /** What didn't come, or why. Without a network, that is said instead. */
  text?: string;
  retryText?: string;
  onRetry(): unknown;
}

/** Stands in the place of a list, a record or a page that couldn't be loaded. */
export function LoadFailure({ text = t('failed.text'), retryText = t('retry'), onRetry }: Props) {
  const isOnline = useTypedSelector(NetworkSelectors.isActive);
  const pageMargin = use(PageMarginContext);
  const title = t(isOnline ? 'failed.title' : 'offline.title');
  const reason = isOnline ? text : t('offline.text');
  const isInFront = useIsInFront();
  useAnnouncement(isInFront && `${title}. ${withoutMarkup(reason)}`);

  return (
    <View role="alert" style={styles.column}>
      <Notice
        picture={<IconMibbleTristoune size={METRICS.GRID_48 * 2} />}
        title={title}
        text={reason}
        buttons={[{ text: retryText, label: TOUCH.RETRY, onPress: () => onRetry() }]}
        style={pageMargin > 0 && styles.withinMargins}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { ...PAGE_COLUMN, flexGrow: 1, justifyContent: 'center', paddingBottom: METRICS.SPACING_48 },
  withinMargins: { paddingHorizontal: 0 },
});
