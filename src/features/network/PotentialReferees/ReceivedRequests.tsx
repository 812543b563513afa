import { Fragment, useRef, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useActionObserver } from '@/core/actionObserver/useActionObserver';
import { useTypedSelector } from '@/core/useTypedSelector';
import { SeeMoreButton } from '@/domain/members/components/SeeMoreButton';
import {
  PendingSponsorshipsSelectors,
  PendingSponsorshipsSlice,
} from '@/domain/network/store/PendingSponsorshipsSlice';
import { NotificationSelectors, NotificationSlice } from '@/domain/notifications/store/NotificationSlice';
import { navigateToMyPotentialRefereesListScreen } from '@/navigation/destinations/sponsorship';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { PauseAfterRemoval } from '@/ui/list/PauseAfterRemoval';
import { t as screenT } from '@/ui/screen/texts';
import { FailedPart } from '../requests/FailedPart';
import { RequestPlaceholder, SponsorshipToConfirmListItem } from '../requests/SponsorshipToConfirmListItem';
import { RowLine, TAB_MARGINS, TabSection } from '../TabSection';
import { t } from './texts';

const REQUESTS_SHOWN = 3;
// More than are shown, so that the next one moves up as soon as one is answered.
const REQUESTS_HELD = 5;

export const loadReceivedRequests = (nbRead = 0) =>
  PendingSponsorshipsSlice.actions.requestPendingSponsorships({ itemsPerPage: Math.max(REQUESTS_HELD, nbRead) });

/** Around the list that holds them: with each request that leaves, all that lies below moves up. */
export function PauseAfterRequest({ children }: { children: ReactNode }) {
  const { items, status } = useTypedSelector(PendingSponsorshipsSelectors.paged);
  const ids = items?.slice(0, REQUESTS_SHOWN).map(({ id }) => id);
  return <PauseAfterRemoval {...{ ids, status, children }} />;
}

/** The first requests that await the member's answer. It loads them, and refills itself. */
export function ReceivedRequests() {
  const dispatch = useDispatch();
  const { items = [], hasNext, status, error } = useTypedSelector(PendingSponsorshipsSelectors.paged);
  const nbRead = useTypedSelector(PendingSponsorshipsSelectors.readCount);
  // A full list that lies above keeps its length.
  const reload = () => dispatch(loadReceivedRequests(nbRead));

  useEffectOnce(reload, []);
  useUpdate(() => {
    // A reading that is under way would bring back the one that has just been answered.
    if (items.length < REQUESTS_HELD || status === 'PENDING') reload();
  }, [items.length]);

  // The tab stays open behind the others, and its dot tells of a request that comes later.
  const count = useTypedSelector(NotificationSelectors.nbPendingSponsorships);
  const lastCount = useRef(count);
  // The count still has those that were answered since.
  const [isCountNews, setIsCountNews] = useState(true);
  useUpdate(() => {
    if (status === 'RESOLVED') setIsCountNews(false);
  }, [status]);
  useUpdate(() => {
    const isNews = count > lastCount.current;
    if (isNews) setIsCountNews(true);
    // After a fall, one that shows may have been answered on the site.
    if (isNews || items.length) reload();
    lastCount.current = count;
  }, [count]);
  // It stays the same when another came before it was read again: those held are then too few.
  useActionObserver(NotificationSlice.actions.updateSuccess, ({ payload }) => {
    const isShort = status === 'RESOLVED' && !hasNext && count > nbRead;
    if (isShort && payload.nbPendingSponsorships === count) reload();
  });

  // Room is kept for those that are known to wait: what lies below would drop, and leave its place to "Ignorer".
  const isAwaited = !items.length && count > 0 && isCountNews && status !== 'RESOLVED' && status !== 'REJECTED';
  if (items.length || isAwaited) {
    return (
      <TabSection title={t('titlereceived')}>
        <View style={styles.requests}>
          {items.slice(0, REQUESTS_SHOWN).map((sponsorship, position) => (
            <Fragment key={sponsorship.id}>
              {position > 0 && <RowLine />}
              <SponsorshipToConfirmListItem sponsorship={sponsorship} position={position} />
            </Fragment>
          ))}
          {isAwaited &&
            Array.from({ length: Math.min(count, REQUESTS_SHOWN) }, (_, position) => (
              <Fragment key={position}>
                {position > 0 && <RowLine />}
                <RequestPlaceholder />
              </Fragment>
            ))}
          {(items.length > REQUESTS_SHOWN || hasNext || (isAwaited && count > REQUESTS_SHOWN)) && (
            <SeeMoreButton
              text={t('showMoreAction.showMore')}
              label={TOUCH.SHOW_MORE}
              action={() => dispatch(navigateToMyPotentialRefereesListScreen())}
            />
          )}
        </View>
      </TabSection>
    );
  }

  if (status === 'PENDING') return <ActivityIndicator accessibilityLabel={screenT('loading')} color={COLORS.BRAND} />;
  if (status !== 'REJECTED') return null;
  return (
    <TabSection title={t('titlereceived')}>
      <View style={TAB_MARGINS}>
        <FailedPart text={error} onRetry={reload} />
      </View>
    </TabSection>
  );
}

const styles = StyleSheet.create({ requests: { marginTop: -METRICS.SPACING_16 } });
