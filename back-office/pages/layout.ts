/**
 * Builds the frame that the web pages are put into: a shared stylesheet, a header with a back
 * button, and three script helpers. `webPage` sets the helpers ahead of a page's own script in the
 * same element, so that script can call `tell`, `hear` and `find` from its first line. Text goes
 * out through `tell`. What comes in passes through `hear`, which hands on objects only, so a
 * listener never gets a string or null.
 */
const STYLE = `
  /* A phone has no bars beside what scrolls. */
  * { box-sizing: border-box; scrollbar-width: none; }
  ::-webkit-scrollbar { display: none; }
  body { margin: 0; background: #f5f7fa; color: #333; font: 15px/1.7 "PingFang SC", "Noto Sans CJK SC", sans-serif; }
  header { position: sticky; top: 0; display: flex; align-items: center; height: 44px; padding: 0 15px; background: #fff; border-bottom: 1px solid #e9ecf3; }
  header h1 { flex: 1; margin: 0 28px 0 0; font-size: 17px; text-align: center; }
  header button { width: 28px; height: 44px; padding: 0; display: flex; align-items: center; background: none; }
  header path { fill: none; stroke: #131d35; stroke-width: 1.8; }
  main { max-width: 640px; margin: 0 auto; padding: 15px; }
  section { margin-bottom: 12px; padding: 15px; border-radius: 8px; background: #fff; }
  h2 { margin: 0 0 6px; font-size: 16px; }
  p { margin: 0 0 8px; color: #666; }
  a { color: #376dea; text-decoration: none; }
  button { width: 100%; height: 44px; border: 0; border-radius: 22px; background: #376dea; color: #fff; font: inherit; cursor: pointer; }
  .row { display: flex; justify-content: space-between; gap: 12px; padding: 10px 0; border-top: 1px solid #e9ecf3; }
  .row:first-of-type { border-top: 0; }
  .quiet { color: #888; font-size: 13px; }
  .large { font-size: 34px; line-height: 1.3; color: #376dea; }
  .plus { color: #fb6041; }
`;

// On a phone the app hears a page through its web view. In a browser the page is in a frame of the app.
const TALK = `
  const tell = (text) => (window.ReactNativeWebView ?? { postMessage: (said) => parent.postMessage(said, '*') }).postMessage(text);
  const hear = (listen) => addEventListener('message', ({ data }) => data && typeof data === 'object' && listen(data));
  const find = (id) => document.getElementById(id);
`;

/**
 * Title, body and script go in exactly as given, so callers hand over finished markup and code.
 * The body stands before the script because scripts look up their elements by id as soon as they
 * run. The text is fixed once built; what differs between two openings has to arrive by message.
 */
export const webPage = (title: string, body: string, script = '') => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>${title}</title>
<style>${STYLE}</style>
${body}
<script>${TALK}${script}</script>
</html>`;

/** For pages that bring their own header. The back button in it tells the app to close the page. */
export const ownHeader = (title: string) =>
  `<header><button id="back" aria-label="返回"><svg width="18" height="18"><path d="M12 2 5 9l7 7"/></svg></button><h1>${title}</h1></header>`;
