/*
 * Puts the home page together: banner, tools, to-dos, notices, the month's figures and adverts in
 * one scrolling list, with a white header and an add menu laid over it. The adverts are the one
 * record that the page loads itself, and the pull spinner follows them. Other parts are reached by
 * events, which this page both sends and listens to. The scroll offset decides which header and
 * status bar are shown, and each scroll event also goes to the add menu through `slide`.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { advertsAt } from '../../business/adverts/advertsAt';
import { emit, useAppEvent } from '../../core/events';
import { APIS } from '../../core/http/apis';
import { refreshPerson } from '../../core/session/session';
import { ScrollView } from '../../core/theme/ScrollView';
import { colors } from '../../core/theme/theme';
import { listOf } from '../../core/tool/arrays';
import { sendBuryingPointAndSave } from '../../core/usage';
import type { AdvertRecord } from '../../domain/workbench/adverts';
import { useRecord } from '../../widgets/details/useRecord';
import { PullToRefresh } from '../../widgets/lists/pulling/PullToRefresh';
import { useSlideAway } from '../../widgets/lists/scrolling/useSlideAway';
import { ScreenBoundary } from '../../widgets/page/failures/ScreenBoundary';
import { LightStatusBar } from '../../widgets/page/front/LightStatusBar';
import { useWhenInFront } from '../../widgets/page/front/useWhenInFront';
import { Soon } from '../../widgets/page/tabs/Soon';
import { TodoArea } from '../todos/TodoArea';
import { HomeToolsMenu } from '../tools/HomeToolsMenu';
import { AddMenu } from './AddMenu';
import { Banner } from './Banner';
import { HomeHeader } from './HomeHeader';
import { NoticesCard } from './NoticesCard';
import { QuantifyCard } from './QuantifyCard';

type Carousel = typeof import('../../business/adverts/AdvertCarousel').AdvertCarousel;

/** Its gestures take longer to load than the rest of the page, so the page is shown without it first. */
function Adverts({ list }: { list: readonly AdvertRecord[] }) {
  // Empty until the import has finished, and nothing is drawn until then.
  const [Carousel, setCarousel] = useState<Carousel>();
  // The component is wrapped in a function when it is stored. React would otherwise take it for an
  // updater and call it. A new `list` runs the import again, which costs little once the module is
  // loaded.
  useEffect(() => {
    import('../../business/adverts/AdvertCarousel')
      .then(({ AdvertCarousel }) => setCarousel(() => AdvertCarousel))
      // The next reload of the page tries again.
      .catch(() => {});
  }, [list]);
  return Carousel && <Carousel avertList={list} onPress={trackAdvert} />;
}

const trackAdvert = ({ id }: AdvertRecord) =>
  sendBuryingPointAndSave('HOME_PAGE', 'CAROUSEL', 'CLICK_CAROUSEL', { 广告id: id });

/** The scroll offset at which the header is out of sight and a white one replaces it. */
const HEADER_GONE = 50;

/** The home page. Each part loads by itself and shows as soon as it is ready. */
export function Home() {
  const adverts = useRecord(APIS.pageAdvertisement, advertsAt('KIV_HOME_PAGE'));
  const page = useRef<React.ComponentRef<typeof ScrollView>>(null);
  // `slideAway` is called while scrolling, and `slide` carries the effect to the add menu at the
  // end of the page.
  const { slide, slideAway } = useSlideAway();
  const [hasScroll, setHasScroll] = useState(false);
  const { top } = useSafeAreaInsets();

  // Keeps its place: an answer that comes late would put another to-do under his finger.
  useAppEvent('refreshHome', adverts.refreshAll);
  // Jumps without animation. The event goes through `useWhenInFront`, so that the list isn't
  // scrolled at an arbitrary moment while another page covers it.
  const scrollToStart = useWhenInFront(() => page.current?.scrollTo({ y: 0, animated: false }));
  useAppEvent('homeScrollToStart', scrollToStart);

  // The spinner stands for the adverts alone. The person is refreshed beside them, and a failure
  // there stays silent, as the page can go on with what it has. The two events pass the pull on to
  // parts that load for themselves.
  function pull() {
    adverts.pull();
    void refreshPerson().catch(() => {});
    emit('customerListRefresh');
    emit('infomationRefresh');
  }

  return (
    <View style={styles.page}>
      {!hasScroll && <LightStatusBar />}
      <ScrollView
        ref={page}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          // At an offset of 50 the header on the picture still counts, at 51 the white one takes
          // over. The state is a boolean, so the many scroll events cause a new drawing just when
          // the limit is crossed, not at each step.
          setHasScroll(nativeEvent.contentOffset.y > HEADER_GONE);
          slideAway();
        }}
        refreshControl={<PullToRefresh refreshing={adverts.isPulled} onRefresh={pull} />}
        contentContainerStyle={styles.content}
      >
        <Banner />
        <HomeToolsMenu />
        <Soon>
          <View style={styles.cards}>
            <TodoArea>
              <ScreenBoundary part="section">
                <NoticesCard />
              </ScreenBoundary>
              <ScreenBoundary part="section">
                <QuantifyCard />
              </ScreenBoundary>
            </TodoArea>
          </View>
          {listOf(adverts.record).length > 0 && <Adverts list={listOf(adverts.record)} />}
        </Soon>
      </ScrollView>
      {hasScroll && (
        <View style={[styles.bar, { height: top + 60, paddingTop: top + 8 }]}>
          <HomeHeader />
        </View>
      )}
      <AddMenu slide={slide} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  content: { gap: 12, paddingBottom: 24 },
  cards: { paddingHorizontal: 16 },
  bar: {
    position: 'absolute',
    top: 0,
    width: '100%',
    backgroundColor: colors.surface,
    boxShadow: '0 1px 6px rgba(19, 29, 53, 0.08)',
  },
});
