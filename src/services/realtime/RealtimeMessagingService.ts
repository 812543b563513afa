import { DevConfigSelectors } from '@/core/environment/DevConfigSlice';
import { logger } from '@/core/logger';
import { CurrentUserSelectors } from '@/core/member/CurrentUserSlice';
import { storeAccess } from '@/core/storeAccess';
import { openSocket } from '@/platform/network/openSocket';
import { normalizeDownEvent, type DownEvent } from './normalizeDownEvent';
import { socketUrlOf } from './socketUrlOf';

const KEEP_ALIVE_MS = 30_000;
const PONG_WINDOW_MS = 5000;
const FIRST_WAIT_MS = 1000;
const LONGEST_WAIT_MS = 60_000;
/** A service in trouble may take every socket, and drop it at once. */
const SHORT_LIFE_MS = 10_000;

type Listener<Type extends DownEvent['type']> = (event: DownEvent<Type>) => void;

/** The one socket to the messaging service. It keeps itself alive, and comes back until it is destroyed. */
export class RealtimeMessagingService {
  private static instance?: RealtimeMessagingService;

  private readonly listenerByEventType = new Map<string, (event: never) => void>([['PONG', () => this.onPong()]]);
  private readonly microservicesUrl = DevConfigSelectors.microservicesUrl(storeAccess.getState());
  private reconnectInterval = FIRST_WAIT_MS;
  private ws?: WebSocket;
  /** Of the present socket: no number until it opens. */
  private openedAt = NaN;
  private wasLostSoon = false;
  private pingIntervalId?: ReturnType<typeof setInterval>;
  private pingTimeoutId?: ReturnType<typeof setTimeout>;
  private reconnectTimeoutId?: ReturnType<typeof setTimeout>;
  private hasBeenOpen = false;
  onReconnected?: () => void;

  constructor() {
    if (RealtimeMessagingService.instance) {
      throw new Error('RealtimeMessagingService is a singleton. Use RealtimeMessagingService.getInstance() instead');
    }
    RealtimeMessagingService.instance = this;
    this.connect();
  }

  /** Connects when there is no instance yet. */
  static getInstance() {
    return RealtimeMessagingService.instance ?? new RealtimeMessagingService();
  }

  static destroy() {
    RealtimeMessagingService.instance?.disconnect();
    RealtimeMessagingService.instance = undefined;
  }

  sendUserTyping(conversationId: string) {
    this.safeSend(JSON.stringify({ eventType: 'IN_USER_TYPING', typing: { conversationId } }));
  }

  // Each type has one listener: a new one replaces the last.
  onConversationChanged(listener: Listener<'CONVERSATION_CHANGED'>) {
    this.listenerByEventType.set('CONVERSATION_CHANGED', listener);
  }

  onMessageChanged(listener: Listener<'MESSAGE_CHANGED'>) {
    this.listenerByEventType.set('MESSAGE_CHANGED', listener);
  }

  onUserTyping(listener: Listener<'OUT_USER_TYPING'>) {
    this.listenerByEventType.set('OUT_USER_TYPING', listener);
  }

  onCursorRead(listener: Listener<'CURSOR_READ'>) {
    this.listenerByEventType.set('CURSOR_READ', listener);
  }

  private connect() {
    try {
      const token = CurrentUserSelectors.sessionToken(storeAccess.getState()) ?? '';
      // An empty subprotocol is an error in a browser, which would end the attempts before a token has arrived.
      this.ws = openSocket(socketUrlOf(this.microservicesUrl), token ? [token] : [], { 'x-session-token': token });
      this.setEventListeners(this.ws);
    } catch (error) {
      // The message may quote the token.
      logger.warn(`The realtime socket could not be opened: ${(error as Error).name}`);
    }
  }

  private setEventListeners(ws: WebSocket) {
    ws.onopen = () => {
      if (!this.wasLostSoon) this.reconnectInterval = FIRST_WAIT_MS;
      this.openedAt = Date.now();
      this.pingIntervalId = setInterval(() => this.ping(), KEEP_ALIVE_MS);
      if (this.hasBeenOpen) this.onReconnected?.();
      this.hasBeenOpen = true;
    };
    ws.onmessage = ({ data }) => this.receive(data);
    // The close that follows an error is what counts.
    ws.onerror = () => {};
    ws.onclose = () => this.reconnect();
  }

  /** Lets go of the socket at once: over a dead network its "close" event can take a minute. */
  private disconnect() {
    clearInterval(this.pingIntervalId);
    clearTimeout(this.pingTimeoutId);
    clearTimeout(this.reconnectTimeoutId);
    if (!this.ws) return;
    this.ws.onopen = this.ws.onmessage = this.ws.onclose = null;
    this.ws.close();
    this.ws = undefined;
  }

  private reconnect() {
    this.disconnect();
    // An attempt that never opened, as in a tunnel, is neither.
    const lifetime = Date.now() - this.openedAt;
    this.wasLostSoon = lifetime < SHORT_LIFE_MS;
    if (lifetime >= SHORT_LIFE_MS) this.reconnectInterval = FIRST_WAIT_MS;
    this.openedAt = NaN;
    this.reconnectTimeoutId = setTimeout(() => this.connect(), this.reconnectInterval);
    this.reconnectInterval = Math.min(2 * this.reconnectInterval, LONGEST_WAIT_MS);
  }

  private ping() {
    this.safeSend('{"eventType": "PING"}');
    // Timers that were held back in the background can bring two pings before one pong.
    clearTimeout(this.pingTimeoutId);
    this.pingTimeoutId = setTimeout(() => this.reconnect(), PONG_WINDOW_MS);
  }

  private onPong() {
    clearTimeout(this.pingTimeoutId);
  }

  // A frame may hold a private message: the log never quotes it.
  private receive(text: string) {
    try {
      const event = normalizeDownEvent(JSON.parse(text));
      if (event) this.listenerByEventType.get(event.type)?.(event as never);
      else logger.warn('A realtime frame was ignored: it holds no known event');
    } catch (error) {
      logger.warn(`A realtime frame was ignored: ${(error as Error).name}`);
    }
  }

  private safeSend(text: string) {
    try {
      if (this.ws?.readyState === WebSocket.OPEN) this.ws.send(text);
    } catch {
      // Pings and typing signals are worth nothing later: they are dropped, not queued.
    }
  }
}
