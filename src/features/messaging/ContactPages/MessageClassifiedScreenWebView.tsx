import { WEBVIEWS } from '@/links/addresses/WEBVIEWS';
import { useNavigation } from '@/navigation/useNavigation';
import { ContactPage } from './ContactPage';

export default function MessageClassifiedScreenWebView() {
  const { params } = useNavigation<'CONTACT_MEMBER_CLASSIFIED'>().state;
  const { slug, firstName, bookingUuid } = params ?? {};
  const url = params?.slug ? WEBVIEWS.CONTACT_MEMBER_CLASSIFIED(params) : undefined;
  return <ContactPage url={url} slug={slug} firstName={firstName} bookingUuid={bookingUuid} />;
}
