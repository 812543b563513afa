import { device } from '../device/device';
import { playedPhone, type UpdateStep } from '../playedPhone';
import type * as phone from './storeUpdates';

const recordStep = (step: UpdateStep) => void (playedPhone().updateSteps ??= []).push(step);

export const storeUpdates: typeof phone.storeUpdates = {
  async check() {
    const { version, isInProgress = false } = playedPhone().storeUpdate ?? {};
    return { shouldUpdate: !!version, storeVersion: version, reason: 'The played store', isInProgress };
  },

  async download(kind) {
    if (device.system === 'ios') {
      recordStep('store page');
      return 'cancelled';
    }
    recordStep(kind);
    const { download = 'downloaded' } = playedPhone().storeUpdate ?? {};
    if (download === 'failure') throw new Error('The download failed');
    return download;
  },

  install: async () => recordStep('install'),
};
