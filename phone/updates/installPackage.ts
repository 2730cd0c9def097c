import { getLastUpdateTimeAsync } from 'expo-application';
import { File, Paths } from 'expo-file-system';

import { untilInFront } from '../../app/core/time/untilInFront';
import { Explained } from '../Explained';
import { download } from '../files/download';
import { withProgress } from '../sheets/withProgress';
import { isSigned } from './signature';

const packageFile = () => new File(Paths.cache, 'update.apk');

/**
 * Downloads the package, checks it against the signature file beside it, and starts the system's installer. A
 * package that has passed stays: Android may close the app when the broker first allows it to install anything.
 */
export async function installPackage(address: string) {
  const file = packageFile();
  const signatureFile = new File(Paths.cache, 'update.sig');

  await withProgress('已下载', async (progress) => {
    await download(address + '.sig', signatureFile, { ...progress, report: () => {} });
    const signature = await signatureFile.text();
    if (file.exists && (await isSafe(file, signature))) return;

    await download(address, file, progress);
    if (await isSafe(file, signature)) return;
    file.delete();
    throw new Explained('更新包未通过安全校验，已停止升级');
  });

  // Android opens no installer over another app.
  await untilInFront();
  await file.preview({ mimeType: 'application/vnd.android.package-archive' });
}

/** For the start of the app: deletes the package that it was installed from. */
export async function forgetInstalledPackage() {
  const file = packageFile();
  if (file.exists && (file.lastModified ?? 0) < Number(await getLastUpdateTimeAsync())) file.delete();
}

// The phone reads the file in pieces: as a whole, a package needs more memory than many phones give.
const isSafe = async (file: File, signature: string) => isSigned(await file.digest('SHA-256'), signature);
