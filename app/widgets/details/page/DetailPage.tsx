import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { failureText } from '../../../core/http/failures';
import { screen } from '../../../core/native/metrics';
import { colors } from '../../../core/theme/theme';
import { globalToast } from '../../../core/toast';
import { PullToRefresh } from '../../lists/pulling/PullToRefresh';
import { useIsFront } from '../../page/front/useIsFront';
import { useWhenInFront } from '../../page/front/useWhenInFront';
import { reasonOf } from '../../page/status/statuses';
import { StatusView } from '../../page/status/StatusView';
import type { RecordQuery } from '../useRecord';
import { PageEnd } from './PageEnd';
import { createPagePlace, PagePlaceContext } from './pagePlace';
import { SectionTabs, TABS_HEIGHT } from './SectionTabs';
import { BAR_HEIGHT, TopBar, type TopBarProps } from './TopBar';

export type DetailHandle = { scrollToStart: () => void };

type Props<Data> = Omit<TopBarProps, 'isOverMedia'> & {
  query: Omit<RecordQuery<Data>, 'change' | 'replace'>;
  /** Pictures at the head of the page. The bar lies over them and is see-through until the broker scrolls. */
  media?: (record: Data) => ReactNode;
  /** Stays under the page. */
  footer?: (record: Data) => ReactNode;
  /** A tab area that fills the window once the broker has scrolled to it. Its lists scroll by themselves. */
  end?: (record: Data) => ReactNode;
  /** Hears which section the broker jumps to. */
  onTabPress?: (tab: string) => void;
  /** The sections. */
  children: (record: Data) => ReactNode;
  ref?: Ref<DetailHandle>;
};

/** A record of the server, page long. Everything on it is drawn once the record is there, and stays from then on. */
export function DetailPage<Data>({
  query,
  media,
  footer,
  end,
  children,
  onTabPress,
  ref,
  ...bar
}: Props<Data>) {
  const { record, failure } = query;
  const hasRecord = record !== undefined && record !== null;
  const isOverMedia = hasRecord && !!media;
  const [place] = useState(() => createPagePlace(TABS_HEIGHT + (media ? BAR_HEIGHT : 0)));

  const scrollToStart = useWhenInFront(() => place.scrollTo(0, false));
  useImperativeHandle(ref, () => ({ scrollToStart }));

  const isFront = useIsFront();
  const tellFailure = useEffectEvent(() => {
    // In passing: it may be loaded again because something else went wrong, which is being told.
    const text = failure && failureText(failure);
    if (text && hasRecord && isFront) globalToast.remark(text);
  });
  useEffect(() => tellFailure(), [failure]);

  return (
    <PagePlaceContext value={place}>
      <View style={styles.page}>
        <View style={[styles.window, !isOverMedia && styles.underBar]}>
          {hasRecord ? (
            <ScrollView
              ref={(handle) => place.attachScroller(handle)}
              refreshControl={<PullToRefresh refreshing={query.isPulled} onRefresh={query.pull} />}
              onScroll={({ nativeEvent: { contentOffset, layoutMeasurement, contentSize } }) =>
                place.scrolled(contentOffset.y, layoutMeasurement.height, contentSize.height)
              }
              scrollEventThrottle={16}
              onContentSizeChange={(_width, contentHeight) => place.resized({ contentHeight })}
              onLayout={({ nativeEvent }) => place.resized({ windowHeight: nativeEvent.layout.height })}
              onTouchStart={place.touched}
              showsVerticalScrollIndicator={false}
              keyboardShouldPersistTaps="handled"
              nestedScrollEnabled
            >
              <View collapsable={false} ref={(handle) => place.attachContent(handle)}>
                {media?.(record)}
                {children(record)}
              </View>
              {end && <PageEnd isUnderBar={isOverMedia}>{end(record)}</PageEnd>}
            </ScrollView>
          ) : (
            <StatusView
              loading={query.isLoading}
              status={record === null ? 'no-data-found' : query.status}
              reason={reasonOf(failure)}
              onRetry={query.retry}
            />
          )}
        </View>
        {hasRecord && footer && <View style={styles.footer}>{footer(record)}</View>}
        <TopBar {...bar} actions={hasRecord ? bar.actions : undefined} isOverMedia={isOverMedia} />
        {hasRecord && <SectionTabs onPress={onTabPress} />}
      </View>
    </PagePlaceContext>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: screen.statusButtonHeight, backgroundColor: colors.surface },
  window: { flex: 1 },
  footer: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  underBar: { marginTop: BAR_HEIGHT },
});
