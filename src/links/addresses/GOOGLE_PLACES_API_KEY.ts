import { buildSettings } from '@/platform/settings/buildSettings';

export const GOOGLE_PLACES_API_KEY = buildSettings.GOOGLE_PLACES_API_KEY ?? '';
