import { APIS } from '../core/http/apis';
import { Cancelled, Refused } from '../core/http/failures';
import { post } from '../core/http/request';
import { nativeBridge } from '../core/native/nativeBridge';
import { takeTap } from '../core/native/touch/doubleTaps';
import { navigate } from '../core/navigation/navigation';
import { toastFailure } from '../core/toast';

/** The app's own status for a code that it can't use. */
export const INVALID_CODE = 'L2001';

const openError = (reason?: string) => navigate('ScanCodeError', { status: INVALID_CODE, reason });

/** The id in the text of a code for signing in, if it is one. */
export const scannedId = (text = '') => /vmra-(\S*)-vmra/.exec(text)?.[1];

/** Scans the code on another device, and asks the broker whether to sign in there. */
export async function openScanCode() {
  if (!takeTap()) return;
  const scan = await nativeBridge.openScan().catch((error: Error) => error);
  // He has closed the scanner.
  if (scan instanceof Error && scan instanceof Cancelled) return;
  // The phone gives the reason, such as that the app may not use the camera.
  if (scan instanceof Error) return openError(scan.message);
  const id = scannedId(scan.code);
  if (id === undefined) return openError();

  try {
    await post(APIS.updateScanStatus, { id });
    navigate('ScanCodeLogin', { id });
  } catch (error) {
    if (error instanceof Refused) openError();
    else toastFailure(error);
  }
}
