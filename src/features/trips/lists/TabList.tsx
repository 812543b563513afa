import { useRef, useState, type ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { StatusType } from '@/core/StatusType';
import { BookingContext } from '@/domain/bookings/components/BookingContext';
import type { Booking } from '@/domain/bookings/model/booking/Booking';
import { tellFailure, withdrawFailure, type FailureToast } from '@/services/answers/askAndTell';
import { COLORS, METRICS } from '@/theme/tokens';
import { EmptyContent, type EmptyContentProps } from '@/ui/card/EmptyContent';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { AnimatedListItem } from '@/ui/list/AnimatedListItem';
import { PagedList } from '@/ui/list/PagedList';
import { t } from '@/ui/screen/texts';

interface Props {
  bookings: Booking[];
  status: StatusType;
  /** All of them have come once: what is held stays, also none, when a later load fails. */
  isWhole?: boolean;
  load(): void;
  /** Drawn under the booking's context. */
  card(booking: Booking): ReactElement;
  /** Milliseconds between two rows as they come in. */
  rowDelay?: number;
  empty: EmptyContentProps;
}

const FAILURE_TOAST: FailureToast = { toast: 'pulled bookings', text: () => t('failed.text') };
const keyOf = ({ uuid }: Booking) => uuid;
const Gap = () => <View style={styles.gap} />;

/** One tab of either list. All pages come at once, so there is no next one. */
export function TabList({ bookings, status, isWhole, load, card, rowDelay, empty }: Props) {
  // What other screens have brought is only a part of the list: it waits for the load that is under way.
  const [hasLoadedOnce, setHasLoadedOnce] = useState(false);
  if (!hasLoadedOnce && status !== 'IDLE' && status !== 'PENDING') setHasLoadedOnce(true);
  const [hasSlidIn, setHasSlidIn] = useState(false);
  useTimeout(() => setHasSlidIn(true), METRICS.ANIMATE_MEDIUM);

  // The rows stay when a pull fails, and would pass for fresh ones.
  const dispatch = useDispatch();
  const isPulled = useRef(false);
  const isFailureTold = useRef(false);
  useOutcome(status, {
    resolved() {
      if (isFailureTold.current) dispatch(withdrawFailure(FAILURE_TOAST));
      isPulled.current = isFailureTold.current = false;
    },
    rejected() {
      if (isPulled.current) dispatch(tellFailure(FAILURE_TOAST));
      isFailureTold.current ||= isPulled.current;
      isPulled.current = false;
    },
  });
  function reload() {
    isPulled.current = isWhole || bookings.length > 0;
    load();
  }

  return (
    <PagedList
      list={{
        items: isWhole || hasLoadedOnce ? bookings : undefined,
        status: isWhole && status === 'REJECTED' ? 'RESOLVED' : status,
      }}
      load={reload}
      keyOf={keyOf}
      separator={Gap}
      contentContainerStyle={styles.content}
      row={(booking, index) => (
        <AnimatedListItem index={index} delay={rowDelay} isImmediate={hasSlidIn}>
          <BookingContext value={{ booking }}>{card(booking)}</BookingContext>
        </AnimatedListItem>
      )}
      skeleton={<ActivityIndicator color={COLORS.BRAND} accessibilityLabel={t('loading')} style={styles.standIn} />}
      empty={
        <View style={styles.standIn}>
          <EmptyContent {...empty} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: METRICS.SPACING_32, paddingHorizontal: METRICS.SPACING_24 },
  gap: { height: METRICS.SPACING_24 },
  standIn: { marginTop: METRICS.SPACING_16, marginBottom: METRICS.SPACING_24 },
});
