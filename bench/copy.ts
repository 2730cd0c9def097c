import type { Page } from '@playwright/test';

/** What a screen shows, for the bare page to show it, too. */
export type Copy = {
  texts: string[];
  pictures: { uri: string; width: number; height: number }[];
};

export const copyOf = (page: Page): Promise<Copy> =>
  page.evaluate(() => {
    const texts: string[] = [];
    const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    for (let node = walker.nextNode(); node; node = walker.nextNode()) {
      if (node.parentElement?.checkVisibility()) texts.push(node.textContent ?? '');
    }
    const pictures = [...document.images]
      .filter((image) => image.checkVisibility() && image.width)
      .map(({ src: uri, width, height }) => ({ uri, width, height }));
    return { texts, pictures };
  });
