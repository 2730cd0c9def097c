/*
 * Shows the settings: two switches, rows that open other screens, the size of the cache, the
 * version, and the two ways to end the session. The state of the switches lives in their hooks,
 * and the size of the cache in a query. Ending the session and looking for an update are only
 * announced as app events, which other code handles. Both ways out ask first and then emit the
 * same `Logout`.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { emit, useAppEvent } from '../../core/events';
import { appCache } from '../../core/native/appCache';
import { push } from '../../core/navigation/navigation';
import { appVersion } from '../../core/session/device';
import { useRights } from '../../core/session/permissions';
import { IconFont } from '../../core/theme/IconFont';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors, radius, space, text } from '../../core/theme/theme';
import { globalToast, toastFailure } from '../../core/toast';
import { sendBuryingPointAndSave } from '../../core/usage';
import { confirm } from '../../widgets/dialogs/confirm';
import { Popup, type PopupRef } from '../../widgets/dialogs/Popup';
import { Page } from '../../widgets/page/Page';
import { MenuCard, MenuRow, MenuSwitch } from './MenuRow';
import { useOrderTake } from './useOrderTake';
import { useRecommendations } from './useRecommendations';

export function Setting() {
  const rights = useRights();
  const orderTake = useOrderTake();
  const recommendations = useRecommendations();
  const popup = useRef<PopupRef>(null);
  // The version row only emits `UpgradeChange`. This event is the reply when there is nothing to
  // update, and without the toast the tap would seem to do nothing.
  useAppEvent('versionUpdateHide', () => globalToast.show('当前已是最新版本，无需更新'));

  function changePassword() {
    sendBuryingPointAndSave('MY', 'SET_UP', '进入修改密码');
    push('ModifyCode');
  }

  function askToLeave() {
    const leave = () => {
      // Closed first, because listeners to `Logout` may take this screen away, and the ref would
      // then be empty.
      popup.current?.close();
      emit('Logout');
    };
    // The promise is dropped on purpose: a yes arrives through `callback`, and after a no there is
    // nothing to do.
    void popup.current?.confirm({
      content: <LeaveQuestion />,
      cancel: { text: '取消', style: { color: colors.muted } },
      ok: { text: '确认', style: { color: colors.active }, callback: leave },
    });
  }

  return (
    <Page title="设置" background={colors.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <MenuCard>
          {rights.holds('KIV_ORDER_TAKE') && (
            <MenuSwitch label="接收平台分客" isOn={orderTake.isOn} onChange={orderTake.change} />
          )}
          <MenuRow label="修改密码" onPress={changePassword} />
          <MenuRow label="用户协议" onPress={() => push('userAgreement')} />
          <MenuRow label="隐私政策" onPress={() => push('PrivacyPolicy')} />
          <MenuSwitch label="个性化推荐" isOn={recommendations.isOn} onChange={recommendations.change} />
          <CacheRow />
          <MenuRow label="版本更新" detail={appVersion} onPress={() => emit('UpgradeChange', 'setting')} />
          <MenuRow label="删除账号" onPress={askToDelete} />
        </MenuCard>
        <Pressable
          role="button"
          onPress={askToLeave}
          style={({ pressed }) => [styles.leave, pressed && styles.pressed]}
        >
          <Text style={styles.leaveText}>退出登录</Text>
        </Pressable>
      </ScrollView>
      <Popup ref={popup} isLoginOut />
    </Page>
  );
}

function CacheRow() {
  const queryClient = useQueryClient();
  const queryKey = ['appCacheSize'];
  // `size` is undefined while it loads and also if the phone can't tell it. The row then stands
  // without a detail.
  const { data: size } = useQuery({ queryKey, queryFn: appCache.size });

  async function clear() {
    sendBuryingPointAndSave('MY', 'SET_UP', '点击清除缓存');
    try {
      // Has to be awaited before the next two lines. If it fails, they are skipped: the old size
      // stays and the failure is shown instead of the success.
      await appCache.clear();
      // Enters the 0 directly, so the row changes at once without asking the phone again. The key
      // must be the one that the query above uses.
      queryClient.setQueryData(queryKey, 0);
      globalToast.show('清除缓存成功');
    } catch (error) {
      toastFailure(error);
    }
  }

  // Compared with undefined because 0 is a real size: after clearing, the row shows "0M", where a
  // plain truth test would leave it blank.
  return <MenuRow label="清除缓存" detail={size === undefined ? '' : size + 'M'} onPress={clear} />;
}

/**
 * Lives outside the component because it needs neither its state nor its popup. A yes ends the
 * session with the same event as the exit button. According to the question, the data are cleared
 * only if he doesn't sign in again within 7 days.
 */
async function askToDelete() {
  const isSure = await confirm({
    title: '确定清空账号吗？',
    content: '确定删除后，如果7天内没有重新登录过，将会清空您账号的所有数据，请谨慎操作！',
    cancelText: '不删除',
    okText: '确定删除',
  });
  if (isSure) emit('Logout');
}

const LeaveQuestion = () => (
  <View style={styles.question}>
    <IconFont name="jingshi" size={20} color={colors.price} />
    <Text style={styles.questionText}>确认退出吗？</Text>
  </View>
);

const styles = StyleSheet.create({
  content: { gap: space.medium, padding: space.medium },
  leave: {
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.large,
    backgroundColor: colors.surface,
  },
  pressed: { opacity: 0.7 },
  leaveText: { fontSize: text.medium, color: colors.text },
  question: { flexDirection: 'row', alignItems: 'center', gap: space.small, paddingVertical: space.small },
  questionText: { fontSize: 16, color: colors.text },
});
