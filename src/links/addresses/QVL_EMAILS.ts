import { buildSettings } from '@/platform/buildSettings';

export const QVL_EMAILS = { HAPPINESS: buildSettings.SUPPORT_EMAIL ?? '' };
