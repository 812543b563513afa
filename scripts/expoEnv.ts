import { sandboxSettings } from '@sandbox/sandboxSettings';

export const SANDBOX_PORT = 4010;

/** The environment of an Expo command that builds for the sandbox and asks nothing of the network. */
export const expoEnv = (sandboxPort = SANDBOX_PORT) => ({
  ...sandboxSettings(`http://127.0.0.1:${sandboxPort}`),
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
});
