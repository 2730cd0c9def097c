/*
 * Opens dialogs from buttons and prints what they answer. Dialogs with a visible prop read the
 * single `open` state, so one of them at most is shown; those with a ref are opened by calling a
 * method on it. Promised answers pass through `tell`, while callbacks store theirs directly. The
 * dialogs are mounted next to the samples from the first render, so their refs are filled before a
 * button can be pressed.
 */
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colors, space, text } from '../../core/theme/theme';
import { globalToast } from '../../core/toast';
import {
  AlbumPermissionDialog,
  type AlbumPermissionDialogRef,
} from '../../widgets/dialogs/AlbumPermissionDialog';
import { AlertDialog } from '../../widgets/dialogs/AlertDialog';
import { BottomSheet } from '../../widgets/dialogs/BottomSheet';
import { confirm } from '../../widgets/dialogs/confirm';
import { LoadingOverlay } from '../../widgets/dialogs/LoadingOverlay';
import { ActionSheet } from '../../widgets/dialogs/options/ActionSheet';
import { OptionPopover } from '../../widgets/dialogs/options/OptionPopover';
import { Popup, type PopupRef } from '../../widgets/dialogs/Popup';
import { TextConfirmDialog, type TextConfirmDialogRef } from '../../widgets/dialogs/TextConfirmDialog';
import { ReasonPromptDialog } from '../../widgets/forms/reasons/ReasonPromptDialog';
import { Openers, Sample, Samples, type SamplesProps } from '../Samples';

const longText = '当前网络异常！\n请检查网络后再试，或者联系客服，客服电话可以在设置页面中找到';
/**
 * cancelButtonIndex counts into options: 0 is 取消. Moving that entry means changing the number with
 * it.
 */
const maps = {
  title: '请选择其中一个地图应用',
  options: ['取消', '高德地图', '百度地图'],
  cancelButtonIndex: 0,
};
const numbers = ['一', '二', '三'].map((name) => ({ text: name }));
/**
 * The popover's value is fixed at 'all', so picking 未读 changes the printed answer but not the
 * value passed back to the popover.
 */
const places = [
  { value: 'all', label: '全部' },
  { value: 'unread', label: '未读', count: 3 },
];

/** Opens each dialog, and shows the last answer at the top. */
export function DialogSamples({ title }: SamplesProps) {
  const [answer, setAnswer] = useState<unknown>();
  // Names the dialog whose visible prop is true; undefined hides them all. A new dialog of this
  // sort needs its name in the union and a comparison in its visible prop.
  const [open, setOpen] = useState<'alert' | 'reason' | 'sheet' | 'popover' | 'loading'>();
  // After pop, the popup is closed by `finally`, which hands the answer on to `tell` unchanged.
  // `close` is passed there as a bare function, so it must not rely on `this`.
  const popup = useRef<PopupRef>(null);
  // A second popup is needed because isLoginOut is a prop of the mounted component, not an
  // argument of confirm.
  const logOut = useRef<PopupRef>(null);
  const refusal = useRef<TextConfirmDialogRef>(null);
  const album = useRef<AlbumPermissionDialogRef>(null);

  const close = () => setOpen(undefined);
  // Waits for the answer before storing it. If a ref is empty, the optional chain gives undefined,
  // and the sample shows the dash again. A rejected promise leaves the previous answer in place.
  const tell = async (asked?: Promise<unknown>) => setAnswer(await asked);
  const claim = {
    content: <Text style={styles.text}>确认是否认领？</Text>,
    cancel: { text: '取消', style: { color: colors.muted } },
    // Keeps the popup open, to check that the toast and the question appear above it.
    ok: {
      text: '确认',
      // `void` makes the callback return undefined instead of a promise. The answer to this second
      // question goes to the toast, as text, and not to the answer state.
      callback: () => void confirm({ title: '再问一次？' }).then((sure) => globalToast.show(`${sure}`)),
    },
  };
  // The overlay stands for no real work: a timer closes it after 5000 ms, and onCancel can close
  // it sooner. It serves both its own button and the OK of TextConfirmDialog.
  const load = () => {
    setOpen('loading');
    setTimeout(close, 5000);
  };

  return (
    <Samples title={title}>
      <Sample name="上次的回答">
        <Text style={styles.answer}>{JSON.stringify(answer) ?? '—'}</Text>
      </Sample>
      <Sample name="提问">
        <Openers
          of={{
            // confirm needs no element in the tree below; the promise it returns carries the
            // answer.
            confirm: () => tell(confirm({ title: '是否保存本次编辑？', cancelText: '不保存' })),
            AlertDialog: () => setOpen('alert'),
            ReasonPromptDialog: () => setOpen('reason'),
            // Pressing OK leads on to the loading overlay, so this dialog leaves the printed
            // answer alone.
            TextConfirmDialog: () => refusal.current?.show({ text: '确认拒绝？', onOk: load }),
            AlbumPermissionDialog: () => album.current?.show(true),
          }}
        />
      </Sample>
      <Sample name="Popup">
        <Openers
          of={{
            'Popup.confirm': () => tell(popup.current?.confirm(claim)),
            'Popup.tip': () => tell(popup.current?.tip({ title: '提示', content: ['已提交审核'] })),
            'Popup.alert': () => tell(popup.current?.alert('第一行', '', '第三行')),
            'Popup.pop': () =>
              tell(popup.current?.pop({ title: '请选择', btns: numbers }).finally(popup.current.close)),
            'Popup.isLoginOut': () => tell(logOut.current?.confirm({ content: ['确认退出吗？'] })),
          }}
        />
      </Sample>
      <Sample name="从下方和旁边">
        <Openers
          of={{
            // Called on the component itself, without a ref or the `open` state; setAnswer
            // receives the choice.
            ActionSheet: () => ActionSheet.showActionSheetWithOptions(maps, setAnswer),
            BottomSheet: () => setOpen('sheet'),
            OptionPopover: () => setOpen('popover'),
          }}
        />
      </Sample>
      <Sample name="提示与等待">
        <Openers of={{ globalToast: () => globalToast.show(longText), LoadingOverlay: load }} />
      </Sample>

      <Popup ref={popup} />
      <Popup ref={logOut} isLoginOut />
      <TextConfirmDialog ref={refusal} />
      <AlbumPermissionDialog ref={album} />
      <LoadingOverlay visible={open === 'loading'} text="正在上传" onCancel={close} />
      <BottomSheet visible={open === 'sheet'} onClose={close}>
        <View style={styles.sheet}>
          <Text style={styles.text}>任何内容</Text>
        </View>
      </BottomSheet>
      <OptionPopover
        visible={open === 'popover'}
        dataSource={places}
        value="all"
        position={{ right: 15, top: 50 }}
        onClose={close}
        onPress={setAnswer}
      />
      <ReasonPromptDialog
        visible={open === 'reason'}
        title="删除理由"
        placeholder="请输入删除理由"
        maxLength={200}
        subject="sample"
        onConfirm={async (reason) => {
          // Visibility is held here, so the dialog would stay open after confirming if this call
          // were missing. The reason is then printed as entered.
          close();
          setAnswer(reason);
        }}
        onCancel={close}
      />
      <AlertDialog
        visible={open === 'alert'}
        title="此房源已被设置店铺精选/店铺房源，确定取消收藏？"
        text="（取消后，已设置的房源会在店铺同步下架）"
        onChangeDialog={(isConfirmed) => {
          // Closes whichever way the question was answered, then prints the argument, so that a
          // refusal can be told from a confirmation.
          close();
          setAnswer(isConfirmed);
        }}
      />
    </Samples>
  );
}

const styles = StyleSheet.create({
  answer: { fontSize: text.normal, color: colors.muted },
  text: { padding: space.small, fontSize: 16, color: colors.text },
  sheet: { height: 180, alignItems: 'center', justifyContent: 'center' },
});
