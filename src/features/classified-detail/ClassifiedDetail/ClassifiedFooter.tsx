import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { getUnitAdJobAmount } from '@/domain/classified/model/fields/hasPayment';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { HandledByEnum } from '@/domain/classified/model/records/sharedFields';
import { ClassifiedPaymentStatus } from '@/domain/classified/model/statuses/ClassifiedPaymentStatus';
import { ClassifiedPublicationStatus } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { useClassifiedDetailContext } from '@/domain/classified-sections/components/ClassifiedDetailContext';
import { classifiedDetailT as t } from '@/domain/classified-sections/components/texts';
import { useHasBoosters } from '@/domain/pro-ads/hooks/useHasBoosters';
import { awaitsModeration, isOnline } from '@/domain/pro-ads/model/boostRules';
import { useCurrentProProfile } from '@/domain/pros/hooks/useCurrentProProfile';
import { proTracking } from '@/domain/pros/model/proTracking';
import { ProProfileOptionsSelectors } from '@/domain/pros/store/ProProfileOptionsSlice';
import { navigateToOptionsAction } from '@/links/destinations/webViews';
import { navigateToClassifiedOverviewScreen } from '@/navigation/destinations/classifiedCreation';
import { navigateToClassifiedDetailWithBooster } from '@/navigation/destinations/classifiedDetail';
import { navigateToPaymentAction } from '@/navigation/destinations/classifiedManagement';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { FullWidthButton } from '@/ui/button/FullWidthButton';
import { usePressOnceKnown } from '@/ui/hooks/useKnown';
import { RETURN_TO_AD } from './RETURN_TO_AD';
import { isProJobOffer, useMainActionKnown, type RecordStatuses } from './useMainActionKnown';

const { DRAFT, UNPUBLISHED } = ClassifiedPublicationStatus;

/** What a professional's own software has taken offline can't be put back from here. */
export const hasFooter = (ad: NewClassified | undefined) =>
  ad?.handledBy !== HandledByEnum.PRO || ad.publicationStatus !== UNPUBLISHED;

interface Props extends RecordStatuses {
  onNavigateToMessage(): void;
}

/** The one main thing that the member can do about the ad. */
export function ClassifiedFooter({ onNavigateToMessage, ...statuses }: Props) {
  const { modalManager } = useClassifiedDetailContext();
  const isPendingMember = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPending);
  const [text, label, run] = useMainAction(onNavigateToMessage);

  const known = useMainActionKnown(statuses);
  const pressedText = useRef<string>(undefined);
  // What is awaited may turn the button into another, which nobody has pressed.
  const { press, isWaiting } = usePressOnceKnown(known, () => pressedText.current === text && run());

  return (
    <FullWidthButton
      text={text}
      label={label}
      isLoading={isWaiting || known.status === 'PENDING'}
      onPress={() => {
        if (isPendingMember) return modalManager?.open('pendingMember');
        pressedText.current = text;
        press();
      }}
    />
  );
}

function useMainAction(writeToAuthor: () => void): [text: string, label: string, run: () => unknown] {
  const dispatch = useDispatch();
  const { classified = {}, newClassified: ad, isMyClassified } = useClassifiedContext();
  const { modalManager, onHandleTenantPackAction } = useClassifiedDetailContext();
  const nbJobCredits = useTypedSelector((state) => getUnitAdJobAmount(ProProfileOptionsSelectors.items(state)));
  const proProfile = useCurrentProProfile();
  const hasBoosters = useHasBoosters();
  const { id = '', uuid, slug = '', title, category, type } = classified;

  const edit = () => ad && dispatch(navigateToClassifiedOverviewScreen(ad, RETURN_TO_AD));

  function pay() {
    const properties = { ...proTracking(proProfile), ad_id: `${id}` };
    trackQvlEvent('ad - real estate pro activate a unit classified ad button clicked', properties);
    dispatch(navigateToPaymentAction(classified, title, RETURN_TO_AD));
  }

  function highlight() {
    trackQvlEvent('ad - options page viewed', { ad_category: category, ad_id: `${id}`, ad_slug: slug, ad_type: type });
    dispatch(navigateToOptionsAction(slug));
  }

  function askForBrochure() {
    const properties = { ad_uuid: uuid, ad_slug: slug, button_page_origin: 'receive_brochure' };
    trackQvlEvent('ad b2b - contact form viewed', properties);
    modalManager?.open('brochure');
  }

  if (ad?.paymentStatus === ClassifiedPaymentStatus.PENDING) {
    // Publishing it again spends a credit.
    return isProJobOffer(classified) && nbJobCredits > 0
      ? [t('footer.publish'), TOUCH.EDIT_CLASSIFIED, edit]
      : [t('footer.publish'), TOUCH.GO_TO_ADD_PAYMENT, pay];
  }
  if (isMyClassified) {
    if (ad?.publicationStatus === UNPUBLISHED) return [t('footer.republish'), TOUCH.EDIT_CLASSIFIED, edit];
    if (ad?.publicationStatus === DRAFT) return [t('footer.publish'), TOUCH.EDIT_CLASSIFIED, edit];

    const isBoostable = classified.isPro && hasBoosters;
    // Nobody would see what is paid for. Only a highlight can be chosen while the ad awaits its moderation.
    if (ad && !isOnline(ad) && (isBoostable || !awaitsModeration(ad)))
      return [t('footer.edit'), TOUCH.EDIT_CLASSIFIED, edit];
    return isBoostable
      ? [t('footer.booster'), TOUCH.HIGHLIGHT_AD, () => dispatch(navigateToClassifiedDetailWithBooster(classified))]
      : [t('footer.highlight'), TOUCH.HIGHLIGHT_AD, highlight];
  }
  if (category === CategoryEnum.REALESTATE_BUY_NEW && !classified.proProfileId) {
    return [t('footer.booklet'), TOUCH.GO_TO_BOOKLET, askForBrochure];
  }
  return classified.phoneNumber
    ? [
        t('footer.contact'),
        TOUCH.OPEN_CONTACT_MEMBER_POPUP,
        () => onHandleTenantPackAction?.(modalManager?.open, 'contact'),
      ]
    : [t('footer.contact'), TOUCH.MESSAGE, writeToAuthor];
}
