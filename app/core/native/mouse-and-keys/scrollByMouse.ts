import { forgetTouch } from '../touch/doubleTaps';

/** In points: a mouse that clicks moves by no more than this. */
const TREMBLE = 10;
/** In points per ms: a flick turns the page, however short its way was. */
const FLICK = 0.4;
/** In ms: by then a page that glides is there. */
const GLIDE = 700;

const ways = {
  x: { at: 'clientX', overflow: 'overflowX', done: 'scrollLeft', all: 'scrollWidth', seen: 'clientWidth' },
  y: { at: 'clientY', overflow: 'overflowY', done: 'scrollTop', all: 'scrollHeight', seen: 'clientHeight' },
} as const;
type Way = keyof typeof ways;

/** What a finger would scroll: the innermost part that can go on, unless something in it keeps the finger. */
function scrollerAt(target: EventTarget | null, way: Way, by: number) {
  const { overflow, done, all, seen } = ways[way];
  for (let part = target as HTMLElement | null; part; part = part.parentElement) {
    const style = getComputedStyle(part);
    if (!/auto|manipulation/.test(style.touchAction) && !style.touchAction.includes('pan-' + way)) return;
    const rest = by < 0 ? part[done] : part[all] - part[seen] - part[done];
    if (/auto|scroll/.test(style[overflow]) && rest >= 1) return part;
  }
}

/** Over a typed text a drag marks that. Dates lie over the rows of forms, invisible, and have nothing to mark. */
const marksText = ({ target }: Event) =>
  (target as Element).matches('textarea, input:not([type^=date])') && !!(target as HTMLInputElement).value;

/** Set while the button is down. */
let press: MouseEvent | undefined;
let latest: MouseEvent;
/** Set once the press is a drag, until the next one. */
let way: Way | undefined;
let scroller: HTMLElement | undefined;
let speed = 0;
let gliding: ReturnType<typeof setTimeout> | undefined;

function begin(event: MouseEvent) {
  // The second press of a double click marks a word, and goes on to mark others.
  const isSecond = event.detail > 1 && !way;
  press = event.button || isSecond || marksText(event) ? undefined : event;
  latest = event;
  way = scroller = undefined;
  // What is marked outside text boxes. `keep` would let it stay for good.
  const marked = getSelection()!;
  if (press && !marked.isCollapsed) marked.removeAllRanges();
}

function move(event: MouseEvent) {
  if (!press || !event.buttons) return;
  const before = latest;
  latest = event;
  if (!way) {
    const x = Math.abs(event.clientX - press.clientX);
    const y = Math.abs(event.clientY - press.clientY);
    if (Math.max(x, y) <= TREMBLE) return;
    way = x > y ? 'x' : 'y';
    forgetTouch();
  }
  const { at, done } = ways[way];
  const by = before[at] - event[at];
  // Lists that are pulled down or sorted prevent the default.
  if (!by || event.defaultPrevented) return;
  scroller ??= scrollerAt(press.target, way, by);
  if (!scroller) return;
  // Pages would snap back at once. The style also tells that they are pages.
  if (getComputedStyle(scroller).scrollSnapType !== 'none') scroller.style.scrollSnapType = 'none';
  scroller[done] += by;
  speed = by / (event.timeStamp - before.timeStamp);
}

function end(event: MouseEvent) {
  press = undefined;
  const hasRested = event.timeStamp - latest.timeStamp > 100;
  if (scroller?.style.scrollSnapType) turnPage(scroller, hasRested ? 0 : speed);
}

/** Pages that snap would jump to their place. Here they glide. */
function turnPage(pages: HTMLElement, pace: number) {
  const place = pages.scrollLeft / pages.clientWidth;
  const round = pace > FLICK ? Math.ceil : pace < -FLICK ? Math.floor : Math.round;
  // React Native's own `scrollTo` takes the place of the browser's.
  pages.scroll({ left: round(place) * pages.clientWidth, behavior: 'smooth' });
  const snap = () => (press && pages === scroller) || (pages.style.scrollSnapType = '');
  clearTimeout(gliding);
  // Safari tells it only since its version 26.2.
  if ('onscrollend' in window) pages.addEventListener('scrollend', snap, { once: true });
  else gliding = setTimeout(snap, GLIDE);
}

/** It would press what lies under the mouse at the end of a drag. Keys click 0 times. */
function dropClick(event: MouseEvent) {
  if (!way || !event.detail) return;
  event.stopPropagation();
  event.preventDefault();
}

/** No drag marks text or takes a picture along. */
const keep = (event: Event) => press && event.preventDefault();

/** Lets a mouse scroll as a finger does. */
export function scrollByMouse() {
  window.addEventListener('mousedown', begin, true);
  window.addEventListener('mousemove', move);
  window.addEventListener('mouseup', end, true);
  window.addEventListener('click', dropClick, true);
  window.addEventListener('selectstart', keep);
  window.addEventListener('dragstart', keep);
}
