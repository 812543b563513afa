import { getStringAsync, hasStringAsync, setStringAsync } from 'expo-clipboard';

export const clipboard = {
  /** Fails when the clipboard didn't take the text. */
  async copy(text: string) {
    if (!(await setStringAsync(text))) throw new Error('The clipboard refused the text');
  },
  /** Empty when it holds no text. iOS asks the person's leave to read, so we look first. */
  read: async () => ((await hasStringAsync()) ? getStringAsync() : ''),
};
