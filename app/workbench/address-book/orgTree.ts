import type { OrgNode } from '../../domain/persons/organisation';

const digits = '零一二三四五六七八九';

/** The Chinese numerals from 0 to 30. Long ones come first, so that "二十一" isn't replaced as "二". */
const numerals = Array.from({ length: 31 }, (_, value): [string, string] => {
  const [tens, ones] = [Math.floor(value / 10), value % 10];
  const name = tens ? (tens > 1 ? digits[tens] : '') + '十' + (ones ? digits[ones] : '') : digits[ones];
  return [name, String(value).padStart(2, '0')];
}).reverse();

/** Turns Chinese numerals into digits, so that "第二组" comes before "第十二组". */
export const sortKey = (name?: string | null) =>
  numerals.reduce((key, [numeral, value]) => key.replace(numeral, value), String(name ?? ''));

const inChinese = new Intl.Collator('zh');

/** Sorts the units of every level by number and pronunciation. */
export function sorted(unit: OrgNode): OrgNode {
  const keyed = (unit.children ?? []).map((child) => ({ child, key: sortKey(child.name) }));
  keyed.sort((one, other) => inChinese.compare(one.key, other.key));
  return { ...unit, children: keyed.map(({ child }) => sorted(child)) };
}

/** The units from the root down to the given one. Empty if it isn't in the tree. */
export function pathTo(unit: OrgNode, longNumber: string | undefined): OrgNode[] {
  if (unit.longNumber === longNumber) return [unit];
  for (const child of unit.children ?? []) {
    const path = pathTo(child, longNumber);
    if (path.length) return [unit, ...path];
  }
  return [];
}
