import { buildSettings } from '@/platform/settings/buildSettings';

export const QVL_EMAILS = { SUPPORT: buildSettings.SUPPORT_EMAIL ?? '' };
