/*
 * Gathers what an invitation needs: the team, the answer about founding a new one, and the level.
 * Three queries bring the offers and a form holds the broker's choices; both are merged on each
 * render into the values to show and the `request` to send. Picking a team changes the form and
 * may load the promotion offer again.
 */
import { useQuery } from '@tanstack/react-query';

import { get } from '../../../core/http/request';
import { usePerson } from '../../../core/session/person';
import { toastFailure } from '../../../core/toast';
import type { TeamRecord } from '../../../domain/replies/brokers/account';
import type { Path, Sent } from '../../../domain/replies/replies';
import type { Check } from '../../../widgets/forms/checks';
import { useRecordForm } from '../../../widgets/forms/useRecordForm';

type Choice = {
  /** Replaces the broker's own team. */
  picked?: TeamRecord;
  /** Whether the broker founds a new team, which the invited person joins. */
  promotion?: boolean;
  memberLevelId?: string;
};

/**
 * One object for all renders, so `start` keeps its identity.
 */
const nothing: Choice = {};

/**
 * The picked record itself is not sent; its `teamId` stands for it.
 */
type Request = Omit<Choice, 'picked'> & { teamId?: string; isPromotion: boolean };

/**
 * `false` is a valid answer to the promotion question. Only `undefined` fails, and only while the
 * question applies.
 */
export const checks: Check<Request>[] = [
  ['teamId', (id) => !id, '请选择团队'],
  [
    'promotion',
    (promotion, { isPromotion }) => isPromotion && promotion === undefined,
    '请选择是否要创建团队',
  ],
  ['memberLevelId', (id) => !id, '请选择合作级别'],
];

/** The team and the level of an invitation. */
export function useInvitation() {
  const { data: person = {} } = usePerson();
  const ownTeam = useOffer('/security/my/invitationRegister/queryTeamDetail', {});
  const offer = useOffer('/security/my/invitationRegister/isPromotion', {});
  const levels = useOffer('/security/my/invitationRegister/queryMemberTypeList', {});
  const choice = useRecordForm<Choice>({ record: '', start: nothing });
  const { picked, promotion, memberLevelId } = choice.form;
  const choose = choice.change;

  // A picked team wins over the broker's own. The query gives null if he has none, which becomes
  // `undefined` here.
  const team = picked ?? ownTeam.data ?? undefined;
  // Picking his own team from the list counts as own too, so the promotion offer still applies
  // then.
  const isOwn = !picked || picked.teamId === ownTeam.data?.teamId;
  const isPromotion = isOwn && offer.data === true;
  const { name = '' } = person;
  // With promotion on, the name 'A' is shown as team 'A团队' led by 'A'. `teamId` still names the
  // existing team.
  const shown = promotion
    ? { teamName: name + '团队', personName: name }
    : { teamName: team?.teamName, personName: team?.teamLeaderName ?? name };

  return {
    choice,
    ...shown,
    parentOrgName: team?.parentOrgName,
    teamId: team?.teamId,
    isPromotion,
    promotion,
    levels,
    memberLevelId,
    userName: name,
    isLoading: ownTeam.isFetching || offer.isFetching || levels.isFetching,
    // Repeats only the queries that failed; the others keep their data.
    retry: () => [ownTeam, offer, levels].forEach((one) => one.isError && void one.refetch()),
    choose,
    pick(next: TeamRecord) {
      // The answer about a new team belonged to the former team, so it is asked afresh.
      choose({ picked: next, promotion: undefined });
      // Whether the broker may found a team can have changed.
      if (next.teamId === ownTeam.data?.teamId) void offer.refetch();
    },
    request: {
      ...shown,
      teamId: team?.teamId,
      parentOrgName: team?.parentOrgName,
      personId: person.id,
      promotion: !!promotion,
      memberLevelId,
    },
  };
}

function useOffer<P extends Path>(path: P, fields: Sent<P>) {
  return useQuery({
    queryKey: ['invitation', path],
    async queryFn() {
      try {
        // A query function must not resolve to `undefined`, so an empty reply is stored as null.
        return (await get(path, fields)) ?? null;
      } catch (error) {
        toastFailure(error);
        // Thrown again so that the query counts as failed, which `retry` looks for.
        throw error;
      }
    },
  });
}
