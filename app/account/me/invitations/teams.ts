/** A team as the server gives it; its leader is an area manager. */
export type TeamRecord = { teamId: string; teamName: string; teamLeaderName: string; parentOrgName: string };

export const paths = {
  ownTeam: '/security/my/invitationRegister/queryTeamDetail',
  isPromotion: '/security/my/invitationRegister/isPromotion',
  levels: '/security/my/invitationRegister/queryMemberTypeList',
  create: '/security/my/invitationRegister/createQrCode',
  teams: '/security/my/invitationRegister/queryTeamList',
};
