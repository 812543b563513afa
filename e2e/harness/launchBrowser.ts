import { chromium } from 'playwright-core';
import { findChromium } from '../../scripts/findChromium';

/** A Chromium that can reach this machine and no other. Without the compilers of hot code it is cheaper for short visits. */
export const launchBrowser = ({ optimizes = true } = {}) =>
  chromium.launch({
    executablePath: findChromium(),
    args: [
      // Else a debugger has the whole bundle read again, for its line numbers, at the first error that a library catches.
      `--js-flags=--no-enable-lazy-source-positions${optimizes ? '' : ' --no-opt --no-maglev'}`,
      '--font-render-hinting=none',
      '--renderer-process-limit=1', // All pages of a device share one: see `reuseDevices`.
      '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.*, EXCLUDE localhost, EXCLUDE *.localhost',
    ],
  });
