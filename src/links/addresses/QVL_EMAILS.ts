import { buildSettings } from '@/platform/settings/buildSettings';

export const QVL_EMAILS = { HAPPINESS: buildSettings.SUPPORT_EMAIL ?? '' };
