import type { Ref } from 'react';
import { StyleSheet, type View, type ViewProps } from 'react-native';

import * as detail from '../../../../phone/leads/BundledCluesDetailView';
import * as list from '../../../../phone/leads/BundledCluesView';
import { nativeView } from './nativeView';

type ViewRef = { ref?: Ref<React.ComponentRef<typeof View>> };

const List = nativeView<ViewProps & ViewRef>('BundledCluesView', list.BundledCluesView);
const Detail = nativeView<ViewProps & ViewRef & { detailData: string }>(
  'BundledCluesDetailView',
  detail.BundledCluesDetailView,
);

// Both fill their box, and raise events for what is tapped in them.

/** The lead packages that the broker has bought, with their latest leads. */
export const BundledCluesView = ({ ref }: ViewRef) => <List ref={ref} style={styles.filling} />;

/** One package with all its leads. */
export const BundledCluesDetailView = ({ ref, detailData }: ViewRef & { detailData: string }) => (
  <Detail ref={ref} detailData={detailData} style={styles.filling} />
);

const styles = StyleSheet.create({ filling: { flex: 1 } });
