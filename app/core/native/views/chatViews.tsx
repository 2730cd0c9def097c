import type { Ref } from 'react';
import { StyleSheet, type View, type ViewProps } from 'react-native';

import * as chat from '../../../../phone/chats/ChatView';
import * as phrases from '../../../../phone/chats/FrequentMessagesView';
import * as profile from '../../../../phone/chats/UserProfileView';
import { isIOS } from '../platform';
import { hasOwnViews, nativeView } from './nativeView';

/** The chat that was tapped in the list. It has more fields, which only the phone's own views read. */
export type ConversationRecord = { title?: string; imUserId?: string; imAgentId?: string };

type ViewRef = { ref?: Ref<React.ComponentRef<typeof View>> };
type Native<Own> = ViewProps & ViewRef & Own;

const Chat = nativeView<Native<{ conversationItem: ConversationRecord }>>('ChatView', chat.ChatView);
const Phrases = nativeView<Native<object>>('FrequentMessagesView', phrases.FrequentMessagesView);
const Profile = nativeView<Native<{ userData: ConversationRecord }>>(
  'UserProfileView',
  profile.UserProfileView,
);

// All fill their box, and raise events for what is tapped in them.

/** Whether the chat itself lifts its input bar above the keyboard, as the company's does on iPhones. */
export const isChatLifted = isIOS && hasOwnViews;

export const ChatView = ({ ref, conversationItem }: ViewRef & { conversationItem: ConversationRecord }) => (
  <Chat ref={ref} conversationItem={conversationItem} style={styles.filling} />
);

/** The phrases that the broker keeps. */
export const FrequentMessagesView = ({ ref }: ViewRef) => <Phrases ref={ref} style={styles.filling} />;

/** The settings of one chat. */
export const UserProfileView = ({ ref, userData }: ViewRef & { userData: ConversationRecord }) => (
  <Profile ref={ref} userData={userData} style={styles.filling} />
);

const styles = StyleSheet.create({ filling: { flex: 1 } });
