import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { AppsAvailabilitySelectors } from '@/domain/promotions/store/AppsAvailabilitySlice';
import { useLanguage } from '@/i18n/useLanguage';
import { buildQvlURL } from '@/links/addresses/buildQvlURL';
import { removeCredentialsFromUrl } from '@/links/addresses/removeCredentialsFromUrl';
import { allRoutes } from '@/links/routes/allRoutes';
import type { WebLanguage } from '@/links/routes/WebRoute';
import { fillPath } from '@/services/http/path';
import { BottomSheetShare } from '@/ui/share/BottomSheetShare';
import { proTradeTracking } from '../../model/proTracking';
import { proT as t } from '../../texts';

/** In the sender's language, although the page also has an address without one. */
function addressOf(profileId: string, language: string) {
  const { urls } = allRoutes.next__ui__profiles__profileId;
  const [pattern] = urls[language as WebLanguage] ?? urls.fr!;
  return removeCredentialsFromUrl(buildQvlURL(fillPath(pattern, { profileId })));
}

interface Props {
  proProfileId: string;
  proProfile?: ProProfile;
  owner?: Partial<Pick<User, 'fullName'>>;
  isVisible: boolean;
  setModalVisible(isVisible: boolean): void;
}

/** Passes on a professional's web page. Before the profile has come, that is its bare address. */
export function ProShareSheet({ proProfileId, proProfile, owner, isVisible, setModalVisible }: Props) {
  const language = useLanguage();
  const apps = useTypedSelector(AppsAvailabilitySelectors.items);
  const locale = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.locale);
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
        url: addressOf(proProfileId, language),
      }}
    />
  );
}
