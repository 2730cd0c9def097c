import { CryptoDigestAlgorithm, digest } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';

import { Explained } from '../Explained';
import { download } from '../files/download';
import { withProgress } from '../sheets/withProgress';
import { isSigned } from './signature';

/** Downloads the package, checks the signature file beside it, and starts the system's installer. */
export async function installPackage(address: string) {
  const file = new File(Paths.cache, 'update.apk');
  await withProgress('已下载', (progress) => download(address, file, progress));

  const signature = await fetch(address + '.sig').then((answer) => answer.text());
  const fingerprint = await digest(CryptoDigestAlgorithm.SHA256, await file.arrayBuffer());
  if (!isSigned(new Uint8Array(fingerprint), signature)) {
    file.delete();
    throw new Explained('更新包未通过安全校验，已停止升级');
  }

  await file.preview({ mimeType: 'application/vnd.android.package-archive' });
}
