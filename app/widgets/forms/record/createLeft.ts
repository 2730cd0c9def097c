import type { createDraft } from './createDraft';
import type { Kept } from './Kept';

/** `final`: it is stored, and the office takes no correction. */
export type End = 'stored' | 'final' | 'lost' | 'refused';

type Left<Form> = {
  /** With the corrections that he has made after it was sent. */
  kept?: Kept<Form>;
  /** Those corrections alone, if there are any. */
  rest?: Kept<Form>;
  /** What was known before it was sent. */
  earlier: Kept<Form>['isSent'];
};

/** New records that the broker has left behind while they were on their way to the office. */
export function createLeft<Form extends object>({ setAside }: ReturnType<typeof createDraft<Form>>) {
  const onTheirWay = new Map<Form, Left<Form> & { remains: (content?: Kept<Form>) => void }>();
  return {
    add: (sent: Form, left: Left<Form>) =>
      void onTheirWay.set(sent, { ...left, remains: setAside(left.kept) }),
    /** Keeps what isn't known to be stored, so that the next form can offer it. Returns nothing if he is still there. */
    ended(sent: Form, end: End, answer?: unknown) {
      const left = onTheirWay.get(sent);
      if (!left) return undefined;
      onTheirWay.delete(sent);
      const { kept, rest, earlier, remains } = left;
      const ends: Record<End, Kept<Form> | undefined> = {
        stored: rest && { ...rest, isSent: 'surely', answer: answer ?? kept?.answer },
        final: undefined,
        lost: kept,
        refused: kept && { ...kept, isSent: earlier, change: undefined },
      };
      remains(ends[end]);
      return { hasMore: !!rest };
    },
  };
}
