import { type ReactNode, useContext, useEffect, useRef } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import type { IconName } from '../../core/theme/iconGlyphs';
import { colors, radius, space, text } from '../../core/theme/theme';
import { stateOf } from '../lists/statuses';
import { PagePlaceContext } from './pagePlace';
import type { RecordQuery } from './useRecord';

type Frame = {
  title?: string;
  /** The section's name in the tabs under the bar. */
  tab?: string;
  /** Stands at the right of the title and leads further. */
  more?: { text: string; press: () => void; icon?: IconName };
};

type Props<Data> = Frame &
  (
    | { query?: undefined; children: ReactNode }
    | {
        /** What only this section needs. It loads, fails and is tried again here, and the page stands. */
        query: RecordQuery<Data>;
        /** Said when the server has nothing. Without it the section is then left out. */
        empty?: string;
        children: (record: Data) => ReactNode;
      }
  );

/** A part of a detail, set off from what stands above it if it has a title. */
export function DetailSection<Data>(props: Props<Data>) {
  const { query } = props;
  if (!query) return <Section {...props}>{props.children}</Section>;

  const { record, status, isLoading } = query;
  const { empty, children } = props;
  if (isLoading) {
    return (
      <Section {...props}>
        <ActivityIndicator aria-label="加载中" color={colors.faint} style={styles.state} />
      </Section>
    );
  }
  if (status) {
    const { text: message, hasFailed } = stateOf(status);
    return (
      <Section {...props}>
        <Pressable role="button" disabled={!hasFailed} onPress={query.retry} style={styles.state}>
          <Text style={styles.message}>{message}</Text>
          {hasFailed && <Text style={styles.retry}>重新加载</Text>}
        </Pressable>
      </Section>
    );
  }
  // Still waiting for what it is to ask with.
  if (record === undefined) return null;
  if (!isEmpty(record)) return <Section {...props}>{children(record as Data)}</Section>;
  return (
    empty && (
      <Section {...props}>
        <Text style={[styles.message, styles.state]}>{empty}</Text>
      </Section>
    )
  );
}

function isEmpty(record: unknown) {
  const rows = (record as { items?: unknown } | null)?.items ?? record;
  return !rows || (Array.isArray(rows) && !rows.length);
}

function Section({ title, tab, more, children }: Frame & { children: ReactNode }) {
  const place = useContext(PagePlaceContext);
  const view = useRef<React.ComponentRef<typeof View>>(null);
  useEffect(() => (tab && place ? place.add(tab, view.current!) : undefined), [place, tab]);

  return (
    <View ref={view} style={!!title && styles.section}>
      {!!title && (
        <View style={styles.head}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {more && (
            <Pressable role="button" onPress={more.press} hitSlop={8} style={styles.more}>
              <Text style={styles.moreText}>{more.text}</Text>
              <IconFont name={more.icon ?? 'jiantou'} size={12} color={colors.active} />
            </Pressable>
          )}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { borderTopWidth: 10, borderTopColor: colors.page, paddingBottom: space.medium },
  head: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.medium,
  },
  title: { fontSize: 18, fontWeight: 'bold', color: colors.text },
  more: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  moreText: { fontSize: 13, color: colors.active },
  state: { minHeight: 72, alignItems: 'center', justifyContent: 'center', gap: space.small },
  message: { textAlign: 'center', fontSize: text.normal, color: colors.faint },
  retry: {
    paddingVertical: 6,
    paddingHorizontal: space.medium,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: radius.small,
    fontSize: text.normal,
    color: colors.muted,
  },
});
