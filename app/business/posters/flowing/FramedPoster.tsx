/*
 * Puts a photo above a panel that holds two instances of Card, one for the house and one for the
 * broker. The look decides the colours, the headline and which of two photo arrangements is used;
 * the content decides the texts. Card adds the border and the corner rings, so its children only
 * supply what is inside. The texts are fitted to a width that is worked out from the nested
 * margins and paddings.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FittedText } from '../pieces/FittedText';
import { HousePhoto } from '../pieces/HousePhoto';
import { POSTER_WIDTH, posterStyles } from '../pieces/posterStyles';
import type { PosterProps } from '../PosterContent';
import { PosterPicture } from '../PosterPicture';
import { BrokerStrip } from './BrokerStrip';
import { DetailRow } from './DetailRow';
import { Headline, type HeadlineName } from './Headline';

const MARGIN = 13;
const INSET = 10;
const CARD_INSET = 16;
/**
 * Three nested insets are taken off on both sides: 2 * (13 + 10 + 16) = 78. The styles use the
 * same constants, so a changed inset also changes the width for the texts.
 */
const WIDTH = POSTER_WIDTH - 2 * (MARGIN + INSET + CARD_INSET);

/**
 * Everything that differs between the designs sharing this arrangement. A ground of two equal
 * colours gives a plain background.
 */
type FramedLook = {
  /** The background's colours, from top to bottom. */
  ground: readonly [string, string];
  headline: HeadlineName;
  panelColor: string;
  accentColor: string;
  /**
   * Colours the card's border, its rings and the lines between the facts.
   */
  frameColor: string;
  /** Whether the photo has a white frame. Otherwise it is as wide as the poster, behind a row of towers. */
  isPhotoFramed: boolean;
};

/** Two cards on a panel, joined by rings. */
export const FramedPoster = ({ content, look }: PosterProps & { look: FramedLook }) => (
  <LinearGradient colors={look.ground} style={styles.poster}>
    {look.isPhotoFramed ? (
      <HousePhoto url={content.houseImg} style={styles.framedPhoto} />
    ) : (
      <View style={styles.widePhoto}>
        <HousePhoto url={content.houseImg} style={StyleSheet.absoluteFill} />
        <PosterPicture source={require('../../../assets/img/poster/towers.svg')} style={styles.towers} />
      </View>
    )}
    <View style={[styles.panel, { backgroundColor: look.panelColor }]}>
      <Headline name={look.headline} />
      <Card color={look.frameColor}>
        <FittedText text={content.houseTitle} fontSize={21} width={WIDTH} height={58} style={styles.title} />
        <DetailRow
          figures={content.details}
          width={WIDTH}
          valueColor={look.accentColor}
          labelColor="#666"
          lineColor={look.frameColor}
        />
      </Card>
      <Card color={look.frameColor}>
        <BrokerStrip content={content} color={look.accentColor} />
      </Card>
    </View>
  </LinearGradient>
);

/**
 * Draws the rings after the children, so they lie on top. They are positioned absolutely and take
 * no room from the content.
 */
const Card = ({ color, children }: { color: string; children: ReactNode }) => (
  <View style={[styles.card, { borderColor: color }]}>
    {children}
    {corners.map((corner, index) => (
      <View key={index} style={[styles.ring, corner, { borderColor: color }]} />
    ))}
  </View>
);

/**
 * One entry per ring, each naming the two edges it is measured from, so the rings stay in the
 * corners whatever the card's height.
 */
const corners = [
  { left: 7, top: 7 },
  { right: 7, top: 7 },
  { left: 7, bottom: 7 },
  { right: 7, bottom: 7 },
];

/**
 * The towers reach 100 below the wide photo; the panel comes later and is painted over them.
 * Margins don't collapse in React Native, so the cards are 8 + 4 = 12 apart: the panel's gap plus
 * the card's top margin. A ring's radius of 4 is half its width of 8, which makes it round.
 */
const styles = posterStyles({
  poster: { paddingBottom: 15 },
  framedPhoto: {
    height: 220,
    marginTop: 15,
    marginHorizontal: MARGIN,
    borderWidth: 7.5,
    borderColor: '#fff',
    borderRadius: 10,
  },
  widePhoto: { height: 250 },
  towers: { position: 'absolute', bottom: -100, width: '100%', aspectRatio: 375 / 159 },
  panel: {
    gap: 8,
    marginTop: 11,
    marginHorizontal: MARGIN,
    padding: INSET,
    paddingTop: 20,
    borderRadius: 10,
  },
  card: {
    marginTop: 4,
    paddingVertical: 24,
    paddingHorizontal: CARD_INSET,
    borderWidth: 1.5,
    borderRadius: 7.5,
    backgroundColor: '#FCFCFD',
  },
  ring: {
    position: 'absolute',
    width: 8,
    height: 8,
    borderWidth: 1.5,
    borderRadius: 4,
  },
  title: {
    marginBottom: 18,
    textAlign: 'center',
    fontWeight: 'bold',
    color: '#222A3A',
  },
});
