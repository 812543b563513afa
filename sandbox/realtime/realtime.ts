import type { WebSocket } from 'ws';
import { seeded } from '@sandbox/kit/seeded';

export interface Connection {
  state: 'open' | 'closed' | 'refused';
  token: string;
  /** Absent when the token opens no session. */
  memberUuid?: string;
  /** The client's frames, as it wrote them. */
  received: string[];
}

export const realtime = seeded(() => ({ isMuted: false, isRefusing: false, connections: [] as Connection[] }));

export const openSockets = seeded(() => new Map<WebSocket, Connection>());
