/*
 * Answers requests about a single appointment: its details, its follow-ups and changes, whether
 * photos may still be added, and its cancellation. The reading answers start from
 * appointmentToRead, which yields the appointment together with its house, while cancelling goes
 * through appointmentToCancel. The detail record is then put together from both, and the asking
 * person decides whether the owner's contacts and the key remark are filled in. Cancelling changes
 * the appointment through proceed, and a new follow-up is filed under the subject that
 * subjectOfAppointment gives, which is also where the list of follow-ups looks.
 */
import { appointStatuses, type AppointRecord } from '../../app/domain/surveys/appointments.ts';
import { isOffice } from '../../app/domain/surveys/photoNeed.ts';
import { nameOf } from '../account/persons.ts';
import { type Answers, type Asker, page, type Posted, Refusal, withRight } from '../answers.ts';
import { minuteOf } from '../calendar.ts';
import { followUpsOf, subjectOfAppointment, writeFollowUp } from '../follow-ups/books.ts';
import { contactModels, exchanged } from '../houses/detail/contacts.ts';
import { described } from '../houses/labels.ts';
import { isOffered } from '../houses/stock/isOffered.ts';
import { proceed } from './appointments.ts';
import { photosOf } from './photos.ts';
import { keyFor } from './search.ts';
import { appointmentToCancel, appointmentToRead, maySurvey, mayWorkOn } from './whose.ts';

type AppointedHouse = ReturnType<typeof appointmentToRead>;

/**
 * Someone who may read the appointment but not work on it still gets the whole record, with an
 * empty contact list and an empty key remark. So the fields are the same for both readers and only
 * their content differs.
 */
function detailRecord({ office, person }: Asker, { appointment, house }: AppointedHouse): AppointRecord {
  const { appointId, appointStatusEnum, surveyCreateTime, survey } = appointment;
  const { garden, tower, roomSurveyStatusEnum } = house;
  // The four values come from one source together: from the survey if the appointment has one,
  // otherwise from the house. They aren't mixed field by field, so a survey without a video shows
  // none, even if the house has one.
  const { officePattern, openPattern, roomDecorationEnum, video } = survey ?? house;
  return {
    appointId,
    appointNo: `SK${appointId}`,
    appointStatusEnum,
    appointStatusEnumDesc: appointStatuses[appointStatusEnum],
    completeSign: appointment.wasAccepted,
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
    ...(isOffice(house) && { officePattern, openPattern }),
    ...described({ roomDecorationEnum }),
    roomSurveyStatusEnum,
    appointOperatorId: appointment.surveyOperatorId,
    appointImageModel: photosOf(appointment, house),
    videoModel: video,
    // Whoever surveys the house has to arrange it with the owner.
    roomContactModels: mayWorkOn(appointment, person) ? contactModels(office, house, exchanged) : [],
    createOperatorName: nameOf(office, appointment.createOperatorId),
    createTimeDesc: minuteOf(appointment.createTime),
    surveyCreateTimeDesc: surveyCreateTime ? minuteOf(surveyCreateTime) : '',
    keyRemark: keyFor(appointment, house, person),
    remark: appointment.remark,
  };
}

function cancel(ask: Posted<'/security/appoint/appoint/cancelAppoint'>) {
  const { person, body } = ask;
  const appointment = appointmentToCancel(ask, body.appointId);
  // This has to come before the next check. A cancelled appointment isn't TO_SHOOT either and
  // would otherwise get the general message.
  if (appointment.appointStatusEnum === 'CANCEL_APPOINTMENT') throw new Refusal('E0001', '该预约已被取消');
  // Only TO_SHOOT can be cancelled. An appointment in TO_AUDIT, for example, ends here, before its
  // reason is looked at.
  if (appointment.appointStatusEnum !== 'TO_SHOOT') throw new Refusal('E0001', '该预约不能取消');
  if (!body.cancelReason) throw new Refusal('E0001', '请输入取消预约的原因');
  // The reason is passed on with the change of status, and by now it can't be empty.
  proceed(appointment, { appointStatusEnum: 'CANCEL_APPOINTMENT' }, person, body.cancelReason);
  return true;
}

export const appointmentAnswers: Answers = {
  'GET /security/appoint/appoint/getAppointDetail': (ask) =>
    detailRecord(ask, appointmentToRead(ask, ask.query.appointId)),
  'GET /security/appoint/appoint/checkAllowReplenishImg'(ask) {
    const { appointment, house } = appointmentToRead(ask, ask.query.appointId);
    // All three must hold: the house is on offer, this person may work on the appointment, and
    // this person may survey the house. Being allowed to read the appointment isn't enough.
    return isOffered(house) && mayWorkOn(appointment, ask.person) && maySurvey(ask, house);
  },
  'POST /security/appoint/appoint/cancelAppoint': withRight('KIV_EDIT_APPOINT', cancel),

  'GET /security/followinfo/followinfo/pageAppointFollowInfo'(ask) {
    const { appointment } = appointmentToRead(ask, ask.query.appointId);
    // Entries without text are dropped before the paging, so they take up no places on a page. The
    // assertion on followInfo below depends on this filter.
    const written = followUpsOf(ask.office, subjectOfAppointment(appointment)).filter(
      ({ followInfo }) => followInfo,
    );
    const found = page(written, ask.query);
    return {
      ...found,
      items: found.items.map(({ followInfo, createTime, createOperatorName }) => ({
        followInfo: followInfo!,
        createTime: createTime!,
        createOperatorName: createOperatorName!,
      })),
    };
  },
  'POST /security/followinfo/followinfo/saveAppointFollowInfo'(ask) {
    const { appointment } = appointmentToRead(ask, ask.body.appointId);
    writeFollowUp(ask.office, subjectOfAppointment(appointment), ask.person, ask.body.followInfo);
    return true;
  },
  'GET /security/changeinfo/pageAppointChangeInfo'(ask) {
    // Pages first and words the times afterwards, so only the changes on the requested page are
    // converted.
    const found = page(appointmentToRead(ask, ask.query.appointId).appointment.changes, ask.query);
    return {
      ...found,
      items: found.items.map(({ createTime, ...change }) => ({
        ...change,
        createTimeDesc: minuteOf(createTime),
      })),
    };
  },
};
