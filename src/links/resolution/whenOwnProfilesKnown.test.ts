import { CurrentUserSlice } from '@/core/member/CurrentUserSlice';
import { becomeMember } from '@test/becomeMember';
import { startStore } from '@test/startStore';
import { testSettings } from '@test/testSettings';
import { getAction } from './getAction';

afterEach(() => jest.clearAllTimers());

test.each<[path: string, arrivesAfter: number, waits: number, routeName: string]>([
  ['/ui/profiles/own/dashboard', 500, 500, 'PRO_PROFILE'],
  ['/ui/profiles/me/my-classifieds', 500, 500, 'MY_PRO_PROFILE_CLASSIFIEDS_LIST'],
  ['/ui/profiles/me', 500, 500, 'PRO_PROFILE'],
  ['/ui/profiles/own/dashboard', 60_000, 3000, 'PRO_PROFILE_PUBLIC'],
  ['/ui/profiles/other', 500, 0, 'PRO_PROFILE_PUBLIC'],
  ['qvl://m/me/pro?tabTitle=Pro', 500, 500, 'PRO_PROFILE'],
  ['qvl://m/other/pro', 500, 0, 'PRO_PROFILE_PUBLIC'],
])(
  '%s, read %d ms before the member’s profiles come, waits %d ms for %s',
  async (path, arrivesAfter, waits, routeName) => {
    jest.useFakeTimers();
    const { store } = startStore();
    becomeMember(store);
    setTimeout(() => store.dispatch(CurrentUserSlice.actions.setProProfileUuidList(['own'])), arrivesAfter);
    const opens = jest.fn();
    void getAction(path.startsWith('/') ? testSettings.PROD_QVL_URL + path : path).then(opens);

    await jest.advanceTimersByTimeAsync(waits);
    expect(opens).toHaveBeenCalledWith(expect.objectContaining({ routeName }));
  },
);
