import { requireNativeModule } from 'expo';

/** All that pages keep on the device, whichever site they are of. On an iPhone, also the answers to our own requests. */
export const webData = {
  // In `modules/web-data`: the web view's library can't, on an iPhone.
  clear: async () => requireNativeModule<{ clear(): Promise<void> }>('WebData').clear(),
};
