/*
 * Builds a page whose links each carry a message for the app as JSON. A click keeps the browser
 * from following the link and hands that text over unchanged. What the app sends back through
 * `WebViewBridge.onMessage` is shown at the bottom: a closed transfer is looked at first, then a
 * successful one, and anything else is told as a number of houses.
 */
import { ownHeader, webPage } from './layout.ts';

/**
 * The attribute stands in single quotes because JSON is full of double ones, so no value may
 * contain an apostrophe.
 */
const row = (type: string, label: string, more = {}) =>
  `<div class="row"><span>${label}</span><a href="#" data-message='${JSON.stringify({ type, ...more })}'>打开</a></div>`;

/** Stands in for the chat of the public site, with a button for everything that it can ask of the app. */
export const chatPage = webPage(
  '聊天',
  `${ownHeader('聊天')}
  <main>
    <section><h2>晨曦</h2><p>您好，这几套房源还在吗？</p>
      ${row('HOUSE_DETAIL', '写字楼出租', { roomId: '9100002', houseType: 'RENT' })}
      ${row('HOUSE_DETAIL', '共享办公网点', { roomId: '9801', houseType: 'NETWORK' })}
      <div class="row"><span>电话</span><a href="tel:13500002407">13500002407</a></div>
    </section>
    <section><h2>更多</h2>
      ${row('MOREHOUSE', '更多房源')}
      ${row('COLLECTION', '我的收藏')}
      ${row('TRANSFER', '转为客户', { imUserId: 'S-U-1001', callerNumber: ['13500002407'] })}
    </section>
    <p id="said" class="quiet"></p>
  </main>`,
  `
  find('back').onclick = () => tell(JSON.stringify({ type: 'goBack' }));
  for (const link of document.querySelectorAll('[data-message]')) {
    link.onclick = (event) => {
      event.preventDefault();
      tell(link.dataset.message);
    };
  }
  window.WebViewBridge = {
    onMessage: ({ name, closeTransfer, transferSuccess, houseList }) => {
      const news = closeTransfer ? '未转为客户' : transferSuccess ? '已转为客户' : (houseList ?? []).length + '套房源';
      find('said').textContent = name + '：' + news;
    },
  };
`,
);
