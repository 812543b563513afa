import type * as phone from './clipboard';

export const clipboard: typeof phone.clipboard = {
  copy: async (text) => navigator.clipboard.writeText(text),
  read: async () => navigator.clipboard.readText(),
};
