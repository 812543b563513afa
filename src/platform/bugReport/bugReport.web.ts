import { playedPhone } from '../playedPhone';
import type * as phone from './bugReport';

const recordCall =
  (name: keyof typeof phone.bugReport) =>
  (...values: unknown[]) =>
    void (playedPhone().bugReportCalls ??= []).push([name, ...values]);

// Nobody shakes a browser.
export const bugReport: typeof phone.bugReport = {
  setOpensOnShake: recordCall('setOpensOnShake'),
  setInspectorEnabled: recordCall('setInspectorEnabled'),
  setFeedbackTypes: recordCall('setFeedbackTypes'),
  setMetadata: recordCall('setMetadata'),
  start: recordCall('start'),
  setReporter: recordCall('setReporter'),
};
