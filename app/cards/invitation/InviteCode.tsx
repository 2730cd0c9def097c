import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { uploadView } from '../../business/sharing/capture/uploadView';
import { sendPicture } from '../../business/sharing/targets/sendPicture';
import { type ShareTarget, ShareTargetRow } from '../../business/sharing/targets/ShareTargetRow';
import { failureText } from '../../core/http/failures';
import { screen } from '../../core/native/metrics';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { space } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { LoadingOverlay } from '../../widgets/dialogs/LoadingOverlay';
import { useBusy } from '../../widgets/dialogs/useBusy';
import { Page } from '../../widgets/page/Page';
import { InvitationCard } from './InvitationCard';

/** The card of an invitation to a team, to be sent on as a picture. */
export function InviteCode({ route }: ScreenProps<'InviteCode'>) {
  const card = useRef<React.ComponentRef<typeof View>>(null);
  const { isBusy, whileBusy, onCancel } = useBusy();

  async function share(target: ShareTarget) {
    const address = await whileBusy((signal) => uploadView(card, { signal, name: 'my001' })).catch(
      (error) => {
        if (failureText(error)) globalToast.show('图片生成失败，请稍后再试');
      },
    );
    if (address) await sendPicture(target, address);
  }

  return (
    <Page title="邀请注册">
      <ScrollView showsVerticalScrollIndicator={false}>
        <View style={styles.page}>
          <InvitationCard {...route.params} ref={card} />
          <View style={styles.targets}>
            <ShareTargetRow
              names={{ friend: '微信', moments: '朋友圈', album: '保存相册' }}
              onPress={(target) => void share(target)}
            />
          </View>
        </View>
      </ScrollView>
      <LoadingOverlay visible={isBusy} onCancel={onCancel} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { height: (610 * screen.width) / 375 },
  targets: { paddingVertical: space.medium },
});
