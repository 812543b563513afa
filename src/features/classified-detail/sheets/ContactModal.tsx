import { useDispatch } from 'react-redux';
import { CategoryEnum } from '@/core/classified/CategoryEnum';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import { usePhoneAccess } from '@/domain/classified/hooks/usePhoneAccess';
import { KnownActivityCategory } from '@/domain/classified/model/attributes/KnownActivityCategory';
import { useClassifiedContext } from '@/domain/classified-sections/components/ClassifiedContext';
import { isPrivateHome } from '@/domain/classified-sections/components/privateHomes';
import { classifiedDetailT as t } from '@/domain/classified-sections/components/texts';
import { BottomSheetContact } from '@/domain/members/components/contact/BottomSheetContact';
import { useCurrentProProfile } from '@/domain/pros/hooks/useCurrentProProfile';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import {
  navigateToProProfilePlanScoutWebviewScreen,
  navigateToScoutingScreen,
} from '@/navigation/destinations/classifiedManagement';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useConversationWithAuthor } from '../ClassifiedDetail/useConversationWithAuthor';
import { useTenantFeeRequest } from '../useTenantFeeRequest';

interface Props {
  isVisible: boolean;
  onClose(): void;
  isNameTruncated?: boolean;
  /** The screen's own way to write to the author. */
  onNavigateToMessage(): void;
}

/** The contact sheet for the author of the ad on screen. */
export function ContactModal({ isVisible, onClose, isNameTruncated, onNavigateToMessage }: Props) {
  const dispatch = useDispatch();
  const { classified, newClassified: ad } = useClassifiedContext();
  const { id, slug, category, phoneNumber, url } = classified ?? {};
  const userUrl = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.url);
  const smsText = t('modals.contactModal.contactSmsMessage', { classifiedUrl: url ?? '', userUrl: userUrl ?? '' });
  const phone = usePhoneAccess(slug, phoneNumber, smsText);
  const proProfile = useCurrentProProfile();
  const conversationId = useConversationWithAuthor();
  const hasTenantMatching = !!useFeatureFlag(NewFeaturesEnum.TENANT_MATCHING_MVP)?.isUsed;
  useTenantFeeRequest(ad, isVisible && hasTenantMatching);

  // Who has already written has paid for it.
  const isScouting =
    proProfile?.activityCategory === KnownActivityCategory.REAL_ESTATE && isPrivateHome(ad) && !conversationId;

  function write() {
    onClose();
    if (isScouting) {
      const open = proProfile.activeSubscriptionId
        ? navigateToScoutingScreen
        : navigateToProProfilePlanScoutWebviewScreen;
      dispatch(open(slug ?? ''));
    } else if (slug) {
      onNavigateToMessage();
    }
  }

  function contactByPhone(row: 'call' | 'sms', origin: 'phone_number' | 'sms') {
    if (phone.contact(row) && id)
      trackQvlEvent('ad owner contacted', { ad_id: id, ad_category: category, ad_contact_origin: origin });
  }

  return (
    <BottomSheetContact
      isVisible={isVisible}
      onClose={onClose}
      user={classified?.user}
      classified={classified}
      isAnonymous={classified?.isAnonymous}
      isNameTruncated={isNameTruncated}
      isPhoneOptionsDisplayed={
        !!phoneNumber &&
        !!ad &&
        !ad.isPhoneNumberHidden &&
        category !== CategoryEnum.VACATIONS_RENTALS &&
        !ad.tenantFeeApplicable
      }
      awaitedRow={phone.awaitedRow}
      onMessage={write}
      onCall={() => contactByPhone('call', 'phone_number')}
      onSms={() => contactByPhone('sms', 'sms')}
    />
  );
}
