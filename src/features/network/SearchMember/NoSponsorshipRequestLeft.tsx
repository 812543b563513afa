import { useDispatch } from 'react-redux';
import { navigateToSponsorCenter } from '@/navigation/destinations/sponsorship';
import { InfoCard } from '@/ui/card/InfoCard';
import { t } from './texts';

/** For a newcomer who has used up their motivated requests. */
export function NoSponsorshipRequestLeft() {
  const dispatch = useDispatch();
  return (
    <InfoCard
      title={t('motivatedRequestInfoCard.title')}
      text={t('motivatedRequestInfoCard.text')}
      linkText={t('motivatedRequestInfoCard.linkText')}
      onPressLink={() => dispatch(navigateToSponsorCenter())}
    />
  );
}
