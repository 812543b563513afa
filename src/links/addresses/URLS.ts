import { config } from '@/core/environment/config';
import { i18n } from '@/i18n/i18n';
import { buildSettings } from '@/platform/settings/buildSettings';
import { getQvlRouteForLanguage } from '../routes/getQvlRouteForLanguage';
import { addQueryParamsToUrl } from './addQueryParamsToUrl';
import { buildQvlURL } from './buildQvlURL';
import { removeCredentialsFromUrl } from './removeCredentialsFromUrl';

const mainSite = (config.envByName.prod.qvl.url || config.defaultEnv.qvl.url).replace(/\/$/, '');
const tourismSite = (buildSettings.TOURISM_GOUV_URL ?? '').replace(/\/$/, '');

/** Addresses that are opened or shared outside the application. */
export const URLS = {
  FAQ: buildSettings.FAQ_URL ?? '',
  PRO_PROFILE_CHARTER: removeCredentialsFromUrl(`${mainSite}/files/QVL-charte-pro.pdf`),
  CGU: buildSettings.CGU_URL ?? '',
  BLOG_BOOKING: buildSettings.BLOG_BOOKING_URL ?? '',
  BLOG_SUPERHOST: buildSettings.BLOG_SUPERHOST_URL ?? '',
  IMPOTS_GOUV: buildSettings.IMPOTS_GOUV_URL ?? '',
  FURNISHED_TOURIST_RENTALS: `${tourismSite}/fr/tourisme/conseils-strategie/meubles-de-tourisme`,
  URSSAF: buildSettings.URSSAF_URL ?? '',
  INVITATION(vanity: string | undefined, utm_medium?: string) {
    const page = buildQvlURL(getQvlRouteForLanguage('qox_app_referral_invitation', i18n.language, { vanity }));
    return addQueryParamsToUrl(removeCredentialsFromUrl(page), {
      utm_source: 'other',
      utm_campaign: 'share.invitation',
      origin: 'app',
      utm_medium: utm_medium || undefined,
    });
  },
};
