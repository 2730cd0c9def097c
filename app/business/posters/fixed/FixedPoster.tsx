/*
 * Draws a poster as one column of ordinary React Native views, from a content object that it only
 * reads. Nothing here measures text or holds state: the layout engine decides the height, so the
 * blocks below the title move when it takes a second line. The three figures go through Figure,
 * which keeps them in equal columns. Empty values are handled on the spot: without a house picture
 * a box of the same size appears, without a user picture a bundled avatar, and without a shop kind
 * its tag is left out. Features also serve as React keys, so they must differ from one another.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';

import { IconFont } from '../../../core/theme/IconFont';
import { colors } from '../../../core/theme/theme';
import type { PosterFigure, PosterProps } from '../PosterContent';
import { PosterPicture } from '../PosterPicture';

/** A white card under the platform's sign: a long name pushes the rest down. */
export const FixedPoster = ({ content }: PosterProps) => (
  <LinearGradient colors={['#2F6BE6', '#6FA3F8', '#DCE9FF']} style={styles.poster}>
    <View style={styles.logo}>
      <IconFont name="velmorawanglogo" size={26} color={colors.surface} />
      <Text style={styles.brand}>Velmora</Text>
    </View>
    <View style={styles.card}>
      <Text numberOfLines={2} style={styles.title}>
        {content.houseTitle}
      </Text>
      <View style={styles.figures}>
        <Figure of={content.price} isPrice />
        <Figure of={content.area} />
        <Figure of={content.position} />
      </View>
      {content.houseImg ? (
        <PosterPicture source={content.houseImg} style={styles.picture} />
      ) : (
        <View style={[styles.picture, styles.noPicture]}>
          <IconFont name="xiangji" size={20} color={colors.faint} />
          <Text style={styles.missing}>待拍摄</Text>
        </View>
      )}
      <View style={styles.tags}>
        {!!content.shopKind && <Text style={[styles.tag, styles.kind]}>{content.shopKind}</Text>}
        {content.features.map((feature) => (
          <Text key={feature} style={styles.tag}>
            {feature}
          </Text>
        ))}
      </View>
      <View style={styles.broker}>
        <PosterPicture
          source={content.userImg || require('../../../assets/img/me/avatar.png')}
          size="240x240"
          style={styles.photo}
        />
        <View style={styles.who}>
          <Text numberOfLines={1} style={styles.name}>
            {content.userName}
          </Text>
          <Text style={styles.desc}>{content.posterDesc}</Text>
        </View>
      </View>
    </View>
    <View style={styles.code}>
      <PosterPicture source={content.ewmImg} style={styles.codePicture} />
    </View>
  </LinearGradient>
);

/**
 * Relies on flex: 1 in styles.figure, which gives the columns equal widths whatever their texts.
 * The value stays on one line and shrinks to fit its column. The unit is nested in the same Text,
 * so it follows the value directly and takes part in that shrinking. Without isPrice the style
 * array holds undefined, which React Native ignores, and the ordinary text colour stays.
 */
const Figure = ({ of, isPrice }: { of: PosterFigure; isPrice?: boolean }) => (
  <View style={styles.figure}>
    <Text style={styles.label}>{of.label}</Text>
    <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.value, isPrice && styles.price]}>
      {of.value}
      <Text style={styles.unit}>{of.unit}</Text>
    </Text>
  </View>
);

/**
 * Some of these numbers depend on each other. The code's box is 80 wide with a padding of 2 on
 * each side, which leaves 80 - 2 * 2 = 76 for codePicture, and each radius is half the width, so
 * both are round. The style kind is listed after tag where both are used, so its two colours win.
 */
const styles = StyleSheet.create({
  poster: { width: '100%' },
  logo: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, paddingTop: 24 },
  brand: { fontSize: 20, fontWeight: 'bold', color: colors.surface },
  card: {
    marginVertical: 20,
    marginHorizontal: 24,
    paddingHorizontal: 15,
    borderRadius: 6,
    backgroundColor: colors.surface,
  },
  title: {
    paddingVertical: 18,
    fontSize: 24,
    fontWeight: '600',
    color: colors.text,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#EAEAEA',
  },
  figures: { flexDirection: 'row', gap: 8, paddingVertical: 15 },
  figure: { flex: 1, gap: 6 },
  label: { fontSize: 13, color: '#9A9A9A' },
  value: { fontSize: 17, fontWeight: '600', color: colors.text },
  price: { color: colors.price },
  unit: { fontSize: 10 },
  picture: { width: '100%', height: 214, borderRadius: 5 },
  noPicture: {
    flexDirection: 'row',
    gap: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ECEFF5',
  },
  missing: { fontSize: 15, color: colors.faint },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 13 },
  tag: {
    paddingHorizontal: 5,
    fontSize: 10,
    lineHeight: 16,
    color: '#6B8EA7',
    backgroundColor: '#EEF4FC',
  },
  kind: { color: colors.surface, backgroundColor: colors.active },
  broker: { flexDirection: 'row', alignItems: 'center', gap: 15, paddingVertical: 18 },
  photo: { width: 43, height: 43, borderRadius: 21.5 },
  who: { flex: 1, gap: 6 },
  name: { fontSize: 15, fontWeight: 'bold', color: '#343434' },
  desc: { fontSize: 14, color: '#343434' },
  code: {
    alignSelf: 'center',
    width: 80,
    height: 80,
    marginBottom: 25,
    padding: 2,
    borderRadius: 40,
    backgroundColor: colors.surface,
  },
  codePicture: { width: 76, height: 76, borderRadius: 38 },
});
