import { useDispatch } from 'react-redux';
import { navigateToSponsorCenter } from '@/navigation/destinations/sponsorship';
import { IconWarningOutline } from '@/theme/icons/icons';
import { METRICS } from '@/theme/tokens';
import { TOUCH } from '@/tracking/TOUCH';
import { classifiedDetailT as t } from '../texts';

/** What a sheet over an ad tells a member who still lacks sponsors. Its button closes it, and leads to them. */
export function usePendingMemberNotice(close: () => void) {
  const dispatch = useDispatch();

  function findSponsors() {
    close();
    dispatch(navigateToSponsorCenter());
  }

  return {
    picture: <IconWarningOutline size={METRICS.GRID_40} />,
    title: t('modals.pendingMemberModal.title'),
    text: t('modals.pendingMemberModal.description'),
    buttons: [{ text: t('modals.pendingMemberModal.button'), label: TOUCH.FIND_SPONSORS, onPress: findSponsors }],
  };
}
