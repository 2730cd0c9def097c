import type { Check } from '../../widgets/forms/checks';

export const isPhone = (phone: string) => /^1[3-9]\d{9}$/.test(phone);

const ONE_KIND = /^(\d+|[a-z]+|[A-Z]+|[^\da-zA-Z]+)$/;

/** What a new password has to be: long enough, and of more than one kind of character. */
export const passwordRule = (password: string) =>
  password.length >= 6 && password.length <= 16 && !ONE_KIND.test(password);

/** Every form that asks for a mobile number refuses it in the same words. */
export const phoneChecks = <Form extends { phone: string }>(): Check<Form>[] => [
  [({ phone }) => !phone, '请输入手机号'],
  [({ phone }) => !isPhone(phone), '手机号格式不对'],
];

export const PASSWORD_HINT = '6-16位字符，必须包含字母、数字、符号中的任意两者';
export const WEAK_PASSWORD = '请输入' + PASSWORD_HINT;
