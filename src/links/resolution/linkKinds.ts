import { isDevEnv, isInternalFlavor } from '@/core/flavour';
import { isQuorvelUrl } from '../isQuorvelUrl';
import { originOf } from '../originOf';
import { ownOrigins } from '../ownOrigins';
import { isRoute } from '../routes/isRoute';
import { pathOf } from '../routes/pathOf';

export const isHttpLink = (link: string) => /^https?:\/\//i.test(link);

export const isSchemeLink = (link: string) => /^qvl:/i.test(link);

/** Anybody can send a link: those that reset or reveal something don't work in the stores' builds. */
export const allowsDeveloperLinks = () => isInternalFlavor() || isDevEnv();

export const isHardResetLink = (link: string) => link === 'qvl://dev/reset' && allowsDeveloperLinks();

/** The Base64 text with which the site ends the import of Google contacts. */
export const googleGrantOf = (link: string) => /^qvl:\/\/google\/([A-Za-z\d+/=]+)/.exec(link)?.[1];

export const isOauthProviderUrl = (link: string) => googleGrantOf(link) !== undefined;

export const isOauthCallBack = (link: string) =>
  isQuorvelUrl(link) && isRoute('qox_app_contactretrieval_app_mobile_callback', link);

export const isEmailVerificationLink = (link: string) =>
  isQuorvelUrl(link) && isRoute('qox_app_emailaddress_verify', link);

export const isAccountsLoginUrl = (link: string) =>
  ownOrigins.accounts().includes(originOf(link) ?? '') && pathOf(link) === '/login';
