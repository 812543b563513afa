import type { PayloadAction } from '@reduxjs/toolkit';
import { call } from 'typed-redux-saga';
import { logger } from '@/core/logger';
import { browserTab } from '@/platform/links/browserTab';
import { isSafeToOpen } from './isSafeToOpen';
import { openUrlNonClassBasedProxy } from './systemUrls';

// Neither the address nor the system's error, which quotes it, is logged: a link may carry a token.
function* openWith(open: (url: string) => Promise<void>, url: string) {
  if (!isSafeToOpen(url)) return logger.warn('An address of an unexpected scheme was not opened');
  try {
    yield* call(open, url);
  } catch {
    logger.warn('The system refused to open an address');
  }
}

export function* openUrlSaga({ payload }: PayloadAction<string>) {
  yield* openWith(openUrlNonClassBasedProxy, payload);
}

export function* openAndroidCustomTabSaga({ payload }: PayloadAction<string>) {
  yield* openWith(browserTab.open, payload);
}
