/*
 * Stacks a photo, a panel and a strip with the broker. The panel comes after the photo and has a
 * negative top margin, so it is painted over it. The panel's background picture is stretched to
 * the panel's own height, so it still covers the panel when a title needs two lines.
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
 * The styles use it as padding and the width calculations subtract it twice, so both must share
 * this value. The title loses 22 more: 2 * (10 padding + 1 border).
 */
const INSET = 18;

type BannerLook = {
  panel: number;
  headline: HeadlineName;
  titleColor: string;
  titleBorder: string;
  valueColor: string;
  stripColor: string;
  /** The colour of the text that asks to scan the code. */
  callColor: string;
};

/** A photo across the whole width, and an arched panel over its lower edge. */
export const BannerPoster = ({ content, look }: PosterProps & { look: BannerLook }) => (
  <View style={{ backgroundColor: look.stripColor }}>
    <HousePhoto url={content.houseImg} style={styles.photo} />
    <View style={styles.panel}>
      <PosterPicture source={look.panel} contentFit="fill" style={StyleSheet.absoluteFill} />
      <Headline name={look.headline} />
      <View style={[styles.title, { borderColor: look.titleBorder }]}>
        <FittedText
          text={content.houseTitle}
          fontSize={22}
          width={POSTER_WIDTH - 2 * INSET - 22}
          height={60}
          style={[styles.name, { color: look.titleColor }]}
        />
      </View>
      <DetailRow figures={content.details} width={POSTER_WIDTH - 2 * INSET} valueColor={look.valueColor} />
    </View>
    <View style={styles.strip}>
      <BrokerStrip content={content} color={look.callColor} />
    </View>
  </View>
);

/**
 * The panel starts 50 above the photo's lower edge, and its top padding of 66 puts the headline 66
 * - 50 = 16 below that edge.
 */
const styles = posterStyles({
  photo: { height: 270 },
  panel: { gap: 24, marginTop: -50, paddingTop: 66, paddingBottom: 34, paddingHorizontal: INSET },
  title: {
    paddingVertical: 12,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 7,
    backgroundColor: '#fff',
  },
  name: { textAlign: 'center', fontWeight: 'bold' },
  strip: { padding: INSET },
});
