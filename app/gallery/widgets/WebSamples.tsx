/*
 * Three gallery samples are built around BridgedWebView and the MobileChat screen. The first loads
 * a page under the H5 domain, answers onLoadEnd with an authcode object and puts whatever arrives
 * through onMessage into state, which the text below the page shows. The second pushes a screen
 * with fixed ids. The third loads an address under .invalid, a top-level domain reserved so that
 * it never resolves.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { push } from '../../core/navigation/navigation';
import { context } from '../../core/session/context';
import { colors, text } from '../../core/theme/theme';
import { BridgedWebView } from '../../widgets/web/BridgedWebView';
import { Openers, Sample, Samples, type SamplesProps } from '../Samples';

const headers = { 'Cache-Control': 'no-cache' };

/** A page that talks with the app, and one that can't be reached. */
export function WebSamples({ title }: SamplesProps) {
  // Holds the latest message alone, since each one replaces the last, and only its first 40
  // characters are shown.
  const [said, setSaid] = useState('');
  return (
    <Samples title={title}>
      <Sample name="BridgedWebView">
        <View style={styles.page}>
          <BridgedWebView
            source={{
              uri: context.trizH5Domain + '/business-invitation/invitation-and-relation',
              headers,
            }}
            onLoadEnd={() => ({ authcode: 'gallery' })}
            onMessage={({ data }) => setSaid(data)}
          />
        </View>
        <Text style={styles.said}>{'网页说：' + said.slice(0, 40)}</Text>
      </Sample>
      <Sample name="MobileChat">
        <Openers of={{ 网页聊天: () => push('MobileChat', { linkmanId: 'S-U-1001', userId: 'S-A-1001' }) }} />
      </Sample>
      <Sample name="打不开的网页">
        <View style={styles.page}>
          <BridgedWebView source={{ uri: 'https://nowhere.invalid/' }} />
        </View>
      </Sample>
    </Samples>
  );
}

const styles = StyleSheet.create({
  page: { height: 300 },
  said: { fontSize: text.small, color: colors.muted },
});
