/*
 * Asks for consent to the terms and opens the sign-in once it is given. The page decides what
 * agreeing and refusing do, while the dialog shows the text and the two buttons and opens the
 * linked terms itself. Agreeing leaves a lasting mark in storage and tells the rest of the app
 * through an event. Refusing stores nothing, so the question comes up again at the next start.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { emit } from '../core/events';
import { isIOS, isWeb } from '../core/native/platform';
import { leaveApp } from '../core/navigation/hardwareBack';
import { storage } from '../core/storage/storage';
import { ScrollView } from '../core/theme/ScrollView';
import { colors, radius, space, text } from '../core/theme/theme';
import { globalToast } from '../core/toast';
import { Welcome } from './credentials/Welcome';

/** Shown until the terms have been accepted on this phone. */
export function PrivacyAuthorization() {
  const navigation = useNavigation();

  // The order matters. The mark is saved first, so whoever hears the event already finds it in
  // storage; if saving fails, neither the event nor the sign-in follows and the broker stays here.
  async function agree() {
    await storage.save({ key: 'isPrivacyRemind', data: 'READ', expires: null });
    emit('PrivacyAgreed');
    navigation.navigate('Login');
  }

  // Tries to leave the app first; the toast is for the case in which the page is still there
  // afterwards.
  function refuse() {
    leaveApp();
    // iPhones don't let an app close itself.
    if (isIOS && !isWeb) globalToast.show('未同意前无法使用，您可以关闭应用');
  }

  return (
    <Welcome>
      <View style={styles.backdrop}>
        <PrivacyConsentDialog onOk={agree} onRefuse={refuse} />
      </View>
    </Welcome>
  );
}

/**
 * Heading and buttons stand outside the scroller, so both answers stay in view while a long text
 * moves between them.
 */
function PrivacyConsentDialog({ onOk, onRefuse }: { onOk: () => void; onRefuse: () => void }) {
  // The terms open as pages of their own. Coming back from them leads to this question again, as
  // reading them decides nothing.
  const { navigate } = useNavigation();
  return (
    <View role="dialog" aria-label="隐私提示" style={styles.card}>
      <Text role="heading" style={styles.title}>
        隐私提示
      </Text>
      <ScrollView style={styles.scroller} contentContainerStyle={styles.body}>
        <Text style={[styles.text, styles.bold]}>感谢您信任并使用Velmora经纪！</Text>
        <Text style={styles.text}>我们根据最新法律要求，更新了隐私政策，特地向您推送本提示。</Text>
        <Text style={styles.text}>
          我们以严格的安全措施保护您的信息。账号、交易和设备等信息，只在您使用相应功能时按需收集和使用；未经您的授权，我们不会把它们提供给任何第三方。
        </Text>
        <Text style={styles.text}>
          请您充分阅读Velmora经纪的
          <Text role="link" style={styles.link} onPress={() => navigate('userAgreement')}>
            《用户协议》
          </Text>
          和
          <Text role="link" style={styles.link} onPress={() => navigate('PrivacyPolicy')}>
            《隐私政策》
          </Text>
          ，点击“同意”按钮代表您已同意上述协议
        </Text>
      </ScrollView>
      <View style={styles.buttons}>
        <Pressable role="button" style={styles.button} onPress={onRefuse}>
          <Text style={styles.refuse}>不同意</Text>
        </Pressable>
        <Pressable role="button" style={[styles.button, styles.second]} onPress={onOk}>
          <Text style={styles.agree}>同意</Text>
        </Pressable>
      </View>
    </View>
  );
}

/**
 * Holds colour and style but no width, so a line appears just where a style adds one: above the
 * row of buttons and to the left of the second button.
 */
const line = { borderColor: colors.line, borderStyle: 'solid' } as const;
/**
 * The card may shrink and the scroller doesn't grow. On a tall screen the card is therefore as
 * high as its content; on a low one it gives way, and the text scrolls within the height that is
 * left.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 36,
    // Keeps the buttons clear of the phone's own, also in a split screen.
    paddingVertical: 48,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: { flexShrink: 1, borderRadius: radius.large, backgroundColor: colors.surface },
  title: {
    padding: 20,
    paddingBottom: 12,
    textAlign: 'center',
    fontSize: 18,
    fontWeight: 'bold',
    color: colors.text,
  },
  scroller: { flexGrow: 0 },
  body: { paddingHorizontal: 20, paddingBottom: 20, gap: space.small },
  text: { fontSize: text.normal, lineHeight: 22, color: colors.text },
  bold: { fontWeight: 'bold' },
  link: { color: colors.active },
  buttons: { flexDirection: 'row', ...line, borderTopWidth: StyleSheet.hairlineWidth },
  button: { flex: 1, height: 50, alignItems: 'center', justifyContent: 'center' },
  second: { ...line, borderLeftWidth: StyleSheet.hairlineWidth },
  refuse: { fontSize: 16, color: colors.muted },
  agree: { fontSize: 16, color: colors.active },
});
