import type { Screens } from '../core/navigation/Screens';

/** The screens of this folder, with their parameters. */
export type CardRoutes = {
  /** The card of an invitation that the server has made. */
  InviteCode:
    | {
        teamInvitationCodeUrl?: string;
        teamName?: string;
        /** What the team belongs to. */
        parentOrgName?: string;
        /** At which level the invited one would begin. */
        memberLevelName?: string;
        /** Who invites. */
        userName?: string;
      }
    | undefined;
};

export const screens: Screens<CardRoutes> = {
  load: {
    InviteCode: () => require('./invitation/InviteCode').InviteCode,
  },
  swipeBack: ['InviteCode'],
  needs: {},
};
