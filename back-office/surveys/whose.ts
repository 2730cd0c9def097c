import type { Person } from '../account/persons.ts';
import { type Asker, Refusal } from '../answers.ts';
import { houseToRead } from '../houses/whose.ts';
import type { Appointment } from './appointments.ts';

/** Whoever booked it or takes the photos. */
export const isPartOf = ({ createOperatorId, surveyOperatorId }: Appointment, { id }: Person) =>
  [createOperatorId, surveyOperatorId].includes(id);

/** Anybody may take on what is open to all; the rest is left to those who arranged it. */
export const mayWorkOn = (appointment: Appointment, person: Person) =>
  appointment.scope === 'UNIVERSAL' || isPartOf(appointment, person);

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
