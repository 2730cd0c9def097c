/*
 * Runs footerEntries over a table of houses and rights and compares the result as one string,
 * which checks the order of the entries as well as their choice. The houses are spread from one
 * office for rent with a few fields changed, so a row shows which field makes the difference. The
 * broker has the id 'me' throughout.
 */
import type { RoomRecord } from '../../../domain/houses/roomRecord';
import type { Right } from '../../../domain/rights';
import { footerEntries } from './footerRules';

const office = {
  leaseTypeEnum: 'RENT',
  actualUseEnum: 'BUILDING',
  roomStatusEnum: 'RENT',
  roomProcessStatusEnum: 'PUT_AWAY',
  roomPropertyEnum: 'PERSONAL',
  roomSurveyStatusEnum: 'TO_SURVEY',
  expandId: 'other',
};
const rented = { ...office, roomStatusEnum: 'RENTED', roomProcessStatusEnum: 'RENTED' };
/**
 * END_SURVEY rules out addSurvey, and the surveyor's id 'me' is what lets updateSurvey through
 * without the photographer's right.
 */
const surveyed = { ...office, roomSurveyStatusEnum: 'END_SURVEY', appointOperatorId: 'me' };
const platform = { ...office, roomPropertyEnum: 'COMPANY' };
const sale = { ...office, leaseTypeEnum: 'SALE', roomStatusEnum: 'SALE', cityCode: 'GUANGZHOU' };
/**
 * KIV_PHOTOGRAPHER_APPOINT isn't among them. The platform's house still gets addSurvey because its
 * expandId is set.
 */
const everything: Right[] = [
  'KIV_EDIT_APPOINT',
  'KIV_ROOM_EXPAND_EDIT',
  'KIV_ROOM_INFORMATION_EDIT',
  'KIV_SALE_ROOM_EDIT',
  'KIV_KEY_UPLOAD',
  'KIV_ENTRUST_EDIT',
  'KIV_COMPLAINT_ADD',
  'GOOD_ROOM_EDIT',
];

it.each<[string, object, Right[], string]>([
  ['without rights', office, [], 'share keep end'],
  ['his own', { ...office, expandId: 'me' }, [], 'share keep'],
  ['a factory', { ...office, actualUseEnum: 'FACTORY' }, [], 'keep end'],
  ['with every right', office, everything, 'share keep addSurvey edit key complain praise end'],
  ['one that he surveyed', surveyed, ['KIV_EDIT_APPOINT'], 'share keep updateSurvey end'],
  [
    'one that a colleague surveyed',
    { ...surveyed, appointOperatorId: 'other' },
    ['KIV_EDIT_APPOINT'],
    'share keep end',
  ],
  [
    'the same for a photographer',
    { ...surveyed, appointOperatorId: 'other' },
    ['KIV_EDIT_APPOINT', 'KIV_PHOTOGRAPHER_APPOINT'],
    'share keep updateSurvey end',
  ],
  ['a rented one', rented, everything, 'editClosed praise'],
  ["a rented one of the platform's agents", { ...rented, primaryAgent: true }, everything, 'praise'],
  ["the platform's", platform, everything, 'share keep addSurvey complain praise end'],
  [
    "the platform's that he looks after",
    { ...platform, expandId: 'me', primaryAgent: true },
    everything,
    'share keep addSurvey edit complain praise',
  ],
  [
    'a shared office',
    { ...office, roomPropertyRightTypeEnum: 'SHAEWDOFFICE' },
    ['KIV_KEY_UPLOAD'],
    'share keep end',
  ],
  ['one for sale', sale, everything, 'share keep addSurvey edit key addEntrust complain end praise'],
  ['one that is out of date', { ...office, roomStatusEnum: 'INVALID_DATA' }, everything, ''],
])('offers what the broker may do with a house: %s', (_, house, rights, entries) => {
  // Without contracts the sale row can expect addEntrust. With pictures present, updateSurvey
  // depends on the rights, the survey status and the surveyor alone.
  const footerCase = {
    house: house as RoomRecord,
    entrust: null,
    committee: null,
    personId: 'me',
    holds: (right: Right) => rights.includes(right),
    hasPictures: true,
  };
  // An empty string stands for an empty list, as for the house with INVALID_DATA.
  expect(footerEntries(footerCase).join(' ')).toBe(entries);
});
