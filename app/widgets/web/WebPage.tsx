import { StyleSheet, View } from 'react-native';

import { screen } from '../../core/native/metrics';
import { colors } from '../../core/theme/theme';
import { Page } from '../page/Page';
import { BridgedWebView, type BridgedWebViewProps } from './BridgedWebView';

type Props = Pick<
  BridgedWebViewProps,
  'ref' | 'base' | 'onLoadEnd' | 'onMessage' | 'mayOpen' | 'onHistory'
> & {
  /** Left out for pages that draw their own header. */
  title?: string;
  /** One of the environment's hosts in `context`. */
  host: string;
  path: string;
};

/** A whole screen that shows one page of the platform, always fetched anew. */
export function WebPage({ title, host, path, ...conversation }: Props) {
  const source = {
    // Some hosts are written with a closing slash.
    uri: host.replace(/\/$/, '') + path,
    method: 'GET',
    headers: { 'Cache-Control': 'no-cache' },
  };
  const page = <BridgedWebView source={source} hasBackButton={!title} {...conversation} />;
  return title ? <Page title={title}>{page}</Page> : <View style={styles.bare}>{page}</View>;
}

const styles = StyleSheet.create({
  bare: {
    flex: 1,
    paddingTop: screen.statusBarHeight,
    paddingBottom: screen.statusButtonHeight,
    backgroundColor: colors.surface,
  },
});
