/*
 * Asks allowsSaleAction about every action for a given house and contract, and compares the
 * permitted names as one string. The cases start from a few base objects and override single
 * fields, so that each row shows what one difference changes. Entrustments are tried on a house in
 * GUANGZHOU, sales contracts on one in SHENZHEN.
 */
import type { RoomRecord } from '../houses/roomRecord';
import { allowsSaleAction, type HouseCase, type SaleAction } from './saleContractRules';
import type { RoomEntrustRecord, SaleCommitteeRecord } from './saleContracts';

/**
 * Has neither committeeSave nor committeeEdit, which is enough to rule out the three committee
 * actions. Its expandId differs from the broker's id "me", as addExclusive requires.
 */
const elsewhere = { leaseTypeEnum: 'SALE', cityCode: 'GUANGZHOU', roomStatusEnum: 'SALE', expandId: 'other' };
const shenzhen = { ...elsewhere, cityCode: 'SHENZHEN', committeeSave: true, committeeEdit: true };
const platform = { roomPropertyEnum: 'COMPANY' };
const sold = { roomStatusEnum: 'SOLD', roomProcessStatusEnum: 'SOLD' };

const mine = { operatorId: 'me', entrustStatusEnum: 'PASS', exclusiveEntrust: false };
const foreign = { ...mine, operatorId: 'other' };
const signed = { saleCommitteeAuditTypeEnum: 'PASS' };

/** Everything that a broker with all rights may do. */
function allowed(house: object, entrust?: object | null, committee?: object | null) {
  // The casts let a case state only the fields that the rules read.
  const houseCase: HouseCase = {
    house: house as RoomRecord,
    entrust: entrust as RoomEntrustRecord,
    committee: committee as SaleCommitteeRecord,
    personId: 'me',
    // Grants every right, so a refusal in these tests comes from the house or its contract.
    holds: () => true,
  };
  // The order here is the order of names in the expected strings. The compiler doesn't check that
  // the array is complete, so a new SaleAction must be added by hand to be tested.
  const actions: SaleAction[] = [
    'addEntrust',
    'editEntrust',
    'addExclusive',
    'replaceEntrust',
    'addCommittee',
    'editCommittee',
    'changeCommittee',
  ];
  return actions.filter((action) => allowsSaleAction(action, houseCase)).join(' ');
}

// null means that there is no entrustment and permits addEntrust; undefined means not loaded and
// permits nothing. With a colleague's approved entrustment, setting expandId to "me" removes
// addExclusive, which is closed to the expander, but keeps replaceEntrust, which doesn't ask for
// that.
it.each([
  ['nothing signed', elsewhere, null, 'addEntrust'],
  ['nothing known yet', elsewhere, undefined, ''],
  ['his own entrustment', elsewhere, mine, 'editEntrust addExclusive'],
  ['his own, not approved yet', elsewhere, { ...mine, entrustStatusEnum: 'TO_AUDIT' }, ''],
  ["a colleague's", elsewhere, foreign, 'addExclusive replaceEntrust'],
  ['his own, sent back', elsewhere, { ...mine, entrustStatusEnum: 'BACK' }, 'editEntrust'],
  ["a colleague's in audit", elsewhere, { ...foreign, entrustStatusEnum: 'TO_AUDIT' }, ''],
  [
    "a colleague's that was sent back",
    elsewhere,
    { ...foreign, entrustStatusEnum: 'BACK' },
    'replaceEntrust',
  ],
  ['an exclusive one', { ...elsewhere, exclusiveEntrust: true }, { ...foreign, exclusiveEntrust: true }, ''],
  ["a colleague's for his own house", { ...elsewhere, expandId: 'me' }, foreign, 'replaceEntrust'],
  ["a colleague's for the platform's house", { ...elsewhere, ...platform }, foreign, 'replaceEntrust'],
  ['a house that is sold', { ...elsewhere, ...sold }, null, ''],
  ['a house for rent', { ...elsewhere, leaseTypeEnum: 'RENT' }, null, ''],
])('knows what can be done about an entrustment: %s', (_, house, entrust, actions) => {
  expect(allowed(house, entrust)).toBe(actions);
});

// MODIFIED costs only changeCommittee, the one action that needs PASS. The row for the platform's
// house passes null as its contract, and that is what excludes changeCommittee there, since this
// action has no condition about platform houses.
it.each([
  ['signed', shenzhen, signed, 'addCommittee editCommittee changeCommittee'],
  ['sent back', shenzhen, { saleCommitteeAuditTypeEnum: 'MODIFIED' }, 'addCommittee editCommittee'],
  ['as the server allows', { ...shenzhen, committeeSave: false }, null, 'editCommittee'],
  ["the platform's house", { ...shenzhen, ...platform }, null, ''],
  ['out of date', { ...shenzhen, roomStatusEnum: 'INVALID_DATA' }, signed, ''],
])('knows what can be done about a sales contract: %s', (_, house, committee, actions) => {
  // Passing null for the entrustment makes the check stricter: addEntrust would appear in the
  // result if SHENZHEN houses counted as entrusted ones.
  expect(allowed(house, null, committee)).toBe(actions);
});
