/*
 * Pins down how names become sort keys, how a whole tree is ordered by them, and how a path is
 * found. The trees are built by hand with a small helper.
 */
import type { OrgNode } from '../../domain/persons/organisation';
import { pathTo, sorted, sortKey } from './orgTree';

/**
 * The number serves as `id` too, so it must be unique within a tree.
 */
const unit = (longNumber: string, name: string, ...children: OrgNode[]): OrgNode => ({
  id: longNumber,
  name,
  longNumber,
  children,
});

it.each([
  ['第十二组', '第12组'],
  ['第二组', '第02组'],
  ['二十一部', '21部'],
  ['一部一组', '01部一组'],
  // "三十" is replaced first, which leaves "一".
  ['三十一组', '3001组'],
  ['影像中心', '影像中心'],
  [undefined, ''],
])('sorts %s as %s', (name, key) => expect(sortKey(name)).toBe(key));

it('sorts the units of every level by number, then by pronunciation', () => {
  // Deliberately out of order: the numbers follow the position here, so sorting by `longNumber`
  // would fail the test.
  const teams = ['第十二组', '安保组', '第二组', '第一组'].map((name, index) => unit(`1.1.${index}`, name));
  const tree = sorted(unit('1', '公司', unit('1.2', '西区'), unit('1.1', '东区', ...teams)));
  expect(tree.children!.map(({ name }) => name)).toEqual(['东区', '西区']);
  expect(tree.children![0].children!.map(({ name }) => name)).toEqual([
    '安保组',
    '第一组',
    '第二组',
    '第十二组',
  ]);
});

it('finds the path to a unit', () => {
  const tree = unit('1', '公司', unit('1.1', '东区', unit('1.1.1', '一组')), unit('1.2', '西区'));
  expect(pathTo(tree, '1.1.1').map(({ name }) => name)).toEqual(['公司', '东区', '一组']);
  // A number that is missing from the tree gives an empty path, not a partial one.
  expect(pathTo(tree, '1.9')).toEqual([]);
  expect(pathTo(tree, undefined)).toEqual([]);
});
