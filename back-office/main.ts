import { type AddressInfo } from 'node:net';

import { serve } from '@hono/node-server';

import { createApp } from './app.ts';
import { browserVersion } from './http/browserVersion.ts';

const app = createApp();
app.get('*', (c) => browserVersion(c.req.raw));

/** With 0 it takes any that is free. */
const port = Number(process.env.PORT ?? 4600);
const server = serve({
  port,
  // HOST=0.0.0.0 lets phones on the same network in.
  hostname: process.env.HOST ?? '127.0.0.1',
  async fetch(request, { incoming }) {
    try {
      return await app.fetch(request);
    } catch {
      // A tester asked for a dropped connection.
      incoming.socket.destroy();
      return new Response();
    }
  },
});

// `npm start` waits for this, and the journeys read the port from it.
server.on('listening', () => process.send?.((server.address() as AddressInfo).port));
server.on('error', ({ code, message }: NodeJS.ErrnoException) => {
  console.error(code === 'EADDRINUSE' ? `Port ${port} is taken. Set another with PORT.` : message);
  process.exit(1);
});
