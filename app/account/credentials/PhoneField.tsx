import { localPhone } from '../../domain/persons/phoneNumbers';
import { CredentialField } from './CredentialField';

type Props = { value: string; onChange: (phone: string) => void };

export const PhoneField = (props: Props) => (
  <CredentialField
    placeholder="请输入手机号"
    keyboardType="number-pad"
    autoComplete="tel"
    clean={localPhone}
    maxLength={11}
    {...props}
  />
);
