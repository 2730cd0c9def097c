/*
 * Runs the shared sign-in with the data of a new broker and treats one particular refusal as
 * success. `submit` checks the fields and sends them. An accepted login signs the broker in
 * without reaching `onFailure`, while the refusal for a pending review brings a toast and closes
 * the screen.
 */
import { Explained, Interrupted, Refused } from '../core/http/failures';
import { closeRoute } from '../core/navigation/navigation';
import type { ScreenProps } from '../core/navigation/ScreenProps';
import { settings } from '../core/settings';
import { pause } from '../core/time/timers';
import { globalToast } from '../core/toast';
import { CredentialPage } from './credentials/CredentialPage';
import { NewPasswordField } from './credentials/NewPasswordField';
import { PhoneField } from './credentials/PhoneField';
import { SubmitButton } from './credentials/SubmitButton';
import { useSignInForm } from './credentials/useSignInForm';
import { ValidationLine } from './credentials/ValidationLine';

/** Applies for an account. A broker who already has one is signed in. */
export function RegisterForm({ route }: ScreenProps<'RegisterForm'>) {
  const { field, validateText, isBusy, isComplete, submit } = useSignInForm({
    isApplication: true,
    // Whatever is thrown here ends up in the validation line and leaves the input in place.
    // Returning normally counts as sent, and the password is then cleared.
    async onFailure(error) {
      if (error instanceof Interrupted) throw new Explained('已停止等待，注册申请可能已经提交');
      const isUnderReview = error instanceof Refused && error.status === settings.applicationUnderReview;
      if (!isUnderReview) throw error;
      globalToast.show('提交注册成功，请等待审核结果');
      // `submit` waits for this, so the form stays busy and can't send the application twice
      // before it closes.
      await pause(1000);
      closeRoute(route.key);
    },
  });

  return (
    <CredentialPage title="注册">
      <PhoneField {...field('phone')} />
      <NewPasswordField
        placeholder="请输入密码"
        maxLength={12}
        onSubmitEditing={submit}
        {...field('password')}
      />
      <ValidationLine text={validateText} />
      <SubmitButton label="注册" busyLabel="注册中" isBusy={isBusy} isActive={isComplete} onPress={submit} />
    </CredentialPage>
  );
}
