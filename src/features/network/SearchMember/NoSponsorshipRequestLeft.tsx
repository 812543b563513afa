import { useDispatch } from 'react-redux';
import { CurrentUserSelectors, CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { navigateToSponsorCenter } from '@/navigation/destinations/sponsorship';
import { InfoCard } from '@/ui/card/InfoCard';
import { t } from './texts';

/** For a newcomer who has used up their motivated requests. */
export function NoSponsorshipRequestLeft() {
  const dispatch = useDispatch();
  const isOnboarding = useTypedSelector(CurrentUserSelectors.isOnboarded) === false;

  function openCentre() {
    if (!isOnboarding) return dispatch(navigateToSponsorCenter());
    // The centre lies beyond the onboarding, and nothing there leads back to finish it.
    dispatch(CurrentUserSlice.actions.setHasDoneOnboarding());
    dispatch(CurrentUserSlice.actions.setLoggedIn(navigateToSponsorCenter()));
  }

  return (
    <InfoCard
      title={t('motivatedRequestInfoCard.title')}
      text={t('motivatedRequestInfoCard.text')}
      linkText={t('motivatedRequestInfoCard.linkText')}
      onPressLink={openCentre}
    />
  );
}
