import { logger } from '@/core/logger';
import { storeAccess } from '@/core/storeAccess';
import { ToastSlice } from '@/core/toast/ToastSlice';
import { readFileAsBase64 } from '@/platform/files/readFileAsBase64';
import { share, type SharePayload } from '@/platform/sharing/share';
import { apiT } from '@/services/texts';
import { addUtmToUrl } from './addUtmToUrl';
import type { ShareChannel } from './shareChannels';
import type { ShareContent } from './ShareContent';

interface Sharing {
  content: ShareContent;
  /** A JPEG on the device, sent with the link. */
  pictureUri?: string;
  record(packageName: string): void;
  close(): void;
}

/** Not for a menu or an application that opened and shared nothing: the member may simply have left it. */
export function tellShareFailure() {
  const message = { text: apiT('errors.defaultPicture') };
  storeAccess.dispatch(ToastSlice.actions.pushError({ message, uuid: 'share' }));
}

/** With a picture, that takes the place of the link, which moves into the message. Nothing when it can't be read. */
async function toSharePayload({ content, pictureUri }: Sharing, url: string): Promise<SharePayload | undefined> {
  if (!pictureUri) return { ...content, url };
  const picture = await readFileAsBase64(pictureUri).catch((error) => logger.debug('No picture to share', error));
  if (!picture) {
    tellShareFailure();
    return undefined;
  }
  return {
    ...content,
    url: `data:image/jpeg;base64,${picture}`,
    // The phone writes a file of this name, and members write the titles.
    filename: content.title?.replace(/[/\\]/g, '-') || 'file',
    type: 'image/jpeg',
    message: `${content.message} \n ${url}`,
  };
}

const logShareFailure = (error: unknown) => logger.warn('Nothing was shared', error);

export async function shareVia({ source, packageName }: ShareChannel, sharing: Sharing) {
  const url = addUtmToUrl(sharing.content.url, source);

  // Only the menu's end tells where the link went; the member then comes back to the sheet.
  if (source === 'other') {
    const payload = await toSharePayload(sharing, url);
    if (payload)
      await share.throughMenu(payload).then((chosen) => sharing.record(chosen || packageName), logShareFailure);
    return;
  }

  sharing.record(packageName);
  if (source === 'messenger') {
    await share.byAddress(`fb-messenger://share?link=${encodeURIComponent(url)}`).catch(tellShareFailure);
  } else {
    const payload = await toSharePayload(sharing, url);
    if (!payload) return;
    await share.toApp(source, payload).catch(logShareFailure);
  }
  sharing.close();
}
