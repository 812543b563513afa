import { getPermissionsAsync } from 'expo-media-library/legacy';
import { permissions } from './permissions';

const check = getPermissionsAsync as jest.Mock;

test.each([
  [{ granted: true, canAskAgain: true, accessPrivileges: 'all' }, 'granted'],
  [{ granted: true, canAskAgain: true, accessPrivileges: 'limited' }, 'limited'],
  [{ granted: false, canAskAgain: true, accessPrivileges: 'none' }, 'denied'],
  [{ granted: false, canAskAgain: false, accessPrivileges: 'none' }, 'blocked'],
])('the system’s %j is %s', async (response, status) => {
  check.mockResolvedValueOnce(response);
  expect(await permissions.check('photos')).toBe(status);
});

test('a permission that the system fails to tell is unavailable', async () => {
  check.mockRejectedValueOnce(new Error('No such module'));
  expect(await permissions.check('photos')).toBe('unavailable');
});
