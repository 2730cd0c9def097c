import { queryOptions } from '@tanstack/react-query';

import { APIS } from '../../core/http/apis';
import { get } from '../../core/http/request';
import { queryClient } from '../../core/queryClient';
import { joined } from '../../core/tool/texts';
import { type ComplaintType, isCommission } from '../../domain/complaints/complaints';
import type { ComplaintRoomRelation, PersonSimpleModel } from '../../domain/complaints/filing';
import type { Nullable } from '../../domain/nullable';
import type { AccusedHouse, ComplaintFields } from './complaintFields';

/** As far as the chosen thing names him. */
type Named = Nullable<PersonSimpleModel> | null | undefined;

/** The person who is responsible for the chosen thing. For all other types the broker picks the accused. */
const answering: Partial<
  Record<ComplaintType, (relation: ComplaintRoomRelation, form: ComplaintFields) => Named>
> = {
  ROOM: ({ expandId }) => ({ id: expandId }),
  APPOINT({ appointPerson, administratorId }, { surveyPhotos, surveyVideos }) {
    if (!surveyPhotos.length && !surveyVideos.length) return appointPerson;
    const { createOperatorId, peopleName } = surveyPhotos[0] ?? {};
    return createOperatorId ? { id: createOperatorId, name: peopleName } : { id: administratorId };
  },
  ENTRUST: ({ entrustPerson, committeePerson }, { reason }) =>
    isCommission(reason) ? committeePerson : entrustPerson,
  KEYREMARK: ({ keyPerson }) => keyPerson,
  CHANGEINFO: (_, { follow }) =>
    follow && {
      id: follow.createOperatorId,
      name: follow.createOperatorName,
      orgName: follow.peopleOrgName,
    },
  NOTE: (_, { note }) =>
    note && {
      id: note.operatorId,
      name: note.operatorName,
      orgId: note.operatorOrgId,
      orgName: note.operatorOrgName,
      positionId: note.operatorJobsId,
    },
};

export function answerable(relation: ComplaintRoomRelation, form: ComplaintFields) {
  const named = form.type && answering[form.type]?.(relation, form);
  return named && named.id ? { ...named, id: named.id } : undefined;
}

/** A house, with the people who hold a role for it. */
export const relationOf = (roomNo: string) =>
  queryOptions({
    queryKey: ['complaint', 'house', roomNo],
    queryFn: async ({ signal }) => (await get(APIS.relationRoom, { id: roomNo }, signal)) ?? null,
  });

/** The one of the house as it is now. A row of a list may have told another one. */
export const leaseOf = ({ roomNo, leaseTypeEnum }: AccusedHouse) =>
  queryClient.getQueryData(relationOf(roomNo).queryKey)?.leaseTypeEnum ?? leaseTypeEnum;

export type Accused = { person?: PersonSimpleModel | null; company?: RentalCompany | null };
type RentalCompany = Pick<ComplaintRoomRelation, 'rentalCompanyId' | 'rentalCompanyName'>;

/** If a request fails, he is named as the record does, or the broker picks him himself. */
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
      const named = answerable(relation, form);
      const [found, company] = await Promise.all([
        named && quietly(get(APIS.getPersonSimpleModel, { id: named.id })),
        companyOf(relation, type),
      ]);
      return { person: found ?? (named?.name ? { ...named, name: named.name } : null), company };
    },
  });
}

/** The server joins name, organisation and more by "=", and writes "null" for what is missing. */
export const personText = ({ name, orgName, respondentDesc }: PersonSimpleModel) =>
  joined(respondentDesc ? respondentDesc.replaceAll('null', '').split('=') : [name, orgName], '-');
