/*
 * Plays presses through the exclusions of house filters and compares both the remaining values and
 * the texts of the greyed out buttons. `after` stays on one opened page, so what is greyed out
 * builds up from press to press. `between` switches between the page and the chips above the list,
 * and carries only the values from step to step. Both find buttons by their visible text, so the
 * tables read like a broker's actions.
 */
import { type FilterForm, flatChoices } from '../../../../domain/filters/FilterForm';
import { BUILDING_SALE, Invalid_BUILDING_SALE, SHARE } from '../../../../domain/filters/forms';
import { BUILDING_SALE_QuickInterval } from '../../../../domain/filters/quickChips';
import type { MoreChoice } from '../../../../widgets/filters/more/MoreFilters';
import {
  type FilterValues,
  type OptionSection,
  pressChoice,
} from '../../../../widgets/filters/more/sectionRules';
import type { HousePageType } from '../houseFilter';
import { isChipOn, pressChip } from '../quickChips';
import { houseExclusions } from './exclusions';
import { moreAnswer } from './moreAnswer';

/**
 * Sections without a `dataSource`, such as ranges, have no buttons to press here.
 */
const buttons = (form: FilterForm) =>
  form
    .filter((section): section is OptionSection => 'dataSource' in section)
    .flatMap((section) =>
      'dataSource' in section ? flatChoices(section.dataSource).map((choice) => ({ section, choice })) : [],
    );

/** Opens the page and presses the buttons with these texts. */
function after(
  form: FilterForm,
  labels: string[],
  values: FilterValues = {},
  { pageType = 'house' as HousePageType, rights = [] as string[] } = {},
) {
  const { open, afterPress, isGreyed } = houseExclusions(form, pageType, (right) => rights.includes(right));
  const end = labels.reduce<MoreChoice>((old, label) => {
    // The first button with this text is taken, so a text that occurs twice in a form reaches only
    // the earlier section.
    const { section, choice } = buttons(form).find((button) => button.choice.label === label)!;
    // A broker couldn't make this press, so a table row that relies on it must fail instead of
    // passing with an impossible state.
    if (isGreyed(old.greyed, section, choice)) throw new Error(`${label} can't be pressed`);
    return afterPress(old, pressChoice(section, choice, old.values));
  }, open(values));
  // The texts follow the order of the form, not that of the rules, and the expected strings must
  // do the same.
  const greyed = buttons(form).filter(({ section, choice }) => isGreyed(end.greyed, section, choice));
  return [end.values, greyed.map(({ choice }) => choice.label).join(' ')] as const;
}

const COMMITTEE = '无委卖 有委卖 独家委卖';

// In the third row "有图片" matters: "非一手代理" greys out the protection, and only a further press frees
// it for "保护期内". That one then deselects both "个人房源" and "非一手代理", which leaves two values.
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
  // A choice that becomes greyed out must not stay selected.
  [
    ['有委卖', '有图片', '保护期内'],
    { havingImg: true, protectRoom: true },
    `${COMMITTEE} 一手代理 平台房源`,
  ],
  [['公司产权'], { roomPropertyRightTypeEnums: ['COMPANY'] }, ''],
])('after pressing %o queries %o', (labels, values, greyed) =>
  expect(after(BUILDING_SALE, labels)).toEqual([values, greyed]),
);

it('opens with the choices greyed out that the earlier ones exclude', () => {
  const earlier = { roomPropertyEnum: 'PERSONAL' };
  // On opening, the mere presence of `roomPropertyEnum` greys out the protection, whatever its
  // value. No rule for presses is triggered by `PERSONAL`, so the next press frees it again.
  expect(after(BUILDING_SALE, [], earlier)).toEqual([earlier, '保护期内 保护期外']);
  expect(after(BUILDING_SALE, ['有图片'], earlier)[1]).toBe('');
  expect(after(BUILDING_SALE, [], { noProtectRoom: true })[1]).toBe('一手代理 平台房源');
});

// The press on "有图片" would free the protection if it were greyed out by a rule. That it stays grey
// for brokers with this right shows that such exclusions outlast presses.
it.each([
  [
    'other agents to brokers of primary agents',
    { rights: ['PRIMARY_AGENT_ROOM_SELECT'] },
    '一手代理 非一手代理 保护期内 保护期外',
  ],
  ['houses of others among the broker’s own', { pageType: 'myHouse' as const }, '非角色房源 平台房源'],
])('always greys out %s', (_, broker, greyed) =>
  expect(after(BUILDING_SALE, ['有图片'], {}, broker)[1]).toBe(greyed),
);

// The rules are the same for all forms, but a greyed name has no effect where no button bears it.
it.each([
  [SHARE, ['有钥匙', '我的拓房', '地铁口']],
  [Invalid_BUILDING_SALE, ['写字楼', '整栋', '公司产权', '东']],
])('greys out nothing in forms without exclusions', (form, labels) =>
  expect(after(form, labels)[1]).toBe(''),
);

/** Presses chips above the list, or buttons on the page if the step begins with "更多", as in "更多 有图片". */
function between(...steps: string[]) {
  let more: FilterValues = {};
  for (const step of steps) {
    // Reversed, the text comes first, and `onPage` is undefined for a chip, whose step has no
    // space.
    const [label, onPage] = step.split(' ').reverse();
    // Each step on the page opens it afresh with the current filters, and its values pass through
    // `moreAnswer` before a chip sees them.
    more = onPage
      ? moreAnswer(after(BUILDING_SALE, [label], more)[0])
      : pressChip(
          chips.find((chip) => chip.label === label)!,
          more,
          'SALE',
        );
  }
  const lit = chips.filter((chip) => isChipOn(chip, more, 'SALE'));
  return [more, lit.map(({ label }) => label).join(' ')];
}
const chips = BUILDING_SALE_QuickInterval;
/**
 * The roles that "我的角色" sets for sales. `toEqual` ignores undefined fields, so a row can take one
 * role away by overriding it.
 */
const mine = { MY_EXPAND_ROOM: true, MY_APPOINT_ROOM: true, MY_ENTRUST_ROOM: true, MY_KEY_ROOM: true };

// The chip "我的角色" is lit only with all four roles. With just "我的钥匙房源" chosen it is off, so the
// first press adds the other three, and the second removes all four, including the one chosen on
// the page.
it.each([
  [['更多 保护期外', '一手代理'], { primaryAgent: true }, '一手代理'],
  [['一手代理', '更多 有图片', '更多 非一手代理'], { havingImg: true, noPrimaryAgent: true }, ''],
  [['更多 非一手代理', '一手代理', '一手代理'], {}, ''],
  [['更多 非角色房源', '我的角色'], mine, '我的角色'],
  [['我的角色', '更多 非角色房源'], { nonRole: true }, ''],
  [['更多 我的钥匙房源', '我的角色', '我的角色'], {}, ''],
  [['我的角色', '更多 我的钥匙房源'], { ...mine, MY_KEY_ROOM: undefined }, ''],
  [
    ['更多 平台房源', '有委托', '24小时新上'],
    { entrustQueryEnum: 'HAVE_ENTRUST', newRoom: true },
    '24小时新上 有委托',
  ],
  [['更多 保护期外', '24小时新上'], { newRoom: true }, '24小时新上'],
  [['24小时新上', '更多 保护期外'], { noProtectRoom: true }, ''],
  [['24小时新上', '更多 保护期内'], { newRoom: true, protectRoom: true }, '24小时新上'],
  [['有委托', '更多 有委卖'], { entrustQueryEnum: 'HAVE_COMMITTEE' }, ''],
  [['更多 无笔记', '我的笔记'], { meNote: true }, '我的笔记'],
])('after %j queries %o, with the chips %s', (steps, more, lit) =>
  expect(between(...steps)).toEqual([more, lit]),
);
