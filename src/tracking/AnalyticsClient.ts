import { create } from 'apisauce';
import type { EventProperties, EventRecord } from './EventTypes';

export const NOT_ENABLED = 'Analytics service not enabled.';
const TIMEOUT_MS = 10_000;
const MOST_EVENTS_BEFORE_INIT = 100;

export interface AnalyticsConfig {
  apiURL: string;
  appFlavor: string;
  userId?: string;
  clientVersion: string;
  deviceType: 'tablet' | 'smartphone';
  deviceId: string;
  sessionStart: number;
  platform: 'app';
  os: 'ios' | 'android';
  osVersion: string;
  abTests: Record<string, boolean>;
}

/** The body that the endpoint receives, one for each event. */
export interface EventsRequest extends AnalyticsConfig, Partial<EventRecord> {
  properties?: EventProperties;
  timestamp: number;
}

/** Why a recording failed, unless the client was disabled. */
export interface RecordingFailure {
  error: unknown;
  EventsRequest: EventsRequest;
}

/** The client of the service's own product analytics. An event is sent once, and lost if that fails. */
export class Analytics {
  private config?: AnalyticsConfig;
  private isEnabled = false;
  private waitingForInit: (() => void)[] = [];
  private http?: ReturnType<typeof create>;

  init = (config: AnalyticsConfig) => {
    this.config = config;
    for (const resume of this.waitingForInit.splice(0)) resume();
  };

  setEnabled = (isEnabled: boolean) => void (this.isEnabled = isEnabled);
  getIsEnabled = () => this.isEnabled;
  setUserId = (userId?: string) => this.change({ userId });
  setDeviceId = (deviceId: string) => this.change({ deviceId });
  setSessionStart = (sessionStart: number) => this.change({ sessionStart });
  setAbTests = (abTests: AnalyticsConfig['abTests']) => this.change({ abTests });

  recordEvent = async (event: EventRecord | undefined, properties?: EventProperties) => {
    const timestamp = Date.now();
    // A visitor sees the first screen before analytics start: its events wait, or they would always be lost.
    if (!this.config && this.waitingForInit.length < MOST_EVENTS_BEFORE_INIT) {
      await new Promise<void>((resume) => this.waitingForInit.push(resume));
    }
    if (!this.config || !this.isEnabled) throw new Error(NOT_ENABLED);

    const request: EventsRequest = { ...this.config, ...event, properties, timestamp };
    try {
      if (!event) throw new Error('The event is not in the catalogue');
      this.http ??= create({ baseURL: undefined, timeout: TIMEOUT_MS });
      const answer = await this.http.post(request.apiURL, request);
      if (!answer.ok) throw answer.originalError;
      return { EventsRequest: request };
    } catch (error) {
      throw { error, EventsRequest: request } satisfies RecordingFailure;
    }
  };

  private change(fields: Partial<AnalyticsConfig>) {
    this.config &&= { ...this.config, ...fields };
  }
}
