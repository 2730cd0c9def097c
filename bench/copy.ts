import type { Page } from '@playwright/test';

/** Texts and pictures of a screen of the app, for the bare page to show as well. */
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

/** The address of the bare page. It sends the request with which the app starts, then shows `shown`. */
export function bareStart(office: string, shown: Copy) {
  const question = '/api/navigation/queryAppProductNewVersion?osType=Android&version=1.0.0';
  return `${office}/bare/index.html#${encodeURIComponent(JSON.stringify({ question, ...shown }))}`;
}
