const LOOPBACK = /^(localhost|127(\.\d+){3}|\[::1\])$/;

/** The session token travels with the handshake: it is encrypted unless it stays on this machine. */
export function socketUrlOf(microservicesUrl: string) {
  const { protocol, hostname, host } = new URL(microservicesUrl);
  const scheme = protocol === 'http:' && LOOPBACK.test(hostname) ? 'ws' : 'wss';
  return `${scheme}://${host}/messaging/realtime/`;
}
