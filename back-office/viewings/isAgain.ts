import type { Office } from '../office.ts';

/** Whether a customer who is shown houses at that `time` has been shown some before. */
export const isAgain = ({ viewings }: Office, orderId: string, time: number) =>
  viewings.list.some(
    (earlier) =>
      earlier.orderId === orderId && earlier.bandLookStatus === 'COMPLETE_BAND_LOOK' && earlier.time < time,
  );
