import { Cancelled } from '../../../core/http/failures';
import { nativeBridge, type PickedPdf } from '../../../core/native/nativeBridge';
import { isIOS } from '../../../core/native/platform';
import { requestPermission } from '../../../core/native/requestPermission';
import { globalToast } from '../../../core/toast';
import type { LocalFile } from './pickMedia';
import { takePickerTurn } from './pickerTurn';
import type { PickRules } from './pickRules';

const reason = 'App需要打开文件夹，用于上传PDF';

/**
 * Lets the broker choose PDF files, as many as the form may still hold. The phone itself shows which
 * limit is broken. Returns an address if an iPhone's own picker has already uploaded the file.
 */
export async function pickPdfs({ maximum = 0, held = 0 }: PickRules): Promise<LocalFile[] | string> {
  const free = maximum && maximum - held;
  try {
    if (!isIOS) await requestPermission({ permissionName: 'STORAGE', message: reason });
    const endTurn = takePickerTurn();
    if (!endTurn) throw new Cancelled();
    const picked = await nativeBridge
      .openPDFPicker({
        fileTypes: 'pdf',
        fileCountLimit: free,
        fileCountLimitMessage: `最多选取${free}个文件`,
        fileSizeLimit: 5,
        fileSizeLimitMessage: '只能选取小于5M的文件',
      })
      .finally(endTurn);
    if (Array.isArray(picked)) return picked.map(pdfAt);
    const { fileUrl } = picked;
    if (/^https?:/.test(fileUrl)) return fileUrl;
    // A file that still lies on the phone has to be uploaded: nobody else could open it.
    if (fileUrl) return [pdfAt({ path: fileUrl, size: 0 })];
    globalToast.show('上传失败，请重新上传');
    return [];
  } catch (error) {
    if (error instanceof Cancelled) throw error;
    // Where there is a reason, the phone has shown it.
    return [];
  }
}

/** Android's own picker answers a plain path, which no upload can read. */
const addressOf = (path: string) =>
  path.startsWith('/') ? 'file://' + path.split('/').map(encodeURIComponent).join('/') : path;

const pdfAt = ({ path, name = path.split('/').at(-1)!, size, file }: PickedPdf): LocalFile => ({
  uri: addressOf(path),
  name,
  size,
  file,
  type: 'application/pdf',
});
