/*
 * Lays out a bar with a back button, a title and a search icon, over which a search box slides in
 * from the right. It keeps no state of its own: text, visibility and handlers come from `search`,
 * so the page has to give the same object to its suggestions and lists. The icon opens the box and
 * the suggestions together. Focusing the box again after a pick brings the suggestions back, and
 * the cancel action empties the text, which also removes the filter.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../../core/theme/IconFont';
import { colors, space, text } from '../../../../core/theme/theme';
import { BackButton } from '../../../../widgets/page/BackButton';
import { SlidingPanel } from '../../../../widgets/page/SlidingPanel';
import { SearchBar } from '../../../../widgets/search/SearchBar';
import type { RoomSearch } from './useRoomSearch';

type Props = { title: string; placeholder: string; search: RoomSearch };

/** The header of a page with rooms to choose. The search box covers the title when it opens. */
export const RoomSearchHeader = ({ title, placeholder, search }: Props) => (
  <View style={styles.header}>
    <View style={styles.side}>
      <BackButton />
    </View>
    <Text role="heading" numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    <Pressable
      role="button"
      accessibilityLabel="搜索"
      onPress={search.open}
      style={[styles.side, styles.right]}
    >
      <IconFont name="chaxun" size={20} color={colors.active} />
    </Pressable>
    <SlidingPanel isOpen={search.isOpen} from="right" duration={200} style={styles.box}>
      <SearchBar
        hasBack={false}
        action="取消"
        onAction={search.cancel}
        placeholder={placeholder}
        value={search.text}
        onChangeText={search.type}
        onFocus={search.suggest}
      />
    </SlidingPanel>
  </View>
);

/**
 * Both sides are 50 wide, so the title stays centred. The box fills the whole header, whose
 * `overflow` clips it while it slides.
 */
const styles = StyleSheet.create({
  header: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d9d8d9',
  },
  side: { width: 50, height: '100%', justifyContent: 'center' },
  right: { alignItems: 'flex-end', paddingRight: space.medium },
  title: { flex: 1, textAlign: 'center', fontSize: text.large, fontWeight: 'bold', color: colors.text },
  box: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: colors.surface },
});
