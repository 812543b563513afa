import { waitFor } from '@testing-library/react-native';
import { logger } from '@/core/logger';
import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { onConnectivity } from '@/platform/network/connectivity';
import { pushService } from '@/platform/push/pushService';
import { withSandbox } from '@sandbox/withSandbox';
import { signedInStore } from '@test/signedInStore';
import { dropFormerToken } from './formerToken';

jest.mock('@/platform/network/connectivity', () => ({ onConnectivity: jest.fn() }));

const sandbox = withSandbox();
const { logoutRequest, logoutSuccess } = CurrentUserSlice.actions;

test('a logout that the platform never hears of ends the phone’s pushes, once the network is back', async () => {
  jest.spyOn(logger, 'warn').mockImplementation();
  const drop = jest
    .spyOn(pushService, 'deleteToken')
    .mockRejectedValueOnce(new Error('No network'))
    .mockResolvedValue();
  const listeners: ((isReachable: boolean) => void)[] = [];
  jest.mocked(onConnectivity).mockImplementation((listener) => (listeners.push(listener), () => {}));
  const tell = (isReachable: boolean) => listeners.forEach((listener) => listener(isReachable));

  const { run } = await signedInStore(sandbox);
  await sandbox.fault({ path: 'member/logout', abort: true });
  await run(logoutRequest(), logoutSuccess);
  await waitFor(() => expect(listeners).toHaveLength(1));
  tell(false);
  expect(drop).not.toHaveBeenCalled();
  tell(true);
  await waitFor(() => expect(logger.warn).toHaveBeenCalled());

  const nextStart = dropFormerToken();
  await waitFor(() => expect(listeners).toHaveLength(2));
  tell(true);
  await nextStart;
  await dropFormerToken();
  expect([drop.mock.calls.length, listeners.length]).toEqual([2, 2]);
});
