/*
 * Lets a signed-in broker replace his password. The page supplies the fields and hands
 * usePasswordForm the checks, the request, the success text and the step that follows. A
 * successful change ends in signOut, which sends him back to the sign-in; after a refusal the form
 * keeps its input for another try.
 */
import { StyleSheet, Text } from 'react-native';

import { emit } from '../core/events';
import { insist } from '../core/http/request';
import { colors } from '../core/theme/theme';
import { pause } from '../core/time/timers';
import { md5Encryption } from '../core/tool/md5Encryption';
import { passwordRule } from '../domain/persons/passwordRule';
import type { Check } from '../widgets/forms/checks';
import { CredentialField } from './credentials/CredentialField';
import { CredentialPage } from './credentials/CredentialPage';
import { NewPasswordField } from './credentials/NewPasswordField';
import { PASSWORD_HINT, WEAK_PASSWORD } from './credentials/rules';
import { SubmitButton } from './credentials/SubmitButton';
import { usePasswordForm } from './credentials/usePasswordForm';
import { ValidationLine } from './credentials/ValidationLine';

/**
 * Serves as the starting values and, through typeof, as the type of the form, so a new field is
 * added here first.
 */
const empty = { passwordOld: '', passwordNew: '', passwordAgain: '' };

/**
 * Runs from the old password to the repetition, and the first fault wins. An empty new password is
 * reported as missing, not as weak, because that check stands before the rule. The last test takes
 * the whole form as its second argument to compare two fields.
 */
const checks: Check<typeof empty>[] = [
  ['passwordOld', (password) => !password, '请输入原密码'],
  ['passwordNew', (password) => !password, '请输入新密码'],
  ['passwordNew', (password) => !passwordRule(password), WEAK_PASSWORD],
  ['passwordAgain', (password) => !password, '请确认新密码'],
  ['passwordAgain', (password, { passwordNew }) => password !== passwordNew, '两次密码不一致'],
];

/**
 * Sends digests of the old and the new password. The repetition stays behind, as it has done its
 * work in the checks. The signal lets the form break off the request.
 */
function changePassword({ passwordOld, passwordNew }: typeof empty, signal: AbortSignal) {
  const digests = { oldPswMd5: md5Encryption(passwordOld), newPswMd5: md5Encryption(passwordNew) };
  return insist('post', '/security/personal/updatePsw', digests, '密码修改失败', signal);
}

/**
 * Leaves the success text on screen for a second before the logout takes the page away. The test
 * relies on findCode being heard before Logout.
 */
async function signOut() {
  await pause(1000);
  emit('findCode', true);
  emit('Logout');
}

/** The broker has to sign in again with the new password. */
export function ModifyCode() {
  const { field, validateText, isBusy, submit } = usePasswordForm(empty, {
    checks,
    about: '修改密码',
    send: changePassword,
    doneText: '密码修改成功,请重新登录账号',
    leave: signOut,
  });
  return (
    <CredentialPage title="修改密码">
      <CredentialField
        placeholder="请输入原密码"
        autoComplete="current-password"
        maxLength={16}
        secret
        {...field('passwordOld')}
      />
      <NewPasswordField placeholder="请输入新密码" maxLength={16} canReveal {...field('passwordNew')} />
      <NewPasswordField
        placeholder="请确认新密码"
        maxLength={16}
        canReveal
        onSubmitEditing={submit}
        {...field('passwordAgain')}
      />
      <Text style={styles.hint}>{PASSWORD_HINT}</Text>
      <ValidationLine text={validateText} />
      <SubmitButton label="确认" busyLabel="保存中" isBusy={isBusy} onPress={submit} />
    </CredentialPage>
  );
}

const styles = StyleSheet.create({ hint: { fontSize: 13, lineHeight: 18, color: colors.muted } });
