import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { type AddressInfo, createServer } from 'node:net';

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

/** Other journeys may run at the same time, so the port can't be a fixed one. */
async function freePort() {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  server.close();
  return port;
}

async function isUp(address: string) {
  const until = Date.now() + 60_000;
  while (Date.now() < until) {
    const answer = await fetch(`${address}/practice/log`).catch(() => undefined);
    if (answer?.ok) return;
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  throw new Error('The practice back office did not start at ' + address);
}

// npx starts the server as a child, so the whole process group has to end.
const end = ({ pid }: ChildProcess) => pid && process.kill(-pid);
