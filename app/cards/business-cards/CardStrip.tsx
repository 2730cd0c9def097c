/*
 * Draws a thumbnail of each design in a row that scrolls sideways. It keeps no choice of its own:
 * a tap goes to `onChoose`, and the frame and the scrolling follow the `index` that comes back. So
 * the strip also follows when the index changes elsewhere, as by paging through the cards.
 */
import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { heldState } from '../../core/native/heldState';
import { screen } from '../../core/native/metrics';
import { ScrollView } from '../../core/theme/ScrollView';
import type { WechatCardRecord } from '../../domain/persons/wechatCard';
import { CardThumbnail } from './CardThumbnail';
import { cardDesigns } from './designs/cardDesigns';

/**
 * One point on a phone 375 wide. Sizes multiplied by it grow with the screen, but `STEP` doesn't.
 */
const unit = screen.width / 375;
/** The distance from one card to the next. It keeps the neighbours of the chosen card visible. */
const STEP = 50;

/**
 * `BusinessCard` subtracts this from its room, so the strip's style must keep exactly this height.
 */
export const STRIP_HEIGHT = 110 * unit;

type Props = {
  index: number;
  card: WechatCardRecord;
  code: string | undefined;
  onChoose: (index: number) => void;
};

/** All designs in a row, with a frame around the chosen one. */
export function CardStrip({ index, card, code, onChoose }: Props) {
  const strip = useRef<React.ComponentRef<typeof ScrollView>>(null);
  // Runs on the first render too, which brings a design chosen in the list into view. With index 3
  // on a phone 375 wide, the card begins at 10 + 3 * 66 = 208 and the strip scrolls to 150, so
  // most of the card before it stays visible.
  useEffect(() => strip.current?.scrollTo({ x: STEP * index, animated: true }), [index]);

  return (
    <View style={styles.strip}>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.cards}
      >
        {cardDesigns.map((design, place) => (
          <Pressable
            key={design.name}
            role="button"
            accessibilityLabel={`模板${place + 1}`}
            {...heldState(place === index)}
            onPress={() => onChoose(place)}
            style={[styles.card, place === index && styles.current]}
          >
            <CardThumbnail design={design} card={card} code={code} width={58 * unit} />
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The chosen card is larger by twice the border, 60 = 56 + 2 * 2 and 97 = 93 + 2 * 2, so the frame
 * takes nothing from the thumbnail. That is 58 wide and loses one unit on each side.
 */
const styles = StyleSheet.create({
  strip: { height: STRIP_HEIGHT, paddingBottom: 10 * unit },
  cards: { alignItems: 'center', gap: 10 * unit, paddingHorizontal: 10 * unit },
  card: {
    width: 56 * unit,
    height: 93 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  current: { width: 60 * unit, height: 97 * unit, borderWidth: 2 * unit, borderColor: '#00A0E9' },
});
