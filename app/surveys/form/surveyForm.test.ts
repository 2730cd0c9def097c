/*
 * Tests the survey form without rendering it: how it starts, how a reload is merged, which fault
 * comes first and what is sent. One stored house serves as the base, and each case spreads its few
 * changes over it. The checks are run through `firstFault` together with the rows of the same
 * house, as the form itself pairs them.
 */
import type { SurveyForm, SurveySubject } from '../../domain/surveys/surveyRecords';
import { firstFault } from '../../widgets/forms/checks';
import { checksFor, loadedAgain, type Survey, surveyForm, surveySave } from './surveyForm';
import { surveyRows } from './surveyRows';

/**
 * An office photo unless told otherwise; the name serves as its address, which makes the photos
 * easy to tell apart.
 */
const photo = (name: string, appointImageTypeEnum = 'OFFICE') => ({ imgUrl: name, appointImageTypeEnum });
/**
 * Passes all checks as it stands, so any fault in a test comes from the part that it changes. The
 * casts allow for the fields left out.
 */
const house = {
  roomId: '1',
  roomNo: 'ZB1',
  actualUseEnum: 'BUILDING',
  leaseTypeEnum: 'RENT',
  roomSurveyStatusEnum: 'END_SURVEY',
  appointOperatorId: '7',
  officePattern: 2,
  openPattern: 0,
  roomDecorationEnum: 'NORMAL',
  appointImageModel: ['a', 'b', 'c', 'd'].map((name) => photo(name)),
  videoModel: { videoUrl: '/old.mp4' },
} as Partial<SurveySubject> as SurveySubject;
const surveyOf = (subject: SurveySubject): Survey => ({
  subject,
  ...surveyForm({ appointData: subject, type: 'update' }),
});
const stored = surveyOf(house);

it('starts from the stored survey, except for a photographer, and keeps the video of every use', () => {
  // Reduces the form to office count, decoration, number of photos and address of the first video,
  // the order of the arrays below.
  const started = (part: Partial<SurveySubject>, type: 'add' | 'update', isPhotographer = false) => {
    const form = surveyForm({ appointData: { ...house, ...part }, type, isPhotographer });
    const { officePattern, appointImageModel, videos, roomDecorationEnum } = form;
    return [officePattern, roomDecorationEnum, appointImageModel.length, videos[0]?.videoUrl];
  };
  expect(started({}, 'update')).toEqual(['2', 'NORMAL', 4, '/old.mp4']);
  // A first survey keeps the room counts and the video but drops the decoration and the photos.
  expect(started({}, 'add')).toEqual(['2', '', 0, '/old.mp4']);
  // A factory has no office rooms, so its stored count of 2 is not taken over.
  expect(started({ actualUseEnum: 'FACTORY' }, 'update')).toEqual(['', 'NORMAL', 4, '/old.mp4']);
  // No `before` is given, so the subject is compared with itself and no photo or video counts as
  // new.
  expect(started({}, 'update', true)).toEqual(['', '', 0, undefined]);
});

it('takes nothing for changed by others that the office only tells once it has checked the survey', () => {
  const sent: Survey = { ...stored, officePattern: '3', roomDecorationEnum: 'HARDCOVER' };
  // Gives what is left of the counts and the decoration after a reload: "3" and "HARDCOVER" are
  // the broker's own, "2" and "NORMAL" the server's.
  const told = (part: object, type: 'add' | 'update') => {
    const newest = surveyOf({ ...house, ...part });
    const { officePattern, roomDecorationEnum } = loadedAgain(newest, sent, type);
    return [officePattern, roomDecorationEnum];
  };
  const unchecked = { roomSurveyStatusEnum: 'TO_AUDIT' };
  expect(told(unchecked, 'update')).toEqual(['3', 'HARDCOVER']);
  // An appointment id alone is not enough: for an "add" the broker's values stay, and only
  // together with "update" does the server's copy win.
  expect(told({ ...unchecked, appointId: '9' }, 'add')).toEqual(['3', 'HARDCOVER']);
  expect(told({ ...unchecked, appointId: '9' }, 'update')).toEqual(['2', 'NORMAL']);
  // The base house is no longer waiting for a check, so the server's copy is taken as it is.
  expect(told({}, 'update')).toEqual(['2', 'NORMAL']);
});

// Each case pairs a change with the first message expected. With both counts blank the office
// message wins, as its check comes first. In the last case the four photos are enough in number
// and all show offices, so the one of the open space is missing.
it.each<[Partial<SurveyForm>, string | undefined]>([
  [{}, undefined],
  [{ officePattern: '', openPattern: '' }, '请输入办公室'],
  [{ officePattern: '二' }, '办公室请输入正整数'],
  [{ openPattern: '' }, '请输入办公室开间'],
  [{ officePattern: '0' }, '格局不可全为0'],
  [{ roomDecorationEnum: '', appointImageModel: [] }, '请选择装修程度'],
  [{ appointImageModel: [] }, '请上传图片'],
  [{ officePattern: '3', openPattern: '1' }, '至少4张图片，且至少3张办公室图片，至少1张办公室开间图片'],
])('checks %j: %s', (part, fault) => {
  expect(firstFault(checksFor(house), { ...stored, ...part }, surveyRows(house))).toBe(fault);
});

it('shows that there are two videos when it asks for one', () => {
  const videos = ['/own.mp4', '/colleagues.mp4'].map((videoUrl) => ({ videoUrl }));
  const both: Survey = { ...stored, videos };
  const rows = surveyRows(house);
  expect(firstFault(checksFor(house), both, rows)).toBe('他人刚上传了新的视频，请只保留一个');
  // Only a row of the kind "pick" has `text`. A row that is missing or of another kind makes the
  // expectation fail instead of being skipped.
  const row = rows.find(({ label }) => label === '实勘视频');
  expect(row?.kind === 'pick' && row.text?.(both)).toBe('2');
});

it('needs no rooms for a shop', () => {
  // The rows are built for the shop as well: `checksFor` returns the room checks for any subject,
  // whatever its use.
  const shop = { ...house, actualUseEnum: 'SHOP' } as SurveySubject;
  expect(firstFault(checksFor(shop), surveyOf(shop), surveyRows(shop))).toBeUndefined();
});

it('sends which photos were added and deleted, and whether it is the first survey', () => {
  // From a, b, c, d to b, c, d, e: e was added and a deleted, while the three in between appear in
  // neither log. `save` is false because the house already has an operator.
  const appointImageModel = [...stored.appointImageModel.slice(1), photo('e')];
  expect(surveySave(house, { ...stored, appointImageModel })).toMatchObject({
    addAppointImageLog: [{ imgUrl: 'e' }],
    removeAppointImageLog: [{ imgUrl: 'a' }],
    appointOperatorId: '7',
    save: false,
  });
  // The photos are the stored ones, so both logs are empty. `save` needs a subject without an
  // operator and a status that still allows a first survey.
  expect(
    surveySave({ ...house, appointOperatorId: '', roomSurveyStatusEnum: 'TO_SURVEY' }, stored),
  ).toMatchObject({
    addAppointImageLog: [],
    removeAppointImageLog: [],
    save: true,
  });
});
