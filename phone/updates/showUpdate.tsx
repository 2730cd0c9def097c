import { raise } from '../events';
import { Explained } from '../Explained';
import { openSheet } from '../sheets/openSheet';
import { installPackage } from './installPackage';
import { UpdateDialog } from './UpdateDialog';

type Update = { apkUrl: string; force: boolean; version: string; message: string };

/** Offers a new version and installs it. A forced update shows the dialog until it is installed. */
export async function showUpdate({ apkUrl, force, version, message }: Update) {
  // A package that comes unencrypted could be exchanged on the way.
  if (!apkUrl.startsWith('https://')) throw new Explained('更新包的地址不安全');

  for (;;) {
    const isAccepted = await openSheet<boolean>(
      ({ answer }) => <UpdateDialog version={version} message={message} isForced={force} onChoose={answer} />,
      { outlivesSession: true },
    );
    if (!isAccepted) return { isCancel: true };

    try {
      await installPackage(apkUrl);
    } catch (error) {
      raise('globalToastShow', { text: error instanceof Explained ? error.message : '下载失败，请稍后再试' });
    }
    // The broker can still cancel the system's installer. A forced update then asks again.
    if (!force) return { isCancel: false };
  }
}
