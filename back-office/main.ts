import { serve } from '@hono/node-server';

import { createApp } from './app.ts';
import { browserVersion } from './http/browserVersion.ts';

const app = createApp();
app.get('*', (c) => browserVersion(c.req.raw));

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

// `npm start` waits for this.
server.on('listening', () => process.send?.('listening'));
server.on('error', ({ code, message }: NodeJS.ErrnoException) => {
  console.error(code === 'EADDRINUSE' ? `Port ${port} is taken. Set another with PORT.` : message);
  process.exit(1);
});
