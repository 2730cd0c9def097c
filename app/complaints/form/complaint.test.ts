import type { ComplaintRoomRelation } from '../../domain/complaints/filing';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';
import { accusedId } from './accused';
import { type AccusedHouse, type ComplaintFields, follow, startOf } from './complaintFields';
import { sentComplaint } from './sentComplaint';

const person = (id: string) => ({ id, name: `某${id}`, orgId: `组${id}` });

const relation: ComplaintRoomRelation = {
  roomId: '1',
  roomNo: 'Z1',
  expandId: 'expander',
  administratorId: 'office',
  appointPerson: person('surveyor'),
  entrustPerson: person('entrusted'),
  committeePerson: person('committed'),
  keyPerson: person('key'),
  entrustId: 'E1',
  committeeId: 'C1',
  keyTypeEnum: 'KEY',
  keyRemark: '前台',
};
const house: AccusedHouse = { roomId: '1', roomNo: 'Z1', actualUseEnum: 'SHOP', leaseTypeEnum: 'SALE' };
const start = startOf();
const about = (part: Partial<ComplaintFields>): ComplaintFields => ({ ...start, house, ...part });
const change = (form: ComplaintFields, part: Partial<ComplaintFields>) =>
  follow({ ...form, ...part }, part, form);

const photo = { id: 'p', imgUrl: '/p.jpg' };
const note = { roomNoteId: 'n', operatorId: 'writer' } as RoomNoteRecord;

it.each<[string | undefined, Partial<ComplaintFields>]>([
  ['expander', { type: 'ROOM' }],
  ['surveyor', { type: 'APPOINT' }],
  ['helper', { type: 'APPOINT', surveyPhotos: [{ ...photo, createOperatorId: 'helper' }, photo] }],
  ['office', { type: 'APPOINT', surveyPhotos: [photo] }],
  ['office', { type: 'APPOINT', surveyVideos: [{}] }],
  ['entrusted', { type: 'ENTRUST', reason: 'ENTRUST_FALSE' }],
  ['committed', { type: 'ENTRUST', reason: 'COMMITTEE_INVALID' }],
  ['key', { type: 'KEYREMARK' }],
  [undefined, { type: 'CHANGEINFO' }],
  ['caller', { type: 'CHANGEINFO', follow: { id: 'f', createOperatorId: 'caller' } }],
  ['writer', { type: 'NOTE', note }],
  [undefined, { type: 'BANDLOOK' }],
])('accuses %s of %o', (id, part) => {
  expect(accusedId(relation, about(part))).toBe(id);
});

it('forgets what belonged to another house or another type', () => {
  const other = { ...house, roomNo: 'Z2' };
  const picked = person('picked');
  const survey = about({
    type: 'APPOINT',
    reason: 'APPOINT_FALSE',
    surveyPhotos: [photo],
    surveyVideos: [{}],
    picked,
  });
  const emptied = { surveyPhotos: [], surveyVideos: [], picked: null };
  expect(change(survey, { house: other })).toMatchObject({ ...emptied, reason: 'APPOINT_FALSE' });
  expect(change(survey, { type: 'NOTE' })).toMatchObject({ ...emptied, reason: '' });
  // Whoever was picked for something that isn't the house's own stays.
  expect(change(about({ type: 'BANDLOOK', picked }), { house: other }).picked).toBe(picked);

  const byAgent = change(about({ type: 'ROOM', reason: 'COVER_ROOM', picked }), {
    house: { ...other, primaryAgent: true },
  });
  expect(byAgent).toMatchObject({ type: 'APPOINT', reason: '', picked: null });
  expect(change(byAgent, { house })).toMatchObject({ type: '', reason: '' });
});

it('begins where the broker comes from', () => {
  const from = (part: Partial<RoomRecord>) =>
    startOf({ roomKivDetail: { ...house, ...part } as RoomRecord, noteItem: note, entrance: 'NOTE' });
  expect(from({})).toMatchObject({ type: 'NOTE', note: { roomNoteId: 'n' } });
  expect(from({ primaryAgent: true })).toMatchObject({ type: 'APPOINT', note: null });
  expect(startOf({ entrance: 'STALKER' }).type).toBe('ABNORMAL_NUMBER');
});

it('sends one person, and works out what the type needs', () => {
  const key = about({ type: 'KEYREMARK', reason: 'KEYREMARK_LOSS' });
  expect(sentComplaint(key, relation, { person: person('key') })).toMatchObject({
    respondentId: 'key',
    respondentName: '某key',
    respondentOrgId: '组key',
    entrustId: 'KEY,前台',
  });
  const contract = about({ type: 'ENTRUST', reason: 'COMMITTEE_FALSE' });
  const company = { rentalCompanyId: '6', rentalCompanyName: '听潮资产' };
  const sent = sentComplaint(contract, relation, { person: person('committed'), company });
  expect(sent).toMatchObject({ ...company, entrustId: 'E1', committeeId: 'C1' });
  expect(sent).not.toHaveProperty('respondentId');
});
