/**
 * Names the request paths for invitations. `as const` keeps each one a literal type instead of
 * `string`.
 */
export const paths = {
  ownTeam: '/security/my/invitationRegister/queryTeamDetail',
  isPromotion: '/security/my/invitationRegister/isPromotion',
  levels: '/security/my/invitationRegister/queryMemberTypeList',
  create: '/security/my/invitationRegister/createQrCode',
  teams: '/security/my/invitationRegister/queryTeamList',
} as const;
