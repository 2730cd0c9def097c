/*
 * Checks who gets accused, what a change empties and what is sent, on plain data without drawing
 * the form. Each role in `relation` has its own id, so the id that comes out tells which role was
 * used. `about` builds a form for the house and `change` puts a part through `follow`. The result
 * is then compared directly or handed on to `answerable`.
 */
import type { ComplaintRoomRelation } from '../../domain/complaints/filing';
import type { RoomRecord } from '../../domain/houses/roomRecord';
import type { RoomNoteRecord } from '../../domain/notes/roomNotes';
import { answerable } from './accused';
import { type AccusedHouse, type ComplaintFields, follow, startOf } from './complaintFields';
import { sentComplaint } from './sentComplaint';

/**
 * Name and organisation derive from the id: `person('key')` is called "某key" and belongs to
 * "组key", which the last test relies on.
 */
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
/**
 * The part is merged in before `follow` sees it, and the old form goes along as the state before,
 * which is needed to tell whether the kind of reason has changed.
 */
const change = (form: ComplaintFields, part: Partial<ComplaintFields>) =>
  follow({ ...form, ...part }, part, form);

const photo = { id: 'p', imgUrl: '/p.jpg' };
const note = { roomNoteId: 'n', operatorId: 'writer' } as RoomNoteRecord;

// Each row holds the expected id and the fields that lead to it. For a survey the first photo
// decides: its creator if it names one ("helper"), otherwise the administrator ("office"), who
// also answers for videos alone. With no survey chosen it is the `appointPerson`. `undefined`
// stands where nothing names anybody: a change without a follow-up, or a type such as `BANDLOOK`
// that has no rule.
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
  expect(answerable(relation, about(part))?.id).toBe(id);
});

it('empties what belongs to another house or type', () => {
  const other = { ...house, roomNo: 'Z2' };
  const picked = person('picked');
  const survey = about({
    type: 'APPOINT',
    reason: 'APPOINT_FALSE',
    surveyPhotos: [photo],
    surveyVideos: [{}],
    picked,
  });
  // Both changes empty the survey and the picked person, but only a new type clears the reason,
  // since reasons belong to a type.
  const emptied = { surveyPhotos: [], surveyVideos: [], picked: null };
  expect(change(survey, { house: other })).toMatchObject({ ...emptied, reason: 'APPOINT_FALSE' });
  expect(change(survey, { type: 'NOTE' })).toMatchObject({ ...emptied, reason: '' });
  // A person who was picked for something else than the house stays.
  expect(change(about({ type: 'BANDLOOK', picked }), { house: other }).picked).toBe(picked);
});

// Each row gives a title, the form before, the choice and the id expected afterwards. `undefined`
// in the last place means that the choice names nobody, so the picked person has to stay. The
// survey row ends at "office" because its photo has no creator.
it.each<[string, Partial<ComplaintFields>, Partial<ComplaintFields>, string | undefined]>([
  ['a follow-up', { type: 'CHANGEINFO' }, { follow: { id: 'f', createOperatorId: 'caller' } }, 'caller'],
  ['a survey', { type: 'APPOINT' }, { surveyPhotos: [photo], surveyVideos: [] }, 'office'],
  ['a note', { type: 'NOTE' }, { note }, 'writer'],
  ['a reason', { type: 'ENTRUST', reason: 'ENTRUST_FALSE' }, { reason: 'COMMITTEE_FALSE' }, 'committed'],
  [
    'a reason like it',
    { type: 'BANDLOOK', reason: 'BANDLOOK_FALSE' },
    { reason: 'BANDLOOK_FALSE' },
    undefined,
  ],
])('lets %s decide about the accused in place of a picked person', (_, before, choice, named) => {
  const picked = person('picked');
  const form = change(about({ ...before, picked }), choice);
  expect(form.picked).toBe(named ? null : picked);
  expect(answerable(relation, form)?.id).toBe(named);
});

it('starts with the survey for a house with a primary agent, unless the broker has chosen a type', () => {
  const byAgent = { ...house, primaryAgent: true };
  // No type was chosen, so the house sets `APPOINT` and marks it as given. That mark lets the next
  // house, which has no primary agent, take the type back to empty.
  const given = change(start, { house: byAgent });
  expect(given).toMatchObject({ type: 'APPOINT', isTypeGiven: true });
  expect(change(given, { house })).toMatchObject({ type: '', isTypeGiven: false });

  // A type without the given mark counts as the broker's own, so neither it nor its reason gives
  // way to the house.
  const chosen = { type: 'ROOM', reason: 'COVER_ROOM' } as const;
  expect(change({ ...start, ...chosen }, { house: byAgent })).toMatchObject({
    ...chosen,
    isTypeGiven: false,
  });
});

it('fills in what the opener of the form knows', () => {
  const from = (part: Partial<RoomRecord>) =>
    startOf({ roomKivDetail: { ...house, ...part } as RoomRecord, noteItem: note, entrance: 'NOTE' });
  expect(from({})).toMatchObject({ type: 'NOTE', note: { roomNoteId: 'n' } });
  // The primary agent comes before the note: the type is already set when the note would be filled
  // in, so the note is left out.
  expect(from({ primaryAgent: true })).toMatchObject({ type: 'APPOINT', note: null });
  // This entrance needs no house, as the complaint is about a lead.
  expect(startOf({ entrance: 'STALKER' }).type).toBe('ABNORMAL_NUMBER');
});

it('names the accused, also beside a rental company, with the fields that the type needs', () => {
  const key = about({ type: 'KEYREMARK', reason: 'KEYREMARK_LOSS' });
  // Taking out "null" and splitting at "=" leaves "某key", "启明一组" and an empty part. The empty part
  // is dropped, which gives "某key-启明一组".
  const keeper = { ...person('key'), respondentDesc: '某key=启明一组=null' };
  expect(sentComplaint(key, relation, { person: keeper })).toMatchObject({
    respondentId: 'key',
    respondent: '某key-启明一组',
    respondentName: '某key',
    respondentOrgId: '组key',
    entrustId: 'KEY,前台',
  });
  // Here the company is sent beside the person instead of replacing him. `entrustId` is the
  // relation's own "E1", whereas the key complaint above puts key type and remark into the same
  // field.
  const contract = about({ type: 'ENTRUST', reason: 'COMMITTEE_FALSE' });
  const company = { rentalCompanyId: '6', rentalCompanyName: '听潮资产' };
  const sent = sentComplaint(contract, relation, { person: person('committed'), company });
  expect(sent).toMatchObject({
    ...company,
    respondentId: 'committed',
    respondentName: '某committed',
    entrustId: 'E1',
    committeeId: 'C1',
  });
});
