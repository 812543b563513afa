import { device } from '../device/device';
import { playedPhone, type UpdateStep } from '../playedPhone';
import type * as phone from './storeUpdates';

const note = (step: UpdateStep) => void (playedPhone().updateSteps ??= []).push(step);

export const storeUpdates: typeof phone.storeUpdates = {
  async check() {
    const { version, isInProgress = false } = playedPhone().storeUpdate ?? {};
    return { shouldUpdate: !!version, storeVersion: version, reason: 'The played store', isInProgress };
  },

  async download(kind) {
    if (device.system === 'ios') {
      note('store page');
      return 'cancelled';
    }
    note(kind);
    const { download = 'downloaded' } = playedPhone().storeUpdate ?? {};
    if (download === 'failure') throw new Error('The download failed');
    return download;
  },

  install: async () => note('install'),
};
