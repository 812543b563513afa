import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import { navigateToFindMemberScreen } from '@/navigation/destinations/sponsorship';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { RowLine } from '../TabSection';
import { DirectoryCard, FacebookFriendsCard, FindContactAddressBookCard } from './contactCards';

/** The ways of finding more contacts, as rows of a tab. */
export function ReferralCenterCards({ fromPageAnalyticsLabel: page }: { fromPageAnalyticsLabel: string }) {
  const dispatch = useDispatch();
  const hasFacebook = useFeatureFlag(NewFeaturesEnum.CONTACT_IMPORT__FACEBOOK_BUTTON)?.isUsed;
  const track = (address_book_type: string) =>
    trackQvlEvent('referral - connect address book clicked', { page, address_book_type });

  return (
    <View>
      <RowLine />
      <FindContactAddressBookCard displayMode="STACKED" onPressed={() => track('mobileApp')} />
      {hasFacebook && (
        <>
          <RowLine />
          <FacebookFriendsCard displayMode="STACKED" onPressed={() => track('facebook')} />
        </>
      )}
      <RowLine />
      <DirectoryCard displayMode="STACKED" goToDirectory={() => dispatch(navigateToFindMemberScreen())} />
      <RowLine />
    </View>
  );
}
