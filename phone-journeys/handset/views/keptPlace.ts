import { isScroller, type Point, type View } from '../View.ts';

type Frames = ReadonlyMap<number, Point & { height: number }>;

/**
 * With `maintainVisibleContentPosition` a list moves with the first of its views that is in sight, so that whatever
 * comes or goes above doesn't push it away. Returns how far each of them has to move, by its tag.
 */
export function keptPlaces(
  lists: Iterable<View>,
  contentOf: (list: View) => View | undefined,
  frames: Frames,
) {
  const kept = [...lists].filter((view) => isScroller(view) && view.props.maintainVisibleContentPosition);
  const inSight = kept.flatMap((list) => {
    const offset = list.scrolled?.y ?? 0;
    const first = contentOf(list)?.children.find(({ tag }) => {
      const { y, height } = frames.get(tag)!;
      return y + height > offset;
    });
    return first ? [{ list: list.tag, first: first.tag, y: frames.get(first.tag)!.y }] : [];
  });
  return (now: Frames) =>
    inSight.flatMap(({ list, first, y }) => {
      const way = (now.get(first)?.y ?? y) - y;
      return way ? [[list, way] as const] : [];
    });
}
