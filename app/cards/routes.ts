import type { Screens } from '../core/navigation/Screens';
import type { EditedText } from './business-cards/cardTemplateData';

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
  /** Begins with the design at this place. */
  BusinessCard: { posterIndex?: number } | undefined;
  BusinessCardList: undefined;
  /** Begins with the text that the broker has tapped. */
  UserCardEdit: { source?: EditedText } | undefined;
  AssistantTabs: undefined;
  /** Posters are 1080 pixels wide. Without its height it is one of the higher ones. */
  PosterView: { score: { uri: string; id: string }; imageHeight?: number };
};

export const screens: Screens<CardRoutes> = {
  load: {
    InviteCode: () => require('./invitation/InviteCode').InviteCode,
    BusinessCard: () => require('./business-cards/BusinessCard').BusinessCard,
    BusinessCardList: () => require('./business-cards/BusinessCardList').BusinessCardList,
    UserCardEdit: () => require('./business-cards/UserCardEdit').UserCardEdit,
    AssistantTabs: () => require('./moments/AssistantTabs').AssistantTabs,
    PosterView: () => require('./moments/poster/PosterView').PosterView,
  },
  swipeBack: [
    'InviteCode',
    'BusinessCard',
    'BusinessCardList',
    'UserCardEdit',
    'AssistantTabs',
    'PosterView',
  ],
  needs: { PosterView: { score: true } },
};
