import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { InvitationWebPage } from './InvitationWebPage';

/** Invitations that wait for a decision. */
export const ApplicationPage = ({ route }: ScreenProps<'ApplicationPage'>) => (
  <InvitationWebPage path="audit-list" authcode={route.params?.authcode} />
);
