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

  练习账号（密码均为 Velmora1）
  13800000001  全部权限
  13800000002  不能查看房源和客户
  13800000003  摄影师
  13800000004  其他团队的经纪人
`);
