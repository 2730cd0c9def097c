import type { ReactNode } from 'react';
import { View } from 'react-native';

import { DrawingContext } from '../business/posters/drawing';
import { WholePicture } from '../business/posters/WholePicture';
import { useDrawnPicture } from '../business/sharing/capture/useDrawnPicture';
import { openShareTargets } from '../business/sharing/targets/openShareTargets';
import { useMiniProgramCode } from '../business/sharing/useMiniProgramCode';
import { ScrollView } from '../core/theme/ScrollView';
import { colors } from '../core/theme/theme';
import type { Sharing } from '../domain/sharing';
import { ThemedButton } from '../widgets/buttons/ThemedButton';
import { Page } from '../widgets/page/Page';

type Props = {
  title: string;
  sharing: Sharing;
  way: '海报分享' | '拼图分享';
  posterName?: string;
  /** Runs when the broker has shared the picture. */
  onDone: () => void;
  /**
   * Draws the picture. The address of the code is `undefined` until it is loaded, and empty if there is none.
   */
  children: (code: string | undefined) => ReactNode;
};

/** Draws a picture and lets the broker send it to WeChat or save it to the album. */
export function SharePicturePage({ title, sharing, way, posterName, onDone, children }: Props) {
  const { code, part } = useMiniProgramCode(sharing);
  const { picture, drawing, upload } = useDrawnPicture({ part, busyText: '正在生成图片' });

  async function share() {
    const address = await upload();
    if (!address) return;
    const shown = { imageUrl: address };
    const isDone = await openShareTargets({
      sharing,
      way,
      posterName,
      friend: shown,
      moments: shown,
      picture: address,
    });
    if (isDone) onDone();
  }

  return (
    <Page
      title={title}
      background={colors.page}
      right={
        <ThemedButton type="text" width="auto" onPress={() => void share()}>
          分享
        </ThemedButton>
      }
    >
      <ScrollView>
        <WholePicture>
          <View ref={picture} collapsable={false}>
            <DrawingContext value={drawing}>{children(code)}</DrawingContext>
          </View>
        </WholePicture>
      </ScrollView>
    </Page>
  );
}
