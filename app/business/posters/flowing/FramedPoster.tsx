import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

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
const WIDTH = POSTER_WIDTH - 2 * (MARGIN + INSET + CARD_INSET);

export type FramedLook = {
  headline: HeadlineName;
  panelColor: string;
  /** The photo stands in a white frame, or reaches from side to side behind a row of towers. */
  isPhotoFramed: boolean;
};

/** Two cards on a panel, held by rings. */
export const FramedPoster = ({ content, look }: PosterProps & { look: FramedLook }) => (
  <View style={styles.poster}>
    <PosterPicture source={require('../../../assets/img/poster/bg001.svg')} style={StyleSheet.absoluteFill} />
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
      <Card>
        <Text style={styles.title}>{content.houseTitle}</Text>
        <DetailRow
          figures={content.details}
          width={WIDTH}
          valueColor="#376DEA"
          labelColor="#666"
          lineColor="#DCE3EF"
        />
      </Card>
      <Card>
        <BrokerStrip content={content} />
      </Card>
    </View>
  </View>
);

const Card = ({ children }: { children: ReactNode }) => (
  <View style={styles.card}>
    {children}
    {corners.map((corner, index) => (
      <View key={index} style={[styles.ring, corner]} />
    ))}
  </View>
);

const corners = [
  { left: 7, top: 7 },
  { right: 7, top: 7 },
  { left: 7, bottom: 7 },
  { right: 7, bottom: 7 },
];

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
    borderColor: '#B9C6DF',
    borderRadius: 7.5,
    backgroundColor: '#F9FBFF',
  },
  ring: {
    position: 'absolute',
    width: 8,
    height: 8,
    borderWidth: 1.5,
    borderColor: '#9DB2D9',
    borderRadius: 4,
  },
  title: {
    marginBottom: 18,
    textAlign: 'center',
    fontSize: 20,
    lineHeight: 28,
    fontWeight: 'bold',
    color: '#222A3A',
  },
});
