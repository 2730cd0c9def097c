import type { Handset } from '../Handset.ts';
import type { Frames } from '../layout/layOut.ts';
import { isScroller, type View } from '../View.ts';

/**
 * An iPhone's lists take their time to get lower, as while a keyboard opens, and until then they end where they did
 * (`RCTScrollViewComponentView.mm`).
 */
export function shrinkingLists({ later }: Pick<Handset, 'later'>) {
  const before = new Map<number, number>();
  /** How long the app lets the next change take, in ms. */
  let duration = 0;
  return {
    prepare: (time: number) => void (duration = time),
    follow(views: Iterable<View>, old: Frames, now: Frames) {
      for (const { tag } of duration ? [...views].filter(isScroller) : []) {
        const height = old.get(tag)?.height ?? 0;
        if (height <= now.get(tag)!.height) continue;
        before.set(tag, height);
        later(() => before.delete(tag), duration);
      }
      duration = 0;
    },
    heightOf: ({ tag }: View) => before.get(tag),
  };
}
