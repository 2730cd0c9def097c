import { nameOf, type Person } from '../account/persons.ts';
import { type Asker, Refusal } from '../answers.ts';
import type { House } from '../houses/stock/house.ts';
import { houseToRead, houseToTakeOn, mayTakeOn } from '../houses/whose.ts';
import type { Appointment } from './appointments.ts';

/** Whoever booked it or takes the photos. */
export const isPartOf = ({ createOperatorId, surveyOperatorId }: Appointment, { id }: Person) =>
  [createOperatorId, surveyOperatorId].includes(id);

/** Anybody may take on what is open to all; the rest is left to those who arranged it. */
export const mayWorkOn = (appointment: Appointment, person: Person) =>
  appointment.scope === 'UNIVERSAL' || isPartOf(appointment, person);

/** The appointment for a survey of the house that others have to themselves, as long as the office hasn't judged it. */
const reservedFor = ({ office, person }: Asker, { roomId }: House) =>
  office.surveys.appointments.find(
    (one) =>
      one.roomId === roomId &&
      !['COMPLETE', 'AUDIT_REJECT', 'CANCEL_APPOINTMENT'].includes(one.appointStatusEnum) &&
      !mayWorkOn(one, person),
  );

/** Whether a broker may survey the house: nobody else has done so, or is about to. */
export const maySurvey = (ask: Asker, house: House) =>
  mayTakeOn(ask.person, house, 'APPOINT') && !reservedFor(ask, house);

/** The house, for a broker who is about to survey it. */
export function houseToSurvey(ask: Asker, id: unknown) {
  const house = houseToTakeOn(ask, id, 'APPOINT');
  const reserved = reservedFor(ask, house);
  if (!reserved) return house;
  const name = nameOf(ask.office, reserved.surveyOperatorId);
  throw new Refusal('E0007', `该房源的实勘由${name}预约，您无法操作`);
}

/** An appointment with its house, for all who may see that. */
export function appointmentToRead(ask: Asker, id: unknown) {
  const appointment = ask.office.surveys.appointments.find(({ appointId }) => appointId === String(id));
  if (!appointment) throw new Refusal('E0001', '实勘预约不存在');
  return { appointment, house: houseToRead(ask, appointment.roomId) };
}

export function appointmentToCancel(ask: Asker, id: unknown) {
  const { appointment } = appointmentToRead(ask, id);
  if (!isPartOf(appointment, ask.person)) throw new Refusal('E0007', '只有预约人和实勘人可以取消');
  return appointment;
}
