/*
 * Presets the credential field for a phone number, with a number pad, `phoneIn` as cleaner and at
 * most 11 characters.
 */
import { phoneIn } from '../../domain/persons/phoneNumbers';
import { CredentialField } from './CredentialField';

type Props = { value: string; onChange: (phone: string) => void };

export const PhoneField = (props: Props) => (
  <CredentialField
    placeholder="请输入手机号"
    keyboardType="number-pad"
    autoComplete="tel"
    clean={phoneIn}
    maxLength={11}
    {...props}
  />
);
