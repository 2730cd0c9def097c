import type { Screens } from '../core/navigation/Screens';
import type { EditedText } from './business-cards/cardTemplateData';

export type CardRoutes = {
  /** The card of an invitation that the server has created. */
  InviteCode:
    | {
        teamInvitationCodeUrl?: string;
        teamName?: string;
        /** The organisation above the team. */
        parentOrgName?: string;
        /** The level at which the invited person starts. */
        memberLevelName?: string;
        /** The broker who invites. */
        userName?: string;
      }
    | undefined;
  /** `posterIndex` is the design to show first. */
  BusinessCard: { posterIndex?: number } | undefined;
  BusinessCardList: undefined;
  /** `source` is the text that the broker has tapped. */
  UserCardEdit: { source?: EditedText } | undefined;
  AssistantTabs: undefined;
  /** Posters are 1080 pixels wide. If the height is missing, one of the higher formats is assumed. */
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
