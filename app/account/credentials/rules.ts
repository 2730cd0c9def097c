/*
 * Supplies the phone checks, emptiness ahead of format, and the password hint that the longer
 * message is built from.
 */
import { isMobile } from '../../domain/persons/phoneNumbers';
import type { Check } from '../../widgets/forms/checks';

export const phoneChecks = <Form extends { phone: string }>(): Check<Form>[] => [
  ['phone', (phone) => !phone, '请输入手机号'],
  ['phone', (phone) => !isMobile(phone), '手机号格式不对'],
];

export const PASSWORD_HINT = '6-16位字符，必须包含字母、数字、符号中的任意两者';
export const WEAK_PASSWORD = '请输入' + PASSWORD_HINT;
