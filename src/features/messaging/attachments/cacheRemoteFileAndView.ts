import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import type { ApiResponse } from '@/core/ApiResponse';
import { logger } from '@/core/logger';
import { storeAccess } from '@/core/storeAccess';
import { FileViewSlice } from '@/domain/messaging/store/FileViewSlice';
import { fileCache } from '@/platform/files/fileCache';
import { askAndTell, BRIEF_MS, tellFailure } from '@/services/answers/askAndTell';
import { serviceFailureText } from '@/services/microservices/extractErrorMessage';
import type { BareClient } from '@/services/upload/bareApi';

const { actions } = FileViewSlice;

// Four bytes each at most: a file system takes 255.
const LONGEST_NAME = 60;

/**
 * The sender chose the text. Nothing of it may lead to another folder, nor choose the application that opens the file:
 * that goes by the ending, and a control character could cut the name short of ours.
 */
function safeTitleOf(path = '') {
  const name = path.split(/[/\\]/).at(-1) ?? '';
  const title = [...name.replace(/\.[^.\s]*$/, '')].filter((character) => character >= ' ').slice(0, LONGEST_NAME);
  return title.join('').replace(/^[.\s]+|\s+$/g, '');
}

export function* cacheRemoteFileAndView(
  bare: BareClient,
  { payload: { url, filename } }: ReturnType<typeof actions.viewFile>,
) {
  const path = {
    folder: bytesToHex(md5(utf8ToBytes(url))),
    name: `${safeTitleOf(filename) || safeTitleOf(url.split(/[?#]/)[0]) || 'file'}.pdf`,
  };
  const failureToast = { toast: `view ${url}`, text: serviceFailureText, duration: BRIEF_MS };

  async function download(): Promise<ApiResponse<ArrayBuffer>> {
    if (fileCache.holds(path)) return { ok: true, status: 200 };
    const answer = await bare.get<ArrayBuffer>(url, undefined, { responseType: 'arraybuffer' });
    return answer.ok && answer.status !== 200 ? { ok: false, status: answer.status, problem: 'UNKNOWN_ERROR' } : answer;
  }

  yield* askAndTell(failureToast, download, {
    success(content) {
      if (!fileCache.holds(path)) fileCache.write(path, content);
      // A phone may have no application for the file.
      fileCache.view(path).catch((error) => {
        logger.warn('The file viewer did not open', error);
        storeAccess.dispatch(tellFailure(failureToast));
      });
      return actions.viewFileSuccess({ url });
    },
    failure: (_problem, _status, error) => actions.viewFileFailure({ url, error }),
  });
}
