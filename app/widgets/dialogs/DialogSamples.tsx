/*
 * Shows a page of buttons, each of which opens one kind of dialog, sheet, toast or overlay for
 * trying it by hand. Popups and the two `ref` dialogs are drawn once at the end and opened through
 * their refs. The alert and the overlay follow the `open` state instead, and the rest is called as
 * plain functions. Answers end up in `answer`, which is shown at the top.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import { ThemedButton } from '../buttons/ThemedButton';
import { ActionSheet } from './ActionSheet';
import { AlbumPermissionDialog, type AlbumPermissionDialogRef } from './AlbumPermissionDialog';
import { AlertDialog } from './AlertDialog';
import { confirm } from './confirm';
import { LoadingOverlay } from './LoadingOverlay';
import { Popup, type PopupRef } from './Popup';
import { TextConfirmDialog, type TextConfirmDialogRef } from './TextConfirmDialog';

/**
 * Has a line break of its own and a long second line, to show how a toast wraps.
 */
const longText = '当前网络异常！\n请检查网络后再试，或者联系客服，客服电话可以在设置页面中找到';
const maps = {
  title: '请选择其中一个地图应用',
  options: ['取消', '高德地图', '百度地图'],
  cancelButtonIndex: 0,
};
/**
 * `pop` adds no closing callback to its buttons. A tap on 二 answers with index 1 and leaves the
 * popup open until the back key or a tap beside it.
 */
const numbers = ['一', '二', '三'].map((name) => ({ text: name }));

/** Every dialog behind a button. The last answer stands on top. */
export function DialogSamples() {
  const [answer, setAnswer] = useState('');
  // One state for both, so the alert and the overlay can't be open together.
  const [open, setOpen] = useState<'alert' | 'loading'>();
  const popup = useRef<PopupRef>(null);
  // A popup of its own, since `isLoginOut` is a prop and can't be chosen at each opening.
  const logOut = useRef<PopupRef>(null);
  const refusal = useRef<TextConfirmDialogRef>(null);
  const album = useRef<AlbumPermissionDialogRef>(null);

  // Shows the answer as JSON: `true` from `confirm`, or `{"index":1,"button":{"text":"确认"}}` from
  // the popup below.
  const tell = async (asked?: Promise<unknown>) => setAnswer(JSON.stringify(await asked));
  const claim = {
    content: <Text style={styles.question}>确认是否认领？</Text>,
    cancel: { text: '取消', style: { color: colors.muted } },
    // Leaves the popup open, and both the toast and the question stand above it.
    ok: {
      text: '确认',
      // The popup gives its own answer as soon as this callback returns, without waiting for the
      // second question.
      callback: () => void confirm({ title: '再问一次？' }).then((sure) => globalToast.show(`${sure}`)),
    },
  };
  // Also runs as `onOk` of the refusal dialog, which shows the overlay right after a dialog.
  const load = () => {
    setOpen('loading');
    setTimeout(() => setOpen(undefined), 2000);
  };

  return (
    <ScrollView contentContainerStyle={styles.samples}>
      <Text style={styles.answer}>{answer || '—'}</Text>
      <Sample name="Popup.confirm" open={() => tell(popup.current?.confirm(claim))} />
      <Sample
        name="Popup.tip"
        open={() => tell(popup.current?.tip({ title: '提示', content: ['已提交审核'] }))}
      />
      <Sample name="Popup.alert" open={() => tell(popup.current?.alert('第一行', '', '第三行'))} />
      <Sample name="Popup.pop" open={() => tell(popup.current?.pop({ title: '请选择', btns: numbers }))} />
      <Sample
        name="Popup isLoginOut"
        open={() => tell(logOut.current?.confirm({ content: ['确认退出吗？'] }))}
      />
      <Sample
        name="confirm"
        open={() => tell(confirm({ title: '是否保存本次编辑？', cancelText: '不保存' }))}
      />
      <Sample name="AlertDialog" open={() => setOpen('alert')} />
      <Sample
        name="TextConfirmDialog"
        open={() => refusal.current?.show({ text: '确认拒绝？', onOk: load })}
      />
      <Sample name="AlbumPermission" open={() => album.current?.show(true)} />
      <Sample
        name="ActionSheet"
        open={() => ActionSheet.showActionSheetWithOptions(maps, (row) => setAnswer(`${row}`))}
      />
      <Sample name="globalToast" open={() => globalToast.show(longText)} />
      <Sample name="LoadingOverlay" open={load} />

      <Popup ref={popup} />
      <Popup ref={logOut} isLoginOut />
      <TextConfirmDialog ref={refusal} />
      <AlbumPermissionDialog ref={album} />
      <LoadingOverlay visible={open === 'loading'} text="正在上传" />
      <AlertDialog
        visible={open === 'alert'}
        title="此房源已被设置店铺精选/店铺房源，确定取消收藏？"
        text="（取消后，已设置的房源会在店铺同步下架）"
        onChangeDialog={(isConfirmed) => {
          // The alert only reports the choice. It goes away because the state is cleared here,
          // whichever button was tapped.
          setOpen(undefined);
          setAnswer(`${isConfirmed}`);
        }}
      />
    </ScrollView>
  );
}

/**
 * At 47% two buttons fit in a row and leave room for the gap.
 */
const Sample = ({ name, open }: { name: string; open: () => void }) => (
  <ThemedButton type="primary" width="47%" onPress={open}>
    {name}
  </ThemedButton>
);

const styles = StyleSheet.create({
  samples: { flexDirection: 'row', flexWrap: 'wrap', gap: space.medium, padding: space.medium },
  answer: { width: '100%', fontSize: text.normal, color: colors.muted },
  question: { padding: space.small, fontSize: 16, color: colors.text },
});
