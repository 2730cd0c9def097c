/*
 * Draws the top of the home page: a picture with the header, the house figures and two large tiles
 * for houses and customers. The tiles share one component, which shows an entry's label and
 * picture and hands the entry to `follow` when pressed. The house tile passes a changed entry, so
 * that opening the houses also starts a count. The picture lies behind the rest because it is
 * drawn first.
 */
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useQuitCount } from '../../business/houses/claims/useQuitCount';
import { fetchedAhead } from '../../core/native/fetchedAhead';
import { colors, ground, radius, text } from '../../core/theme/theme';
import { customerEntry, type Entry, follow, houseEntry } from '../tools/entries';
import { HomeHeader } from './HomeHeader';
import { HouseFigures } from './HouseFigures';

/**
 * Runs once, when the module is loaded, and not at each drawing of the banner.
 */
const background = fetchedAhead(require('../../assets/img/home/banner.png'));
/** On an unfolded phone it would fill half of the window. */
const HIGHEST = 340;

export function Banner() {
  const { width } = useWindowDimensions();
  // Grows with the window: 280 at a width of 375, 268.8 at 360. At 600 it would be 448 and is cut
  // to 340. Higher content can still stretch the banner, since this is a minimum.
  const minHeight = Math.min((280 * width) / 375, HIGHEST);
  return (
    <View style={[styles.banner, { minHeight, paddingTop: useSafeAreaInsets().top + 6 }]}>
      <Image source={background} style={styles.picture} />
      <HomeHeader isOnPicture />
      <View style={styles.figures}>
        <HouseFigures />
      </View>
      <View style={styles.tiles}>
        <HouseTile />
        <Tile entry={customerEntry} picture={require('../../assets/img/home/customer.png')} />
      </View>
    </View>
  );
}

/**
 * Opening the houses also counts those whose brokers have left the company. The menus there show the count.
 */
function HouseTile() {
  const countLeft = useQuitCount();
  // A copy with its own `open`, so the shared `houseEntry` stays as it is for its other users.
  const entry = {
    ...houseEntry,
    open() {
      // Not awaited, so the houses open without waiting for the count.
      void countLeft();
      houseEntry.open();
    },
  };
  return <Tile entry={entry} picture={require('../../assets/img/home/house.png')} />;
}

const Tile = ({ entry, picture }: { entry: Entry; picture: ImageSourcePropType }) => (
  <Pressable
    role="button"
    onPress={() => follow(entry)}
    style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
  >
    <Text style={styles.label}>{entry.label}</Text>
    <Image source={picture} style={styles.tilePicture} />
  </Pressable>
);

const styles = StyleSheet.create({
  banner: { justifyContent: 'space-between' },
  picture: { ...ground, backgroundColor: '#5B8CF7' },
  figures: { flex: 1, justifyContent: 'center', paddingHorizontal: 18 },
  tiles: { flexDirection: 'row', gap: 10, paddingHorizontal: 16 },
  tile: {
    flex: 1,
    height: 80,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // A share of the width, so that the picture has enough room on narrow phones.
    paddingHorizontal: '4.5%',
    borderRadius: radius.medium,
    backgroundColor: colors.surface,
  },
  pressed: { opacity: 0.8 },
  label: { fontSize: text.large, fontWeight: 'bold', color: colors.text },
  tilePicture: { width: 44, height: 44 },
});
