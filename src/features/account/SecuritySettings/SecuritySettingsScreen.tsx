import { useDispatch } from 'react-redux';
import { isIos } from '@/core/flavour';
import { useTypedSelector } from '@/core/useTypedSelector';
import type { AuthenticationSettings } from '@/domain/account/model/AuthenticationSettings';
import { PROVIDER_NAMES, type Provider } from '@/domain/account/model/SignInMethod';
import {
  AuthenticationSettingsSelectors,
  AuthenticationSettingsSlice,
} from '@/domain/account/store/AuthenticationSettingsSlice';
import { OwnRecordSlice } from '@/domain/members/store/OwnRecordSlice';
import {
  navigateToDeleteAccountScreen,
  navigateToEmailsSettingsScreen,
  navigateToOIDCSettingsScreen,
  navigateToPasswordSettingsScreen,
} from '@/navigation/destinations/security';
import { IconApple, IconEmailOutline, IconFacebook, IconGoogle, IconPassword, IconTrash } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import { trackQvlEvent } from '@/tracking/trackQvlEvent';
import { useFocusEffectNavigation } from '@/ui/hooks/useFocusEffectNavigation';
import { ListLoader } from '@/ui/list/ListLoader';
import { MenuList } from '@/ui/row/MenuList';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadFailure } from '@/ui/screen/LoadFailure';
import { Screen } from '@/ui/screen/Screen';
import { t } from './texts';

const { getSettingsRequest, linkOIDCRequest } = AuthenticationSettingsSlice.actions;

const ICON = { size: 16, color: COLORS.BLACK };

/** In the order of their rows. A provider that isn't here has no kit to sign in with, and gets no row. */
const LOGOS: [Provider, typeof IconApple][] = [
  ['google', IconGoogle],
  ['facebook', IconFacebook],
  ['apple', IconApple],
];

function SecurityMenu({ oidc = {} }: Pick<AuthenticationSettings, 'oidc'>) {
  const dispatch = useDispatch();
  const isSending = useTypedSelector(AuthenticationSettingsSelectors.isSending);

  function openPassword() {
    trackQvlEvent('login - Password page viewed', { page: 'Password change' });
    dispatch(navigateToPasswordSettingsScreen());
  }

  const offeredProviders = LOGOS.filter(([provider]) => oidc[provider] && (provider !== 'apple' || isIos()));
  const providerRows = offeredProviders.map(([provider, Logo]) => {
    const isLinked = oidc[provider]?.linked;
    return {
      title: t('OIDCAccount.fromProvider', { provider: PROVIDER_NAMES[provider] }),
      subtitle: t(isLinked ? 'OIDCAccount.linked' : 'OIDCAccount.notLinked'),
      icon: <Logo {...ICON} />,
      onPress: () => isSending || dispatch((isLinked ? navigateToOIDCSettingsScreen : linkOIDCRequest)({ provider })),
    };
  });

  const rows = [
    {
      title: t('emails'),
      icon: <IconEmailOutline {...ICON} />,
      onPress: () => dispatch(navigateToEmailsSettingsScreen()),
    },
    { title: t('password'), icon: <IconPassword {...ICON} />, onPress: openPassword },
    ...providerRows,
    {
      title: t('deleteQVLAccount'),
      icon: <IconTrash {...ICON} color={COLORS.ERROR} />,
      color: COLORS.ERROR,
      onPress: () => dispatch(navigateToDeleteAccountScreen()),
    },
  ];

  return <MenuList rows={rows.map((row) => ({ ...row, label: row.title }))} footer={isSending && <ListLoader />} />;
}

export default function SecuritySettingsScreen() {
  const dispatch = useDispatch();
  const settings = useTypedSelector(AuthenticationSettingsSelectors.settings);
  const status = useTypedSelector(AuthenticationSettingsSelectors.getSettingsStatusType);
  const error = useTypedSelector(AuthenticationSettingsSelectors.getSettingsStatusText);
  const loadSettings = () => dispatch(getSettingsRequest());

  useFocusEffectNavigation(
    () => {
      trackQvlEvent('settings - page viewed');
      loadSettings();
      // Their main address may have changed on the site, and confirms who they are before a change.
      dispatch(OwnRecordSlice.actions.refreshOwnRecord());
    },
    { excludesBackNavigation: true },
  );

  return (
    <Screen title={t('title')} scrolls={false}>
      <Loaded value={settings} status={status} missing={<LoadFailure text={error} onRetry={loadSettings} />}>
        {({ oidc }) => <SecurityMenu oidc={oidc} />}
      </Loaded>
    </Screen>
  );
}
