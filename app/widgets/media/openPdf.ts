import { encodedAddress, plainFile } from '../../core/http/pictureAddress';
import { nativeBridge } from '../../core/native/nativeBridge';
import { isIOS } from '../../core/native/platform';
import { takeTap } from '../../core/native/touch/doubleTaps';
import { push } from '../../core/navigation/navigation';
import { toastFailure } from '../../core/toast';

/** Shows a stored PDF: an iPhone reads it in a web view, Android in the phone's own viewer. */
export function openPdf(address: string) {
  const url = plainFile(address);
  if (isIOS) push('PdfWebView', { url });
  else if (takeTap()) void nativeBridge.previewPDF({ url: encodedAddress(url) }).catch(toastFailure);
}
