import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { isCategoryIn, RealestateArray } from '@/domain/classified/model/categories/categoryGroups';
import { ClassifiedsTypes } from '@/domain/classified/model/categories/ClassifiedsTypes';
import { navigateToClassifiedsWebview } from '@/links/destinations/webViews';
import { navigateToContactClassifiedWebviewAction } from '@/navigation/destinations/messaging';
import { TOUCH } from '@/tracking/TOUCH';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { InfoCard } from '@/ui/card/InfoCard';
import { Section } from '@/ui/screen/Section';
import { useClassifiedContext } from '../ClassifiedContext';
import { SectionLink } from '../SectionLink';
import { classifiedDetailT as t } from '../texts';

const AGENCY_CATEGORIES = [...RealestateArray, CategoryEnum.VACATIONS_GUEST_ROOM];

/** An author who hasn't said that professionals may call refuses them. */
export function ClassifiedAgencyNotOkSection() {
  const { category, agencyOK } = useClassifiedContext().classified ?? {};
  if (agencyOK || !isCategoryIn(AGENCY_CATEGORIES, category)) return null;

  return (
    <Section>
      <InfoCard text={t('agencyNotOkSection.description')} />
    </Section>
  );
}

export function ClassifiedGuestRoomAskAvailabilitySection() {
  const dispatch = useDispatch();
  const { classified, newClassified: ad, isMyClassified } = useClassifiedContext();
  if (isMyClassified || ad?.category !== CategoryEnum.VACATIONS_GUEST_ROOM) return null;

  const firstName = classified?.isAnonymous ? undefined : classified?.user?.firstName;
  const askAvailability = () => dispatch(navigateToContactClassifiedWebviewAction({ slug: ad.slug ?? '', firstName }));
  return (
    <Section>
      <SectionLink text={t('guestRoomAskAvailabilitySection.contactOwner')} onPress={askAvailability} />
    </Section>
  );
}

/** A question is discussed on the web site. */
export function ClassifiedDiscussionSection() {
  const dispatch = useDispatch();
  const { newClassified: ad } = useClassifiedContext();
  if (ad?.type !== ClassifiedsTypes.QUESTIONS_TYPE) return null;

  return (
    <Section title={t('discussionSection.title')}>
      <FullWidthButton
        size="medium"
        text={t('discussionSection.buttonText')}
        label={TOUCH.OPEN_QVL_QUESTION}
        onPress={() => dispatch(navigateToClassifiedsWebview(ad.slug ?? '', ad.title))}
      />
    </Section>
  );
}
