import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { HostCharterBottomSheet } from '@/domain/bookings/components/charter/HostCharterBottomSheet';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import { ClassifiedPaymentStatus } from '@/domain/classified/model/statuses/ClassifiedPaymentStatus';
import { ClassifiedPublicationStatus } from '@/domain/classified/model/statuses/ClassifiedPublicationStatus';
import { classifiedDetailT as t } from '@/domain/classified-sections/components/texts';
import { awaitsModeration, isOnline } from '@/domain/pro-ads/model/boostRules';
import { navigateToOptionsAction } from '@/links/destinations/webViews';
import { navigateToClassifiedOverviewScreen } from '@/navigation/destinations/classifiedCreation';
import { navigateToEditClassifiedCalendarWebview } from '@/navigation/destinations/classifiedManagement';
import { navigateToRLXPaymentAction } from '@/navigation/destinations/payments';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { usePressOnceKnown, type Known } from '@/ui/hooks/useKnown';
import { FooterButton, FooterContainer, LargeFooterButton } from '../splitCalendar/footerButtons';

type Props = { ad: NewClassified };

interface FooterProps extends Props {
  isOpen: boolean;
  /** Of the record's last reading: the host may have paid on the site. */
  knownAd: Known;
}

/** Opens the ad's overview, from which the host comes back here. */
export const editAdAction = (ad: NewClassified) =>
  navigateToClassifiedOverviewScreen(ad, { isClassifiedCreation: false, initialRoute: 'RLX_OWNER_CLASSIFIED_DETAIL' });

function renderButtons(ad: NewClassified, knownAd: Known) {
  if (ad.paymentStatus === ClassifiedPaymentStatus.PENDING)
    return <PublishWithPaymentFooter ad={ad} knownAd={knownAd} />;
  switch (ad.publicationStatus) {
    case ClassifiedPublicationStatus.UNPUBLISHED:
      return <PublishFooter ad={ad} text={t('footer.republish')} />;
    case ClassifiedPublicationStatus.DRAFT:
      return <PublishFooter ad={ad} text={t('footer.publish')} />;
    default:
      return <EditFooter ad={ad} />;
  }
}

/** What the host may do next with the ad. */
export const HostClassifiedFooter = ({ ad, isOpen, knownAd }: FooterProps) => (
  <FooterContainer isOpen={isOpen}>{renderButtons(ad, knownAd)}</FooterContainer>
);

/** The charter comes before each payment: reading it here is recorded nowhere. */
function PublishWithPaymentFooter({ ad, knownAd }: Omit<FooterProps, 'isOpen'>) {
  const dispatch = useDispatch();
  const [isCharterShown, showCharter] = useState(false);
  const { press, isWaiting } = usePressOnceKnown(knownAd, () => showCharter(true));

  function pay() {
    showCharter(false);
    dispatch(navigateToRLXPaymentAction({ ...ad, uuid: ad.uuid ?? '', slug: ad.slug ?? '' }, ad.title ?? ''));
  }

  return (
    <>
      <FooterButton
        text={t('footer.publish')}
        label={TOUCH.GO_TO_ADD_PAYMENT}
        isLoading={isWaiting || knownAd.status === 'PENDING'}
        onPress={press}
      />
      <HostCharterBottomSheet isVisible={isCharterShown} onVisibilityChange={showCharter} onAcknowledge={pay} />
    </>
  );
}

function PublishFooter({ ad, text }: Props & { text: string }) {
  const dispatch = useDispatch();
  return <FooterButton text={text} label={TOUCH.EDIT_CLASSIFIED} onPress={() => dispatch(editAdAction(ad))} />;
}

function EditFooter({ ad }: Props) {
  const { uuid = '', slug = '', category, type } = ad;
  const dispatch = useDispatch();

  function highlight() {
    trackQvlEvent('ad - options page viewed', {
      ...(category && { ad_category: category }),
      ad_slug: slug,
      ad_type: type,
    });
    dispatch(navigateToOptionsAction(slug));
  }

  const openCalendar = () =>
    dispatch(navigateToEditClassifiedCalendarWebview({ classifiedId: uuid, selectionMode: 'edition' }));

  return (
    <>
      {isOnline(ad) || awaitsModeration(ad) ? (
        <LargeFooterButton
          type="secondary"
          text={t('footer.highlight')}
          label={TOUCH.HIGHLIGHT_AD}
          onPress={highlight}
        />
      ) : (
        // Nobody would see what is paid for.
        <LargeFooterButton
          type="secondary"
          text={t('footer.editShort')}
          label={TOUCH.EDIT_CLASSIFIED}
          onPress={() => dispatch(editAdAction(ad))}
        />
      )}
      <FooterButton text={t('footer.calendar')} onPress={openCalendar} />
    </>
  );
}
