/*
 * Keeps the scroll offset, the heights and the section positions of one page in a closure, and
 * calls its subscribers when they change. A section joins through `add`, but gets no tab until
 * `measure` has given it a top, which needs the content handle to be attached first. `arrange`
 * then sorts the measured sections and has the lit tab worked out before anyone is told, so
 * listeners read a consistent state.
 */
import { createContext, type ComponentRef } from 'react';
import type { ScrollView, View } from 'react-native';

import { lightingOffsets, litTab } from './litTab';

type Handle = ComponentRef<typeof View>;
type Section = { label: string; view: Handle; top?: number };

/**
 * Where a detail stands, and where its sections are. It lives beside React: scrolling draws only what asked for it,
 * and opening a detail measures nothing.
 */
export function createPagePlace(barHeight: number) {
  const listeners = new Set<() => void>();
  const sections = new Set<Section>();
  let scroller: ComponentRef<typeof ScrollView> | null = null;
  let content: Handle | null = null;
  let offset = 0;
  let windowHeight = 0;
  let contentHeight = 0;
  let shown: Section[] = [];
  let lit = 0;
  /** A tapped tab stays lit on the way to its section and there. */
  let goal: { section: Section; offset: number; distance: number } | undefined;

  const tell = () => listeners.forEach((listener) => listener());
  // The furthest offset the page can reach; 0 if the content is shorter than the window.
  const end = () => Math.max(contentHeight - windowHeight, 0);
  // With a bar of 44, a section at 500 gets 456: there it starts just below the bar.
  const tops = () => shown.map(({ top = 0 }) => top - barHeight);

  function light() {
    if (goal) {
      const distance = Math.abs(offset - goal.offset);
      // The goal holds while the page gets closer, with 1 of tolerance. If 200 were left and the
      // next offset leaves 250, the page is moving away, so the tab follows the offset again.
      if (distance <= goal.distance + 1) goal.distance = distance;
      else goal = undefined;
    }
    lit = goal ? shown.indexOf(goal.section) : litTab(lightingOffsets(tops(), end()), offset);
  }

  /** A screen behind another has no measures in a browser: what was measured before still holds. */
  function measure() {
    if (!content) return;
    const inside = content;
    sections.forEach((section) =>
      section.view.measureLayout(inside, (_x, y, width) => {
        // The answer may come after the section was removed. An unchanged top stops here, so
        // measuring again draws nothing.
        if (!width || !sections.has(section) || section.top === y) return;
        section.top = y;
        arrange();
      }),
    );
  }

  function arrange() {
    const placed = [...sections].filter(({ top }) => top !== undefined);
    shown = placed.sort((one, other) => one.top! - other.top!);
    light();
    tell();
  }

  return {
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    offset: () => offset,
    contentHeight: () => contentHeight,
    windowHeight: () => windowHeight,
    /** Whether the page can't be scrolled any further. */
    isAtEnd: () => offset >= end() - 1,
    // One string compares by value, so a subscriber that uses it as its snapshot redraws only when
    // the labels change; a new array would differ each time.
    labels: () => shown.map(({ label }) => label).join('\n'),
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
        // A section without a top was never among the shown ones.
        if (section.top !== undefined) arrange();
      };
    },
    measure,
    moveTo(y: number, height: number) {
      if (!height) return;
      offset = y;
      windowHeight = height;
      light();
      tell();
    },
    resize(height: number) {
      if (!height || height === contentHeight) return;
      contentHeight = height;
      tell();
    },
    setWindowHeight(height: number) {
      if (!height || height === windowHeight) return;
      windowHeight = height;
      tell();
    },
    scrollTo(y: number, animated = true) {
      scroller?.scrollTo({ y, animated });
    },
    goTo(index: number) {
      const section = shown[index];
      // The first tab goes to the very top, above its section's own start. Others stop at the end:
      // with a target of 1856 and an end of 1500, it is 1500.
      const target = index ? Math.min(tops()[index], end()) : 0;
      goal = { section, offset: target, distance: Math.abs(offset - target) };
      light();
      tell();
      scroller?.scrollTo({ y: target, animated: true });
    },
  };
}

export type PagePlace = ReturnType<typeof createPagePlace>;

export const PagePlaceContext = createContext<PagePlace | null>(null);
