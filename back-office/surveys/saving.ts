/*
 * Takes in a survey from a broker or a photographer; the two addresses differ only in the right
 * they need. The form is checked against the house first, and only then is anything changed. The
 * survey goes onto the person's appointment for the house, which is made if there is none, and
 * both appointment and house move to TO_AUDIT. The new photos stay on the appointment.
 */
import type { RoomPicture } from '../../app/domain/houses/roomRecord.ts';
import { isOffice, meetsNeed, photoNeed } from '../../app/domain/surveys/photoNeed.ts';
import type { SurveySave } from '../../app/domain/surveys/surveyRecords.ts';
import type { Person } from '../account/persons.ts';
import { type Answer, type Answers, type Asker, type Fields, Refusal, withRight } from '../answers.ts';
import { momentIn, whenRead } from '../calendar.ts';
import { needKnownWords } from '../houses/knownWords.ts';
import type { House } from '../houses/stock/house.ts';
import { isOffered } from '../houses/stock/isOffered.ts';
import { houseToRead } from '../houses/whose.ts';
import { type Appointment, newAppointment, proceed, type Survey, surveyOf } from './appointments.ts';
import { maySurvey, mayWorkOn } from './whose.ts';

/** The app closes the form when it gets this status. */
const NOTHING_LEFT = 'G1022';

/**
 * Both refusals use the status that closes the form, because no correction of the form could help.
 * Too few photos are refused with E0001 instead, so that more can be added.
 */
function refuseUseless(ask: Asker, house: House) {
  if (!isOffered(house)) throw new Refusal(NOTHING_LEFT, '房源已失效，无法上传实勘');
  if (!maySurvey(ask, house)) throw new Refusal(NOTHING_LEFT, '该房源的实勘由其他经纪人负责');
}

/** Adds this broker as the author of photos that have none yet. */
const signed =
  (person: Person, house: House) =>
  (photo: RoomPicture, number: number): RoomPicture => ({
    createOperatorId: person.id,
    deleteFlag: 1,
    ...photo,
    createTime: whenRead(momentIn(photo.createTime) || Date.now()),
    id: photo.id ?? `${house.roomId}-${Date.now()}${number}`,
  });

/**
 * Starts from the house's present survey and lays the form over it. The form carries the patterns
 * as text, so they become numbers, and only for offices. A video without an address counts as
 * none. The sender is recorded apart from the surveyor, as the two can differ.
 */
function handedIn(form: SurveySave, house: House, person: Person): Survey {
  const { appointVideoModel: video, roomDecorationEnum } = form;
  return {
    ...surveyOf(house),
    ...(isOffice(house) && {
      officePattern: Number(form.officePattern),
      openPattern: Number(form.openPattern),
    }),
    roomDecorationEnum: roomDecorationEnum as House['roomDecorationEnum'],
    photos: form.appointImageModel.map(signed(person, house)),
    video: video?.videoUrl ? video : null,
    senderId: person.id,
  };
}

/** The broker's appointment for this house, even a cancelled one. Without any he gets a new one. */
function appointmentFor({ office: { surveys }, person }: Asker, house: House): Appointment {
  const booked = surveys.appointments.filter((one) => one.roomId === house.roomId && mayWorkOn(one, person));
  // One that isn't cancelled goes first, whatever its place in the list. Otherwise the first
  // cancelled one is taken up again instead of making another.
  const found = booked.find((one) => one.appointStatusEnum !== 'CANCEL_APPOINTMENT') ?? booked[0];
  if (found) return found;
  const made = newAppointment(surveys.appointments, house, person);
  surveys.appointments.unshift(made);
  return made;
}

/** Hands in a survey. The house shows it once the office has accepted it. */
const save: Answer<boolean, Fields, SurveySave> = (ask) => {
  const { person, body } = ask;
  // The checks from here to the number of photos all come before the first change, so a refused
  // form leaves neither a new appointment nor a new status behind.
  needKnownWords(body);
  const house = houseToRead(ask, body.roomId);
  refuseUseless(ask, house);
  const need = photoNeed(house, body);
  if (!meetsNeed(body.appointImageModel, need)) throw new Refusal('E0001', need.hint);
  // Whoever corrects a colleague's survey doesn't take it over.
  const surveyorId = house.appointOperatorId || person.id;
  // The appointment is looked up or made only at this point, once the form has passed.
  proceed(
    appointmentFor(ask, house),
    {
      appointStatusEnum: 'TO_AUDIT',
      surveyOperatorId: surveyorId,
      surveyCreateTime: Date.now(),
      survey: handedIn(body, house, person),
    },
    person,
  );
  // Sets the status and the surveyor but not the photos, so the house goes on showing its old ones
  // while the office decides.
  Object.assign(house, { roomSurveyStatusEnum: 'TO_AUDIT', appointOperatorId: surveyorId });
  return true;
};

export const savingAnswers: Answers = {
  'POST /security/appoint/saveAppointImg': withRight('KIV_EDIT_APPOINT', save),
  'POST /security/appoint/saveAppointImgForPhotographer': withRight('KIV_PHOTOGRAPHER_APPOINT', save),
};
