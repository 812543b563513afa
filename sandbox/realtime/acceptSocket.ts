/*
 * Takes an HTTP upgrade request to a WebSocket for the realtime messaging. Past the path check,
 * each attempt is recorded in `realtime.connections`, then refused or opened. Open sockets also
 * sit in `openSockets` until they close, and their frames go to `frameListeners` with the member's
 * uuid.
 */
import { type IncomingMessage, STATUS_CODES } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { memberOfSession } from '../identity/sessions';
import { frameListeners } from '@sandbox/kit/onFrame';
import { sendOn } from '@sandbox/kit/sendFrame';
import { type Connection, openSockets, realtime } from './realtime';

const PATH = '/messaging/realtime/';

// It selects the first subprotocol offered, the token: a browser hangs up when none is selected.
const server = new WebSocketServer({ noServer: true, clientTracking: false });

/**
 * Text that isn't JSON is dropped silently. Other errors are logged and go no further, so one
 * faulty frame doesn't end the connection.
 */
function receive(socket: WebSocket, text: string, memberUuid: string) {
  try {
    const frame = JSON.parse(text);
    if (frame.eventType === 'PING') sendOn(socket, { type: 'PONG' });
    else frameListeners.get(frame.eventType)?.(frame as never, memberUuid);
  } catch (error) {
    if (!(error instanceof SyntaxError)) console.error(error);
  }
}

export function acceptSocket(request: IncomingMessage, stream: Duplex, head: Buffer) {
  // An upgrade comes with a bare stream, so the response is written by hand. The empty listener
  // keeps a stream error from being thrown as unhandled.
  const refuse = (status: number) =>
    void stream.on('error', () => {}).end(`HTTP/1.1 ${status} ${STATUS_CODES[status]}\r\nConnection: close\r\n\r\n`);
  if (request.url?.split('?')[0] !== PATH) return refuse(404);

  const token = String(request.headers['sec-websocket-protocol'] || request.headers['x-session-token'] || '');
  const memberUuid = memberOfSession(token)?.uuid;
  const connection: Connection = { state: 'refused', token, memberUuid, received: [] };
  // Recorded before the checks, so a refused attempt stays listed as `refused`.
  realtime.connections.push(connection);
  if (realtime.isRefusing) return refuse(503);
  if (!memberUuid) return refuse(401);

  server.handleUpgrade(request, stream, head, (socket) => {
    connection.state = 'open';
    openSockets.set(socket, connection);
    socket.on('message', (data) => {
      connection.received.push(String(data));
      receive(socket, String(data), memberUuid);
    });
    socket.on('error', () => socket.terminate());
    socket.on('close', () => {
      connection.state = 'closed';
      openSockets.delete(socket);
    });
  });
}
