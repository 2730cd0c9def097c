import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState, Pressable, StyleSheet, Text } from 'react-native';

import { isIOS } from '../../../core/native/platform';
import { colors, space, text } from '../../../core/theme/theme';
import { sendBuryingPointAndSave } from '../../../core/usage';
import type { Sharing } from '../../../domain/sharing';
import { BottomSheet } from '../../../widgets/dialogs/BottomSheet';
import { openDialog } from '../../../widgets/dialogs/windows/openDialog';
import { saveToAlbum } from '../../../widgets/media/saveToAlbum';
import { profileOf } from '../../shared-facts/profile';
import { countShare } from '../countShare';
import { shareToWechat, type WechatPayloads } from '../wechat/shareToWechat';
import { type ShareTarget, ShareTargetRow } from './ShareTargetRow';

type Offer = WechatPayloads & {
  sharing: Sharing;
  /** The way of sharing, as the office counts it. */
  way: '微信分享' | '海报分享' | '拼图分享';
  /** The name of the chosen poster, as the office counts it. */
  posterName?: string;
  /** A picture can also be put into the album: its address. */
  picture?: string;
};

/** Lets the broker choose where something goes. Answers true when it has gone there and he is done with it. */
export async function openShareTargets(offer: Offer) {
  let done = Promise.resolve(false);
  await openDialog<void>((visible, close) => (
    <ShareSceneModal
      visible={visible}
      hasPicture={!!offer.picture}
      onClose={close}
      onChoose={async (target) => {
        const outcome = send(offer, target);
        done = outcome.then((became) => became === 'sent');
        // Without WeChat there may still be the album.
        if ((await outcome) !== 'noWechat') close();
      }}
    />
  ));
  return done;
}

const platforms = { friend: '微信好友', moments: '朋友圈', album: '保存相册' };

async function send({ sharing, way, posterName, picture, ...payloads }: Offer, target: ShareTarget) {
  const { module, attributes } = profileOf(sharing).usage;
  void sendBuryingPointAndSave('MARKETING', module, 'CONFIRM_SHARE', {
    ...attributes,
    展示方式: way,
    分享平台: platforms[target],
    ...(posterName && { 海报名: posterName }),
  });
  if (target === 'album') {
    const isSaved = await saveToAlbum({ url: picture!, saved: '已保存到手机相册' });
    // On an iPhone the broker stays, to share what he has saved as well.
    return isSaved && !isIOS ? 'sent' : 'saved';
  }
  const outcome = await shareToWechat(target, payloads[target]);
  if (outcome === 'sent') countShare(sharing);
  return outcome;
}

type Props = {
  visible: boolean;
  hasPicture: boolean;
  onClose: () => void;
  onChoose: (target: ShareTarget) => Promise<void>;
};

function ShareSceneModal({ visible, hasPicture, onClose, onChoose }: Props) {
  const isSending = useRef(false);
  async function choose(target: ShareTarget) {
    if (isSending.current) return;
    isSending.current = true;
    await onChoose(target);
    isSending.current = false;
  }

  // Some ways out of WeChat tell the app nothing. Whoever is back is done with the sheet.
  const close = useEffectEvent(onClose);
  useEffect(() => {
    const returning = AppState.addEventListener('change', (state) => state === 'active' && close());
    return () => returning.remove();
  }, []);

  return (
    <BottomSheet visible={visible} onClose={onClose}>
      <Text role="heading" style={styles.title}>
        请选择分享平台
      </Text>
      <ShareTargetRow
        names={{ friend: '发送好友', moments: '分享朋友圈', ...(hasPicture && { album: '保存相册' }) }}
        onPress={(target) => void choose(target)}
      />
      <Pressable role="button" onPress={onClose} style={styles.cancel}>
        <Text style={styles.cancelLabel}>取消分享</Text>
      </Pressable>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: { paddingVertical: space.large, textAlign: 'center', fontSize: text.medium, color: colors.text },
  cancel: {
    height: 50,
    marginTop: space.large,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: colors.line,
  },
  cancelLabel: { fontSize: text.medium, color: colors.muted },
});
