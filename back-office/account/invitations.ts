/*
 * Answers the requests with which a broker invites somebody to join a team. The queries supply the
 * teams and levels to choose from, and createQrCode checks the choice against the same lists
 * before it stores the invitation and returns the code's picture.
 */
import { type Answers, Refusal } from '../answers.ts';
import type { Office } from '../office.ts';
import { teams } from '../organisation/teams.ts';
import { picture } from '../pictures/address.ts';
import type { Person } from './persons.ts';

type Invitation = { personId: string; teamId: string; memberLevelId: string; promotion: boolean };

export const openInvitations = () => ({ invitations: [] as Invitation[] });

/**
 * The ids are the places in the list counted from '1', so inserting a title in the middle changes
 * the id of those after it.
 */
const levels = ['见习合伙人', '初级合伙人', '中级合伙人', '高级合伙人', '资深合伙人'].map((title, index) => ({
  id: String(index + 1),
  title,
}));

/**
 * The leader is looked up among the persons at each request; a team without one shows '待定'.
 */
const teamRecord = ({ account }: Office, { orgId, orgName, parentOrgName }: (typeof teams)[number]) => ({
  teamId: orgId,
  teamName: orgName,
  teamLeaderName: account.persons.find((person) => person.orgId === orgId && leads(person))?.name ?? '待定',
  parentOrgName,
});

const teamWith = (id: string) => teams.find(({ orgId }) => orgId === id);
const leads = ({ positionNumber }: Person) => positionNumber === 'TEAM_LEADER';

export const invitationAnswers: Answers = {
  'GET /security/transaction/getTrizAuthCode'({ person, query: { positionId, orgId } }) {
    // Both must match the broker's current position, so a request made with an earlier position is
    // refused.
    if (positionId !== person.positionId || orgId !== person.orgId)
      throw new Refusal('E0001', '职位信息已变更');
    return `triz-${person.positionLinkId}`;
  },

  'GET /security/my/invitationRegister/queryTeamDetail': ({ office, person }) =>
    teamRecord(office, teamWith(person.orgId)!),

  // Whether he may found a team with the invitation: only a broker who doesn't lead one yet.
  'GET /security/my/invitationRegister/isPromotion': ({ person }) => !leads(person),

  'GET /security/my/invitationRegister/queryMemberTypeList': () => levels,

  'GET /security/my/invitationRegister/queryTeamList': ({ office, query: { keyword = '' } }) =>
    teams
      .filter(({ orgName, parentOrgName }) => (orgName + parentOrgName).includes(keyword))
      .map((team) => teamRecord(office, team)),

  'POST /security/my/invitationRegister/createQrCode'({ office, person, body }) {
    const { teamId, teamName, memberLevelId, promotion = false } = body;
    // A missing id becomes '', and an id that matches no team gives undefined, which the next
    // check refuses.
    const team = teamWith(teamId ?? '');
    if (!teamId || !team) throw new Refusal('E0001', '请选择团队');
    if (!memberLevelId || !levels.some(({ id }) => id === memberLevelId))
      throw new Refusal('E0001', '请选择合作级别');
    // Stored before the answer is built, because the picture is numbered by the length of the
    // list: the first invitation gets invitation-1.
    office.account.invitations.push({ personId: person.id, teamId, memberLevelId, promotion });
    // A name sent along counts only for a promotion; otherwise, or if it is empty, the chosen
    // team's own name is returned.
    return {
      teamInvitationCodeUrl: picture('code', `invitation-${office.account.invitations.length}`),
      teamName: (promotion && teamName) || team.orgName,
      parentOrgName: team.parentOrgName,
    };
  },
};
