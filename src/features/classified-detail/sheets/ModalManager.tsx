import { useEffect } from 'react';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import {
  useClassifiedDetailContext,
  type ClassifiedSheet,
} from '@/domain/classified-sections/components/ClassifiedDetailContext';
import { isPrivateSeller } from '@/domain/classified-sections/components/privateHomes';
import { AppsAvailabilitySelectors } from '@/domain/promotions/store/AppsAvailabilitySlice';
import { ShareModal } from '@/ui/share/ShareModal';
import type { useSheets } from '@/ui/sheet/useSheets';
import { useBlockingSheet } from '../ClassifiedDetail/useRunUnlessBlocked';
import { PriceAlertModal } from '../priceAlerts/PriceAlertModal';
import { BrochureModal } from '../programme/BrochureModal';
import { PauseModal, PendingMemberModal, TenantPackModal } from './blockingSheets';
import { ContactModal } from './ContactModal';
import { EnergyModal } from './EnergyModal';

interface Props {
  sheets: ReturnType<typeof useSheets<ClassifiedSheet>>;
  /** The days of early access that are left: 0 just after its end. */
  timer: number;
  onNavigateToMessage(): void;
}

/** The sheets of an ad. The one that stands between the member and the ad opens by itself, once. */
export function ModalManager({ sheets: { open, close, bind }, timer, onNavigateToMessage }: Props) {
  const context = useClassifiedContext();
  const { classified, newClassified: ad = classified } = context;
  const { shareUri } = useClassifiedDetailContext();
  const apps = useTypedSelector(AppsAvailabilitySelectors.items);
  const isPendingMember = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.isPending);
  const blockingSheet = useBlockingSheet();

  const automaticSheet = isPendingMember ? 'pendingMember' : blockingSheet;
  useEffect(() => {
    if (!automaticSheet) return;
    open(automaticSheet);
    // Who comes back with the pack isn't offered it again.
    return () => close(automaticSheet);
  }, [automaticSheet, open, close]);
  useEffect(() => {
    if (timer === 0) close('tenantPack');
  }, [timer, close]);

  const isNameTruncated = isPrivateSeller(context) || ad?.category === CategoryEnum.VACATIONS_RENTALS;

  return (
    <>
      <PriceAlertModal {...bind('priceAlert')} />
      <PendingMemberModal {...bind('pendingMember')} />
      <TenantPackModal {...bind('tenantPack')} timer={timer} />
      <PauseModal {...bind('pause')} />
      <BrochureModal {...bind('brochure')} />
      <ShareModal
        isVisible={bind('share').isVisible}
        setVisibility={() => close('share')}
        classified={classified}
        appsAvailabilityItems={apps}
        shareUri={shareUri}
      />
      <ContactModal {...bind('contact')} isNameTruncated={isNameTruncated} onNavigateToMessage={onNavigateToMessage} />
      <EnergyModal energyType="dpe" {...bind('dpe')} />
      <EnergyModal energyType="ges" {...bind('ges')} />
    </>
  );
}
