import { ActivityIndicator } from 'react-native';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { NewClassifiedDetailsSelectors } from '@/domain/classified/store/details/NewClassifiedDetailSlice';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { useClassifiedDetailContext } from '@/domain/classified-sections/components/ClassifiedDetailContext';
import { classifiedDetailT as t } from '@/domain/classified-sections/components/texts';
import { COLORS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { Section } from '@/ui/screen/Section';
import { RealEstateLotComponent } from './RealEstateLotComponent';

/** The lots of a new-build programme. A plan comes with the brochure, or from the professional who sells them. */
export function ClassifiedRealEstateLotSection() {
  const { classified, newClassified: ad } = useClassifiedContext();
  const { modalManager } = useClassifiedDetailContext();
  const isFetching = useTypedSelector((state) => NewClassifiedDetailsSelectors.isFetching(state, classified?.slug));
  const isPendingMember = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPending);

  // What is held stays through a reload.
  if (isFetching && !ad && classified?.category === CategoryEnum.REALESTATE_BUY_NEW) {
    return (
      <Section>
        <ActivityIndicator size="small" color={COLORS.BRAND} />
      </Section>
    );
  }
  if (!ad?.listings?.length) return null;

  const askForPlan = () => {
    if (isPendingMember) return modalManager?.open('pendingMember');
    const properties = { ad_uuid: ad.uuid, ad_slug: ad.slug, button_page_origin: 'listing_get_plan' };
    trackQvlEvent('ad b2b - contact form viewed', properties);
    modalManager?.open(classified?.proProfileId ? 'contact' : 'brochure');
  };

  return (
    <Section title={t('realEstateLotSection.title')}>
      <RealEstateLotComponent listing={ad.listings} onPlanButtonPressed={askForPlan} />
    </Section>
  );
}
