import Constants from 'expo-constants';
import type { BuildSettings } from './buildSettings';

// A page may lay settings over those of the build, so that one bundle serves every journey and its own sandbox.
const { qvlSettings } = globalThis as { qvlSettings?: BuildSettings };

export const buildSettings: BuildSettings = { ...Constants.expoConfig?.extra?.settings, ...qvlSettings };
