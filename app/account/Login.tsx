import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { useAppEvent } from '../core/events';
import { failureText } from '../core/http/failures';
import { post } from '../core/http/request';
import { httpSetup } from '../core/http/client';
import { isIOS } from '../core/native/playedPhone';
import { screen } from '../core/native/metrics';
import { push } from '../core/navigation/navigation';
import { context } from '../core/session/context';
import { deviceFacts } from '../core/session/device';
import { signIn } from '../core/session/session';
import { loadOr } from '../core/storage/storage';
import { colors, space, text } from '../core/theme/theme';
import { md5Encryption } from '../core/tool/md5Encryption';
import { Agreement } from './credentials/Agreement';
import { CredentialField } from './credentials/CredentialField';
import { type Check, firstFault, phoneChecks } from './credentials/rules';
import { SubmitButton } from './credentials/SubmitButton';

type Form = { phone: string; password: string; isAccepted: boolean };

const checks: Check<Form>[] = [
  ...phoneChecks<Form>(),
  [({ password }) => !password, '请输入密码'],
  [({ isAccepted }) => !isAccepted, '请同意用户协议、隐私政策'],
];

export function Login() {
  const [form, setForm] = useState<Form>({ phone: '', password: '', isAccepted: false });
  const [validateText, setValidateText] = useState('');
  const [isBusy, setIsBusy] = useState(false);

  useEffect(() => {
    // An ended session has blocked every request.
    httpSetup.initInterceptors();
    void loadOr<{ username?: string }>('userInfo', {}).then(({ username }) => {
      if (username) setForm((typed) => ({ ...typed, phone: typed.phone || username }));
    });
  }, []);

  const change = (part: Partial<Form>) => {
    setForm((now) => ({ ...now, ...part }));
    setValidateText('');
  };
  useAppEvent('findCode', (isChanged) => {
    if (isChanged) change({ password: '' });
  });

  async function login() {
    const fault = firstFault(checks, form);
    if (fault) return setValidateText(fault);

    setIsBusy(true);
    try {
      const session = await askForSession(form);
      await signIn(session, form.phone);
    } catch (error) {
      setValidateText(failureText(error));
    }
    setIsBusy(false);
  }

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
      <Text role="heading" style={styles.title}>
        登录Velmora经纪
      </Text>
      <CredentialField
        placeholder="请输入手机号"
        keyboardType="number-pad"
        autoComplete="tel"
        maxLength={11}
        value={form.phone}
        onChange={(phone) => change({ phone })}
      />
      <CredentialField
        placeholder="请输入密码"
        autoComplete="current-password"
        maxLength={16}
        secret
        value={form.password}
        onChange={(password) => change({ password })}
      />
      <View style={styles.line}>
        <Text role="alert" style={styles.fault}>
          {validateText}
        </Text>
        {(!isIOS || context.showRegister) && <Link label="快速注册" onPress={() => push('RegisterForm')} />}
        <Link label="忘记密码" onPress={() => push('FindCode', { phone: form.phone })} />
      </View>
      <SubmitButton
        label="登录"
        busyLabel="登录中"
        isBusy={isBusy}
        isActive={!!form.phone && !!form.password}
        onPress={login}
      />
      <Agreement isAccepted={form.isAccepted} onChange={(isAccepted) => change({ isAccepted })} />
    </ScrollView>
  );
}

async function askForSession({ phone, password }: Form) {
  const { deviceCode, model, brandName, systemName, systemVersion, appVersion } = await deviceFacts();
  const managerSid = await post<string>('/login/login', {
    userName: phone,
    password: md5Encryption(password),
    imeiCode: deviceCode,
    mobileType: model,
    brandName,
    systemVersion: systemName + systemVersion,
    appVersion,
  });
  return { managerSid, imeiCode: deviceCode };
}

const Link = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Text role="link" style={styles.link} onPress={onPress}>
    {label}
  </Text>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.surface },
  content: { flexGrow: 1, padding: 30, paddingTop: screen.statusBarHeight + 90, gap: space.small },
  title: { marginBottom: 36, fontSize: 26, fontWeight: 'bold', color: colors.text },
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: space.medium, marginBottom: space.medium },
  fault: { flex: 1, fontSize: text.small, color: colors.danger },
  link: { fontSize: text.normal, color: colors.muted },
});
