import Constants from 'expo-constants';
import type settingNames from './settingNames.json';

export type BuildSettings = Partial<Record<keyof typeof settingNames, string>>;

/** What `app.config.ts` read from the environment when this build was made. */
export const buildSettings: BuildSettings = Constants.expoConfig?.extra?.settings ?? {};
