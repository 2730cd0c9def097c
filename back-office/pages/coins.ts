import { API } from '../http/request.ts';
import { ownHeader, webPage } from './layout.ts';

/** The coin account. The app hands over the session, and the page asks for the rest itself. */
export const coinPage = webPage(
  'Velmora币',
  `${ownHeader('Velmora币')}
  <main>
    <section><p id="name">正在加载账户…</p><div id="balance" class="large"></div><span class="quiet">当前余额</span></section>
    <section><h2>收支明细</h2><div id="moves"></div></section>
  </main>`,
  `
  find('back').onclick = () => tell(JSON.stringify({ type: 'GOBACK' }));
  async function show({ managerSid, imeiCode, name }) {
    const ask = async (path) => {
      const answer = await fetch('${API}/security/' + path, { headers: { 'X-SOURCE': 'KIV_APP', 'X-ID': managerSid, imeiCode } });
      return (await answer.json()).result;
    };
    const balance = await ask('vcnPersonAccount/getVcnPersonAccountBalanceByPersonId');
    const moves = await ask('rechargePlan/pageVcnStatementForKiv?currentPage=1&pageSize=20');
    find('name').textContent = (name ?? '') + '的账户';
    find('balance').textContent = balance?.balanceSum ?? '--';
    find('moves').replaceChildren(...(moves?.items ?? []).map(({ title, amount, createTime }) => {
      const row = document.createElement('div');
      row.className = 'row';
      row.innerHTML = '<div><div></div><div class="quiet"></div></div><b></b>';
      const [what, when] = row.firstChild.children;
      what.textContent = title;
      when.textContent = createTime;
      row.lastChild.textContent = (amount > 0 ? '+' : '') + amount;
      if (amount > 0) row.lastChild.className = 'plus';
      return row;
    }));
  }
  function load(broker) {
    const name = find('name');
    name.textContent = '正在加载账户…';
    name.onclick = null;
    show(broker).catch(() => {
      name.textContent = '账户加载失败，点击重试';
      name.onclick = () => load(broker);
    });
  }
  hear((broker) => broker.managerSid && load(broker));
`,
);
