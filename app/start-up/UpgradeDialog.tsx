/*
 * Shows the number and notes of a new version in a window, with a button that opens the download
 * address and, unless the upgrade is required, one that declines. It keeps no state and its window
 * is always visible, so it stays until the parent stops drawing it. Opening the address doesn't
 * close it or tell the parent.
 */
import { Image, Linking, StyleSheet, Text, View } from 'react-native';

import { systemAlert } from '../core/native/alert';
import { ScrollView } from '../core/theme/ScrollView';
import { colors, radius, space, text } from '../core/theme/theme';
import type { Upgrade } from '../domain/replies/phones';
import { ThemedButton } from '../widgets/buttons/ThemedButton';
import { AppWindow } from '../widgets/dialogs/windows/AppWindow';
import { Backdrop } from '../widgets/dialogs/windows/Backdrop';

/**
 * `onChangeVersion` is called only by the button that declines, so never for a required upgrade.
 */
type Props = { uploadData: Upgrade; onChangeVersion: () => void };

/** Offers a new version. A required one can't be declined. */
export function UpgradeDialog({ uploadData, onChangeVersion }: Props) {
  // Without the default, a missing version would be shown as `Vundefined`.
  const { newVersion = '', updateTips, downloadUrl, forceUpdate } = uploadData;
  // Any other value, also a missing one, leaves the upgrade optional. The second button then
  // shares the row, 48% each with a gap between, instead of filling it.
  const isForced = forceUpdate === 'FORCE';

  return (
    <AppWindow visible>
      {/* No Enter that was meant for something else presses a button here. */}
      <Backdrop isDark={false} />
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <Image source={require('../assets/img/upgrade/version.png')} style={styles.picture} />
          <View style={styles.titleRow}>
            <Text role="heading" style={styles.title}>
              发现新版本
            </Text>
            <Text style={styles.tag}>{'V' + newVersion}</Text>
          </View>
          <Text style={styles.label}>更新内容：</Text>
          <ScrollView style={styles.tipsBox}>
            <Text style={styles.tips}>{updateTips}</Text>
          </ScrollView>
          <View style={styles.buttons}>
            {!isForced && (
              <ThemedButton width="48%" onPress={onChangeVersion}>
                暂不升级
              </ThemedButton>
            )}
            <ThemedButton
              type="highlight"
              width={isForced ? '100%' : '48%'}
              onPress={() => openStore(downloadUrl)}
            >
              立即升级
            </ThemedButton>
          </View>
        </View>
      </View>
    </AppWindow>
  );
}

/**
 * Opens the address outside the app, and shows an alert if that fails.
 */
async function openStore(url?: string) {
  // A missing or empty address gives `false` without a call, and a rejected call is turned into
  // `false` too, so both end in the same alert.
  const isOpen = !!url && (await Linking.openURL(url).catch(() => false));
  // Compared with `false` itself, so that a call that resolves without a value still counts as
  // opened.
  if (isOpen === false) systemAlert('当前版本不支持更新');
}

/**
 * The picture is placed relative to the card and stands out 24 above its edge. The notes scroll
 * beyond a height of 180, about eight lines of 22, so that long ones don't push the buttons off
 * the screen.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    padding: space.large * 1.5,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: {
    padding: space.large,
    gap: space.small,
    borderRadius: radius.large,
    backgroundColor: colors.surface,
  },
  picture: { position: 'absolute', top: -24, right: 12, width: 96, height: 96 },
  // Ends before the picture: on a narrow phone the version goes on a line of its own.
  titleRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: space.small,
    paddingRight: 84,
  },
  title: { fontSize: text.title, fontWeight: 'bold', color: colors.text },
  tag: {
    paddingHorizontal: space.small,
    borderRadius: radius.medium,
    overflow: 'hidden',
    fontSize: text.small,
    lineHeight: 18,
    color: colors.surface,
    backgroundColor: colors.active,
  },
  label: { marginTop: space.medium, fontSize: text.normal, color: colors.text },
  tipsBox: { maxHeight: 180 },
  tips: { fontSize: text.normal, lineHeight: 22, color: colors.muted },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: space.medium },
});
