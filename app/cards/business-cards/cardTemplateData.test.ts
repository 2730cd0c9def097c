/*
 * Draws sparse cards in each of the designs and checks what brokers and customers get to see: the
 * prompts, their taps and the code of the shop. It also checks the title, path and picture of the
 * card for a friend. The designs come from the real cardDesigns, so a new one is tested as soon as
 * it is listed there.
 */
import type { WechatCardRecord } from '../../domain/persons/wechatCard';
import { type CardContent, cardTemplateData } from './cardTemplateData';
import { cardDesigns } from './designs/cardDesigns';
import { friendCard } from './friendCard';

const bound: WechatCardRecord = { personName: '林知行', bindingNumber: '50101' };

function drawn(card: WechatCardRecord, more: Partial<CardContent> = {}) {
  return cardDesigns.map((design) => {
    const { children } = cardTemplateData(design, { card, code: '/code.png', ...more });
    const paragraphs = children.flatMap((item) => (item.type === 'paragraphs' ? item.data : []));
    return { code: children.find(({ type }) => type === 'ewmImg')?.data, paragraphs };
  });
}

it('prompts the broker for missing texts on each design, but never customers', () => {
  const onEdit = jest.fn();
  for (const { paragraphs } of drawn(bound, { onEdit })) {
    // Fixed upright words and an upright name are paragraphs too, but they have no prompt.
    const prompts = paragraphs.filter(({ prompt }) => prompt);
    expect(prompts.map(({ prompt }) => prompt?.data)).toEqual(['请填写', '请描述']);
    prompts.forEach(({ onPress }) => onPress?.());
    // Emptying the calls with splice lets the next design start from none.
    expect(onEdit.mock.calls.splice(0)).toEqual([['businessArea'], ['personalQuotation']]);
  }
  for (const { paragraphs } of drawn(bound, { isForCustomers: true })) {
    expect(paragraphs.some(({ data, prompt }) => prompt || /个人简介|擅长商圈/.test(data))).toBe(false);
  }
});

it('shows a code only if the shop is bound', () => {
  expect(new Set(drawn(bound).map(({ code }) => code))).toEqual(new Set(['/code.png']));
  expect(new Set(drawn({ ...bound, bindingNumber: null }).map(({ code }) => code))).toEqual(new Set(['']));
});

// The alias goes before the name. The binding number only decides the path; the id in it is the
// shortId.
it.each<[WechatCardRecord, title: string, path: string]>([
  [{ ...bound, personAlias: '商办知行' }, '专业顾问商办知行的名片，请惠存', '/pages/broker/broker?id=50101'],
  [{ personName: '林知行' }, '专业顾问林知行的名片，请惠存', '/pages/index/index'],
  [{}, '专业顾问的名片，请惠存', '/pages/index/index'],
])('sends a friend %j as "%s"', (card, title, path) => {
  expect(friendCard(card, { shortId: '50101' }, '/card.jpg')).toMatchObject({
    title,
    path,
    thumbImageUrl: '/card.jpg',
  });
});
