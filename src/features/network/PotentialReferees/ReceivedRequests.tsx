import { Fragment } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { SeeMoreButton } from '@/domain/members/components/SeeMoreButton';
import {
  PendingSponsorshipsSelectors,
  PendingSponsorshipsSlice,
} from '@/domain/network/store/PendingSponsorshipsSlice';
import { navigateToMyPotentialRefereesListScreen } from '@/navigation/destinations/sponsorship';
import { IconWarningTriangleOutline } from '@/theme/icons/icons';
import { COLORS, METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { InfoCard } from '@/ui/card/InfoCard';
import { useEffectOnce } from '@/ui/hooks/useEffectOnce';
import { useUpdate } from '@/ui/hooks/useUpdate';
import { t as screenT } from '@/ui/screen/texts';
import { SponsorshipToConfirmListItem } from '../requests/SponsorshipToConfirmListItem';
import { RowLine, TAB_MARGINS, TabSection } from '../TabSection';
import { t } from './texts';

export const REQUESTS_SHOWN = 3;
// More than are shown, so that the next one moves up as soon as one is answered.
const REQUESTS_HELD = 5;

/** The first requests that await the member's answer. It loads them, and refills itself. */
export function ReceivedRequests() {
  const dispatch = useDispatch();
  const { items = [], status, error } = useTypedSelector(PendingSponsorshipsSelectors.paged);
  const fill = () =>
    dispatch(PendingSponsorshipsSlice.actions.requestPendingSponsorships({ itemsPerPage: REQUESTS_HELD }));

  useEffectOnce(fill, []);
  useUpdate(() => {
    if (items.length < REQUESTS_HELD) fill();
  }, [items.length]);

  if (items.length) {
    return (
      <TabSection title={t('titlereceived')}>
        <View style={styles.requests}>
          {items.slice(0, REQUESTS_SHOWN).map((sponsorship, position) => (
            <Fragment key={sponsorship.id}>
              {position > 0 && <RowLine />}
              <SponsorshipToConfirmListItem sponsorship={sponsorship} position={position} />
            </Fragment>
          ))}
          {items.length > REQUESTS_SHOWN && (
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

  if (status === 'PENDING') return <ActivityIndicator aria-label={screenT('loading')} color={COLORS.BRAND} />;
  if (status !== 'REJECTED') return null;
  return (
    <TabSection title={t('titlereceived')}>
      <View role="alert" style={TAB_MARGINS}>
        <InfoCard
          icon={<IconWarningTriangleOutline size={16} color={COLORS.ERROR} />}
          title={screenT('failed.title')}
          text={error}
          linkText={screenT('retry')}
          onPressLink={fill}
        />
      </View>
    </TabSection>
  );
}

const styles = StyleSheet.create({ requests: { marginTop: -METRICS.SPACING_16 } });
