import { nameOf, type Person } from '../account/persons.ts';
import { type Asker, Refusal } from '../answers.ts';
import type { House } from '../houses/stock/house.ts';
import { houseToRead, houseToTakeOn, mayTakeOn } from '../houses/whose.ts';
import type { Appointment } from './appointments.ts';

export const isBookerOrSurveyor = ({ createOperatorId, surveyOperatorId }: Appointment, { id }: Person) =>
  [createOperatorId, surveyOperatorId].includes(id);

/** Appointments with the scope UNIVERSAL are open to everybody. */
export const mayWorkOn = (appointment: Appointment, person: Person) =>
  appointment.scope === 'UNIVERSAL' || isBookerOrSurveyor(appointment, person);

/** An open appointment for the house that is reserved for other brokers. */
const reservedFor = ({ office, person }: Asker, { roomId }: House) =>
  office.surveys.appointments.find(
    (one) =>
      one.roomId === roomId &&
      !['COMPLETE', 'AUDIT_REJECT', 'CANCEL_APPOINTMENT'].includes(one.appointStatusEnum) &&
      !mayWorkOn(one, person),
  );

/** Whether no other broker has surveyed the house or is about to. */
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

/** The appointment and its house, for everybody who may see the house. */
export function appointmentToRead(ask: Asker, id: unknown) {
  const appointment = ask.office.surveys.appointments.find(({ appointId }) => appointId === String(id));
  if (!appointment) throw new Refusal('E0001', '实勘预约不存在');
  return { appointment, house: houseToRead(ask, appointment.roomId) };
}

export function appointmentToCancel(ask: Asker, id: unknown) {
  const { appointment } = appointmentToRead(ask, id);
  if (!isBookerOrSurveyor(appointment, ask.person)) throw new Refusal('E0007', '只有预约人和实勘人可以取消');
  return appointment;
}
