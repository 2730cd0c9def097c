/*
 * Lets the office decide on a survey that waits for it, and lets brokers read the last refusal.
 * The act finds the one appointment of a house in `TO_AUDIT`. Acceptance copies the survey to the
 * house, while refusal leaves the house's photos alone and stores a marked copy in the
 * appointment. Either way `proceed` moves the status on, so the same survey can't be decided
 * twice, and a broker is told.
 */
import type { AppointAuditDetail } from '../../app/domain/surveys/surveyRecords.ts';
import { type Acts, type Answer, type Answers, Refusal } from '../answers.ts';
import { minuteOf } from '../calendar.ts';
import { described } from '../houses/labels.ts';
import type { House } from '../houses/stock/house.ts';
import { houseWith } from '../houses/whose.ts';
import { aboutHouse } from '../workbench/houseTexts.ts';
import { notifyBroker } from '../workbench/notifications/notifyBroker.ts';
import { acceptedIn, proceed, rejectionOf, type Survey } from './appointments.ts';
import { operateTypeOf } from './rejections.ts';
import { appointmentToRead } from './whose.ts';

/** Gives the house the accepted photos, the cover first. They also prove that it exists. */
function takeOver(house: House, { photos, video, senderId, ...facts }: Survey) {
  // Without a marked cover the first photo serves, so the survey needs at least one photo.
  const cover = photos.find((photo) => photo.cover) ?? photos[0];
  // `facts` is what remains of the survey: its patterns and decoration. The sender stays out of
  // the house.
  Object.assign(house, facts, {
    photos: [cover, ...photos.filter((photo) => photo !== cover)],
    imgUrl: cover.imgUrl,
    surveyedAt: Date.now(),
    video,
    hasVideo: !!video,
    roomSurveyStatusEnum: 'END_SURVEY',
    confirmAppoint: '',
    verifyStatusEnum: '',
    verifyTime: null,
  } satisfies Partial<House>);
}

const rejected: Answer<AppointAuditDetail, { appointId: string }> = (ask) => {
  const { appointment, house } = appointmentToRead(ask, ask.query.appointId);
  const { rejection } = appointment;
  // The rejection outlives a newer survey, so this depends on its presence and not on the status.
  if (!rejection) throw new Refusal('E0001', '该实勘没有驳回记录');
  const { garden, tower, floors, roomNumber, actualUseEnum, coveredArea } = house;
  return {
    gardenName: garden.gardenName,
    buildingName: tower.name,
    ...described({ actualUseEnum }),
    ...{ floors, roomNumber, coveredArea },
    completeTimeDesc: minuteOf(rejection.at),
    auditOpinion: rejection.opinion,
    appointImageModel: rejection.photos,
    appointVideoModel: rejection.video,
    roomOperateType: operateTypeOf(house),
  };
};

export const auditAnswers: Answers = {
  'GET /security/appoint/appoint/getAppointDetailForAudit': rejected,
  'GET /security/appoint/appoint/getSaleAppointDetailForAudit': rejected,
};

export const auditActs: Acts = {
  /** The office accepts the survey of `roomId`, or refuses it with `accepts: false` and an `opinion`. */
  auditSurvey(office, { roomId, accepts = true, opinion }) {
    // Testers may send the id as a number, while appointments keep it as text.
    const appointment = office.surveys.appointments.find(
      (one) => one.roomId === String(roomId) && one.appointStatusEnum === 'TO_AUDIT',
    );
    if (!appointment?.survey) throw new Error('No survey of this house waits for the audit.');
    const house = houseWith(office, roomId);
    const completeTime = Date.now();
    const { senderId } = appointment.survey;
    if (accepts) {
      takeOver(house, appointment.survey);
      // `wasAccepted` stays true after later refusals, which protects these photos from then on.
      proceed(appointment, { appointStatusEnum: 'COMPLETE', completeTime, wasAccepted: true });
      notifyBroker(office, house.expandId, 'APPOINT_UPDATE', aboutHouse(house));
      return appointment;
    }
    house.roomSurveyStatusEnum = 'AUDIT_REJECT';
    // The house still holds the photos accepted earlier. With two of those and four new ones, the
    // new ones are numbered 0 to 3, and numbers 0 and 3 are refused.
    const accepted = acceptedIn(appointment, house);
    const rejection = rejectionOf(appointment.survey, opinion, completeTime, accepted);
    // No person is given, so the change is recorded under the office's name.
    proceed(appointment, { appointStatusEnum: 'AUDIT_REJECT', completeTime, rejection }, undefined, opinion);
    const { name, ids } = aboutHouse(house);
    // Goes to whoever handed the survey in, as he has to correct it; an acceptance goes to the
    // house's `expandId`.
    notifyBroker(office, senderId, 'APPOINT_AUDIT_REJECT', {
      name,
      ids: { ...ids, appointId: appointment.appointId },
    });
    return appointment;
  },
};
