import { type Acts, type Answers, Refusal } from '../../answers.ts';
import type { Office } from '../../office.ts';

type ScanCode = { id: string; status: 'SHOWN' | 'SCANNED' | 'SIGNED_IN' | 'EXPIRED'; personId?: string };

export const openScanCode = () => ({
  /** The code on the screen of the computer where a broker wants to sign in. */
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
    if (code.status !== 'SCANNED' || code.personId !== person.id) throw new Refusal('E0001', '请重新扫码');
    code.status = 'SIGNED_IN';
  },
};

/** What the computer shows, and the text that a scan of its code gives. */
export const computerScreen = ({ account: { scanCode } }: Office) => ({
  ...scanCode,
  text: `https://office.velmora.example/scan?code=vmra-${scanCode.id}-vmra`,
});

export const scanActs: Acts = {
  /** The computer's code grows too old. */
  expireScanCode(office) {
    office.account.scanCode.status = 'EXPIRED';
  },
  /** The computer shows a new code. */
  showScanCode(office, { id = 'PRACTICE' }) {
    office.account.scanCode = { id, status: 'SHOWN' };
    return computerScreen(office);
  },
};
