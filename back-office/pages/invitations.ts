/*
 * Builds the broker's page of invitations and the page for deciding on them. The rows are made
 * once, when the module loads, and are the same for everybody. Both pages share a script that goes
 * back and confirms the identity once the app has sent an `authcode`.
 */
import { diceFor } from '../invention/dice.ts';
import { inventedName, strangersName } from '../invention/names.ts';
import { ownHeader, webPage } from './layout.ts';

const row = (name: string, state: string) =>
  `<div class="row"><span>${name}</span><span class="quiet">${state}</span></div>`;

/** Those who have come are colleagues now. */
const joined = [41, 44].map((index) => row(inventedName(index), '已加入'));
/**
 * State and index make up the text given to `diceFor`, so rows with the same state still get
 * different texts. The first one waiting gets the same text on both pages.
 */
const invited = (states: string[]) =>
  states.map((state, index) => row(strangersName(diceFor(`${state} ${index} invited`)), state));

/**
 * Writes to the element `who`, so a page with this script also needs the section `identity`.
 */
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
    <section><h2>邀请记录</h2>${[...invited(['待审核', '已邀请']), ...joined, ...invited(['已失效'])].join('')}</section>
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

/**
 * The rows only show who is waiting, so the common script is all that this page needs.
 */
export const auditPage = webPage(
  '邀请审核',
  `${ownHeader('邀请审核')}<main><section><h2>待审核</h2>${invited(['待审核', '待审核', '待审核']).join('')}</section>${identity}</main>`,
  COMMON,
);
