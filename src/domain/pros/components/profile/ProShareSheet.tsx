/*
 * Fills the general share sheet with what belongs to one professional: title, message, subject and
 * web address. The installed apps and the member's locale are read from the store, and the rest
 * comes from props. Visibility is owned by the parent.
 */
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { AppsAvailabilitySelectors } from '@/domain/promotions/store/AppsAvailabilitySlice';
import { publicAddress } from '@/links/addresses/publicAddress';
import { BottomSheetShare } from '@/ui/share/BottomSheetShare';
import { proTradeTracking } from '../../model/proTracking';
import { proT as t } from '../../texts';

interface Props {
  /**
   * Kept apart from proProfile because the shared address is built from this id alone.
   */
  proProfileId: string;
  proProfile?: ProProfile;
  owner?: Partial<Pick<User, 'fullName'>>;
  isVisible: boolean;
  setModalVisible(isVisible: boolean): void;
}

/** Passes on a professional's web page. Before the profile has come, that is its bare address. */
export function ProShareSheet({ proProfileId, proProfile, owner, isVisible, setModalVisible }: Props) {
  const apps = useTypedSelector(AppsAvailabilitySelectors.items);
  // A missing or empty locale becomes 'fr' where it is passed on.
  const locale = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.locale);
  // Missing parts are dropped before the join, so no stray dash appears: a name without a title
  // gives the name alone. With neither, the title is empty and so is the message, which would
  // otherwise be bare line breaks.
  const title = [owner?.fullName, proProfile?.title].filter(Boolean).join(' - ');

  return (
    <BottomSheetShare
      isVisible={isVisible}
      setModalVisible={setModalVisible}
      title={t('share')}
      appsAvailabilityItems={apps}
      currentUserLocale={locale || 'fr'}
      isProProfileSharing
      trackingData={proTradeTracking(proProfile)}
      shareOptionObject={{
        title,
        message: title && `\n${title}\n\n`,
        subject: t('shareSubject'),
        url: publicAddress('next__ui__profiles__profileId', { profileId: proProfileId }),
      }}
    />
  );
}
