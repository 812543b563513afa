type SocketWithHeaders = new (url: string, protocols: string[], options: { headers: object }) => WebSocket;

/** The phone sends the headers. A browser has no way to, and ignores them. */
export const openSocket = (url: string, protocols: string[], headers: Record<string, string>) =>
  new (WebSocket as unknown as SocketWithHeaders)(url, protocols, { headers });
