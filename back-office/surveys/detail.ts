import { appointStatuses, type AppointRecord } from '../../app/domain/surveys/appointments.ts';
import { nameOf } from '../account/persons.ts';
import { type Answers, type Ask, page, Refusal, withRight } from '../answers.ts';
import { minuteOf } from '../calendar.ts';
import { followUpsOf, writeFollowUp } from '../follow-ups/books.ts';
import { contactModels } from '../houses/detail/contacts.ts';
import { houseWith } from '../houses/detail/houseAsked.ts';
import { described } from '../houses/labels.ts';
import type { Office } from '../office.ts';
import { type Appointment, proceed } from './appointments.ts';
import { photosOf } from './photos.ts';
import { isPartOf, keyFor } from './search.ts';

function appointmentWith({ surveys }: Office, id: unknown) {
  const appointment = surveys.appointments.find(({ appointId }) => appointId === String(id));
  if (!appointment) throw new Refusal('E0001', '实勘预约不存在');
  return appointment;
}

/** Anybody may take on what is open to all; the rest is left to those who arranged it. */
const mayWorkOn = (appointment: Appointment, { person }: Pick<Ask, 'person'>) =>
  appointment.scope === 'UNIVERSAL' || isPartOf(appointment, person);

function detailRecord(
  { office, person }: Pick<Ask, 'office' | 'person'>,
  appointment: Appointment,
): AppointRecord {
  const { appointId, appointStatusEnum, surveyCreateTime, survey } = appointment;
  const house = houseWith(office, appointment.roomId);
  const { garden, tower, roomSurveyStatusEnum } = house;
  const { officePattern, openPattern, roomDecorationEnum } = survey ?? house;
  return {
    appointId,
    appointNo: `SK${appointId}`,
    appointStatusEnum,
    appointStatusEnumDesc: appointStatuses[appointStatusEnum],
    completeSign: !!appointment.completeTime && appointStatusEnum !== 'AUDIT_REJECT',
    roomId: house.roomId,
    roomNo: house.roomNo,
    leaseTypeEnum: house.leaseTypeEnum,
    actualUseEnum: house.actualUseEnum,
    cityCode: garden.cityCode,
    cityName: garden.cityName,
    gardenId: garden.gardenId,
    gardenName: garden.gardenName,
    buildingName: tower.name,
    floors: house.floors,
    roomNumber: house.roomNumber,
    coveredArea: house.coveredArea,
    officePattern,
    openPattern,
    ...described({ roomDecorationEnum }),
    roomSurveyStatusEnum,
    appointOperatorId: appointment.surveyOperatorId,
    appointImageModel: photosOf(appointment, house),
    videoModel: survey?.video ?? house.video,
    roomContactModels: mayWorkOn(appointment, { person }) ? contactModels(office, house) : [],
    createOperatorName: nameOf(office, appointment.createOperatorId),
    createTimeDesc: minuteOf(appointment.createTime),
    surveyCreateTimeDesc: surveyCreateTime ? minuteOf(surveyCreateTime) : '',
    keyRemark: keyFor(appointment, house, person),
    remark: appointment.remark,
  };
}

function cancel(ask: Ask) {
  const { office, person, body } = ask;
  const appointment = appointmentWith(office, body.appointId);
  if (!isPartOf(appointment, person)) throw new Refusal('E0007', '只有预约人和实勘人可以取消');
  if (appointment.appointStatusEnum === 'CANCEL_APPOINTMENT') throw new Refusal('E0001', '该预约已被取消');
  if (appointment.appointStatusEnum !== 'TO_SHOOT') throw new Refusal('E0001', '该预约不能取消');
  const reason = String(body.cancelReason ?? '');
  if (!reason) throw new Refusal('E0001', '请输入取消预约的原因');
  proceed(appointment, { appointStatusEnum: 'CANCEL_APPOINTMENT' }, person, reason);
  return true;
}

const subjectOf = ({ appointId }: Appointment) => `appointment ${appointId}`;

export const appointmentAnswers: Answers = {
  'GET /security/appoint/appoint/getAppointDetail': withRight('KIV_ROOM_SELECT', (ask) =>
    detailRecord(ask, appointmentWith(ask.office, ask.query.appointId)),
  ),
  'GET /security/appoint/appoint/checkAllowReplenishImg'(ask) {
    const appointment = appointmentWith(ask.office, ask.query.appointId);
    const { roomStatusEnum, leaseTypeEnum } = houseWith(ask.office, appointment.roomId);
    return roomStatusEnum === leaseTypeEnum && mayWorkOn(appointment, ask);
  },
  'POST /security/appoint/appoint/cancelAppoint': withRight('KIV_EDIT_APPOINT', cancel),

  'GET /security/followinfo/followinfo/pageAppointFollowInfo': withRight('KIV_ROOM_SELECT', (ask) => {
    const appointment = appointmentWith(ask.office, ask.query.appointId);
    const written = followUpsOf(ask.office, subjectOf(appointment)).filter(({ followInfo }) => followInfo);
    const found = page(written, ask.query);
    return {
      ...found,
      items: found.items.map(({ followInfo, createTime, createOperatorName }) => ({
        followInfo: followInfo!,
        createTime: createTime!,
        createOperatorName: createOperatorName!,
      })),
    };
  }),
  'POST /security/followinfo/followinfo/saveAppointFollowInfo': withRight('KIV_ROOM_SELECT', (ask) => {
    const appointment = appointmentWith(ask.office, ask.body.appointId);
    writeFollowUp(ask.office, subjectOf(appointment), ask.person, ask.body.followInfo);
    return true;
  }),
  'GET /security/changeinfo/pageAppointChangeInfo': withRight('KIV_ROOM_SELECT', ({ office, query }) => {
    const found = page(appointmentWith(office, query.appointId).changes, query);
    return {
      ...found,
      items: found.items.map(({ createTime, ...change }) => ({
        ...change,
        createTimeDesc: minuteOf(createTime),
      })),
    };
  }),
};
