/*
 * Builds the rows of the basic section in the order in which they are shown. The rows keep no
 * state: text, visibility and locks are worked out from the fields, and a picker hands its choice
 * to `change`. What the opener passed fixes some rows. The accused is an argument and not a field,
 * so the rows have to be built anew when the lookup answers.
 */
import { openPicker } from '../../core/navigation/openPicker';
import { queryClient } from '../../core/queryClient';
import { globalToast } from '../../core/toast';
import { cleanText, joined } from '../../core/tool/texts';
import {
  complaintReasonEnumList,
  complaintReasons,
  complaintTypes,
} from '../../domain/complaints/complaints';
import { firstName } from '../../domain/houses/names';
import type { FormRow } from '../../widgets/forms/FormRow';
import type { ComplaintRoutes } from '../routes';
import { type Accused, personText, relationOf } from './accused';
import { accusedHouse, type ComplaintFields } from './complaintFields';
import { followRows, noteRows, surveyRows, type Work } from './proofRows';
import { reasonName } from './sentComplaint';

type Row = FormRow<ComplaintFields>;

const isLead = ({ type }: ComplaintFields) => type === 'ABNORMAL_NUMBER';

/** Drops the mark of a required field. The save still needs the house. */
const isHouseOptional = ({ type, reason }: ComplaintFields) =>
  type === 'LINE' || ['PRIVATE_ROOM', 'TRANSACTION_BYPASS'].includes(reason);

const typeRow = (isFixed: boolean): Row => ({
  label: '投诉类型',
  kind: 'pick',
  field: 'type',
  required: true,
  placeholder: '请选择投诉类型',
  // An empty or unknown type finds no entry and shows as empty text, which leaves room for the
  // placeholder.
  text: ({ type }) => complaintTypes[type as keyof typeof complaintTypes] ?? '',
  // A type that the house has set can't be changed here. It gives way when another house is
  // chosen.
  locked: ({ isTypeGiven }) => isFixed || isTypeGiven,
  // Complaints about a lead are left out of the list, because that type is set at the start for
  // the entrance `STALKER`.
  open: ({ type }, change) =>
    openPicker(
      'SelectPicker',
      {
        title: '选择投诉类型',
        data: complaintReasonEnumList.filter(({ id }) => id !== 'ABNORMAL_NUMBER'),
        selected: type,
      },
      ({ id }) => change({ type: id as ComplaintFields['type'] }),
    ),
});

const houseRow = (isFixed: boolean): Row => ({
  label: '投诉房源',
  kind: 'pick',
  field: 'house',
  required: (form) => !isHouseOptional(form),
  placeholder: '请选择房源',
  shown: (form) => !isLead(form),
  locked: () => isFixed,
  lines: 2,
  // The no-break spaces keep garden, building and room number together where the text wraps.
  text: ({ house }) =>
    house ? joined([firstName(house.gardenName), house.buildingName, house.roomNumber], '\u00a0') : '',
  // The chosen record is cut down to the house fields before it enters the form. The change also
  // empties survey, follow-up and note, which belonged to the former house.
  open: ({ house }, change) =>
    openPicker('SelectHouse', { roomNo: house?.roomNo }, (chosen) => change({ house: accusedHouse(chosen) })),
});

const leadRow = (packgeDetail: Opened['packgeDetail']): Row => ({
  label: '投诉线索',
  kind: 'pick',
  field: 'lead',
  required: true,
  placeholder: '请选择投诉线索',
  shown: isLead,
  text: ({ lead }) => lead?.packageName ?? '',
  // Without the package there is nothing to choose a lead from, so a press does nothing.
  open: ({ lead }, change) =>
    packgeDetail &&
    openPicker('SelectClue', { packgeDetail, clueManagementId: lead?.id }, (chosen) =>
      change({ lead: chosen }),
    ),
});

const reasonRow: Row = {
  label: '投诉事由',
  kind: 'pick',
  field: 'reason',
  required: true,
  placeholder: '请选择投诉事由',
  text: reasonName,
  // The type has to come first, since it decides the list of reasons. The house may still be
  // missing; its use is then passed as undefined.
  open({ type, reason, house }, change) {
    if (!type) return globalToast.show('请选择投诉类型');
    openPicker(
      'SelectPicker',
      { title: '选择投诉事由', data: complaintReasons(type, house?.actualUseEnum), selected: reason },
      ({ id }) => change({ reason: String(id) }),
    );
  },
};

/** For these types the accused follows from the choice and can't be changed. */
const hasFixedAccused = ({ type, picked }: ComplaintFields) =>
  !picked && ['APPOINT', 'CHANGEINFO', 'ENTRUST', 'NOTE'].includes(type);

const accusedRow = ({ person, company }: Accused, isLooking: boolean): Row => ({
  label: '被投诉人',
  kind: 'pick',
  field: 'picked',
  required: true,
  placeholder: isLooking ? '查询中...' : '请选择被投诉人',
  // Waits for the reason too, because for `ENTRUST` the reason decides between two people.
  shown: (form) => !!form.type && !!form.reason && !isLead(form),
  // Locked for a company, for a fixed type while its person is known or looked up, and for a note
  // complaint until the note is there. If the lookup for `ENTRUST` ends without a person, the row
  // opens and the broker picks one. After that `picked` is set, so the type no longer locks the
  // row and he can choose again.
  locked: (form) =>
    !!company || (hasFixedAccused(form) && (!!person || isLooking)) || (form.type === 'NOTE' && !form.note),
  lines: 2,
  // The company's name comes before the person's, and an empty company name falls through to the
  // person.
  text: () => company?.rentalCompanyName || (person ? personText(person) : ''),
  // Takes the relation from the cache without loading it, so `details` can be undefined if it
  // hasn't arrived.
  open: ({ house }, change) =>
    openPicker(
      'SelectComplainant',
      {
        title: '被投诉人',
        placeholder: '请输入被投诉人名字',
        details: house && queryClient.getQueryData(relationOf(house.roomNo).queryKey),
      },
      (picked) => change({ picked }),
    ),
});

const remarkRow: Row = {
  label: '补充说明',
  kind: 'longText',
  field: 'remark',
  required: true,
  clean: cleanText,
  maxLength: 150,
  placeholder: '请填写补充说明，5-150字以内',
};

type Opened = NonNullable<ComplaintRoutes['ComplainForm']>;

/** `accused` is the person or company that follows from the other fields, once it is loaded. */
export const complaintRows = (
  { entrance, packgeDetail }: Opened,
  accused: Accused & { isLooking: boolean },
  work: Work,
): Row[] => [
  typeRow(!!entrance),
  // The house of a note can't be changed.
  houseRow(entrance === 'NOTE'),
  leadRow(packgeDetail),
  reasonRow,
  ...noteRows(entrance === 'NOTE'),
  ...surveyRows(work),
  ...followRows,
  accusedRow(accused, accused.isLooking),
  remarkRow,
];
