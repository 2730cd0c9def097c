import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';

import { projectNode } from '../scripts/install.mjs';

const project = join(__dirname, '..');

export async function startOffice() {
  const office = spawn(join(project, projectNode), ['back-office/main.ts'], {
    cwd: project,
    stdio: ['inherit', 'inherit', 'inherit', 'ipc'],
    // Other journeys may run at the same time, so it takes any port that is free.
    env: { ...process.env, PORT: '0' },
  });
  const ended = once(office, 'exit').then(() => {
    throw new Error('The practice back office ended before it had begun.');
  });
  const [port] = await Promise.race([once(office, 'message'), ended]);
  return { address: `http://localhost:${port}`, end: () => office.kill() };
}
