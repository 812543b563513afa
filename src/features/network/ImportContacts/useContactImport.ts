import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { isIos } from '@/core/flavour';
import { useTypedSelector } from '@/core/useTypedSelector';
import { PotentialSponsorsSelectors, PotentialSponsorsSlice } from '@/domain/network/store/PotentialSponsorsSlice';
import { checkAndSafeRequest } from '@/forms/camera/checkAndSafeRequest';
import {
  navigateToContactsPermissionScreen,
  navigateToPotentialSponsorsScreen,
} from '@/navigation/destinations/onboarding';
import { permissions, type PermissionStatus } from '@/platform/permissions/permissions';
import { TOUCH } from '@/tracking/TOUCH';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { trackUserInteraction } from '@/tracking/trackUserInteraction';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { useOutcome } from '@/ui/hooks/useOutcome';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { mayReadContacts } from '../findContacts/mayReadContacts';
import { t } from './texts';

// By then the list of those found covers this screen, which changes unseen.
const COVERED_MS = 1000;

const askContactsPermission = () =>
  isIos()
    ? permissions.request('contacts')
    : checkAndSafeRequest('contacts', {
        title: t('safeRequest.title'),
        message: t('safeRequest.text'),
        openSettingsLabel: t('safeRequest.continue'),
        buttons: [{ text: t('safeRequest.cancel') }, { text: t('safeRequest.continue') }],
      });

/** From the import button to the list of members found: the permission, the upload, and what follows each. */
export function useContactImport() {
  const dispatch = useDispatch();
  const status = useTypedSelector(PotentialSponsorsSelectors.statusType);
  const potentialSponsors = useTypedSelector(PotentialSponsorsSelectors.validPotentialSponsor);
  const permission = useRef<PermissionStatus>(undefined);
  const hasSharedChoice = useRef(false);
  const [hasFoundSponsors, setFoundSponsors] = useState(false);
  const [showSuggestions, setShowSuggestions] = useState(false);

  useDidFocus(async () => {
    permission.current = await permissions.check('contacts');
    hasSharedChoice.current ||= permission.current === 'limited';
  });

  const openPotentialSponsors = () => dispatch(navigateToPotentialSponsorsScreen());
  function resolved() {
    openPotentialSponsors();
    if (potentialSponsors.length) setFoundSponsors(true);
  }
  useOutcome(status, { resolved }, { atStart: true });
  useTimeout(() => setShowSuggestions(true), hasFoundSponsors && COVERED_MS);

  function fetchContacts() {
    trackQvlEvent('contacts imported', { contact_provider: 'phone book' });
    dispatch(PotentialSponsorsSlice.actions.sendContactAndRequestPotentialSponsors());
  }

  async function requestPermissions() {
    trackQvlEvent('referral - connect address book clicked', { page: 'onboarding', address_book_type: 'mobileApp' });
    const answer = await askContactsPermission();
    hasSharedChoice.current ||= answer === 'limited';
    if (mayReadContacts(answer)) {
      trackUserInteraction(TOUCH.ALERT_ALLOW_IMPORT_CONTACTS);
      fetchContacts();
    } else {
      trackUserInteraction(TOUCH.ALERT_DECLINE_IMPORT_CONTACTS);
      dispatch(navigateToContactsPermissionScreen());
    }
  }

  function importContacts() {
    // A choice of contacts in which nobody was found may have been widened since, even to all of them.
    const isOutdated = hasSharedChoice.current && !potentialSponsors.length;
    if (status === 'RESOLVED' && !isOutdated) openPotentialSponsors();
    else if (mayReadContacts(permission.current)) fetchContacts();
    else if (permission.current) void requestPermissions();
  }

  return { importContacts, showSuggestions };
}
