import type { Ref } from 'react';
import { StyleSheet, type View, type ViewProps } from 'react-native';

import * as chats from '../../../../phone/chats/ConversationListView';
import { nativeView } from './nativeView';

type ListRef = Ref<React.ComponentRef<typeof View>>;

const List = nativeView<ViewProps & { ref?: ListRef }>('ConversationListView', chats.ConversationListView);

/** The broker's chats. Fills its box. A tap on a chat raises the event "TapImDetailPage". */
export const ConversationListView = ({ ref }: { ref?: ListRef }) => <List ref={ref} style={styles.filling} />;

const styles = StyleSheet.create({ filling: { flex: 1 } });
