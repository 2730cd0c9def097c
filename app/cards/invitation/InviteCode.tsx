import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { failureText } from '../../core/http/failures';
import { screen } from '../../core/native/metrics';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { IconFont } from '../../core/theme/IconFont';
import { colors, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { LoadingOverlay } from '../../widgets/dialogs/LoadingOverlay';
import { useBusy } from '../../widgets/dialogs/useBusy';
import { Page } from '../../widgets/page/Page';
import { uploadView } from '../../business/sharing/uploadView';
import { InvitationCard } from './InvitationCard';
import { shareTargets } from '../../business/sharing/shareTargets';

/** The card of an invitation to a team, to be sent on as a picture. */
export function InviteCode({ route }: ScreenProps<'InviteCode'>) {
  const card = useRef<React.ComponentRef<typeof View>>(null);
  const { isBusy, whileBusy, onCancel } = useBusy();

  async function share(send: (address: string) => Promise<void>) {
    const address = await whileBusy((signal) => uploadView(card, signal)).catch((error) => {
      if (failureText(error)) globalToast.show('图片生成失败，请稍后再试');
    });
    if (address) await send(address);
  }

  return (
    <Page title="邀请注册">
      <ScrollView showsVerticalScrollIndicator={false}>
        <View style={styles.page}>
          <InvitationCard {...route.params} ref={card} />
          <View style={styles.targets}>
            {shareTargets.map(({ label, icon, color, send }) => (
              <Pressable key={label} role="button" onPress={() => void share(send)} style={styles.target}>
                <View style={[styles.icon, { backgroundColor: color }]}>
                  <IconFont name={icon} size={24} color={colors.surface} />
                </View>
                <Text style={styles.label}>{label}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </ScrollView>
      <LoadingOverlay visible={isBusy} onCancel={onCancel} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { height: (610 * screen.width) / 375 },
  targets: { flexDirection: 'row', paddingVertical: space.medium },
  target: { flex: 1, alignItems: 'center', gap: space.small },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  label: { fontSize: text.small, color: colors.text },
});
