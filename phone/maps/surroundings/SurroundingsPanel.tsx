/*
 * Shows tabs for the kinds of places and, below them, the numbered list for the current kind. It
 * keeps no state: the kind, the chosen id and the result of the query come in as props, and
 * presses go out through onKind and onPress. The list is keyed by the kind, so changing tabs
 * builds a new one that starts at the top.
 */
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';

import { ScrollView } from '../../../app/core/theme/ScrollView';
import { colors, radius, space, text } from '../../../app/core/theme/theme';
import { isForbidden } from '../isForbidden';
import { type Kind, kinds, type Nearby, type Surroundings } from './useSurroundings';

/**
 * The height is fixed. The tabs take 48 of it, which leaves 202 for the list, or about four and a
 * half rows of 44. The rest has to be scrolled to.
 */
export const PANEL_HEIGHT = 250;

type Props = {
  kind: Kind;
  onKind: (kind: Kind) => void;
  surroundings: Surroundings;
  chosen?: string;
  onPress: (place: Nearby) => void;
};

/** The places around the house, one kind at a time, and a button for the way there. */
export function SurroundingsPanel({ kind, onKind, surroundings, chosen, onPress }: Props) {
  // The notice for an empty list needs all three: loading is over, nothing failed and there are no
  // places. Otherwise it would claim that nothing is near before that is known. Its 5公里 repeats
  // REACH in useSurroundings, so change both together. For 周边楼盘 it says 其他楼盘, since the house's
  // own building is left out of the results; the other kinds keep their names.
  const { places, isLoading, failure, retry } = surroundings;
  return (
    <View style={styles.panel}>
      <View role="tablist" style={styles.kinds}>
        {kinds.map((one) => (
          <Pressable key={one} role="tab" aria-selected={one === kind} onPress={() => onKind(one)}>
            <Text style={[styles.kind, one === kind && styles.current]}>{one}</Text>
          </Pressable>
        ))}
      </View>
      <ScrollView key={kind}>
        {isLoading && <ActivityIndicator aria-label="加载中" color={colors.active} style={styles.notice} />}
        {!!failure && (
          <Pressable role="button" onPress={retry}>
            <Text style={styles.notice}>{isForbidden(failure) ? '您没有权限' : '加载失败，点击重试'}</Text>
          </Pressable>
        )}
        {!isLoading && !failure && !places.length && (
          <Text style={styles.notice}>{`5公里内没有${kind.replace('周边', '其他')}`}</Text>
        )}
        {places.map((place, index) => (
          <Pressable
            key={place.id}
            role="button"
            onPress={() => onPress(place)}
            style={[styles.row, place.id === chosen && styles.chosen]}
          >
            <Text style={styles.number}>{index + 1}</Text>
            <Text numberOfLines={1} style={styles.name}>
              {place.name}
              {!!place.note && <Text style={styles.grey}>{'\u2002' + place.note}</Text>}
            </Text>
            <Text style={styles.grey}>{distance(place.metres)}</Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Rounds to tens of metres below a kilometre and to tenths of a kilometre from there on: 344
 * becomes 340米, 1240 becomes 1.2公里.
 */
const distance = (metres: number) =>
  metres < 1000 ? `${Math.round(metres / 10) * 10}米` : `${(metres / 1000).toFixed(1)}公里`;

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: PANEL_HEIGHT,
    borderTopLeftRadius: radius.large,
    borderTopRightRadius: radius.large,
    backgroundColor: colors.surface,
    boxShadow: '0 -2px 12px rgba(30, 50, 90, 0.16)',
  },
  kinds: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.large,
    paddingHorizontal: space.medium,
  },
  kind: { fontSize: text.medium, color: colors.muted },
  current: { fontWeight: '600', color: colors.active },
  row: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingHorizontal: space.medium,
  },
  chosen: { backgroundColor: colors.page },
  number: { width: 18, fontSize: text.normal, fontWeight: '600', color: colors.active },
  name: { flex: 1, fontSize: text.normal, color: colors.text },
  grey: { fontSize: text.small, color: colors.muted },
  notice: { paddingVertical: 56, textAlign: 'center', fontSize: text.normal, color: colors.muted },
});
