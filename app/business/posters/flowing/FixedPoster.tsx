/*
 * Builds the card from figures whose column widths are calculated before rendering. The content is
 * first reduced to a list of figures, figureColumns makes one entry per figure, and the JSX reads
 * both lists by the same index. Texts are fitted to numeric widths, while the vertical positions
 * are left to normal flow. The tags, the user name and the description are left out when they are
 * empty, so they take up no space or margin.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { BrokerPhoto } from '../pieces/BrokerPhoto';
import { figureColumns } from '../pieces/figureColumns';
import { FittedText, UNIT_SIZE } from '../pieces/FittedText';
import { HousePhoto } from '../pieces/HousePhoto';
import { MiniProgramCode } from '../pieces/MiniProgramCode';
import { POSTER_WIDTH, points, posterStyles } from '../pieces/posterStyles';
import { Tags } from '../pieces/Tags';
import { knownFigures, type PosterProps } from '../PosterContent';
import { PosterPicture } from '../PosterPicture';

const CARD_MARGIN = 24;
const INSET = 15;
/**
 * Shared by the column calculation and by styles.figures. If the two differed, the columns would
 * no longer add up to the row's width.
 */
const GAP = 12;
/**
 * The card's inner width, which is the poster's width less 2 * (24 + 15) = 78. The title, figures,
 * tags and user name are all sized from it.
 */
const WIDTH = POSTER_WIDTH - 2 * (CARD_MARGIN + INSET);

/**
 * A null or undefined value keeps the HousePhoto, because the fallback uses ??. Other nodes take
 * its place without its height of 214, so they must bring their own.
 */
type Props = PosterProps & {
  /** Replaces the first picture. */
  photos?: ReactNode;
};

/** A white card in front of a blue city. A long name moves everything else down. */
export function FixedPoster({ content, photos }: Props) {
  // The default for place applies only if it is undefined; a place that is set takes the
  // position's column.
  const { features, shopKind, hasTags, place = content.position } = content;
  // The spread makes a shallow copy, so content itself stays unchanged and the price is still the
  // same object. The price colour depends on this, because it is given by the comparison figure
  // === content.price, which a copied price would fail.
  const figures = knownFigures({ ...content, position: place });
  // Must be given the same figures that are drawn below, since columns[index] belongs to
  // figures[index].
  const columns = figureColumns(figures, {
    width: WIDTH,
    fontSize: 24,
    smallest: 17,
    labelSize: 13,
    unitSize: UNIT_SIZE,
    gap: GAP,
  });
  // The user name's width leaves out the photo's 43 and the gap of 12, so a change to either must
  // also be made in that calculation.
  return (
    <View>
      <PosterPicture
        source={require('../../../assets/img/poster/poster-bg.svg')}
        contentPosition="bottom"
        style={StyleSheet.absoluteFill}
      />
      <PosterPicture source={require('../../../assets/img/poster/logo.svg')} style={styles.logo} />
      <View style={styles.card}>
        <View style={styles.title}>
          <FittedText text={content.houseTitle} fontSize={27} width={WIDTH} height={80} style={styles.name} />
        </View>
        <View style={styles.figures}>
          {figures.map((figure, index) => (
            <View key={index} style={{ width: points(columns[index].width) }}>
              <Text numberOfLines={1} style={styles.label}>
                {figure.label}
              </Text>
              <FittedText
                text={figure.value}
                unit={figure.unit}
                smallest={14}
                {...columns[index]}
                style={[styles.value, figure === content.price && styles.price]}
              />
            </View>
          ))}
        </View>
        {photos ?? <HousePhoto url={content.houseImg} style={styles.picture} />}
        {hasTags && (!!shopKind || features.length > 0) && (
          <View style={styles.tags}>
            <Tags texts={features} lead={shopKind} width={points(WIDTH)} look={tagsLook} />
          </View>
        )}
        <View style={styles.broker}>
          <BrokerPhoto url={content.userImg} size={points(43)} />
          <View style={styles.who}>
            {!!content.userName && (
              <FittedText
                text={content.userName}
                fontSize={16}
                width={WIDTH - 43 - 12}
                height={36}
                style={styles.userName}
              />
            )}
            {!!content.posterDesc && <Text style={styles.desc}>{content.posterDesc}</Text>}
          </View>
        </View>
      </View>
      <View style={styles.code}>
        <MiniProgramCode url={content.ewmImg} size={points(80)} />
      </View>
    </View>
  );
}

/**
 * A plain object that does not go through posterStyles, so the font size is passed through points
 * here.
 */
const tagsLook = {
  fontSize: points(11),
  color: '#6B8EA7',
  backgroundColor: '#EEF4FC',
  borderRadius: 2,
  leadColor: '#376DEA',
  leadTextColor: '#fff',
};

/**
 * In value, both height and lineHeight are 30 and override the fitted line height. Figures of
 * different font sizes therefore share one line.
 */
const styles = posterStyles({
  logo: { alignSelf: 'center', width: 63.5, height: 29.5, marginTop: 22 },
  card: {
    marginVertical: 18,
    marginHorizontal: CARD_MARGIN,
    paddingHorizontal: INSET,
    borderRadius: 10,
    backgroundColor: '#fff',
    boxShadow: '0 8px 24px rgba(13, 44, 122, 0.22)',
  },
  title: { paddingTop: 16, paddingBottom: 13, borderBottomWidth: 1, borderBottomColor: '#EDF0F5' },
  name: { fontWeight: '600', color: '#222A3A' },
  figures: { flexDirection: 'row', gap: GAP, paddingVertical: 14 },
  label: { marginBottom: 3, fontSize: 13, color: '#9A9A9A' },
  value: { height: 30, lineHeight: 30, fontWeight: '600', color: '#333' },
  price: { color: '#FB6042' },
  picture: { height: 214, borderRadius: 6 },
  tags: { marginTop: 13 },
  broker: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 17 },
  who: { flex: 1, gap: 5 },
  userName: { fontWeight: 'bold', color: '#343434' },
  desc: { fontSize: 13, color: '#7C8494' },
  code: { alignItems: 'center', paddingBottom: 26 },
});
