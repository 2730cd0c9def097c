import { randomUUID } from 'node:crypto';

import { type Acts, Refusal } from '../../answers.ts';
import type { Office } from '../../office.ts';
import { type Person, personWith } from '../persons.ts';
import { insistOnFace } from './faceCheck.ts';

type Session = { personId: string; device: string; endedWith?: string };

export const openSessions = () => ({
  sessions: new Map<string, Session>(),
  /** Devices whose broker has signed in on another one. They learn it when they ask for their status. */
  droppedDevices: new Set<string>(),
});

const ENDED = '登录已失效，请重新登录';

export function startSession(office: Office, person: Person, device = '') {
  const id = randomUUID();
  office.account.sessions.set(id, { personId: person.id, device });
  office.account.droppedDevices.delete(device);
  return id;
}

/** The broker to whom the session belongs. Paths outside /security/ are also answered without one. */
export function personAsking(office: Office, path: string, sessionId = '') {
  const session = office.account.sessions.get(sessionId);
  const person = office.account.persons.find(({ id }) => id === session?.personId)!;
  if (!path.startsWith('/security/')) return person;

  if (!person || session?.endedWith) throw new Refusal(session?.endedWith ?? 'E0004', ENDED);
  insistOnFace(office, person, path);
  return person;
}

const sessionsOf = (office: Office, phone: string) => {
  const { id } = personWith(office, phone);
  return [...office.account.sessions.values()].filter(({ personId }) => personId === id);
};

export const sessionActs: Acts = {
  /** `status` is the code with which the next request is refused. */
  endSession(office, { phone, status = 'E0004' }) {
    for (const session of sessionsOf(office, phone)) session.endedWith = status;
  },
  dropDevice(office, { phone }) {
    for (const { device } of sessionsOf(office, phone)) office.account.droppedDevices.add(device);
  },
};
