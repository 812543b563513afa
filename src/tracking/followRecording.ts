import { logger } from '@/core/logger';
import { NOT_ENABLED, type EventsRequest, type RecordingFailure } from './AnalyticsClient';

/** Properties that can't be written as JSON are one of the reasons why a recording fails. */
function describe(request: EventsRequest) {
  try {
    return JSON.stringify(request);
  } catch {
    return JSON.stringify({ ...request, properties: undefined });
  }
}

/** Every recorded event passes here, sent or not: the place for a breakpoint. */
function debugEvent(_request: EventsRequest) {}

/** Nobody waits for a recording: its failure only gets a warning, and none when analytics are off. */
export function followRecording(recording: Promise<{ EventsRequest: EventsRequest }>, subject = '') {
  recording.then(
    (sent) => debugEvent(sent.EventsRequest),
    (failure: Error | RecordingFailure) => {
      if (failure instanceof Error && failure.message === NOT_ENABLED) return;
      const { error, EventsRequest: request } = failure as RecordingFailure;
      debugEvent(request);
      logger.warn(`Failed to track event ${subject}${describe(request)}: ${error}`);
    },
  );
}
