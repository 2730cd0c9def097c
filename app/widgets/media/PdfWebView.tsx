/*
 * Shows the PDF at the address in the route's `url` param, in a web view on a titled page.
 */
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { Page } from '../page/Page';
import { BridgedWebView } from '../web/BridgedWebView';

export const PdfWebView = ({ route }: ScreenProps<'PdfWebView'>) => (
  <Page title="PDF预览">
    <BridgedWebView source={{ uri: route.params.url }} />
  </Page>
);
