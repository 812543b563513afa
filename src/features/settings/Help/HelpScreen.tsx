/*
 * Draws the help menu from a fixed table that pairs a text key with a function making a navigation
 * action. Entries for members are left out while no one is logged in, and a press calls the
 * function and dispatches its result.
 */
import { useDispatch } from 'react-redux';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { useTypedSelector } from '@/core/useTypedSelector';
import {
  navigateToFindRefferersWebview,
  navigateToQuestionsFrequentlyAskedAction,
  navigateToRentingGuideWebview,
  navigateToVacationRentalsWebview,
} from '@/links/destinations/webViews';
import { navigateToBuyTenantPack, NavigateToBuyTenantPackSource } from '@/navigation/destinations/longTermRentals';
import { navigateToProProfileLandingPageWebScreen } from '@/navigation/destinations/professionals';
import { navigateToSupportMessageAction } from '@/navigation/destinations/support';
import { MenuList } from '@/ui/row/MenuList';
import { Screen } from '@/ui/screen/Screen';
import { t } from './texts';

/**
 * The key is also the text key, so it must exist in ./texts, odd spelling included. The menu calls
 * open without arguments, hence the wrapper that fixes the source of the tenant pack.
 */
const ENTRIES = [
  { key: 'contactus', open: navigateToSupportMessageAction, isForMembers: true },
  { key: 'howtToTenantPack', open: () => navigateToBuyTenantPack(NavigateToBuyTenantPackSource.Footer) },
  { key: 'howToRent', open: navigateToVacationRentalsWebview },
  { key: 'howToFind', open: navigateToFindRefferersWebview },
  { key: 'rentingGuide', open: navigateToRentingGuideWebview },
  { key: 'discoverProProfile', open: navigateToProProfileLandingPageWebScreen },
  { key: 'frequentlyaskedquestions', open: navigateToQuestionsFrequentlyAskedAction },
] as const;

export default function HelpScreen() {
  const dispatch = useDispatch();
  const isLoggedIn = useTypedSelector(CurrentUserSelectors.isLoggedIn);
  // Tests that the field is present, not its value: isForMembers: false would hide an entry from
  // visitors too.
  const entries = ENTRIES.filter((entry) => isLoggedIn || !('isForMembers' in entry));

  return (
    <Screen title={t('title')} scrolls={false}>
      <MenuList
        rows={entries.map(({ key, open }) => ({ title: t(key), label: t(key), onPress: () => dispatch(open()) }))}
      />
    </Screen>
  );
}
