/*
 * Turns an appointment into the labelled facts of the detail page. The functions are pure apart
 * from the presses they attach, which call a contact or copy the number of the appointment.
 */
import { askToCall } from '../../business/askToCall';
import { copyText } from '../../core/native/copyText';
import { dialFault } from '../../core/native/other-apps/dial';
import { spread } from '../../core/tool/texts';
import type { AppointRecord } from '../../domain/surveys/appointments';
import { roomsIn } from '../../domain/surveys/photoNeed';
import type { Fact } from '../../widgets/details/FactTable';

/**
 * Nominally half a character wide. Two of them between three characters give 3 + 2 × ½ = 4, the
 * width of labels such as "预约编号".
 */
const EN_SPACE = '\u2002';

/**
 * Such as "2+1". If one count is missing, only the other is shown. A count of 0 may also mean that it wasn't
 * entered.
 */
export function patternOf(record: Pick<AppointRecord, 'officePattern' | 'openPattern'>) {
  // Offices missing and 3 spaces give "3". Offices 0 and 3 spaces give "--", because the 0 can't
  // be trusted and is not the same as a missing count.
  const { offices, spaces } = roomsIn(record);
  if (offices && spaces) return `${offices}+${spaces}`;
  if (record.officePattern == null && spaces) return String(spaces);
  if (record.openPattern == null && offices) return String(offices);
  return '--';
}

/**
 * Two facts for each contact, in the order of the contacts. No contacts give an empty array, by
 * which the detail page leaves out the section. The call action is added only if `dialFault` finds
 * nothing wrong with the number.
 */
export const contactFacts = ({ roomContactModels }: AppointRecord): Fact[] =>
  (roomContactModels ?? []).flatMap(({ name, roomContactRelationEnumDesc: relation, phone }) => [
    { label: '姓名:', text: [name, relation].filter(Boolean).join('-') },
    {
      label: '联系方式:',
      text: phone,
      // Some brokers see only a part of the number.
      ...(!dialFault(phone) && { action: '拨打', press: () => void askToCall({ name, number: phone }) }),
    },
  ]);

/**
 * The address comes from a separate query, so it is undefined until that has loaded. The upload
 * time is hidden while the photos are still to be taken.
 */
export const surveyFacts = (appointment: AppointRecord, gardenLocation?: string | null): Fact[] => [
  { label: [...'预约人'].join(EN_SPACE), text: appointment.createOperatorName },
  {
    label: '预约编号',
    text: appointment.appointNo,
    action: '复制',
    press: () => void copyText(appointment.appointNo),
  },
  { label: '预约时间', text: appointment.createTimeDesc },
  {
    label: '上传时间',
    text: appointment.surveyCreateTimeDesc,
    shown: appointment.appointStatusEnum !== 'TO_SHOOT',
  },
  { label: '房源钥匙', text: appointment.keyRemark },
  { label: '物业地址', text: gardenLocation },
  { label: spread('备注'), text: appointment.remark },
];
