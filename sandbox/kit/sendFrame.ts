import type { WebSocket } from 'ws';
import { openSockets, realtime } from '@sandbox/realtime/realtime';

export function sendOn(socket: WebSocket, frame: object | string) {
  if (!realtime.isMuted) socket.send(typeof frame === 'string' ? frame : JSON.stringify(frame));
}

/** To each device on which the member is connected; nothing is kept for those that are not. */
export function sendFrame(memberUuid: string, frame: object | string) {
  for (const [socket, connection] of openSockets) if (connection.memberUuid === memberUuid) sendOn(socket, frame);
}
