import { StyleSheet } from 'react-native';

import { colors } from '../../core/theme/theme';
import { Page } from '../page/Page';
import { PageContainer } from '../page/PageContainer';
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
  return title ? (
    <Page title={title}>{page}</Page>
  ) : (
    <PageContainer style={styles.bare}>{page}</PageContainer>
  );
}

const styles = StyleSheet.create({
  bare: { backgroundColor: colors.surface },
});
