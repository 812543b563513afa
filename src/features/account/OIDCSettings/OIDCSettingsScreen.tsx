/*
 * Shows the menu of one sign-in provider, from which the member can unlink it. The provider comes
 * from the navigation parameter and its state from the authentication settings in the store.
 * Unlinking sends the request and goes straight to the security settings without waiting for the
 * answer.
 */
import { useDispatch } from 'react-redux';
import { useTypedSelector } from '@/core/useTypedSelector';
import { PROVIDER_NAMES } from '@/domain/account/model/SignInMethod';
import {
  AuthenticationSettingsSelectors,
  AuthenticationSettingsSlice,
} from '@/domain/account/store/AuthenticationSettingsSlice';
import { navigateToSecuritySettingsScreen } from '@/navigation/destinations/application';
import { useNavigationParam } from '@/navigation/useNavigationParam';
import { COLORS } from '@/theme/tokens';
import { useDidFocus } from '@/ui/hooks/useDidFocus';
import { MenuList } from '@/ui/row/MenuList';
import { Screen } from '@/ui/screen/Screen';
import { t } from './texts';

/** One linked account at a provider. */
export default function OIDCSettingsScreen() {
  const dispatch = useDispatch();
  const provider = useNavigationParam('OIDC_SETTINGS_SCREEN', 'provider')!;
  const settings = useTypedSelector(AuthenticationSettingsSelectors.settings);
  const isSending = useTypedSelector(AuthenticationSettingsSelectors.isSending);
  const name = { provider: PROVIDER_NAMES[provider] };

  // Missing settings count as not linked too, so a member who arrives before they are read is also
  // led to the security settings.
  useDidFocus(() => {
    if (!settings?.oidc?.[provider]?.linked) dispatch(navigateToSecuritySettingsScreen());
  });

  function unlink() {
    // Stops a second request while a change of the settings is still being sent.
    if (isSending) return;
    dispatch(AuthenticationSettingsSlice.actions.unlinkOIDCRequest({ provider }));
    dispatch(navigateToSecuritySettingsScreen());
  }

  // The first two rows have no onPress; unlinking is the one action here.
  const rows = [
    { title: t('contacts'), subtitle: t('workInProgress') },
    { title: t('emailAddress'), subtitle: t('workInProgress') },
    { title: t('unlink', name), color: COLORS.ERROR, onPress: unlink },
  ];

  return (
    <Screen title={t('title', name)} scrolls={false}>
      <MenuList rows={settings ? rows : []} />
    </Screen>
  );
}
