import { queryOptions } from '@tanstack/react-query';

import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { queryClient } from '../../core/queryClient';
import { joined } from '../../core/tool/texts';
import { type ComplaintType, isCommission } from '../../domain/complaints/complaints';
import type { ComplaintRoomRelation, PersonSimpleModel } from '../../domain/complaints/filing';
import type { ComplaintFields } from './complaintFields';

type Id = string | null | undefined;

/** The person who is responsible for the chosen thing. For all other types the broker picks the accused. */
const answering: Partial<
  Record<ComplaintType, (relation: ComplaintRoomRelation, form: ComplaintFields) => Id>
> = {
  ROOM: ({ expandId }) => expandId,
  APPOINT: ({ appointPerson, administratorId }, { surveyPhotos, surveyVideos }) =>
    surveyPhotos.length || surveyVideos.length
      ? surveyPhotos[0]?.createOperatorId || administratorId
      : appointPerson?.id,
  ENTRUST: ({ entrustPerson, committeePerson }, { reason }) =>
    (isCommission(reason) ? committeePerson : entrustPerson)?.id,
  KEYREMARK: ({ keyPerson }) => keyPerson?.id,
  CHANGEINFO: (_, { follow }) => follow?.createOperatorId,
  NOTE: (_, { note }) => note?.operatorId,
};

export const accusedId = (relation: ComplaintRoomRelation, form: ComplaintFields) =>
  form.type ? answering[form.type]?.(relation, form) || undefined : undefined;

/** A house, with the people who hold a role for it. */
export const relationOf = (roomNo: string) =>
  queryOptions({
    queryKey: ['complaint', 'house', roomNo],
    queryFn: async ({ signal }) => (await get(APIS.relationRoom, { id: roomNo }, signal)) ?? null,
  });

export type Accused = { person?: PersonSimpleModel | null; company?: RentalCompany | null };
type RentalCompany = Pick<ComplaintRoomRelation, 'rentalCompanyId' | 'rentalCompanyName'>;

/** If a request fails, the broker can still pick the accused himself. */
const quietly = <Answer>(answer: Promise<Answer>) => answer.catch(() => null);

async function companyOf(relation: ComplaintRoomRelation, type: ComplaintFields['type']) {
  const { expandId, appointPerson, rentalCompanyId, rentalCompanyName } = relation;
  const ids = [expandId, type === 'APPOINT' && appointPerson?.id].filter((id) => !!id) as string[];
  if (!rentalCompanyId) return null;
  const answers = await Promise.all(ids.map((id) => quietly(get(APIS.checkSaasPerson, { id }))));
  return answers.includes(true) ? { rentalCompanyId, rentalCompanyName } : null;
}

/**
 * Finds the accused for the present choice. The choice is part of the key, so a late answer for another one
 * never shows.
 */
export function accusedOf(form: ComplaintFields) {
  const { house, type, reason, surveyPhotos, surveyVideos, follow, note } = form;
  const choice = [
    surveyPhotos[0]?.id,
    surveyPhotos.length + surveyVideos.length,
    follow?.id,
    note?.roomNoteId,
  ];
  return queryOptions({
    queryKey: ['complaint', 'accused', house?.roomNo, type, reason, ...choice],
    queryFn: async (): Promise<Accused> => {
      const relation = house && (await queryClient.ensureQueryData(relationOf(house.roomNo)));
      if (!relation) return {};
      const id = accusedId(relation, form);
      const [person, company] = await Promise.all([
        id ? quietly(get(APIS.getPersonSimpleModel, { id })) : null,
        companyOf(relation, type),
      ]);
      return { person, company };
    },
  });
}

/** The server joins name, organisation and more by "=", and writes "null" for what is missing. */
export const personText = ({ name, respondentDesc }: PersonSimpleModel) =>
  joined((respondentDesc || name).replaceAll('null', '').split('='), '-');
