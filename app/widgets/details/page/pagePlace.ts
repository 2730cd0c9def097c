import { type ComponentRef, createContext } from 'react';
import type { ScrollView, View } from 'react-native';

import { hasReached, isAt } from '../../../core/native/measures';
import { lightingOffsets, litTab } from './litTab';

type Handle = ComponentRef<typeof View>;
type Section = { label: string; view: Handle; top?: number };

/** In points: who pulls a list this far beyond its top means the page above. */
const BEYOND = 20;

const isReached = ({ distance }: { distance: number }) => isAt(distance, 0);

/**
 * The scroll position of a detail page and the places of its sections. Kept outside of React,
 * so that scrolling redraws only what depends on it, and opening a page measures nothing.
 *
 * Measures of 0 are ignored: a browser reports them for a screen behind another,
 * and the last ones still hold.
 */
export function createPagePlace(coveredHeight: number, windowHeight: number) {
  const listeners = new Set<() => void>();
  const sections = new Set<Section>();
  let scroller: ComponentRef<typeof ScrollView> | null = null;
  let content: Handle | null = null;
  let offset = 0;
  let contentHeight = 0;
  /** Whether lists fill the window at the end of a page of that height. */
  let endsInLists = false;
  /** The sections that have been measured, from top to bottom. */
  let shown: Section[] = [];
  let labels: string[] = [];
  let lit = 0;
  /**
   * The section of a tapped tab. The tab stays highlighted on the way there and
   * after, until the broker scrolls on. Until he touches the page, it also follows
   * the section when others above it load late and push it down.
   */
  let goal: { section: Section; offset: number; distance: number; isFollowed: boolean } | undefined;

  /** True while a finger scrolls a list at the end of the page. */
  let isPulled = false;

  /**
   * True while the sections may be moving. A browser then scrolls the page with
   * them, which doesn't count as scrolling by the broker.
   */
  let isShifting = false;

  const end = () => Math.max(contentHeight - windowHeight, 0);
  const topOf = ({ top = 0 }: Section) => top - coveredHeight;

  function tell() {
    lit = goal ? shown.indexOf(goal.section) : litTab(lightingOffsets(shown.map(topOf), end()), offset);
    listeners.forEach((listener) => listener());
  }

  function approach(section: Section) {
    const target = section === shown[0] ? 0 : Math.min(topOf(section), end());
    if (goal?.section === section && isAt(goal.offset, target)) return;
    const isThere = goal?.section === section && isReached(goal);
    goal = { section, offset: target, distance: Math.abs(offset - target), isFollowed: true };
    scroller?.scrollTo({ y: target, animated: !isThere });
  }

  function arrange() {
    shown = [...sections].filter(({ top }) => top !== undefined).sort((one, other) => one.top! - other.top!);
    labels = shown.map(({ label }) => label);
    if (goal && !shown.includes(goal.section)) goal = undefined;
    keepGoing();
  }

  /** Scrolls on if sections that have grown have moved the goal. */
  function keepGoing() {
    if (goal?.isFollowed) approach(goal.section);
    tell();
  }

  function measure() {
    if (!content) return;
    const page = content;
    sections.forEach((section) =>
      section.view.measureLayout(page, (_left, top, width) => {
        isShifting = false;
        if (!width || section.top === top || !sections.has(section)) return;
        section.top = top;
        arrange();
      }),
    );
  }

  function stayAtEnd() {
    const go = () => scroller?.scrollTo({ y: end(), animated: false });
    go();
    // An Android goes no further than its page reached before, until it has drawn the new one.
    requestAnimationFrame(() => requestAnimationFrame(go));
  }

  function resized(to: Partial<{ windowHeight: number; contentHeight: number; endsInLists: boolean }>) {
    isShifting ||= !!to.contentHeight && to.contentHeight !== contentHeight;
    const isInLists = endsInLists && !!to.contentHeight && offset > 0 && hasReached(offset, end());
    windowHeight = to.windowHeight || windowHeight;
    contentHeight = to.contentHeight || contentHeight;
    // The lists themselves may come late, and that moves nothing.
    if (to.contentHeight) endsInLists = to.endsInLists ?? endsInLists;
    // A section above the lists has grown, and would push them away under his finger.
    if (isInLists && !goal && !hasReached(offset, end())) stayAtEnd();
    keepGoing();
  }

  return {
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    offset: () => offset,
    /**
     * Whether a finger on a list at the end scrolls the page, since that can still be scrolled there. Never changes in
     * the middle of a pull: nothing would move any more on an Android, which hands what a list leaves on to the page.
     */
    holdsLists: () => !isPulled && !(contentHeight > 0 && hasReached(offset, end())),
    windowHeight: () => windowHeight,
    contentHeight: () => contentHeight,
    labels: () => labels,
    lit: () => lit,

    attachScroller(handle: ComponentRef<typeof ScrollView> | null) {
      scroller = handle;
    },
    attachContent(handle: Handle | null) {
      content = handle;
    },
    add(label: string, view: Handle) {
      const section: Section = { label, view };
      sections.add(section);
      return () => {
        sections.delete(section);
        if (section.top !== undefined) arrange();
      };
    },
    measure,

    scrolled(to: number, height: number, pageHeight: number) {
      if (!height) return;
      offset = to;
      if (!isAt(pageHeight, contentHeight)) resized({ contentHeight: pageHeight });
      const distance = goal ? Math.abs(to - goal.offset) : 0;
      if (goal && !isShifting && !hasReached(goal.distance, distance)) goal = undefined;
      if (goal) goal.distance = distance;
      tell();
    },
    resized,
    /** A touch stops the page on its way to a section. */
    touched() {
      // A phone doesn't tell the end of each pull.
      isPulled = false;
      if (goal && isReached(goal)) goal.isFollowed = false;
      else goal = undefined;
      tell();
    },

    pulled() {
      isPulled = true;
      tell();
    },
    letGo(listOffset: number) {
      isPulled = listOffset < -BEYOND;
      // An iPhone's list keeps the whole pull to itself. It is still springing back, and held now, it would stop there.
      if (isPulled) scroller?.scrollTo({ y: Math.max(offset - windowHeight / 2, 0), animated: true });
      tell();
    },

    scrollTo(y: number) {
      scroller?.scrollTo({ y, animated: true });
    },
    goTo(index: number) {
      goal = undefined;
      approach(shown[index]);
      tell();
      measure();
    },
  };
}

type PagePlace = ReturnType<typeof createPagePlace>;

export const PagePlaceContext = createContext<PagePlace | null>(null);
