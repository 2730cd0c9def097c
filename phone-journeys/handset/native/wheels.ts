import { isShown, type View } from '../View.ts';

/**
 * The wheels of pulled lists. An iPhone ends none that stands on a page outside of its window, as behind another tab, and
 * isn't asked again (`RCTPullToRefreshViewComponentView.mm`).
 */
export function openWheels() {
  let asked = new Map<number, boolean>();
  let turning = new Set<number>();

  return {
    /** Called with all views after each change. */
    follow(views: View[]) {
      const before = { asked, turning };
      asked = new Map();
      turning = new Set();
      function look(view: View, isInWindow: boolean) {
        const isThere = isInWindow && isShown(view);
        if (view.name === 'PullToRefreshView') {
          const { tag, props } = view;
          const isAsked = !!props.refreshing;
          const isObeyed = isAsked || isThere;
          const isChanged = before.asked.get(tag) !== isAsked;
          asked.set(tag, isAsked);
          if (isChanged && isObeyed ? isAsked : before.turning.has(tag)) turning.add(tag);
        }
        view.children.forEach((child) => look(child, isThere));
      }
      views.forEach((view) => look(view, true));
    },
    /** Whether it turns though the app has ended it. */
    isStuck: ({ tag }: View) => turning.has(tag) && !asked.get(tag),
  };
}
