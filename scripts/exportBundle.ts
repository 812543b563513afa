import { expoEnv } from './expoEnv';
import { run } from './run';

/** Where bundles go and where journeys look for theirs. BUNDLES lets several people each have their own. */
export const bundleFolder = (platform: string) => `${process.env.BUNDLES ?? 'build'}/${platform}`;

/** Builds the release bundle for the sandbox into `build/<platform>`; a phone's is Hermes bytecode. */
export const exportBundle = (platform: string, { isQuiet = false, hasSourceMaps = false } = {}) =>
  run(
    `expo export --platform ${platform} --output-dir ${bundleFolder(platform)}${hasSourceMaps ? ' --source-maps' : ''}`,
    {
      env: { ...expoEnv(), CI: '1' },
      isQuiet,
    },
  );
