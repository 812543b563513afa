import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { ask } from '@/core/ask';
import { logger } from '@/core/logger';
import { storeAccess } from '@/core/storeAccess';
import { FileViewSlice } from '@/domain/messaging/store/FileViewSlice';
import { errorToast, failing } from '@/domain/messaging/tasks/failing';
import { fileCache } from '@/platform/files/fileCache';
import { extractErrorMessage } from '@/services/microservices/extractErrorMessage';
import type { BareClient } from '@/services/upload/bareApi';

const { actions } = FileViewSlice;

/** The sender chose the name, so nothing of it may lead to another folder. */
function lastComponent(path = '') {
  const name = path.split(/[/\\]/).at(-1) ?? '';
  return /^\.*$/.test(name) ? undefined : name;
}

export function* cacheRemoteFileAndView(
  bare: BareClient,
  { payload: { url, filename } }: ReturnType<typeof actions.viewFile>,
) {
  const path = {
    folder: bytesToHex(md5(utf8ToBytes(url))),
    name: lastComponent(filename) ?? lastComponent(url.split(/[?#]/)[0]) ?? 'file',
  };
  const fail = (error: string) => [actions.viewFileFailure({ url, error }), errorToast(error)];

  const download = async () =>
    fileCache.holds(path)
      ? ({ ok: true, status: 200 } as const)
      : bare.get<ArrayBuffer>(url, undefined, { responseType: 'arraybuffer' });

  yield* ask<ArrayBuffer>(download, {
    success(content, { status }) {
      if (status !== 200) return fail(extractErrorMessage(undefined, status));
      if (!fileCache.holds(path)) fileCache.write(path, content);
      // A phone may have no application for the file.
      fileCache.view(path).catch((error) => {
        logger.warn('The file viewer did not open', error);
        storeAccess.dispatch(errorToast(extractErrorMessage()));
      });
      return actions.viewFileSuccess({ url });
    },
    ...failing(fail),
  });
}
