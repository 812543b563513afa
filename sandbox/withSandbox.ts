import { launchSandbox, type Sandbox } from './launchSandbox';

/** At the top of a test file: one server for the file, reset before each test. */
export function withSandbox() {
  const sandbox = {} as Sandbox;
  beforeAll(async () => Object.assign(sandbox, await launchSandbox()));
  beforeEach(() => sandbox.reset());
  afterAll(() => sandbox.stop());
  return sandbox;
}
