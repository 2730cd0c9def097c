import { settings } from '../../core/settings';
import { Page } from '../../widgets/page/Page';
import { BridgedWebView } from '../../widgets/web/BridgedWebView';

/** What the taxes on a sale come to, by an outside site. */
export function Taxation() {
  return (
    <Page title="查税费">
      <BridgedWebView source={{ uri: settings.taxPage }} />
    </Page>
  );
}
