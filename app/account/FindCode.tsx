/*
 * Joins two flows that share one form. Asking for a code goes from askForCode through the puzzle
 * to sendCode, and confirming goes through usePasswordForm, which gets the checks, the request and
 * the way out from here. The countdown blocks further requests for a code while it runs. A fault
 * in the input shows in the validation line for both flows, whereas a code that couldn't be sent
 * is reported as a toast.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { emit } from '../core/events';
import { insist, post } from '../core/http/request';
import { closeRoute } from '../core/navigation/navigation';
import type { ScreenProps } from '../core/navigation/ScreenProps';
import { colors, text } from '../core/theme/theme';
import { pause } from '../core/time/timers';
import { useCountdown } from '../core/time/useCountdown';
import { globalToast, toastFailure } from '../core/toast';
import { passwordRule } from '../domain/persons/passwordRule';
import { type Check, firstFault } from '../widgets/forms/checks';
import { CredentialField } from './credentials/CredentialField';
import { CredentialPage } from './credentials/CredentialPage';
import { NewPasswordField } from './credentials/NewPasswordField';
import { PhoneField } from './credentials/PhoneField';
import { phoneChecks, WEAK_PASSWORD } from './credentials/rules';
import { SubmitButton } from './credentials/SubmitButton';
import { usePasswordForm } from './credentials/usePasswordForm';
import { ValidationLine } from './credentials/ValidationLine';
import { PuzzleDialog } from './puzzle/PuzzleDialog';

type Form = { phone: string; code: string; password: string };

/**
 * The order decides which text the broker reads, as one fault is shown at a time. An empty
 * password also breaks the password rule, so the check for emptiness has to stand before it.
 */
const checks: Check<Form>[] = [
  ...phoneChecks<Form>(),
  ['code', (code) => !code, '请输入短信验证码'],
  ['password', (password) => !password, '请设置新密码'],
  ['password', (password) => !passwordRule(password), WEAK_PASSWORD],
];

const RESEND_AFTER = 60;

/** Sets a new password for a broker who can't sign in. A text message proves who he is. */
export function FindCode({ route }: ScreenProps<'FindCode'>) {
  const [isPuzzleOpen, setIsPuzzleOpen] = useState(false);
  const countdown = useCountdown({ from: RESEND_AFTER });
  // The sign-in page hands over the phone typed there; opened without params, the field starts
  // empty.
  const { form, field, validateText, setValidateText, isBusy, submit } = usePasswordForm<Form>(
    { phone: route.params?.phone ?? '', code: '', password: '' },
    {
      checks,
      about: '找回密码',
      send: (filled, signal) => insist('post', '/login/retrievePass', filled, '密码修改失败', signal),
      doneText: '密码修改成功',
      leave,
    },
  );

  // The pause leaves the success text half a second before the page goes. Closing by key aims at
  // this page, whatever has been opened on top of it in the meantime.
  async function leave() {
    await pause(500);
    emit('findCode', true);
    closeRoute(route.key);
  }

  // Checks the phone alone. The code and the password are normally still empty at this point, so
  // the full list would refuse each first request.
  function askForCode() {
    const fault = firstFault(phoneChecks<Form>(), form);
    if (fault) setValidateText(fault);
    else setIsPuzzleOpen(true);
  }

  async function sendCode() {
    setIsPuzzleOpen(false);
    globalToast.show('验证通过');
    // Starts before the request is sent, so that a second tap can't ask for another message while
    // the first is under way.
    countdown.start();
    try {
      await post('/login/sendSmsCode', { phone: form.phone });
    } catch (error) {
      // Otherwise a broker whose request failed would have to wait out the 60 seconds before he
      // could try again.
      countdown.stop();
      toastFailure(error);
    }
  }

  // Compared with undefined because 0 still counts as running: at 59 the label reads 60s, at 0 it
  // reads 1s. At 60 the label is still the first one, though it can no longer be pressed.
  const isCounting = countdown.left !== undefined;
  return (
    <CredentialPage title="找回密码">
      <PhoneField {...field('phone')} />
      <CredentialField
        placeholder="请输入短信验证码"
        keyboardType="number-pad"
        autoComplete="one-time-code"
        {...field('code')}
      >
        <Text
          role="button"
          aria-disabled={isCounting}
          onPress={isCounting ? undefined : askForCode}
          style={[styles.resend, isCounting && styles.counting]}
        >
          {resendLabel(countdown.left)}
        </Text>
      </CredentialField>
      <NewPasswordField
        placeholder="请设置新密码"
        maxLength={16}
        canReveal
        onSubmitEditing={submit}
        {...field('password')}
      />
      <ValidationLine text={validateText} />
      <SubmitButton label="确认" busyLabel="保存中" isBusy={isBusy} onPress={submit} />
      <PuzzleDialog visible={isPuzzleOpen} onPass={sendCode} onClose={() => setIsPuzzleOpen(false)} />
    </CredentialPage>
  );
}

// The countdown shows from its first tick on.
const resendLabel = (left = RESEND_AFTER) => (left < RESEND_AFTER ? `重新发送(${left + 1}s)` : '获取验证码');

/**
 * Digits of equal width keep the label from shifting as it counts down.
 */
const styles = StyleSheet.create({
  resend: { paddingVertical: 8, fontSize: text.normal, color: colors.active, fontVariant: ['tabular-nums'] },
  counting: { color: colors.faint },
});
