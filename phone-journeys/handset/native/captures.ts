import { textOf } from '../layout/lines.ts';
import type { Handset } from '../Handset.ts';
import { isText, type View } from '../View.ts';

const find = (views: View[], tag: number): View | undefined => {
  for (const view of views) {
    const found = view.tag === tag ? view : find(view.children, tag);
    if (found) return found;
  }
};

/** The texts beside a view that belong to it. A picture that is made of the view leaves them out. */
export function textsBeside({ views, frames }: Pick<Handset, 'views' | 'frames'>, tag: number) {
  const whole = find(views, tag);
  const place = frames.get(tag);
  const textsIn = (view: View): View[] => (isText(view) ? [view] : view.children.flatMap(textsIn));
  if (!whole || !place) return [];
  return textsIn(whole)
    .filter((text) => {
      const { left, width } = frames.get(text.tag)!;
      return left < place.left - 1 || left + width > place.left + place.width + 1;
    })
    .map(textOf);
}
