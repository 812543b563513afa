import { Linking, Share as SystemShare, type ShareOptions } from 'react-native';
import Share, { type ShareSingleOptions } from 'react-native-share';
import { buildSettings } from '../settings/buildSettings';

export type ShareTarget = 'email' | 'facebook' | 'whatsapp' | 'twitter';

export interface SharePayload {
  title?: string;
  subject?: string;
  message?: string;
  /** A link, or a file as a data address, which then has a name and a type. */
  url: string;
  filename?: string;
  type?: string;
}

// Android writes a shared file to disk first: in our own folder that takes no permission.
const OWN_FOLDER_OPTION = { useInternalStorage: true };

/** The library writes e-mails in Gmail on Android and in Apple's own application on an iPhone alone. */
function openMailApp({ subject = '', message = '', url, filename }: SharePayload) {
  const body = filename ? message : `${message} ${url}`;
  return Linking.openURL(`mailto:?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`);
}

/** Each fails when nothing was shared. */
export const share = {
  async toApp(target: ShareTarget, shared: SharePayload) {
    const targetOptions = { social: target, appId: buildSettings.FACEBOOK_APP_ID };
    try {
      await Share.shareSingle({ ...shared, ...targetOptions, ...OWN_FOLDER_OPTION } as ShareSingleOptions);
    } catch (error) {
      if (target !== 'email') throw error;
      await openMailApp(shared);
    }
  },
  /** Gives the application that was picked, where the system tells. */
  async throughMenu(shared: SharePayload): Promise<string | undefined> {
    const { filename, type } = shared;
    // Only Android adds the extension by itself. An iPhone reads this name, and takes a file without one for no picture.
    const filenames = filename ? [`${filename}.${type?.split('/')[1]}`] : undefined;
    return (await Share.open({ ...shared, filenames, ...OWN_FOLDER_OPTION })).message;
  },
  /** A text alone, and no word of what became of it. Only an iPhone takes a `url` beside it, or options. */
  async asText(text: { title: string; message: string; url?: string }, options?: ShareOptions) {
    await SystemShare.share(text, options);
  },
  /** For an application that takes what is shared in an address of its own. */
  async byAddress(address: string) {
    await Linking.openURL(address);
  },
};
