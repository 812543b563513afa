import { buildSettings } from '@/platform/settings/buildSettings';
import { path } from '../http/path';

/** The address of an uploaded picture. */
export const getUcareLink = (fileId: string) => `${buildSettings.UCARE_CDN_URL}${path`/${fileId}/image`}`;
