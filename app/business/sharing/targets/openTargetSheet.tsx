import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState, Pressable, StyleSheet, Text } from 'react-native';

import { colors, space, text } from '../../../core/theme/theme';
import { BottomSheet } from '../../../widgets/dialogs/BottomSheet';
import { openDialog } from '../../../widgets/dialogs/windows/openDialog';
import { type ShareTarget, ShareTargetRow } from './ShareTargetRow';

type Sheet = {
  title?: string;
  /** The targets to offer, with their names. */
  names: Partial<Record<ShareTarget, string>>;
  cancelText: string;
  /** Keeps the sheet open when the broker taps beside it. */
  isFirm?: boolean;
  /** Returns whether the sheet can close. */
  send: (target: ShareTarget) => Promise<boolean>;
};

/** Lets the broker choose where to send something, and calls `send`. */
export const openTargetSheet = (sheet: Sheet) =>
  openDialog<void>((visible, close) => <TargetSheet {...sheet} visible={visible} onClose={close} />);

type Props = Sheet & { visible: boolean; onClose: () => void };

function TargetSheet({ title, names, cancelText, isFirm = false, send, visible, onClose }: Props) {
  const sending = useRef<ShareTarget>(undefined);
  async function choose(target: ShareTarget) {
    if (sending.current) return;
    sending.current = target;
    // Once it has been sent, the sheet only fades away.
    if (await send(target)) onClose();
    else sending.current = undefined;
  }

  // WeChat doesn't always report back. So the sheet closes when the broker returns to the app. Over the phone's
  // question for the album an iPhone's app is only inactive, but an older Android's is away as well.
  const comeBack = useEffectEvent(() => sending.current !== 'album' && onClose());
  useEffect(() => {
    let isAway = false;
    const moving = AppState.addEventListener('change', (state) => {
      if (state === 'active' && isAway) comeBack();
      if (state !== 'inactive') isAway = state === 'background';
    });
    return () => moving.remove();
  }, []);

  return (
    <BottomSheet visible={visible} isFirm={isFirm} onClose={onClose} style={!title && styles.untitled}>
      {!!title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      <ShareTargetRow names={names} onPress={(target) => void choose(target)} />
      <Pressable role="button" onPress={onClose} style={styles.cancel}>
        <Text style={styles.cancelLabel}>{cancelText}</Text>
      </Pressable>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  untitled: { paddingTop: space.large },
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
