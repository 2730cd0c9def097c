/** There was none for browsers. */
export const forgetFormerApp = async () => {};
