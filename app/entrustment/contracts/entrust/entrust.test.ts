/*
 * Tests the rules of the entrustment form without drawing it: which text a faulty form gets, how
 * the term reacts to changed dates, and what is sent to the office. One complete form and one
 * stored record serve as the base, and a test changes only the part it is about. The fields pass
 * through the same functions as in the screens, from storedEntrust through followEntrust and the
 * checks to the forms that are sent.
 */
import type { EntrustImageType, RoomEntrustRecord } from '../../../domain/contracts/saleContracts';
import { firstFault } from '../../../widgets/forms/checks';
import { monthsAfter, withTerm } from '../term';
import { entrustChecks } from './entrustChecks';
import { completed, type EntrustFields, followEntrust, newEntrust, storedEntrust } from './entrustFields';
import { entrustEnds, entrustSections } from './entrustRows';
import { pictureRows } from './pictureRows';
import { changedEntrust, confirmedEntrust, sentEntrust } from './sentEntrust';

/**
 * Pictures of one kind share their address here, so it is the id that tells them apart. A picture
 * without an id stands for one that was just added.
 */
const image = (entrustImageTypeEnum: EntrustImageType, id?: string) => ({
  id,
  imgUrl: `/${entrustImageTypeEnum}.jpg`,
  entrustImageTypeEnum,
});

/**
 * Must pass all checks by itself, which the first case of the table below confirms; otherwise the
 * other cases could fail for a reason of their own. The '0' shows that zero counts as a price that
 * was entered.
 */
const complete: EntrustFields = {
  ...newEntrust({ roomNo: 'S1', roomId: '1' }, false),
  roomPropertyNumber: '1234567',
  ownersCardId: '440301199001011234',
  entrustPrice: '520',
  propertyPrice: '400.5',
  evaluationPrice: '0',
  entrustStartime: '2026-01-01',
  entrustEndtime: '2026-06-01',
  propertyData: [image('PROPERTY')],
  evaluationData: [image('POWER_OF_ATTORNEY')],
  cardIdData: [image('IDCARD')],
};

/**
 * Built with the pictures of an exclusive entrustment, so that the case asking for '请上传查档单照片' has
 * its row.
 */
const rows = [...entrustSections().flatMap((section) => section.rows), ...pictureRows(true)];
/**
 * Gives the text of the first fault, or undefined if there is none.
 */
const faultOf = (part: Partial<EntrustFields>) => firstFault(entrustChecks, { ...complete, ...part }, rows);

// Some cases also empty a field that no longer applies: with isRealEstate the missing
// roomPropertyNumber is no fault and the year is asked for instead, and with isCompany the licence
// takes the place of the card number.
it.each<[string | undefined, Partial<EntrustFields>]>([
  [undefined, {}],
  ['房产证编号请输入10位以内数字', { roomPropertyNumber: '12A' }],
  ['请输入不动产证编号年份', { isRealEstate: true, roomPropertyNumber: null }],
  ['请输入不动产证编号', { isRealEstate: true, realEstateDate: '2021' }],
  ['请输入营业执照', { isCompany: true, ownersCardId: null }],
  ['营业执照格式有误', { isCompany: true, businessLicense: '91440300MA5EXAMPL1' }],
  [undefined, { isCompany: true, businessLicense: '1234567890123456' }],
  ['委托价格请输入6位以内数字', { entrustPrice: '1234567' }],
  ['委托价格请输入6位以内数字', { entrustPrice: '12.' }],
  ['评估价为两位以内的小数!', { evaluationPrice: '12.345' }],
  ['请上传查档单照片', { exclusiveEntrust: true }],
  ['请选择图片类型', { propertyData: [{ imgUrl: '/1.jpg', entrustImageTypeEnum: null }] }],
])('shows %s for %j', (text, part) => expect(faultOf(part)).toBe(text));

// The licence goes through completed before it is checked, the step that the form page also hands
// to useSave.
it('takes a licence in small letters', () => {
  const { businessLicense } = completed({ ...complete, businessLicense: '91350100m000100y43' });
  expect(faultOf({ isCompany: true, businessLicense })).toBeUndefined();
});

// Brackets around the last character may be missing, plain or full-width.
it.each(['440301199013011234', 'C123456(7)', 'AB123456A', '1234567（A）', 'A123456789', 'A123456（9）'])(
  'takes the card %s',
  (ownersCardId) => expect(faultOf({ ownersCardId })).toBeUndefined(),
);
it.each(['AB12345', '123456', '440301'])('refuses the card %s', (ownersCardId) =>
  expect(faultOf({ ownersCardId })).toBe('业主身份证号格式有误'),
);

describe('a term', () => {
  const term = { entrustStartime: '2025-03-15', entrustEndtime: '2025-09-15' };

  // Three months after 30 November 2025 would be 30 February 2026. That month has 28 days, so the
  // two days left over lead to 2 March. Twelve months later the day exists and stays.
  it('lets the missing days of a short month run into the next one', () => {
    expect([monthsAfter('2025-11-30', 3), monthsAfter('2025-11-30', 12)]).toEqual([
      '2026-03-02',
      '2026-11-30',
    ]);
  });

  // A start of 2025-04-01 leaves the end alone. A start of 2025-08-01 is before the end but only
  // 45 days away from it, so the end is emptied without a text. The texts appear when the two
  // dates are in the wrong order, and a change of the remark touches nothing.
  it.each([
    [{ entrustStartime: '2025-04-01' }, '2025-09-15', undefined],
    [{ entrustStartime: '2025-08-01' }, null, undefined],
    [{ entrustStartime: '2025-10-01' }, null, '开始时间不能大于结束时间'],
    [{ entrustEndtime: '2025-03-01' }, null, '结束时间不能小于开始时间'],
    [{ remark: 'x' }, '2025-09-15', undefined],
  ])('after %j ends at %s', (part, end, text) => {
    const found = withTerm({ ...term, remark: '' }, part, entrustEnds);
    // Merging both sides makes the result independent of whether withTerm returns the whole term
    // or only the dates it changed.
    expect({ ...term, ...part, ...found.part }).toEqual({ ...term, ...part, entrustEndtime: end });
    expect(found.text).toBe(text);
  });
});

/**
 * The start is midnight at +08:00, which in UTC is still 4 January, so reading it in the wrong
 * zone would miss the expected '2026-01-05'. The zero price and the null values check that the two
 * aren't confused.
 */
const stored: RoomEntrustRecord = {
  roomNo: 'S1',
  roomId: '1',
  entrustPrice: 0,
  propertyPrice: null,
  evaluationPrice: 12.5,
  entrustStartime: Date.parse('2026-01-05T00:00:00+08:00'),
  entrustEndtime: null,
  remark: '',
  operatorId: '7',
  entrustStatusEnum: 'PASS',
  exclusiveEntrust: true,
  realEstateNumber: '01',
  entrustImages: [image('CHECK_RECORD', '1'), image('PROPERTY_OTHER', '2'), image('PROPERTY', '3')],
};

it('sends how many pictures an edit has added and removed', () => {
  const before = storedEntrust(stored);
  expect(before).toMatchObject({ entrustPrice: '0', entrustStartime: '2026-01-05', isRealEstate: true });
  // Keeps one of the two stored pictures and adds two new ones. The one dropped is a
  // PROPERTY_OTHER, yet its deletion is counted under PROPERTY, because the counts go by picture
  // list and not by the kind of each picture. The unchanged CHECK_RECORD gets no entry.
  const propertyData = [before.propertyData[1], image('PROPERTY'), image('PROPERTY')];
  const { newForm, entrustImageEditForms } = changedEntrust({ ...before, propertyData }, before);
  expect(entrustImageEditForms).toEqual([{ addCount: 2, deleteCount: 1, entrustImageTypeEnum: 'PROPERTY' }]);
  expect(newForm.entrustImages!.map(({ entrustImageTypeEnum: kind }) => kind)).toEqual([
    'PROPERTY',
    'PROPERTY',
    'PROPERTY',
    'CHECK_RECORD',
  ]);
  expect(JSON.stringify(newForm)).not.toMatch('entrustImageTypeEnumDesc');
});

// The stored CHECK_RECORD has no row on the screen that asks for the answer. If it were left out
// of newForm, the answer would no longer carry all the stored pictures. The answer itself belongs
// to newForm alone.
it('sends every picture back with the answer to an entrustment, also those that were not shown', () => {
  const { newForm, oldForm } = confirmedEntrust(storedEntrust(stored), 'CONFIRM_EFFECTIVE');
  expect(newForm).toMatchObject({ confirmEnum: 'CONFIRM_EFFECTIVE', entrustImages: stored.entrustImages });
  expect(oldForm).not.toHaveProperty('confirmEnum');
});

it('empties what doesn’t fit another certificate or kind', () => {
  // Passes the form after the change, the change itself and the form before it, as followEntrust
  // needs all three.
  const turn = (part: Partial<EntrustFields>) => followEntrust({ ...complete, ...part }, part, complete);
  expect(turn({ isRealEstate: true }).roomPropertyNumber).toBeNull();
  expect(turn({ isRealEstate: false }).roomPropertyNumber).toBe('1234567');
  // The kinds of pictures differ between ordinary and exclusive entrustments, so the kind is
  // emptied and has to be chosen again; the checks report '请选择图片类型' until then.
  expect(turn({ exclusiveEntrust: true }).propertyData[0].entrustImageTypeEnum).toBeNull();
  // isCompany serves the form only and must not reach the office.
  expect(sentEntrust(complete)).not.toHaveProperty('isCompany');
});
