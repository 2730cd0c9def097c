/** Ordered checks of a form: the first that fails says why. */
export type Check<Form> = [fails: (form: Form) => boolean, text: string];

export const firstFault = <Form>(checks: Check<Form>[], form: Form) => checks.find(([fails]) => fails(form))?.[1];

export const isPhone = (phone: string) => /^1[3-9]\d{9}$/.test(phone);

/** Every form that asks for a mobile number refuses it in the same words. */
export const phoneChecks = <Form extends { phone: string }>(): Check<Form>[] => [
  [({ phone }) => !phone, '请输入手机号'],
  [({ phone }) => !isPhone(phone), '手机号格式不对'],
];
