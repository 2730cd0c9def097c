import { useQuery } from '@tanstack/react-query';

import type { PersonRecord } from '../../domain/persons/persons';
import { queryClient } from '../queryClient';
import { loadOr, storage } from '../storage/storage';

export async function loadPerson(): Promise<Partial<PersonRecord>> {
  const [person, cardId] = await Promise.all([
    loadOr('personInfo', {}),
    loadOr<string | undefined>('cardId', undefined),
  ]);
  return { ...person, cardId };
}

/** Stores the person and updates all that shows him or depends on his rights. */
export async function savePerson({ cardId, ...person }: PersonRecord) {
  await storage.save({ key: 'personInfo', data: person, expires: null });
  // The number of the broker's identity card is kept apart, in secure storage.
  await storage.save({ key: 'cardId', data: cardId, expires: null });
  void queryClient.invalidateQueries({ queryKey: ['person'] });
  void queryClient.invalidateQueries({ queryKey: ['rights'] });
}

const ofPerson = ['personInfo', 'cardId', 'chatUserId', 'isCanChangeCustomerType'] as const;
export const forgetPerson = () => Promise.all(ofPerson.map((key) => storage.remove({ key })));

/** Read from the phone only once, since every row of a long list may ask. `savePerson` updates it. */
export const usePerson = () => useQuery({ queryKey: ['person'], queryFn: loadPerson, staleTime: Infinity });
