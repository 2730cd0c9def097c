import type { ComponentProps } from 'react';

import { isIOS } from '../../core/native/platform';
import { narrowed } from '../../domain/copiedSigns';
import { CredentialField } from './CredentialField';

type Props = Omit<
  ComponentProps<typeof CredentialField>,
  'secret' | 'clean' | 'keyboardType' | 'autoComplete'
>;

/** Hidden boxes offer Latin signs only. Whatever else he could type here, he couldn't at the sign-in. */
const latin = (typed: string) =>
  narrowed(typed)
    .replace(/[^ -~]/g, '')
    .trim();

export const NewPasswordField = (props: Props) => (
  <CredentialField
    secret
    clean={latin}
    // Android's `visible-password` would uncover a hidden text.
    keyboardType={isIOS ? 'ascii-capable' : undefined}
    autoComplete="new-password"
    {...props}
  />
);
