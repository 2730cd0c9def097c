import { type ComponentType, type ReactNode, useContext, useEffect, useRef } from 'react';
import { Pressable, type PressableProps, StyleSheet, Text, View, type ViewProps } from 'react-native';

import { IconFont } from '../../core/theme/IconFont';
import type { IconName } from '../../core/theme/iconGlyphs';
import { colors, space, text } from '../../core/theme/theme';
import { ThemedButton } from '../buttons/ThemedButton';
import { ScreenBoundary } from '../page/failures/ScreenBoundary';
import { StatusView } from '../page/status/StatusView';
import { PagePlaceContext } from './page/pagePlace';
import type { RecordQuery } from './useRecord';

type Frame = {
  title?: string;
  /** The section's name in the tabs that lead to it, if it has one. */
  tab?: string;
  /** Shown to the right of the title. */
  more?: { text: string; icon?: IconName; press: () => void };
  /** Shown instead of `more`, for more than a single entry. */
  right?: ReactNode;
};

type Props<Data> = Frame &
  (
    | { query?: undefined; children: ReactNode }
    | {
        /**
         * A query that only this section needs. While it loads, and if it fails, the rest
         * of the page still shows.
         */
        query: RecordQuery<Data>;
        /** Shown if the server has no data. Without this text the section is then left out. */
        empty?: string;
        /** A button below that text. */
        add?: { text: string; press: () => void } | false;
        children: (record: Data) => ReactNode;
      }
  );

/** A section of a detail page. One with a title is set apart from the section above. */
export function DetailSection<Data>(props: Props<Data>) {
  const { query } = props;
  if (!query) return <Section {...props}>{props.children}</Section>;

  const { record, status, isLoading, retry } = query;
  if (isLoading || status) {
    return (
      <Section {...props}>
        <View style={styles.state}>
          <StatusView small loading={isLoading} status={status} onRetry={retry} />
        </View>
      </Section>
    );
  }
  // The fields of its request aren't known yet, so nothing has been asked.
  if (record === undefined) return null;

  const { empty, add, children } = props;
  if (record !== null && !isEmpty(record)) return <Section {...props}>{children(record)}</Section>;
  if (!empty) return null;
  return (
    <Section {...props}>
      <View style={styles.state}>
        <Text style={styles.empty}>{empty}</Text>
        {add && (
          <ThemedButton type="vacuity" width={90} height={30} style={styles.add} onPress={add.press}>
            {add.text}
          </ThemedButton>
        )}
      </View>
    </Section>
  );
}

/** The data may be a list, a page of a list or a single record. */
function isEmpty(record: unknown) {
  const { items: rows = record } = record as { items?: unknown };
  return rows === null || (Array.isArray(rows) && !rows.length);
}

function Section({ title, tab, more, right, children }: Frame & { children: ReactNode }) {
  const place = useContext(PagePlaceContext);
  const view = useRef<React.ComponentRef<typeof View>>(null);
  useEffect(() => (tab && place ? place.add(tab, view.current!) : undefined), [place, tab]);

  // A heading with an arrow can be tapped anywhere. For screen readers there is only the button.
  const leadsOn = !!more && !more.icon;
  const Head: ComponentType<PressableProps & ViewProps> = leadsOn ? Pressable : View;
  return (
    <View collapsable={false} ref={view} style={!!title && styles.section}>
      {!!title && (
        <Head {...(leadsOn && { accessible: false, tabIndex: -1, onPress: more.press })} style={styles.head}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {right}
          {more && (
            <ThemedButton type="view" onPress={more.press}>
              <View style={styles.more}>
                <Text style={styles.moreText}>{more.text}</Text>
                <IconFont name={more.icon ?? 'jiantou'} size={12} color={colors.active} />
              </View>
            </ThemedButton>
          )}
        </Head>
      )}
      <ScreenBoundary part="section">{children}</ScreenBoundary>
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
  state: { minHeight: 64, justifyContent: 'center' },
  add: { alignSelf: 'center', marginTop: space.medium, borderColor: colors.prompt },
  empty: { textAlign: 'center', fontSize: text.normal, color: colors.faint },
});
