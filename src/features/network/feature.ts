import { latest } from '@/core/bindings';
import { feature } from '@/core/feature';
import { getSponsorshipLimitCount } from './limit/getSponsorshipLimitCount';
import { SponsorshipLimitCountSlice } from './limit/SponsorshipLimitCountSlice';

export const networkFeature = feature({
  slices: [SponsorshipLimitCountSlice],
  bindings: [latest(SponsorshipLimitCountSlice.actions.request, getSponsorshipLimitCount, 'membership')],
  hosts: { SPONSOR_CENTER: () => import('./SponsorCenter/SponsorCenterFlow') },
  screens: {
    POTENTIAL_REFEREES_SCREEN: () => import('./SponsorCenter/SponsoringScreen'),
    FIND_MEMBER_SCREEN: () => import('./SearchMember/SearchMemberScreen'),
    POTENTIAL_REFEREES_LIST_SCREEN: () => import('./PotentialRefereesList/PotentialRefereesListScreen'),
    CONFIRM_SPONSORSHIP_SCREEN: () => import('./ConfirmSponsorship/ConfirmSponsorshipScreen'),
    CONTACT_SETTINGS_POPUP: () => import('./ContactSettingsPopUp/ContactSettingsPopUpScreen'),
    ADDRESS_BOOK: () => import('./AddressBook/AddressBookScreen'),
    CONTACT_MEMBER_MODAL: () => import('./ContactMember/ContactMemberModal'),
    ONBOARDING_IMPORT_CONTACTS_SCREEN: () => import('./ImportContacts/ImportContactsScreen'),
    ONBOARDING_POTENTIAL_SPONSORS_SCREEN: () => import('./OnboardingPotentialSponsors/PotentialSponsorsScreen'),
    ONBOARDING_CONTACTS_PERMISSION_SCREEN: () => import('./ContactsPermission/ContactsPermissionScreen'),
    ONBOARDING_SEARCH_MEMBERS_SCREEN: () => import('./OnboardingSearchMembers/SearchMembersScreen'),
    REFERRAL_REQUEST_SCREEN: () => import('./ReferralRequest/ReferralRequestScreen'),
    PENDING_MEMBER: () => import('./PendingMember/PendingMemberScreen'),
  },
});
