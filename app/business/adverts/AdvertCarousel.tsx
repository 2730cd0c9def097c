/*
 * Draws adverts as pages that can be swiped and that turn on their own while the carousel can be
 * seen. The state holds one page index, which both the pager and a timer set; what is drawn is
 * that index cut down to the current list. A tap goes first to the caller's handler and then to
 * the advert's own link, if it has one.
 */
import { useEffect, useRef, useState } from 'react';
import { Dimensions, StyleSheet, Text, View } from 'react-native';

import { plainFile } from '../../core/http/pictureAddress';
import { systemAlert } from '../../core/native/alert';
import { openApp } from '../../core/native/other-apps/openApp';
import { takeTap } from '../../core/native/touch/doubleTaps';
import { radius, text } from '../../core/theme/theme';
import type { AdvertRecord } from '../../domain/workbench/adverts';
import { Pager } from '../../widgets/media/Pager';
import { Picture } from '../../widgets/media/Picture';
import { useIsFront } from '../../widgets/page/front/useIsFront';

const READING_TIME = 4000;

type Props = {
  avertList: readonly AdvertRecord[];
  height?: number;
  /** Space on both sides of the advert. */
  margin?: number;
  onPress?: (advert: AdvertRecord) => void;
};

/** Shows one advert after the other, each as wide as the window. */
export function AdvertCarousel({ avertList, height = 210, margin = 16, onPress }: Props) {
  const [index, setIndex] = useState(0);
  const isFront = useIsFront();
  const strip = useRef<React.ComponentRef<typeof View>>(null);
  const count = avertList.length;
  // After a reload there may be fewer adverts.
  const shown = Math.min(index, count - 1);

  // The timer runs only while the page is in front and there is a second advert to turn to. Since
  // `shown` is a dependency, any change of page, also by a swipe, starts a new interval, so the
  // next advert gets its full four seconds. After the last one the remainder leads back to the
  // start: with three adverts, (2 + 1) % 3 = 0.
  useEffect(() => {
    if (!isFront || count < 2) return;
    // They may be scrolled out of sight.
    const turn = (_x: number, top: number, _width: number, high: number) =>
      top + high > 0 && top < Dimensions.get('window').height && setIndex((shown + 1) % count);
    const timer = setInterval(() => strip.current?.measureInWindow(turn), READING_TIME);
    return () => clearInterval(timer);
  }, [isFront, count, shown]);

  // Without `collapsable={false}` Android may drop this plain view from the native tree, and then
  // it couldn't be measured.
  return (
    <View ref={strip} collapsable={false}>
      <Pager
        count={count}
        index={shown}
        onIndexChange={setIndex}
        onPress={(page) => {
          onPress?.(avertList[page]);
          void follow(avertList[page]);
        }}
        style={{ height }}
        draw={(page) => (
          <View style={[styles.slide, { height, marginHorizontal: margin }]}>
            <Picture url={plainFile(avertList[page].imgUrl)} style={styles.picture} />
            {count > 1 && <Text style={styles.place}>{`${page + 1}/${count}`}</Text>}
          </View>
        )}
      />
    </View>
  );
}

/**
 * Adverts without a link don't use up the tap, because `takeTap` is asked last. The caller doesn't
 * wait for this, so a failure to open has to end here, in an alert.
 */
async function follow({ jumpUrl }: AdvertRecord) {
  if (jumpUrl && takeTap()) await openApp(jumpUrl).catch(() => systemAlert('当前版本不支持'));
}

const styles = StyleSheet.create({
  slide: { overflow: 'hidden', borderRadius: radius.medium },
  picture: { width: '100%', height: '100%' },
  place: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    paddingHorizontal: 9,
    overflow: 'hidden',
    borderRadius: 10,
    fontSize: text.small,
    lineHeight: 20,
    color: '#FFFFFF',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
});
