/*
 * Shows the two legal texts as web pages; the host is read at render time, not at import.
 */
import { context } from '../core/session/context';
import { WebPage } from '../widgets/web/WebPage';

export const UserAgreement = () => (
  <WebPage title="用户协议" host={context.webViewBaseURL} path="/mobile/davur/userAgreement.html" />
);

export const PrivacyPolicy = () => (
  <WebPage title="隐私政策" host={context.webViewBaseURL} path="/mobile/davur/privacyPolicy.html" />
);
