import { type FilterForm, flatChoices } from '../../../../domain/filters/FilterForm';
import { BUILDING_SALE, Invalid_BUILDING_SALE, SHARE } from '../../../../domain/filters/forms';
import type { MoreChoice } from '../../../../widgets/filters/more/MoreFilters';
import {
  type FilterValues,
  type OptionSection,
  pressChoice,
} from '../../../../widgets/filters/more/sectionRules';
import { afterPress, isGreyed, openChoice } from './exclusions';

const buttons = (form: FilterForm) =>
  form
    .filter((section): section is OptionSection => 'dataSource' in section)
    .flatMap((section) =>
      'dataSource' in section ? flatChoices(section.dataSource).map((choice) => ({ section, choice })) : [],
    );

/** Presses the buttons with these texts, one after the other. */
function after(form: FilterForm, labels: string[], values: FilterValues = {}, rights: string[] = []) {
  const end = labels.reduce<MoreChoice>(
    (old, label) => {
      const { section, choice } = buttons(form).find((button) => button.choice.label === label)!;
      if (isGreyed(old.greyed, section, choice)) throw new Error(`${label} can't be pressed`);
      return afterPress(old, pressChoice(section, choice, old.values));
    },
    openChoice(form, values, (right) => rights.includes(right)),
  );
  const greyed = buttons(form).filter(({ section, choice }) => isGreyed(end.greyed, section, choice));
  return [end.values, greyed.map(({ choice }) => choice.label).join(' ')];
}

const COMMITTEE = '无委卖 有委卖 独家委卖';

it.each([
  [['平台房源'], { roomPropertyEnum: 'COMPANY' }, '有委托 无委卖 有委卖 独家委托 独家委卖 保护期内 保护期外'],
  [['平台房源', '平台房源'], {}, ''],
  [
    ['个人房源', '非一手代理', '有图片', '保护期内'],
    { havingImg: true, protectRoom: true },
    `${COMMITTEE} 一手代理 平台房源`,
  ],
  [['保护期外', '非一手代理'], { noPrimaryAgent: true }, '保护期内 保护期外'],
  [['一手代理', '有图片'], { primaryAgent: true, havingImg: true }, ''],
  [['有委卖'], { entrustQueryEnum: 'HAVE_COMMITTEE' }, '保护期内 保护期外 平台房源'],
  [['有委卖', '有委托'], { entrustQueryEnum: 'HAVE_ENTRUST' }, '平台房源'],
  // What can't be pressed any more must not stay chosen.
  [
    ['有委卖', '有图片', '保护期内'],
    { havingImg: true, protectRoom: true },
    `${COMMITTEE} 一手代理 平台房源`,
  ],
  [['公司产权'], { roomPropertyRightTypeEnums: ['COMPANY'] }, ''],
])('after %o asks for %o', (labels, values, greyed) =>
  expect(after(BUILDING_SALE, labels)).toEqual([values, greyed]),
);

it('opens with what goes together with the earlier choice', () => {
  const earlier = { roomPropertyEnum: 'PERSONAL' };
  expect(after(BUILDING_SALE, [], earlier)).toEqual([earlier, '保护期内 保护期外']);
  expect(after(BUILDING_SALE, ['有图片'], earlier)[1]).toBe('');
  expect(after(BUILDING_SALE, [], { noProtectRoom: true })[1]).toBe('一手代理 平台房源');
});

it('offers brokers of primary agents no other agents', () =>
  expect(after(BUILDING_SALE, ['有图片'], {}, ['PRIMARY_AGENT_ROOM_SELECT'])[1]).toBe('一手代理 非一手代理'));

it.each([
  [SHARE, ['有钥匙', '我的拓房', '地铁口']],
  [Invalid_BUILDING_SALE, ['写字楼', '整栋', '公司产权', '东']],
])('greys out nothing in forms without such choices', (form, labels) =>
  expect(after(form, labels)[1]).toBe(''),
);
