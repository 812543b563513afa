import { expoEnv } from './expoEnv';
import { run } from './run';

/** Builds the release bundle for the sandbox into `build/<platform>`; a phone's is Hermes bytecode. */
export const exportBundle = (platform: string, { isQuiet = false } = {}) =>
  run(`expo export --platform ${platform} --output-dir build/${platform}`, { env: { ...expoEnv(), CI: '1' }, isQuiet });
