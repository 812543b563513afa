import type * as phone from './cookieStore';
import { cookieJar } from './framedPage/cookieJar.web';

export const cookieStore: typeof phone.cookieStore = {
  // A page reaches only the cookies of its own host that aren't hidden from scripts.
  async clear() {
    cookieJar.clear();
    for (const pair of document.cookie.split('; ').filter(Boolean)) {
      document.cookie = `${pair.split('=')[0]}=; path=/; max-age=0`;
    }
  },
  async flush() {},
};
