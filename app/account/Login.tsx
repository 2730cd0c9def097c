/*
 * Lays out the sign-in page, while useSignInForm holds the values, runs the checks and sends the
 * request. The page adds one check of its own, the consent to the terms. Text fields are bound by
 * name through field, and the other inputs write through change. The button, the password field
 * and the agreement row lead to the same submit, so the checks can't be bypassed by choosing
 * another of them.
 */
import { Image, KeyboardAvoidingView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isIOS, isWeb } from '../core/native/platform';
import { push } from '../core/navigation/navigation';
import { context } from '../core/session/context';
import { usePracticeBrokers } from '../core/session/usePracticeBrokers';
import { ScrollView } from '../core/theme/ScrollView';
import { colors, text } from '../core/theme/theme';
import type { Check } from '../widgets/forms/checks';
import { Agreement } from './credentials/Agreement';
import { CredentialField } from './credentials/CredentialField';
import { PhoneField } from './credentials/PhoneField';
import { SubmitButton } from './credentials/SubmitButton';
import { type SignInForm, useSignInForm } from './credentials/useSignInForm';
import { ValidationLine } from './credentials/ValidationLine';
import { Welcome } from './credentials/Welcome';

/**
 * The test in the middle returns true for a fault: with the box unticked, !isAccepted is true and
 * the text is shown.
 */
const agreementCheck: Check<SignInForm> = [
  'isAccepted',
  (isAccepted) => !isAccepted,
  '请同意用户协议、隐私政策',
];

/**
 * The link for registering is hidden on iOS unless context.showRegister is set; on other platforms
 * it is there regardless.
 */
export function Login() {
  const { form, change, field, validateText, isBusy, isComplete, submit } = useSignInForm({
    checks: [agreementCheck],
  });
  // Fills in phone and password but leaves the consent as it is, so a practice broker has to tick
  // the box too.
  usePracticeBrokers((phone, password) => change({ phone, password }));
  // Used as paddingTop, which replaces the general padding of 30 at the top instead of adding to
  // it: an inset of 47 gives 47, not 77.
  const { top } = useSafeAreaInsets();

  return (
    <Welcome>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <ScrollView contentContainerStyle={[styles.content, { paddingTop: top }]}>
          <View style={isWeb ? styles.spareAir : styles.air} />
          <Image source={require('../assets/img/start/start.png')} style={styles.mark} />
          <Text role="heading" style={styles.title}>
            登录Velmora经纪
          </Text>
          <PhoneField {...field('phone')} />
          <CredentialField
            placeholder="请输入密码"
            autoComplete="current-password"
            maxLength={16}
            secret
            onSubmitEditing={submit}
            {...field('password')}
          />
          <ValidationLine text={validateText}>
            {(!isIOS || context.showRegister) && (
              <Link label="快速注册" onPress={() => push('RegisterForm')} />
            )}
            <Link label="忘记密码" onPress={() => push('FindCode', { phone: form.phone })} />
          </ValidationLine>
          <SubmitButton
            label="登录"
            busyLabel="登录中"
            isBusy={isBusy}
            isActive={isComplete}
            onPress={submit}
          />
          <Agreement
            isAccepted={form.isAccepted}
            onChange={(isAccepted) => change({ isAccepted })}
            onEnter={submit}
          />
        </ScrollView>
      </KeyboardAvoidingView>
    </Welcome>
  );
}

/**
 * The padding in the style enlarges the area that takes the touch, which the small text alone
 * would leave narrow.
 */
const Link = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Text role="link" style={styles.link} onPress={onPress}>
    {label}
  </Text>
);

/**
 * The content grows to the height of the page, which gives spareAir something to share: it starts
 * at 12, takes what is left over and stops at 60. Longer content scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, padding: 30, gap: 12 },
  air: { height: 60 },
  // A browser leaves less room, and the practice brokers stand below the page.
  spareAir: { flexGrow: 1, flexBasis: 12, maxHeight: 60 },
  // The picture has a margin of its own.
  mark: { width: 84, height: 84, marginLeft: -11 },
  title: { marginTop: 4, marginBottom: 24, fontSize: 26, fontWeight: 'bold', color: colors.text },
  link: { paddingVertical: 8, fontSize: text.normal, color: colors.muted },
});
