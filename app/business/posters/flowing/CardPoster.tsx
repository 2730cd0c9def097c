/*
 * Lays a card over a background picture and a logo below the card, with the texts in normal flow
 * so that the card's height follows from them. The title and the facts get their width as a
 * number, because FittedText and DetailRow calculate font sizes from it before anything is laid
 * out. A caller can swap the picture block through photos; the line of praise belongs to that
 * block and goes with it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { FittedText } from '../pieces/FittedText';
import { HousePhoto } from '../pieces/HousePhoto';
import { POSTER_WIDTH, posterStyles } from '../pieces/posterStyles';
import type { PosterProps } from '../PosterContent';
import { PosterPicture } from '../PosterPicture';
import { BrokerStrip } from './BrokerStrip';
import { DetailRow } from './DetailRow';

const CARD_MARGIN = 14;
const INSET = 18;
/**
 * The room for texts inside the card: margin and padding on both sides, 2 * (14 + 18) = 64, are
 * taken off the poster's width. A change to the card's margin or the texts' padding must go
 * through these constants, or the texts are fitted to the wrong width.
 */
const WIDTH = POSTER_WIDTH - 2 * (CARD_MARGIN + INSET);

/**
 * Only null or undefined brings back the default picture, because the fallback uses ??.
 */
type Props = PosterProps & {
  /** Replaces the first picture. */
  photos?: ReactNode;
};

/** Everything on one white card, with the pictures at the top. */
export const CardPoster = ({ content, photos }: Props) => (
  <View>
    <PosterPicture
      source={require('../../../assets/img/poster/bg001.svg')}
      contentPosition="bottom"
      style={StyleSheet.absoluteFill}
    />
    <View style={styles.card}>
      {photos ?? (
        <View>
          <HousePhoto url={content.houseImg} style={styles.picture} />
          <LinearGradient colors={['transparent', 'rgba(8, 16, 38, 0.72)']} style={styles.shade}>
            <Text style={styles.praise}>{PRAISE[content.subject]}</Text>
          </LinearGradient>
        </View>
      )}
      <View style={styles.texts}>
        <FittedText text={content.houseTitle} fontSize={21} width={WIDTH} height={58} style={styles.title} />
        <View style={styles.details}>
          <DetailRow
            figures={content.details}
            width={WIDTH}
            valueColor="#376DEA"
            labelColor="#8A8F99"
            lineColor="#E3E8F1"
          />
        </View>
        <BrokerStrip content={content} />
      </View>
    </View>
    <View style={styles.foot}>
      <PosterPicture source={require('../../../assets/img/poster/logo.svg')} style={styles.logo} />
    </View>
  </View>
);

/**
 * Looked up with content.subject, so each subject needs an entry here.
 */
const PRAISE = { 大厦: '优质写字楼 | 热门大厦 精选推荐', 房源: '优质写字楼 | 热门房源 精选推荐' };

/**
 * The card's overflow: 'hidden' gives the picture its rounded upper corners, since the picture
 * sets no radius itself.
 */
const styles = posterStyles({
  card: {
    overflow: 'hidden',
    marginTop: 23.5,
    marginHorizontal: CARD_MARGIN,
    borderRadius: 10,
    backgroundColor: '#fff',
    boxShadow: '0 8px 24px rgba(13, 44, 122, 0.18)',
  },
  picture: { height: 250 },
  shade: { position: 'absolute', bottom: 0, width: '100%', paddingTop: 30, paddingBottom: 10 },
  praise: { paddingHorizontal: INSET, fontSize: 13, color: '#fff' },
  texts: { paddingHorizontal: INSET, paddingBottom: 18 },
  title: {
    paddingTop: 18,
    paddingBottom: 15,
    fontWeight: 'bold',
    color: '#222325',
  },
  details: {
    marginBottom: 17,
    paddingVertical: 15,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '#EEF1F6',
  },
  foot: { height: 78, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 63.5, height: 29.5 },
});
