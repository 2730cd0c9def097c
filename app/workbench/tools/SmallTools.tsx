/*
 * Shows a list of tools as one plain row or, above five, as a strip that scrolls sideways over a
 * small track. Scroll events run through thumbPlace, which turns the offset into a distance from 0
 * to THUMB. That single state shifts the thumb and also decides whether the fade at the right edge
 * is drawn.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { type NativeScrollEvent, StyleSheet, useWindowDimensions, View } from 'react-native';

import { hasReached } from '../../core/native/measures';
import { TouchThrough } from '../../core/native/touch/TouchThrough';
import { ScrollView } from '../../core/theme/ScrollView';
import type { HomeRedPoints } from '../../domain/replies/brokers/workbench';
import type { Tool } from './entries';
import { ToolButton } from './ToolButton';

const MOST = 5;
/**
 * Both the thumb's width and the distance it travels: the track is 2 * 20 = 40 points wide, which
 * leaves 20 to move.
 */
const THUMB = 20;

type Props = { tools: Tool[]; counts?: HomeRedPoints | null };

/** The second row of tools. It scrolls if there are more than five. */
export function SmallTools({ tools, counts }: Props) {
  // The window's width sets the width of a tool in the strip: 390 points give (390 - 30) / 5.5,
  // about 65, and 360 give 330 / 4.5, about 73.
  const { width: room } = useWindowDimensions();
  const [place, setPlace] = useState(0);
  const draw = (width?: number) =>
    tools.map((tool) => <ToolButton key={tool.key} tool={tool} counts={counts} width={width} />);
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (tools.length <= MOST) return <View style={styles.row}>{draw()}</View>;

  // Half a tool at the edge shows that the row scrolls. The longest names need 60 points.
  const width = (room - 30) / (room < 375 ? 4.5 : 5.5);
  return (
    <View style={styles.strip}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setPlace(thumbPlace(nativeEvent))}
        contentContainerStyle={styles.tools}
      >
        {draw(width)}
      </ScrollView>
      {place < THUMB && (
        <TouchThrough>
          <LinearGradient
            colors={['rgba(245, 247, 250, 0)', '#F5F7FA']}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.fade}
          />
        </TouchThrough>
      )}
      <View style={styles.track}>
        <LinearGradient
          colors={['#35B8F6', '#376DEA']}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={[styles.thumb, { transform: [{ translateX: place }] }]}
        />
      </View>
    </View>
  );
}

/** The position of the thumb in its track, which is twice as long. */
function thumbPlace({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
  // The distance that can be scrolled. With 600 points of content in a 400 point window it is 200,
  // so an offset of 50 puts the thumb at 50 / 200 * 20 = 5.
  const way = contentSize.width - layoutMeasurement.width;
  if (hasReached(0, way)) return 0;
  // Exactly THUMB, because the fade disappears only when place is no longer below it.
  if (hasReached(contentOffset.x, way)) return THUMB;
  // Pulling the row beyond its start gives a negative offset, which must not push the thumb out of
  // the track.
  return Math.max((contentOffset.x / way) * THUMB, 0);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 8 },
  strip: { gap: 10 },
  tools: { paddingHorizontal: 10 },
  fade: { position: 'absolute', right: 0, top: 0, bottom: 15, width: 36 },
  track: {
    alignSelf: 'center',
    width: 2 * THUMB,
    height: 5,
    overflow: 'hidden',
    borderRadius: 3,
    backgroundColor: '#DFE3EB',
  },
  thumb: { width: THUMB, height: 5, borderRadius: 3 },
});
