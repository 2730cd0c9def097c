/*
 * Runs shareChecks over whole groups and compares the first fault found, so the table also fixes
 * the order in which faults are reported.
 */
import { firstFault } from '../../widgets/forms/checks';
import { shareChecks, type Shares } from './shares';

/**
 * Builds a group from the owner's share and pairs of id and share. The owner's id is fixed, so a
 * pair with "me" makes him his own cooperator.
 */
const group = (owner: string, ...others: [id: string, ration: string][]): Shares => ({
  orderPersonId: 'me',
  oriration: owner,
  yorN: 'Y',
  cooperatorList: others.map(([cooperatorId, ration]) => ({
    cooperatorId,
    cooperatorName: cooperatorId,
    ration,
    disabled: false,
  })),
});

// Some rows break several rules and expect only the earliest message: in the fourth, the blank
// person is reported before the empty shares.
it.each([
  [group('60', ['a', '40']), undefined],
  [group('50', ['a', '30'], ['b', '20']), undefined],
  [group('50', ['a', '30'], ['b', '30']), '分佣比例总和需要等于100%'],
  [group('', ['a', ''], ['', '']), '请选择合作人'],
  [group('50', ['a', '30'], ['a', '20']), '有重复人员，请重新选择合作人'],
  [group('50', ['me', '50']), '有重复人员，请重新选择合作人'],
  [group('', ['a', '40']), '请输入分佣比例'],
  [group('60', ['a', '0']), '请输入0至100的整数'],
  [group('60', ['a', '.5']), '请输入整数'],
])('checks %j', (shares, fault) => {
  expect(firstFault(shareChecks, shares)).toBe(fault);
});
