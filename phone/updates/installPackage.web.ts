import { explainPractice } from '../practice/explainPractice';

/** A browser installs nothing. */
export const installPackage = (address: string) =>
  explainPractice('升级', ['手机会下载安装包，校验签名，再交给系统安装。', address]);
