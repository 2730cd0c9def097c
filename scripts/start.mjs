import { spawn } from 'node:child_process';

import { buildWeb } from './buildWeb.mjs';
import { installPackages } from './install.mjs';

const port = process.env.PORT ?? '4600';

installPackages();
buildWeb();

// The project brings its own Node; the machine's may be older.
const office = spawn('npx', ['node', 'back-office/main.ts'], {
  stdio: 'inherit',
  shell: process.platform === 'win32',
  env: { ...process.env, PORT: port },
});
office.on('exit', (code) => process.exit(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => office.kill(signal));

console.log(`
  Velmora经纪  http://localhost:${port}

  Practice brokers, password Velmora1:
  13800000001  holds every right
  13800000002  may not see houses or customers
  13800000003  a photographer
  13800000004  a broker of another team
`);
