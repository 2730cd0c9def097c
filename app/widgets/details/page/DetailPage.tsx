/*
 * Puts the page of a record together from functions that are called only once there is a record;
 * until then a status view stands in the window. One place object, handed down by context, links
 * the parts: the scroll view reports offsets, sizes and touches to it, while the tabs and the area
 * at the end subscribe to it. The bar and the tabs come after the window in the tree because they
 * are positioned absolutely and have to lie over it.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ScrollView } from '../../../core/theme/ScrollView';
import { colors } from '../../../core/theme/theme';
import { PullToRefresh } from '../../lists/pulling/PullToRefresh';
import { usePageRoom } from '../../page/Page';
import { reasonOf } from '../../page/status/statuses';
import { StatusView } from '../../page/status/StatusView';
import { useFailureHint } from '../../page/status/useFailureHint';
import type { RecordQuery } from '../useRecord';
import { PageEnd } from './PageEnd';
import { createPagePlace, PagePlaceContext } from './pagePlace';
import { SectionTabs, TABS_HEIGHT } from './SectionTabs';
import { TopBar, type TopBarProps, useBarHeight } from './TopBar';

/**
 * `isOverMedia` is left out since the page works it out from `media` and the record.
 */
type Props<Data> = Omit<TopBarProps, 'isOverMedia'> & {
  query: Omit<RecordQuery<Data>, 'change' | 'replace'>;
  /** The pictures at the top. The bar lies over them, transparent until the broker scrolls. */
  media?: (record: Data) => ReactNode;
  /** Shown below the page; it doesn't scroll. */
  footer?: (record: Data) => ReactNode;
  /**
   * An area with tabs at the end, as high as the window. Its lists scroll by
   * themselves once it fills the window.
   */
  end?: (record: Data) => ReactNode;
  /** Called with the section whose tab was tapped. */
  onTabPress?: (tab: string) => void;
  children: (record: Data) => ReactNode;
};

/** The page of one record. It is drawn when the record has been loaded, and stays if a reload fails. */
export function DetailPage<Data>({ query, media, footer, end, children, onTabPress, ...bar }: Props<Data>) {
  const { record, failure } = query;
  // Null means that there is no such record and gives the status "no-data-found"; undefined shows
  // the query's own status. An empty object, as `orBlank` makes, counts as a record, so the page
  // is drawn.
  const hasRecord = record !== undefined && record !== null;
  // Without a record there are no pictures to lie over, so the bar is opaque and the window starts
  // below it, even if `media` is given.
  const isOverMedia = hasRecord && !!media;
  const barHeight = useBarHeight();
  const room = usePageRoom();
  // Kept in state, since it holds the scroll position and the tapped tab across redraws. The first
  // argument is what covers the top of the window: with a top inset of 20 the bar is 64 high,
  // which gives 40 + 64 = 104 over pictures. Otherwise it is 40, as the window already starts
  // below the bar. `room` serves as the window's height until `onLayout` reports one.
  const [place] = useState(() => createPagePlace(TABS_HEIGHT + (media ? barHeight : 0), room));

  // Without a record the status view already tells the reason, so no failure is passed on here.
  const tellFailureAgain = useFailureHint(hasRecord && failure, query.updatedAt);
  function pull() {
    tellFailureAgain();
    query.pull();
  }

  // The inner view is what sections are measured against, so `collapsable` must stay false to keep
  // it as a native view. The end area lies outside of it, but still counts towards the content
  // height.
  return (
    <PagePlaceContext value={place}>
      <View style={[styles.page, { paddingBottom: useSafeAreaInsets().bottom }]}>
        <View style={[styles.window, !isOverMedia && { marginTop: barHeight }]}>
          {hasRecord ? (
            <ScrollView
              ref={(handle) => place.attachScroller(handle)}
              refreshControl={<PullToRefresh refreshing={query.isPulled} onRefresh={pull} />}
              onScroll={({ nativeEvent: { contentOffset, layoutMeasurement, contentSize } }) =>
                place.scrolled(contentOffset.y, layoutMeasurement.height, contentSize.height)
              }
              scrollEventThrottle={16}
              onContentSizeChange={(_width, contentHeight) =>
                place.resized({ contentHeight, endsInLists: !!end })
              }
              onLayout={({ nativeEvent }) => place.resized({ windowHeight: nativeEvent.layout.height })}
              onTouchStart={place.touched}
              showsVerticalScrollIndicator={false}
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
  page: { flex: 1, backgroundColor: colors.surface },
  window: { flex: 1 },
  footer: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
});
