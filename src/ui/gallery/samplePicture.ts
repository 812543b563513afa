import { buildSettings } from '@/platform/settings/buildSettings';

/** The address of one of the sandbox's pictures: any name has one. */
export const samplePicture = (name: string) => `${buildSettings.STAGING_QVL_URL}/pictures/${name}.png`;

export const missingPicture = () => `${buildSettings.STAGING_QVL_URL}/missing.png`;
