/*
 * Shows a ready-made poster, lays the broker's marks over it and shares or saves the result. The
 * poster's picture moves `state` on from 'loading', and the marks and the share button are there
 * only in 'shown'. A long press on a mark sets `picking`, which opens the ColorPicker. That writes
 * to `inks`, from which the marks are drawn. The view behind the `picture` ref holds poster and
 * marks but not the picker, and useDrawnPicture supplies the upload and save that the share sheet
 * calls.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';

import { DrawingContext } from '../../../business/posters/drawing';
import { PosterPicture } from '../../../business/posters/PosterPicture';
import { WholePicture } from '../../../business/posters/WholePicture';
import { LEAST_WIDTH } from '../../../business/sharing/capture/pictureSize';
import { useDrawnPicture } from '../../../business/sharing/capture/useDrawnPicture';
import { screen } from '../../../core/native/metrics';
import { useHardwareBack } from '../../../core/navigation/hardwareBack';
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { IconFont } from '../../../core/theme/IconFont';
import { ScrollView } from '../../../core/theme/ScrollView';
import { colors } from '../../../core/theme/theme';
import { formatDate } from '../../../core/time/dates';
import { sendBuryingPointAndSave } from '../../../core/usage';
import { Backdrop } from '../../../widgets/dialogs/windows/Backdrop';
import { Page } from '../../../widgets/page/Page';
import { StatusView } from '../../../widgets/page/status/StatusView';
import { openShareActionBar } from '../../openShareActionBar';
import { ColorPicker, PICKER_WIDTH } from './ColorPicker';
import { hexOf, type Hsv, white } from './hsv';
import { type Mark, PosterMarks } from './PosterMarks';
import { useOwnCode } from './useOwnCode';

const unit = screen.width / 375;

/** A poster for the broker's moments, with the logo, today's date and the code of his shop. */
export function PosterView({ route: { params } }: ScreenProps<'PosterView'>) {
  const { score, imageHeight = 2330 } = params;
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [inks, setInks] = useState<Record<Mark, Hsv>>({ logo: white, date: white });
  // Undefined while no picker is open. `before` holds the colour from the moment of opening, since
  // `inks` changes with each drag.
  const [picking, setPicking] = useState<{ mark: Mark; before: Hsv; left: number }>();
  // Meant for the time when a picker is open: back then closes the picker, and true says that the
  // press has been dealt with.
  useHardwareBack(() => {
    setPicking(undefined);
    return true;
  }, !!picking);
  // `part` carries the loading and failure state of the card or the code, and goes on to
  // useDrawnPicture.
  const { broker, code, part } = useOwnCode();
  // The view below has the same proportions as this size. For a poster of 1080 by 2330 pixels on a
  // screen 360 points wide, it is about 777 points high.
  const { picture, drawing, upload, save } = useDrawnPicture({
    part,
    size: { width: LEAST_WIDTH, height: imageHeight },
    name: 'my001',
    busyText: '图片生成中，请稍后',
  });

  // The last uploaded picture and what it looked like. It is a ref because a change needs no new
  // drawing of the screen.
  const sent = useRef<{ look: string; address: string }>(undefined);
  /** Uploads the picture only if it has changed. */
  async function uploadNew() {
    // Joins what can change in the marks: both colours, the code and the day. Without the day, a
    // poster shared again after midnight would go out with yesterday's date.
    const look = [hexOf(inks.logo), hexOf(inks.date), code, formatDate(Date.now(), 'yyyy-MM-dd')].join();
    if (sent.current?.look !== look) {
      const address = await upload();
      // A failed upload clears the entry, so the next call tries again and an address of an older
      // look is never returned for the new one.
      sent.current = address ? { look, address } : undefined;
    }
    // Undefined after a failure. openShareActionBar then has no picture to send and doesn't run
    // onSend.
    return sent.current?.address;
  }

  const share = () =>
    openShareActionBar({
      upload: uploadNew,
      save,
      broker,
      // For a friend or the moments this runs once the address is there, before WeChat gets the
      // picture. For the album it is handed to `save`.
      onSend: (platform) =>
        sendBuryingPointAndSave('MARKETING', 'FRIEND_ASSISTANT', 'CONFIRM_SHARE', {
          海报id: score.id,
          分享平台: platform,
        }),
    });

  // Keeps the picker 10 units away from the right edge. On a screen 375 points wide, `left` is at
  // most 375 - 160 = 215: a finger at 300 gives 215, one at 100 gives 100.
  const pick = (mark: Mark, x: number) =>
    setPicking({ mark, before: inks[mark], left: Math.min(x, screen.width - (PICKER_WIDTH + 10) * unit) });

  // A failure takes the poster's picture off the screen, so going back to 'loading' mounts it
  // anew, which starts another attempt.
  return (
    <Page
      title="海报"
      background="#000"
      right={
        state === 'shown' && (
          <Pressable role="button" accessibilityLabel="分享" hitSlop={12} onPress={() => void share()}>
            <IconFont name="fenxiang" size={17} color={colors.text} />
          </Pressable>
        )
      }
    >
      {state === 'failed' ? (
        <StatusView status="network-error" onRetry={() => setState('loading')} />
      ) : (
        <ScrollView>
          <WholePicture>
            <View
              ref={picture}
              collapsable={false}
              style={{ width: screen.width, height: (screen.width * imageHeight) / LEAST_WIDTH }}
            >
              <DrawingContext value={drawing}>
                <PosterPicture
                  source={score.uri}
                  resizeMethod="none"
                  onLoad={() => setState('shown')}
                  onError={() => setState('failed')}
                  style={StyleSheet.absoluteFill}
                />
                {state === 'shown' && <PosterMarks inks={inks} code={code} onPick={pick} />}
              </DrawingContext>
            </View>
            {picking && (
              <>
                <Backdrop isDark={false} onPress={() => setPicking(undefined)} />
                <ColorPicker
                  left={picking.left}
                  top={68 * unit}
                  before={picking.before}
                  color={inks[picking.mark]}
                  onChange={(ink) => setInks({ ...inks, [picking.mark]: ink })}
                  onClose={() => setPicking(undefined)}
                />
              </>
            )}
          </WholePicture>
        </ScrollView>
      )}
      {state === 'loading' && (
        <View style={styles.loading}>
          <ActivityIndicator aria-label="加载中" size="large" color="#fff" />
        </View>
      )}
    </Page>
  );
}

/**
 * The spinner lies over the whole page, and without `pointerEvents` it would catch the touches
 * meant for what is below.
 */
const styles = StyleSheet.create({
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
