/*
 * Arranges headline, photo, title, facts and broker from top to bottom over a background picture.
 * That picture is positioned absolutely and comes first, so it lies behind the rest and adds no
 * height; the other blocks set the height of the poster. The strip at the bottom has its own
 * colour and covers the picture there.
 */
import { StyleSheet, View } from 'react-native';

import { FittedText } from '../pieces/FittedText';
import { HousePhoto } from '../pieces/HousePhoto';
import { POSTER_WIDTH, posterStyles } from '../pieces/posterStyles';
import type { PosterProps } from '../PosterContent';
import { PosterPicture } from '../PosterPicture';
import { BrokerStrip } from './BrokerStrip';
import { DetailRow } from './DetailRow';
import { Headline, type HeadlineName } from './Headline';

/**
 * The photo, title and facts keep this distance from both sides, which leaves them POSTER_WIDTH -
 * 60. The strip doesn't use it and spans the whole width.
 */
const INSET = 30;

/**
 * The ground is a number because require returns an asset's number for a bundled picture in React
 * Native.
 */
type FullPictureLook = {
  ground: number;
  headline: HeadlineName;
  frameColor: string;
  titleColor: string;
  valueColor: string;
  stripColor: string;
  /** The colour of the text that asks to scan the code. */
  callColor: string;
};

/** A framed photo on a picture that fills the poster. */
export const FullPicturePoster = ({ content, look }: PosterProps & { look: FullPictureLook }) => (
  <View>
    <PosterPicture source={look.ground} contentPosition="top" style={StyleSheet.absoluteFill} />
    <View style={styles.headline}>
      <Headline name={look.headline} />
    </View>
    <HousePhoto url={content.houseImg} style={[styles.photo, { borderColor: look.frameColor }]} />
    <FittedText
      text={content.houseTitle}
      fontSize={25}
      width={POSTER_WIDTH - 2 * INSET}
      height={68}
      style={[styles.title, { color: look.titleColor }]}
    />
    <View style={styles.details}>
      <DetailRow figures={content.details} width={POSTER_WIDTH - 2 * INSET} valueColor={look.valueColor} />
    </View>
    <View style={[styles.strip, { backgroundColor: look.stripColor }]}>
      <BrokerStrip content={content} color={look.callColor} />
    </View>
  </View>
);

/**
 * The title has its inset as padding and the facts have theirs as margin, so the border above the
 * facts is as wide as the facts and doesn't reach the poster's edges.
 */
const styles = posterStyles({
  headline: { paddingTop: 40, paddingBottom: 26 },
  photo: { height: 230, marginHorizontal: INSET, borderWidth: 5, borderRadius: 10 },
  title: {
    paddingTop: 22,
    paddingBottom: 18,
    paddingHorizontal: INSET,
    textAlign: 'center',
    fontWeight: 'bold',
  },
  details: {
    marginHorizontal: INSET,
    paddingTop: 18,
    paddingBottom: 32,
    borderTopWidth: 1,
    borderTopColor: 'rgba(255, 255, 255, 0.25)',
  },
  strip: { padding: 18 },
});
