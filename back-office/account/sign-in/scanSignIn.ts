/*
 * Takes a scan code from shown to scanned to signed in, for a broker who signs in on a computer
 * with his phone. The office holds one code at a time, so showing a code with another id makes the
 * former one invalid.
 */
import { type Acts, type Answers, Refusal } from '../../answers.ts';
import type { Office } from '../../office.ts';

type ScanCode = { id: string; status: 'SHOWN' | 'SCANNED' | 'SIGNED_IN' | 'EXPIRED'; personId?: string };

export const openScanCode = () => ({
  /** The code by which a broker signs in on a computer: the computer shows it, his phone scans it. */
  scanCode: { id: 'PRACTICE', status: 'SHOWN' } as ScanCode,
});

function codeWith({ account: { scanCode } }: Office, id: string) {
  if (scanCode.id !== id || scanCode.status === 'EXPIRED') throw new Refusal('E0001', '二维码已失效');
  return scanCode;
}

export const scanAnswers: Answers = {
  'POST /security/personal/updateScanStatus'({ office, person, body: { id } }) {
    Object.assign(codeWith(office, id), { status: 'SCANNED', personId: person.id });
  },

  'POST /security/personal/scanLogin'({ office, person, body: { id } }) {
    const code = codeWith(office, id);
    // The broker who confirms must be the one who scanned. A second confirmation is refused too,
    // as the status is then SIGNED_IN.
    if (code.status !== 'SCANNED' || code.personId !== person.id) throw new Refusal('E0001', '请重新扫码');
    code.status = 'SIGNED_IN';
  },
};

/** `text` is what the phone reads from the code. */
export const computerScreen = ({ account: { scanCode } }: Office) => ({
  ...scanCode,
  text: `https://office.velmora.example/scan?code=vmra-${scanCode.id}-vmra`,
});

export const scanActs: Acts = {
  expireScanCode(office) {
    office.account.scanCode.status = 'EXPIRED';
  },
  showScanCode(office, { id = 'PRACTICE' }) {
    // A new object without personId, so nothing of an earlier scan carries over.
    office.account.scanCode = { id, status: 'SHOWN' };
    return computerScreen(office);
  },
};
