/*
 * Shows one notice at a time above the map, chosen from the state of `useHousesOnMap`. A slow
 * search comes first, then a failure, then the number of houses found. The order matters: because
 * waiting is tested before failure, a retry that takes long shows the spinner instead of the old
 * error. If a place was searched, the notice also has a button to leave it.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../app/core/theme/IconFont';
import { colors, space, text } from '../../../app/core/theme/theme';
import { isForbidden } from '../isForbidden';
import type { useHousesOnMap } from './useHousesOnMap';

/** Milliseconds. After a shorter wait no notice appears. */
const PATIENCE = 300;

/**
 * True once loading has lasted longer than `PATIENCE`, and false again as soon as it ends.
 */
function useIsSlow(isLoading: boolean) {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setIsSlow(true), PATIENCE);
    // Runs when loading ends or the notice goes away. After a load of 200 ms the timer is cleared
    // before it fires, so nothing flickers.
    return () => {
      clearTimeout(timer);
      setIsSlow(false);
    };
  }, [isLoading]);
  return isSlow;
}

type Props = { houses: ReturnType<typeof useHousesOnMap>; isCircle: boolean };

/** Tells above the map how many houses there are, or why there are none. */
export function MapNotice({ houses, isCircle }: Props) {
  const { marks, level, place, failure, isLoading, retry, leavePlace } = houses;
  const isSlow = useIsSlow(isLoading);
  const count = marks.reduce((sum, { roomCount }) => sum + roomCount, 0);

  if (isSlow) {
    return (
      <View role="status" style={styles.notice}>
        <ActivityIndicator size="small" color={colors.active} />
        <Text style={styles.text}>正在查找房源</Text>
      </View>
    );
  }
  if (failure) {
    // Without the right to see houses the offer to try again is left out.
    const isFinal = isForbidden(failure);
    return (
      <Pressable role="button" onPress={retry} style={styles.notice}>
        <Text style={styles.text}>{isFinal ? '您还没有查看房源的权限' : '房源加载失败，'}</Text>
        {!isFinal && <Text style={styles.action}>点击重试</Text>}
      </Pressable>
    );
  }
  // In the first moments of a search, an empty map doesn't yet mean that there are no houses. If
  // older marks still show, their count stays.
  if (isLoading && !count) return null;

  // A house near two stations counts at both, so the sum would be too high.
  const isCounted = level !== 'METRO_LINE';
  // Two stations with 12 and 30 houses give 2个地铁站有房源, not 42.
  const words = !count
    ? '没有符合条件的房源'
    : isCounted
      ? `共${count}套房源`
      : `${marks.length}个地铁站有房源`;
  // A loop takes precedence over a place in the wording: 圈内共5套房源.
  return (
    <View role="status" style={styles.notice}>
      <Text numberOfLines={1} style={styles.text}>
        {(isCircle ? '圈内' : place ? `${place.name} · ` : '') + words}
      </Text>
      {place && (
        <Pressable role="button" accessibilityLabel="查看全部房源" hitSlop={12} onPress={leavePlace}>
          <IconFont name="guanbi" size={10} color={colors.muted} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    position: 'absolute',
    top: 12,
    alignSelf: 'center',
    height: 32,
    maxWidth: '62%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingHorizontal: space.medium,
    borderRadius: 16,
    backgroundColor: colors.surface,
    boxShadow: '0 1px 6px rgba(30, 50, 90, 0.18)',
  },
  text: { flexShrink: 1, fontSize: text.small, color: colors.text },
  action: { marginLeft: -space.small, fontSize: text.small, color: colors.active },
});
