import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { parseArgs } from 'node:util';
import { getRequestListener } from '@hono/node-server';
import { origin, setOrigin } from './kit/origin';

const { values } = parseArgs({ options: { port: { type: 'string', default: '4010' } } });

// Only a parent that opened a channel can disconnect, and it does so even when it is killed.
process.on('disconnect', () => process.exit());

const server = createServer();

server.on('error', (error) => {
  console.error(`The sandbox cannot listen: ${error.message}`);
  process.exit(1);
});

server.listen(Number(values.port), '127.0.0.1', () => {
  setOrigin(`http://127.0.0.1:${(server.address() as AddressInfo).port}`);

  // Loaded only now, because seeds hold addresses and the port may have been left to the system.
  const { createApp } = require('./createApp') as typeof import('./createApp');
  const { acceptSocket } = require('./realtime/acceptSocket') as typeof import('./realtime/acceptSocket');

  server.on('request', getRequestListener(createApp().fetch));
  server.on('upgrade', acceptSocket);
  console.log(`Sandbox listening on ${origin()}`);
});
