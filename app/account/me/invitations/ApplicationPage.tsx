/*
 * Shows the `audit-list` page of the invitation site with the `authcode` from the route, if there
 * is one.
 */
import type { ScreenProps } from '../../../core/navigation/ScreenProps';
import { InvitationWebPage } from './InvitationWebPage';

export const ApplicationPage = ({ route }: ScreenProps<'ApplicationPage'>) => (
  <InvitationWebPage path="audit-list" authcode={route.params?.authcode} />
);
