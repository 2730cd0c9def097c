/*
 * Draws a house's tags as small coloured chips in one line. The text of a tag decides its colours,
 * through a table with a fallback, and `isLarge` changes both the size and how many are shown.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

const MOST = 5;

const GREEN = { color: '#26C636', backgroundColor: '#F0FAF1' };
const RED = { color: '#FB4141', backgroundColor: '#FAF0F0' };
const TEAL = { color: '#50C0C1', backgroundColor: '#EFF2FA' };
const GREY = { color: '#808080', backgroundColor: '#EFF2FA' };
const BLUE = { color: '#5080EF', backgroundColor: '#EFF2FA' };

/**
 * The keys have to equal the text of a tag exactly, and a tag without an entry becomes BLUE. The
 * states at the end share GREY, and would replace an equal key above them.
 */
const looks: Record<string, { color: string; backgroundColor: string }> = {
  优选好房: { color: '#FFFFFF', backgroundColor: '#FB9252' },
  钥: GREEN,
  代: { color: '#1295E0', backgroundColor: '#EEF6FA' },
  笔: { color: '#EA6B0B', backgroundColor: '#FAF1EA' },
  图: { color: '#26C636', backgroundColor: '#EFF2FA' },
  审: RED,
  验: RED,
  委: TEAL,
  独: TEAL,
  商住: { color: '#EA6B0B', backgroundColor: '#EFF2FA' },
  Velmora价: { color: '#FFFFFF', backgroundColor: '#5080EF' },
  ...Object.fromEntries(
    ['司租', '已租', '已售', '司售', '无效', '资料', '租赁'].map((state) => [state, GREY]),
  ),
};

type Props = {
  tags?: readonly string[];
  /** For details: the tags are a little larger, and all of them are shown. */
  isLarge?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Short tags about a house. Rows show only the first five. */
export function HouseTagChips({ tags = [], isLarge, style }: Props) {
  // An empty view would still take a gap and a margin in the column of a `HouseRow`, so nothing is
  // rendered.
  if (!tags.length) return null;
  return (
    <View style={[styles.row, style]}>
      {tags.slice(0, isLarge ? undefined : MOST).map((tag, index) => (
        <Text key={index} style={[styles.chip, isLarge && styles.large, looks[tag] ?? BLUE]}>
          {tag}
        </Text>
      ))}
    </View>
  );
}

/**
 * `large` comes after `chip` and overrides it: a small chip is 1 + 11 = 12 high, a large one 15
 * without the padding.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 7 },
  // Moves the characters to the middle of their tag.
  chip: {
    paddingTop: 1,
    paddingHorizontal: 2,
    overflow: 'hidden',
    borderRadius: 2,
    fontSize: 10,
    lineHeight: 11,
  },
  large: { paddingTop: 0, paddingHorizontal: 3, fontSize: 11, lineHeight: 15 },
});
