const ONE_KIND = /^(\d+|[a-z]+|[A-Z]+|[^\da-zA-Z]+)$/;

/** Whether a new password is allowed: 6 to 16 characters of more than one kind. */
export const passwordRule = (password: string) =>
  password.length >= 6 && password.length <= 16 && !ONE_KIND.test(password);
