import { playedPhone } from '../playedPhone';
import type * as phone from './bugReport';

const noted =
  (name: keyof typeof phone.bugReport) =>
  (...values: unknown[]) =>
    void (playedPhone().bugReportCalls ??= []).push([name, ...values]);

// Nobody shakes a browser.
export const bugReport: typeof phone.bugReport = {
  setOpensOnShake: noted('setOpensOnShake'),
  setInspectorEnabled: noted('setInspectorEnabled'),
  setFeedbackTypes: noted('setFeedbackTypes'),
  setMetadata: noted('setMetadata'),
  start: noted('start'),
  setReporter: noted('setReporter'),
};
