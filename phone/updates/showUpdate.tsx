import { raise } from '../events';
import { Cancelled, Explained } from '../Explained';
import { openSheet } from '../sheets/openSheet';
import { installPackage } from './installPackage';
import { UpdateDialog } from './UpdateDialog';

type Update = { apkUrl: string; force: boolean; version: string; message: string };

/** Offers a new version and installs it. A forced update shows the dialog until it is installed. */
export async function showUpdate({ apkUrl, force, version, message }: Update) {
  // A package that comes unencrypted could be exchanged on the way.
  if (!apkUrl.startsWith('https://')) throw new Explained('更新包地址异常，暂时无法升级，请联系客服');

  let fault = '';
  for (;;) {
    const dialog = { version, message, fault, isForced: force };
    const isAccepted = await openSheet<boolean>(
      ({ answer }) => <UpdateDialog {...dialog} onChoose={answer} />,
      { outlivesSession: true },
    );
    if (!isAccepted) return { isCancel: true };

    fault = await installPackage(apkUrl).then(() => '', explain);
    // The broker can still cancel the system's installer. A forced update then asks again.
    if (force) continue;
    if (fault) raise('globalToastShow', { text: fault });
    return { isCancel: false };
  }
}

function explain(error: unknown) {
  if (error instanceof Cancelled) return '';
  return error instanceof Explained ? error.message : '下载失败，请稍后再试';
}
