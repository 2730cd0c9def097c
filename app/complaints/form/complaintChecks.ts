import type { Check } from '../../widgets/forms/checks';
import type { Accused } from './accused';
import type { ComplaintFields } from './complaintFields';

const isLead = ({ type }: ComplaintFields) => type === 'ABNORMAL_NUMBER';
const isNobody = ({ person, company }: Accused) => !person && !company;

export const nobodyText = '请选择被投诉人';

/** `accused` follows from the other fields, once it is loaded. */
export const complaintChecks = (accused: Accused & { isLooking: boolean }): Check<ComplaintFields>[] => [
  ['type', (type) => !type, '请选择投诉类型'],
  ['reason', (reason) => !reason, '请选择投诉事由'],
  ['lead', (lead, form) => isLead(form) && !lead, '请选择投诉线索'],
  ['house', (house, form) => !isLead(form) && !house, '请选择投诉房源'],
  [
    'surveyPhotos',
    (photos, { type, surveyVideos }) => type === 'APPOINT' && !photos.length && !surveyVideos.length,
    '请选择投诉实勘',
  ],
  // Comes before the accused, because the note brings its writer along.
  ['note', (note, { type }) => type === 'NOTE' && !note, '请选择投诉笔记'],
  ['picked', (_, form) => !isLead(form) && !accused.isLooking && isNobody(accused), nobodyText],
  ['remark', (remark) => !remark, '请输入补充说明'],
];
