/*
 * Greets the signed-in person, shows their organisation and position, and offers a scan button and
 * a grid of shortcuts. The grid is drawn from a fixed table. A tap hands its entry to one
 * function, which pushes the route at once or, if the entry names a right, leaves the push to
 * guard.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { screen } from '../core/native/metrics';
import { push, type RouteName } from '../core/navigation/navigation';
import { guard } from '../core/session/permissions';
import { usePerson } from '../core/session/person';
import { IconFont } from '../core/theme/IconFont';
import type { IconName } from '../core/theme/iconGlyphs';
import { colors, radius, space, text } from '../core/theme/theme';
import type { GuardedRight } from '../domain/rights';
import { openScanCode } from '../business/openScanCode';
import { useHomeDuties } from './useHomeDuties';

/**
 * An entry without a right opens with no check at all, so leave it out only for pages open to
 * everyone.
 */
type Entry = {
  label: string;
  icon: IconName;
  tint: string;
  route: RouteName;
  right?: GuardedRight | GuardedRight[];
};

const claiming: GuardedRight[] = ['KIV_CLAIM_RENT_ROOM', 'KIV_CLAIM_SALE_ROOM', 'KIV_CLAIM_PUT_ROOM'];

/**
 * The label doubles as the React key and must be unique. The tint must be a six-digit hex colour,
 * because '1A' is appended for the icon's background: '#376DEA' becomes '#376DEA1A', the same blue
 * at about 10% opacity.
 */
const entries: Entry[] = [
  { label: '搜索房源', icon: 'sousuo', tint: '#376DEA', route: 'SearchPage', right: 'KIV_ROOM_SELECT' },
  { label: '地图找房', icon: 'dituzhaofang', tint: '#2FB28B', route: 'MapIndex', right: 'KIV_ROOM_SELECT' },
  {
    label: '认领房源',
    icon: 'func_renlingfangyuan',
    tint: '#F2994A',
    route: 'ClaimHouse',
    right: claiming,
  },
  {
    label: '数据盘',
    icon: 'func_shujupan',
    tint: '#7B61D9',
    route: 'InvalidHouse',
    right: 'INVALID_DATA_SELECT',
  },
  { label: '我的房源', icon: 'mine_wodefangyuan', tint: '#376DEA', route: 'MyHouse' },
  { label: '我的收藏', icon: 'mine_wodeshoucang', tint: '#FB6041', route: 'Collect' },
];

/** A plain first page: who is signed in, and the shortest ways to work. */
export function Home() {
  useHomeDuties();
  // Until the person is loaded, the greeting ends after its comma and the line below is empty. If
  // only one of organisation and position is known, it appears without the separating dot.
  const person = usePerson();

  const open = ({ route, right }: Entry) => {
    // The cast picks one route name to satisfy the types of push. No params are passed, so an
    // entry may only name a route that opens without them.
    const go = () => push(route as 'MyHouse');
    // The push is handed over as a callback, so it happens only if guard calls it.
    if (right) void guard(right, go);
    else go();
  };

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View>
        <View style={styles.top}>
          <Text role="heading" style={styles.greeting}>
            {'你好，' + (person.data?.name ?? '')}
          </Text>
          <Pressable role="button" accessibilityLabel="扫一扫" hitSlop={10} onPress={openScanCode}>
            <IconFont name="quanping" size={22} color={colors.text} />
          </Pressable>
        </View>
        <Text style={styles.place}>
          {[person.data?.orgName, person.data?.positionName].filter(Boolean).join(' · ')}
        </Text>
      </View>
      <View style={styles.card}>
        {entries.map((entry) => (
          <Pressable key={entry.label} role="button" style={styles.entry} onPress={() => open(entry)}>
            <View style={[styles.icon, { backgroundColor: entry.tint + '1A' }]}>
              <IconFont name={entry.icon} size={24} color={entry.tint} />
            </View>
            <Text style={styles.label}>{entry.label}</Text>
          </Pressable>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * Entries take a third of the width each, so six of them fill two rows. The card has no horizontal
 * padding of its own.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  content: { padding: space.medium, paddingTop: screen.statusBarHeight + 28, gap: 20 },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  greeting: { fontSize: 24, fontWeight: 'bold', color: colors.text },
  place: { marginTop: 6, fontSize: text.normal, color: colors.muted },
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingVertical: space.small,
    borderRadius: radius.large,
    backgroundColor: colors.surface,
  },
  entry: { width: '33.33%', alignItems: 'center', gap: space.small, paddingVertical: space.medium },
  icon: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: text.normal, color: colors.text },
});
