/*
 * Ties the contact sheet's three choices to tracking, navigation and phone links. The owner's name
 * and the professional record come in as optional props, while the vanity of the member who writes
 * is read from the store. A message goes out as a dispatched navigation action; a call and an SMS
 * are links handed to openOrTell. The handlers leave visibility alone, which changes only through
 * the sheet's own onClose.
 */
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import type { User } from '@/core/member/User';
import { useTypedSelector } from '@/core/useTypedSelector';
import { BottomSheetContact } from '@/domain/members/components/contact/BottomSheetContact';
import type { ProProfile } from '@/domain/members/model/pro/ProProfile';
import { buildSmsLink, buildTelLink } from '@/links/addresses/contactLinks';
import { publicAddress } from '@/links/addresses/publicAddress';
import { openOrTell } from '@/links/outside/openOrTell';
import { navigateToContactWebviewAction } from '@/navigation/destinations/messaging';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { proTracking } from '../../model/proTracking';
import { proT as t } from '../../texts';

export type ProOwner = Partial<Pick<User, 'firstName' | 'vanity'>>;

interface Props {
  profile?: ProOwner;
  proProfile?: ProProfile;
  isVisible: boolean;
  setVisibility(isVisible: boolean): void;
}

/** Message, call or SMS to a professional. It stays open after each. */
export function ProContactModal({ profile, proProfile, isVisible, setVisibility }: Props) {
  const dispatch = useDispatch();
  const ownVanity = useTypedSelector((state) => CurrentUserSelectors.currentUser(state)?.vanity);
  // An absent record leaves the id undefined and the category empty, so the sheet can render
  // before the record is there.
  const { id: profileId, activityCategory = '', phoneNumber } = proProfile ?? {};
  // The two parts are joined as they stand: '+33' and '639981234' give '+33639981234'. Without a
  // number the sheet is told not to show its phone options.
  const phone = `${phoneNumber?.countryCode ?? ''}${phoneNumber?.number ?? ''}`;

  function write() {
    const { firstName, vanity } = profile ?? {};
    // The contact screen needs all three values. If one is missing the press does nothing, and no
    // event is tracked either.
    if (!profileId || !vanity || !firstName) return;
    trackQvlEvent('pro - contact pro clicked', {
      ...proTracking(proProfile),
      activity_category: activityCategory,
      lead_source: 'sticky_mobile',
    });
    dispatch(navigateToContactWebviewAction({ activityCategory, firstName, vanity, profileId }));
  }

  function call() {
    trackQvlEvent('pro - display phone number', proTracking(proProfile));
    void openOrTell(buildTelLink(phone));
  }

  function sendSms() {
    trackQvlEvent('pro - send SMS clicked', proTracking(proProfile));
    // The text holds two addresses: the professional's page, found by profile id, and the sender's
    // own page, found by vanity.
    const body = t('smsContact', {
      proProfileUrl: publicAddress('next__ui__profiles__profileId', { profileId }),
      memberProfileUrl: publicAddress('qox_app_member_show', { vanity: ownVanity }),
    });
    void openOrTell(buildSmsLink(phone, body));
  }

  return (
    <BottomSheetContact
      isVisible={isVisible}
      onClose={() => setVisibility(false)}
      isPhoneOptionsDisplayed={!!phoneNumber?.number}
      onMessage={write}
      onCall={call}
      onSms={sendSms}
    />
  );
}
