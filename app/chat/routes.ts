import type { ConversationRecord } from '../core/native/views/chatViews';
import type { Screens } from '../core/navigation/Screens';
import type { Phrase } from '../domain/chats/chats';

export type ChatRoutes = {
  /** All parameters are passed to the web page. */
  MobileChat: { linkmanId?: string; userId?: string; [more: string]: unknown } | undefined;
  MobileChatIos: { detail: ConversationRecord };
  RoomListToImTab: undefined;
  CollectImTab: undefined;
  CommonLanguageIos: undefined;
  EditLanguageViewIos:
    | {
        /** The phrase to change. Without a text a new one is written. */
        item?: Partial<Phrase> | null;
        /** The form was opened from a chat, not from the list of phrases. */
        type?: 'chatViewAdd';
      }
    | undefined;
  UserProfileViewIos: { detail: ConversationRecord };
  EditRemark: { remark?: string; imUserId?: string } | undefined;
};

export const screens: Screens<ChatRoutes> = {
  load: {
    MobileChat: () => require('./web/MobileChat').MobileChat,
    MobileChatIos: () => require('./MobileChatIos').MobileChatIos,
    RoomListToImTab: () => require('./houses/RoomListToImTab').RoomListToImTab,
    CollectImTab: () => require('./houses/CollectImTab').CollectImTab,
    CommonLanguageIos: () => require('./CommonLanguageIos').CommonLanguageIos,
    EditLanguageViewIos: () => require('./texts/EditLanguageViewIos').EditLanguageViewIos,
    UserProfileViewIos: () => require('./UserProfileViewIos').UserProfileViewIos,
    EditRemark: () => require('./texts/EditRemark').EditRemark,
  },
  swipeBack: [
    'MobileChatIos',
    'RoomListToImTab',
    'CollectImTab',
    'CommonLanguageIos',
    'EditLanguageViewIos',
    'UserProfileViewIos',
    'EditRemark',
  ],
  needs: { MobileChatIos: { detail: true }, UserProfileViewIos: { detail: true } },
};
