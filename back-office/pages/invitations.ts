import { inventedName } from '../invention/names.ts';
import { ownHeader, webPage } from './layout.ts';

const states = ['已加入', '待审核', '已加入', '已邀请', '已失效'];

const rows = (first: number, state: (index: number) => string) =>
  states
    .map(
      (_, index) =>
        `<div class="row"><span>${inventedName(first + index)}</span><span class="quiet">${state(index)}</span></div>`,
    )
    .join('');

const COMMON = `
  find('back').onclick = () => tell('back');
  hear(({ authcode }) => { if (authcode) find('who').textContent = '已确认您的身份'; });
`;

const identity = '<section><h2>我的身份</h2><p id="who">正在确认身份…</p></section>';

/** The people whom the broker has invited, with a poster to keep. */
export const invitationPage = webPage(
  '我的邀请',
  `${ownHeader('我的邀请')}
  <main>
    <section><h2>邀请同行加入</h2><p>保存海报并发送给好友，邀请他们加入。</p><button id="poster">保存邀请海报</button></section>
    <section><h2>邀请记录</h2>${rows(40, (index) => states[index])}</section>
    ${identity}
  </main>`,
  `${COMMON}
  find('poster').onclick = () => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 600, height: 900 });
    const brush = canvas.getContext('2d');
    brush.fillStyle = '#376dea';
    brush.fillRect(0, 0, 600, 900);
    brush.fillStyle = '#fff';
    brush.textAlign = 'center';
    brush.font = 'bold 48px sans-serif';
    brush.fillText('邀请您加入Velmora', 300, 400);
    brush.font = '28px sans-serif';
    brush.fillText('一起做更专业的商业地产经纪人', 300, 470);
    tell(JSON.stringify({ file: canvas.toDataURL('image/png') }));
  };
`,
);

export const auditPage = webPage(
  '邀请审核',
  `${ownHeader('邀请审核')}<main><section><h2>待审核</h2>${rows(60, () => '待审核')}</section>${identity}</main>`,
  COMMON,
);
