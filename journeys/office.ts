import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';

/** Starts a practice back office. Answers where it is, and how to end it. */
export async function startOffice() {
  const port = await freePort();
  const address = `http://localhost:${port}`;
  const server = spawn('npx', ['node', 'back-office/main.ts'], {
    stdio: 'inherit',
    detached: true,
    env: { ...process.env, PORT: String(port) },
  });
  await isUp(address);
  return { address, end: () => end(server) };
}

/** Other journeys, a bench or another checkout may run at the same time. */
async function freePort() {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  server.close();
  return port;
}

async function isUp(address: string) {
  const until = Date.now() + 20_000;
  while (Date.now() < until) {
    const answer = await fetch(`${address}/practice/log`).catch(() => undefined);
    if (answer?.ok) return;
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  throw new Error('The practice back office did not start at ' + address);
}

// npx starts the server as a child of its own: end the whole group.
const end = ({ pid }: ChildProcess) => pid && process.kill(-pid);
