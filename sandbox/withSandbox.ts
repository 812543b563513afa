import { launchSandbox, type Sandbox } from './launchSandbox';
import { loadSeeds } from './loadFiles';

/** At the top of a test file: one server for the file, reset before each test. */
export function withSandbox() {
  // The stores that a test imports are copies, in its own process: they get every folder's rows too.
  loadSeeds();
  const sandbox = {} as Sandbox;
  beforeAll(async () => Object.assign(sandbox, await launchSandbox()));
  beforeEach(() => sandbox.reset());
  afterAll(() => sandbox.stop());
  return sandbox;
}
