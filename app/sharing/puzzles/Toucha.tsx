/*
 * Shows a single picture on a page, to be moved and zoomed by `ZoomCell`.
 */
import type { ScreenProps } from '../../core/navigation/ScreenProps';
import { Page } from '../../widgets/page/Page';
import { ZoomCell } from './ZoomCell';

export const Toucha = ({ route }: ScreenProps<'Toucha'>) => (
  <Page>
    <ZoomCell uri={route.params.uri} />
  </Page>
);
