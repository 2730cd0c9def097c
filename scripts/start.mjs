import { spawn } from 'node:child_process';

import { buildWeb } from './build.mjs';
import { installPackages, projectNode } from './install.mjs';

const port = process.env.PORT ?? '4600';

installPackages();
buildWeb();

const office = spawn(projectNode, ['back-office/main.ts'], {
  stdio: ['inherit', 'inherit', 'inherit', 'ipc'],
  env: { ...process.env, PORT: port },
});
office.on('exit', (code) => process.exit(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => office.kill(signal));

// When npm is ended it ends only its shell. So this watches the shell, and ends the office with it.
const shell = process.ppid;
setInterval(() => process.ppid !== shell && office.kill(), 500).unref();

// The office sends a message once it runs. It may also fail, if the port is taken.
office.once('message', () =>
  console.log(`
  Velmora经纪  http://localhost:${port}

  Practice brokers, password Velmora1:
  13800000001  holds every right
  13800000002  may not see houses or customers
  13800000003  a photographer
  13800000004  a broker of another team
`),
);
