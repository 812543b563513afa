import { feature } from '@/core/feature';

const generic = () => import('./screens/GenericWebViewScreen');

export const webview = feature({
  screens: {
    AUTHENTICATED_CUSTOM_WEBVIEW: generic,
    CUSTOM_WEBVIEW: generic,
    EDIT_CLASSIFIED: generic,
    INVITE: generic,
    LEGAL_NOTICE: generic,
    PRIVACY_POLICY: generic,
    QUESTIONS_FREQUENTLY_ASKED: generic,
    SETTINGS_EDIT_ACCOUNT: generic,
    SETTINGS_EDIT_ADDRESS: generic,
    SETTINGS_EMAIL_ACCOUNT: generic,
    BABYSITTING_GENERIC_WEB_VIEW: () => import('./screens/Babysitting/BabysittingGenericScreenWebview'),
  },
});
