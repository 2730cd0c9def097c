/*
 * Lets a broker replace his password, either with a code sent to his phone or by giving the old
 * password. What is compared and stored is the digest, which the app computes itself except when a
 * forgotten password is reset.
 */
import { createHash } from 'node:crypto';

import { passwordRule } from '../../../app/domain/persons/passwordRule.ts';
import { type Answers, Refusal } from '../../answers.ts';
import { settings } from '../settings.ts';
import { acceptsCode, sendCode } from './sms.ts';

const { prefix, suffix } = settings.passwordDigest;

/** The app sends this in place of the password, and the office stores nothing else. */
export const digestOf = (password: string) =>
  createHash('md5')
    .update(prefix + password + suffix)
    .digest('hex');

export const passwordAnswers: Answers = {
  'POST /login/sendSmsCode'({ office, body: { phone } }) {
    if (!office.account.persons.some((person) => person.phone === phone))
      throw new Refusal('E0001', '该手机号未注册');
    sendCode(office, phone);
  },

  'POST /login/retrievePass'({ office, body: { phone, code, password } }) {
    const person = office.account.persons.find((each) => each.phone === phone);
    if (!person) throw new Refusal('E0001', '该手机号未注册');
    if (!passwordRule(password ?? '')) throw new Refusal('E0001', '密码不符合要求');
    // Comes last because acceptsCode uses the code up. A password that breaks the rule is refused
    // before that and leaves the code for another try.
    if (!acceptsCode(office, phone, code)) throw new Refusal('E0001', '验证码错误或已失效');
    person.passwordDigest = digestOf(password);
    return true;
  },

  'POST /security/personal/updatePsw'({ person, body: { oldPswMd5, newPswMd5 } }) {
    // Both values arrive as digests, so passwordRule cannot be applied here.
    if (person.passwordDigest !== oldPswMd5) throw new Refusal('E0001', '原密码错误');
    if (!newPswMd5) throw new Refusal('E0001', '密码不符合要求');
    person.passwordDigest = newPswMd5;
    return true;
  },
};
