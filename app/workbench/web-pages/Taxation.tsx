import { settings } from '../../core/settings';
import { Page } from '../../widgets/page/Page';
import { BridgedWebView } from '../../widgets/web/BridgedWebView';

/** Works out the taxes on a sale, on an outside page. */
export function Taxation() {
  return (
    <Page title="查税费">
      <BridgedWebView source={{ uri: settings.taxPage }} />
    </Page>
  );
}
