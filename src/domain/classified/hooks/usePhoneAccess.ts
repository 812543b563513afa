import { useDispatch } from 'react-redux';
import { storeAccess } from '@/core/storeAccess';
import { useTypedSelector } from '@/core/useTypedSelector';
import { buildSmsLink, buildTelLink } from '@/links/addresses/contactLinks';
import { Member } from '@/navigation/guards';
import { PhoneNumberAccessSelectors, PhoneNumberAccessSlice } from '../store/PhoneNumberAccessSlice';

const ROWS = ['call', 'sms'] as const;

/** The rows that call or text a number of the ad `slug`. The service has to agree first: the pressed row waits for it. */
export function usePhoneAccess(slug = '', phoneNumber = '', smsText?: string) {
  const dispatch = useDispatch();
  const links = {
    call: { slug, link: buildTelLink(phoneNumber) },
    sms: { slug, link: buildSmsLink(phoneNumber, smsText) },
  };
  const awaitedRow = useTypedSelector((state) =>
    ROWS.find((row) => PhoneNumberAccessSelectors.isAskingFor(state, links[row])),
  );

  /** Whether this press asks for it: a second one doesn't. */
  function contact(row: (typeof ROWS)[number]) {
    const isAsking = PhoneNumberAccessSelectors.isAskingFor(storeAccess.getState(), links[row]);
    if (!slug || !phoneNumber || isAsking) return false;
    dispatch(Member(PhoneNumberAccessSlice.actions.requestPhoneNumberAccess(links[row])));
    return true;
  }
  return { awaitedRow, contact };
}
