import { type Acts, type Answers, Refusal } from '../../answers.ts';
import { DAY } from '../../calendar.ts';
import type { Office } from '../../office.ts';
import { keepFile } from '../../pictures/uploads.ts';
import { type Person, personWith } from '../persons.ts';

const PATHS = '/security/person/faceVerify/';
const MOST_FAILURES = 3;

const demands = {
  E0080: '请完成人脸认证',
  E0081: '认证次数过多，请24小时后再试',
  E0082: '请完善实名信息',
};

type FaceCheck = {
  status?: keyof typeof demands;
  failures: number;
  /** When he last failed, or was told that he had failed too often. */
  failedAt: number;
  verdict: boolean;
};

export const openFaceChecks = () => ({
  /** What is demanded of each broker, by his id. */
  faceChecks: new Map<string, FaceCheck>(),
});

/** A day after his last failure the broker may try again. */
function checkOf({ account: { faceChecks } }: Office, { id }: Person) {
  const check = faceChecks.get(id) ?? { failures: 0, failedAt: 0, verdict: true };
  faceChecks.set(id, check);
  if (Date.now() - check.failedAt >= DAY) {
    check.failures = 0;
    if (check.status === 'E0081') check.status = 'E0080';
  }
  return check;
}

/** Refuses every request but those of the check itself, until the broker has passed it. */
export function insistOnFace(office: Office, person: Person, path: string) {
  if (path.startsWith(PATHS)) return;
  const { status } = checkOf(office, person);
  if (status) throw new Refusal(status, demands[status]);
}

export const faceAnswers: Answers = {
  'POST /security/person/faceVerify/uploadImage': ({ office, body }) => keepFile(office, body.file, ''),

  'POST /security/person/faceVerify/readIdCard'({ person, body }) {
    if (!body.image || body.side !== 'face') throw new Refusal('E0001', '无法识别身份信息');
    return { name: person.name, num: person.cardId };
  },

  'POST /security/person/faceVerify/submitRealName'({
    office,
    person,
    body: { name, num, cardFrontUrl, cardBackUrl },
  }) {
    if (!cardFrontUrl || !cardBackUrl) throw new Refusal('E0001', '请上传身份证正反面');
    if (name !== person.name || num !== person.cardId) throw new Refusal('E0001', '身份信息与本人不符');
    checkOf(office, person).status = 'E0080';
  },

  'POST /security/person/faceVerify/faceVerifyResult'({ office, person, body }) {
    const check = checkOf(office, person);
    // The practice phone lets a tester choose how the check ends, and puts the outcome into the order number.
    if (check.verdict && !String(body.orderNo).startsWith('PRACTICE-FAIL')) {
      Object.assign(check, { status: undefined, failures: 0 });
      return { success: true, count: 0 };
    }
    check.failures += 1;
    check.failedAt = Date.now();
    if (check.failures >= MOST_FAILURES) check.status = 'E0081';
    return { success: false, count: check.failures };
  },
};

export const faceActs: Acts = {
  /**
   * Demands a face check of the broker: E0080 the check, E0082 his identity card first, E0081 too many
   * failures, no `status` nothing. With `verdict: false` every check fails.
   */
  demandFace(office, { phone, status, verdict = true }) {
    office.account.faceChecks.set(personWith(office, phone).id, {
      status,
      verdict,
      failures: 0,
      failedAt: Date.now(),
    });
  },
};
