import { failureText, NO_RIGHT, Refused } from '../../core/http/failures';

const important = ['G1016', 'G2010', 'G2011'];

/** How the forms of a house tell that the office has refused it. */
export const refusals = {
  explain: (error: unknown) =>
    error instanceof Refused && error.status === NO_RIGHT ? '权限不足' : failureText(error),
  mustRead: (error: unknown) => error instanceof Refused && important.includes(error.status),
};

/** The server has a house at this address, or reserves the address for another broker. */
export const isDuplicate = (error: unknown) =>
  error instanceof Refused && ['G1020', 'G2010'].includes(error.status);
