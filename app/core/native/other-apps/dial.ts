import { practicePhone } from '../../../../phone/practicePhone';
import { globalToast } from '../../toast';
import { systemAlert } from '../alert';
import { callsTo } from '../calls';
import { isWeb } from '../platform';
import { takeTap } from '../touch/doubleTaps';
import { openOutside } from './openApp';

/** The reason why a number can't be dialled, or an empty text. */
export function dialFault(number: string | null | undefined) {
  if (!dialled(number)) return '无号码可拨打';
  // A number with stars lacks digits: without them somebody else would be called.
  return /[*＊]/.test(number!) ? '号码未完整显示，无法拨打' : '';
}

/** Opens the phone's dialler with a number and returns whether he calls. A double tap opens it once. */
export async function dial(number: string | null | undefined) {
  if (!takeTap()) return false;
  const fault = dialFault(number);
  if (fault) {
    globalToast.show(fault);
    return false;
  }
  try {
    return await openDialler('tel:' + dialled(number));
  } catch {
    void systemAlert('当前版本不支持拨打号码');
    return false;
  }
}

/** What stands before an extension, as in "4000000123,8" and "0755-88880000转8". */
const EXTENSION = /[,，;；转]|分机/;
/** A number with its area code and one more dash, as in "0755-88880000-8". */
const DASHED_EXTENSION = /^(0\d{2,3}-?\d{7,8})-/;
/** A number of Hong Kong with its country code alone, which the mainland takes for one of its own. */
const HONG_KONG = /^(?=852[2-9]\d{7}$)/;

/**
 * Digits only, since other signs may change the phone's settings. The extension
 * follows after a comma, at which the phone waits until the call is answered.
 */
const dialled = (number: string | null | undefined) =>
  // Some come as numbers.
  String(number ?? '')
    .trim()
    .replace(DASHED_EXTENSION, '$1,')
    .split(EXTENSION)
    .map((part) => part.replace(/(?!^\+)\D/g, '').replace(HONG_KONG, '+'))
    .filter(Boolean)
    .join(',');

async function openDialler(address: string) {
  if (isWeb) return callsTo(practicePhone).ask('openDialler', { address });
  // Not asked before whether they can dial: some phones say no and can.
  return openOutside(address);
}
