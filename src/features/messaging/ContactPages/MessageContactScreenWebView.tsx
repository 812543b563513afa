import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { useNavigation } from '@/navigation/useNavigation';
import { ContactPage } from './ContactPage';

export default function MessageContactScreenWebView() {
  const { params } = useNavigation<'CONTACT_MEMBER'>().state;
  const { vanity, firstName, profileId, activityCategory, bookingUuid } = params ?? {};
  const url = vanity ? WEBVIEWS.CONTACT_MEMBER(vanity, profileId, activityCategory, bookingUuid) : undefined;
  return <ContactPage url={url} firstName={firstName} bookingUuid={bookingUuid} />;
}
