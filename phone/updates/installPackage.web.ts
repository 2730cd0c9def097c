import { explainPractice } from '../practice/explainPractice';

/** A browser can't install anything, so this explains what a phone would do. */
export const installPackage = (address: string) =>
  explainPractice('升级', ['手机会下载安装包，校验签名，再交给系统安装。', address]);
