/** Only browsers show the practice brokers. */
export const usePracticeBrokers = (_fillIn: (phone: string, password: string) => void) => {};
