/*
 * Shows the invitation card above a row of share targets and sends the card as a picture. A press
 * captures and uploads the card through useDrawnPicture, and the resulting address goes to
 * sendPicture with the chosen target. The hook is tied to the card in two ways: picture is the ref
 * of the view, and drawing reaches the parts of the card through the context.
 */
import { StyleSheet, View } from 'react-native';

import { DrawingContext } from '../../business/posters/drawing';
import { WholePicture } from '../../business/posters/WholePicture';
import { useDrawnPicture } from '../../business/sharing/capture/useDrawnPicture';
import { sendPicture } from '../../business/sharing/targets/sendPicture';
import { type ShareTarget, ShareTargetRow } from '../../business/sharing/targets/ShareTargetRow';
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { ScrollView } from '../../core/theme/ScrollView';
import { space } from '../../core/theme/theme';
import { Page } from '../../widgets/page/Page';
import { InvitationCard } from './InvitationCard';

/** The card of an invitation to a team, to be sent as a picture. */
export function InviteCode({ route }: ScreenProps<'InviteCode'>) {
  const { picture, drawing, upload } = useDrawnPicture({ name: 'my001' });

  async function share(target: ShareTarget) {
    const address = await upload();
    // Without an address the upload has failed and nothing is sent. Each press uploads anew, so no
    // address of an earlier press is reused.
    if (address) await sendPicture(target, address);
  }

  return (
    <Page title="邀请注册">
      <ScrollView showsVerticalScrollIndicator={false}>
        <WholePicture>
          <DrawingContext value={drawing}>
            <InvitationCard {...route.params} ref={picture} />
          </DrawingContext>
        </WholePicture>
        <View style={styles.targets}>
          <ShareTargetRow
            names={{ friend: '微信', moments: '朋友圈', album: '保存相册' }}
            onPress={(target) => void share(target)}
          />
        </View>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ targets: { paddingVertical: space.medium } });
