/*
 * Puts two bridged web views on one screen, so that both ends of loading can be seen. What the
 * first page says goes through `onMessage` into state and appears in the line above it, while the
 * second ends at the error view with its retry button.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { context } from '../../core/session/context';
import { colors, space, text } from '../../core/theme/theme';
import { BridgedWebView } from './BridgedWebView';

const headers = { 'Cache-Control': 'no-cache' };

/** A page that talks with the app, and one that cannot be reached. */
export function WebSamples() {
  // Holds just the latest message: a new one replaces the one before, and only its first 40
  // characters are drawn.
  const [said, setSaid] = useState('');
  return (
    <View style={styles.samples}>
      <Text style={styles.said}>{'网页说：' + said.slice(0, 40)}</Text>
      <BridgedWebView
        source={{ uri: context.trizH5Domain + '/business-invitation/invitation-and-relation', headers }}
        onLoadEnd={() => ({ authcode: 'gallery' })}
        onMessage={({ data }) => setSaid(data)}
      />
      <BridgedWebView source={{ uri: 'https://nowhere.invalid/' }} />
    </View>
  );
}

const styles = StyleSheet.create({
  samples: { flex: 1, gap: space.small },
  said: { padding: space.small, fontSize: text.small, color: colors.muted },
});
