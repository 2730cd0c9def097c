import type { Office } from '../office.ts';

/** Whether the customer had finished another viewing before that `time`. */
export const isAgain = ({ viewings }: Office, orderId: string, time: number) =>
  viewings.list.some(
    (earlier) =>
      earlier.orderId === orderId && earlier.bandLookStatus === 'COMPLETE_BAND_LOOK' && earlier.time < time,
  );
