const ONE_KIND = /^(\d+|[a-z]+|[A-Z]+|[^\da-zA-Z]+)$/;

/** What a new password has to be: long enough, and of more than one kind of character. */
export const passwordRule = (password: string) =>
  password.length >= 6 && password.length <= 16 && !ONE_KIND.test(password);
