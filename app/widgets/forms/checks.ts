/** Ordered checks of a form: the first that fails says why. */
export type Check<Form> = [fails: (form: Form) => boolean, text: string];

export const firstFault = <Form>(checks: readonly Check<Form>[], form: Form) =>
  checks.find(([fails]) => fails(form))?.[1];
