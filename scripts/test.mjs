import { installBrowser } from './browser.mjs';
import { buildWeb } from './buildWeb.mjs';
import { installPackages, run } from './install.mjs';

/** Everything that must hold before a change lands. */
const steps = [
  ['类型', () => run('npm', ['run', '--silent', 'typecheck'])],
  ['规范', () => run('npm', ['run', '--silent', 'lint'])],
  ['单元与界面测试', () => run('npm', ['run', '--silent', 'test:unit'])],
  ['浏览器版本', buildWeb],
  ['浏览器里的流程', () => run('npm', ['run', '--silent', 'journeys'])],
  ['Android 与 iOS 包', () => run('npm', ['run', '--silent', 'build:phones'])],
];

installPackages();
installBrowser();
for (const [name, check] of steps) {
  const started = Date.now();
  console.log(`\n▸ ${name}`);
  check();
  console.log(`✓ ${name}（${Math.round((Date.now() - started) / 1000)} 秒）`);
}
